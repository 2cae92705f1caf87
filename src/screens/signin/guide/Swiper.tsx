import {
  Children,
  type PropsWithChildren,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { ScrollView, View } from 'react-native';

export interface SwiperHandle {
  showPage(index: number): void;
}

type Props = PropsWithChildren<{
  ref?: Ref<SwiperHandle>;
  /** The page that is in sight; screen readers find no other. */
  page: number;
  onChangePage: (page: number) => void;
}>;

/** Pages side by side, each as large as the swiper. */
export const Swiper = ({ ref, page, onChangePage, children }: Props) => {
  const scrollView = useRef<ScrollView>(null);
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  useImperativeHandle(ref, () => ({
    showPage: (index) => scrollView.current?.scrollTo({ x: index * width, animated: true }),
  }));

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      // A browser doesn't tell when it comes to rest.
      onScroll={({ nativeEvent }) => {
        if (width > 0) onChangePage(Math.round(nativeEvent.contentOffset.x / width));
      }}
    >
      {Children.map(children, (child, index) => (
        <View aria-hidden={index !== page} style={{ width, height }}>
          {child}
        </View>
      ))}
    </ScrollView>
  );
};
