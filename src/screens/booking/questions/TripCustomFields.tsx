import { type ComponentProps, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { st } from '@/app/texts/st';
import {
  KeyboardSafeScrollView,
  type KeyboardSafeScrollViewHandle,
} from '@/ui/guards/KeyboardSafeScrollView';
import { SecondTapGuard } from '@/ui/guards/SecondTapGuard';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { BackButton } from '@/ui/navigation/BackButton';
import { Text } from '@/ui/text/Text';
import { type Answers, RequestCustomFieldsForm } from './RequestCustomFieldsForm';

type FormProps = ComponentProps<typeof RequestCustomFieldsForm>;
interface Props extends Pick<FormProps, 'estimateInputStore' | 'isLoading' | 'displayErrors'> {
  handlePressConfirm: (answers: Answers) => Promise<void>;
  onPressGoBack: () => void;
}

/** The organisation's questions in a card over the map. Above it, touches reach the map. */
export const TripCustomFields = ({ handlePressConfirm, onPressGoBack, ...formProps }: Props) => {
  const scrollView = useRef<KeyboardSafeScrollViewHandle>(null);
  const { bottom } = useSafeAreaInsets();
  const tops = useRef({ card: 0, form: 0 });

  return (
    <SecondTapGuard pointerEvents="box-none" style={styles.screen}>
      <KeyboardSafeScrollView
        ref={scrollView}
        verticalOffset={0}
        scrollViewProps={{ style: styles.scroll }}
      >
        <BackButton onPress={onPressGoBack} />
        <View
          onLayout={({ nativeEvent }) => {
            tops.current.card = nativeEvent.layout.y;
          }}
        >
          <FloatingCard customStyle={{ paddingBottom: bottom }}>
            <Text variant="header" style={styles.title}>
              {st.request.additionalRideDetails()}
            </Text>
            <View
              onLayout={({ nativeEvent }) => {
                tops.current.form = nativeEvent.layout.y;
              }}
            >
              <RequestCustomFieldsForm
                {...formProps}
                onSubmit={handlePressConfirm}
                onUserError={(y) =>
                  scrollView.current?.scrollTo(tops.current.card + tops.current.form + y)
                }
              />
            </View>
          </FloatingCard>
        </View>
      </KeyboardSafeScrollView>
    </SecondTapGuard>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  scroll: { flexGrow: 0 },
  title: { paddingHorizontal: 16, paddingBottom: 8 },
});
