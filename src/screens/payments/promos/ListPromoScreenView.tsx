import { observer } from 'mobx-react-lite';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { PromoStore } from '@/app/payments/PromoStore';
import { st } from '@/app/texts/st';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { PromoEntry } from './PromoEntry';

interface Props {
  /** The list couldn't be had. */
  hasFailed: boolean;
  handleRetry: () => Promise<void>;
  handleNavigateAddPromo: () => void;
}

const texts = st.screens.listPromoScreen;

export const ListPromoScreenView = observer(
  ({ hasFailed, handleRetry, handleNavigateAddPromo }: Props) => (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        {PromoStore.promotions.map((promotion) => (
          <PromoEntry key={promotion.id} promotion={promotion} />
        ))}
        {PromoStore.promotions.length === 0 && (
          <View style={styles.empty}>
            {PromoStore.loading ? (
              <ActivityIndicator color={colors.black} />
            ) : hasFailed ? (
              <RetryButton onRetryPress={handleRetry} />
            ) : (
              <Text variant="secondary" textCenter>
                {texts.noPromos()}
              </Text>
            )}
          </View>
        )}
      </ScrollView>
      <ButtonWrapper>
        <PrimaryButton
          title={texts.addPromoCode()}
          onPress={handleNavigateAddPromo}
          testID="addPromoCode"
        />
      </ButtonWrapper>
    </View>
  ),
);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: 16, gap: 16 },
  empty: { minHeight: 64, justifyContent: 'center' },
});
