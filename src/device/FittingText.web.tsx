import { type ComponentPropsWithRef, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

type Props = ComponentPropsWithRef<typeof Text>;

const STEP = 0.05;

/** The browser's toolkit doesn't fit a text to its lines: here it shrinks in small steps. */
export const FittingText = ({ minimumFontScale = 0.5, ref, ...props }: Props) => {
  const text = useRef<Text>(null);
  useImperativeHandle(ref, () => text.current!);
  const { fontSize } = StyleSheet.flatten(props.style) ?? {};

  const fit = () => {
    const element = text.current as unknown as HTMLElement | null;
    if (!element || !fontSize) return;

    let scale = 1;
    const draw = () => (element.style.fontSize = `${fontSize * scale}px`);
    for (draw(); isCut(element) && scale - STEP > minimumFontScale - 0.001; draw()) scale -= STEP;
  };
  useLayoutEffect(fit);

  return <Text {...props} ref={text} onLayout={fit} />;
};

const isCut = (element: HTMLElement) =>
  element.scrollWidth > element.clientWidth || element.scrollHeight > element.clientHeight + 1;
