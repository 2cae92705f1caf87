import { type PropsWithChildren, type Ref, useImperativeHandle, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from '@/device/keyboardSafety';

export interface KeyboardSafeScrollViewHandle {
  scrollTo(y: number): void;
}

export type IKeyboardSafeScrollView = PropsWithChildren<{
  ref?: Ref<KeyboardSafeScrollViewHandle>;
  scrollViewProps?: ScrollViewProps;
  /** These three place an iPhone's keyboard-avoiding container; Android needs none. */
  keyboardVerticalOffset?: number;
  verticalOffset?: number;
  behavior?: 'height' | 'position' | 'padding';
}>;

/** The scroll view of forms: the field in use stays in sight above the keyboard. */
export const KeyboardSafeScrollView = ({
  ref,
  scrollViewProps,
  children,
}: IKeyboardSafeScrollView) => {
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  useImperativeHandle(
    ref,
    () => ({ scrollTo: (y) => scrollView.current?.scrollTo({ y, animated: true }) }),
    [],
  );

  return (
    <KeyboardAwareScrollView
      ref={scrollView}
      bottomOffset={16}
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
    >
      {children}
    </KeyboardAwareScrollView>
  );
};
