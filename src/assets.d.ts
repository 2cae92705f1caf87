declare module '*.png' {
  import type { ImageSourcePropType } from 'react-native';

  const picture: ImageSourcePropType;
  export default picture;
}

declare module '*.webp' {
  import type { ImageSourcePropType } from 'react-native';

  const picture: ImageSourcePropType;
  export default picture;
}

declare module 'country-flag-icons/string/3x2/*' {
  /** An SVG document. */
  const flag: string;
  export default flag;
}
