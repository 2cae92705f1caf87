import {
  Children,
  type PropsWithChildren,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

export interface SwiperHandle {
  showPage(index: number): void;
}

/** Pages side by side, as wide as the swiper; one at a time is there for screen readers. */
export const Swiper = ({ ref, children }: PropsWithChildren<{ ref?: Ref<SwiperHandle> }>) => {
  const scrollView = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [page, setPage] = useState(0);
  const showPage = (index: number) =>
    scrollView.current?.scrollTo({ x: index * width, animated: true });
  useImperativeHandle(ref, () => ({ showPage }));

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      // A browser tells nothing when it comes to rest.
      onScroll={({ nativeEvent }) => {
        if (width > 0) setPage(Math.round(nativeEvent.contentOffset.x / width));
      }}
    >
      {Children.map(children, (child, index) => (
        <View aria-hidden={index !== page} style={[styles.page, { width }]}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ page: { height: '100%' } });
