export const LinkVariant = {
  Default: 'default',
  Small: 'small',
} as const;
export type LinkVariant = (typeof LinkVariant)[keyof typeof LinkVariant];
