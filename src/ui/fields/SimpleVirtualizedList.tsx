import type { PropsWithChildren } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

type Props = PropsWithChildren<{ style?: StyleProp<ViewStyle> }>;

/** Scrolls a form that may itself hold lists, which a plain scroll view doesn't take. */
export const SimpleVirtualizedList = ({ style, children }: Props) => (
  <FlatList data={[]} renderItem={null} style={style} ListHeaderComponent={<>{children}</>} />
);
