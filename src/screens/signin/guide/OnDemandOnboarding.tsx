/*
 * Shows the guide's pages in a swiper, or a spinner while there are none. `useOnboardingFlowState`
 * supplies the pages, and `Pages` holds the number of the one in sight. A button press scrolls the
 * swiper, whose scroll events then report the new number back; the last page's button calls
 * `onFinish` instead.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { colors } from '@/ui/theme/colors';
import type { OnboardingStep } from './OnboardingStep';
import { PageContainer } from './PageContainer';
import { Swiper, type SwiperHandle } from './Swiper';
import { useOnboardingFlowState } from './useOnboardingFlowState';

/** Illustrated pages that explain the service, one after the other. */
export const OnDemandOnboarding = observer(({ onFinish }: { onFinish: () => void }) => {
  const { organization } = AuthenticatorHelper;
  const steps = useOnboardingFlowState({ organization });

  // Without an organisation the built-in guide is an empty list, and `Pages` would have nothing to
  // show.
  if (steps.length === 0) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="small" color={colors.black} style={styles.spinner} />
      </View>
    );
  }
  // Another guide may have fewer pages than the rider has already turned: it begins anew.
  return <Pages key={steps[0]?.id} steps={steps} onFinish={onFinish} />;
});

const Pages = ({ steps, onFinish }: { steps: OnboardingStep[]; onFinish: () => void }) => {
  const swiper = useRef<SwiperHandle>(null);
  // Set by the swiper's scrolling, not by the button, so that swiping and pressing keep the same
  // count.
  const [page, setPage] = useState(0);
  // Indexes start at 0: of five pages, index 4 is the last and gets the finishing text and action.
  const isLast = (index: number) => index === steps.length - 1;

  return (
    <Swiper ref={swiper} page={page} onChangePage={setPage}>
      {steps.map(({ id, title, text, source, altText }, index) => (
        <PageContainer
          key={id}
          isInSight={index === page}
          pageTitle={title}
          description={text}
          imageSource={source}
          imageAltText={altText}
          buttonText={isLast(index) ? st.screens.onBoarding.finishButton() : undefined}
          onPress={() => (isLast(index) ? onFinish() : swiper.current?.showPage(index + 1))}
        />
      ))}
    </Swiper>
  );
};

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 27, height: 27 },
});
