import { StyleSheet, View } from 'react-native';
import type { FarePass } from '@/domain/records/FarePass';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { BaseCard } from '@/ui/lists/BaseCard';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { getFarePassFooterDetails } from './getFarePassFooterDetails';
import { getFarePassName } from './getFarePassName';
import { isUpcomingAllocation } from './isUpcomingAllocation';

interface Props {
  farePass: FarePass | undefined;
  /** Without it the card shows a pass on sale. */
  allocation?: FarePassAllocation;
}

export const FarePassCard = ({ farePass, allocation }: Props) => {
  if (!farePass) return null;

  const isUpcoming = isUpcomingAllocation(allocation);
  const footer = getFarePassFooterDetails(farePass, allocation);

  return (
    <BaseCard
      containerStyle={[
        styles.card,
        { backgroundColor: farePass.color },
        isUpcoming && styles.upcoming,
      ]}
    >
      <View style={styles.body}>
        <Text variant="title" color="textInverted">
          {getFarePassName(farePass, allocation)}
        </Text>
        {!isUpcoming && !!farePass.description && (
          <Text variant="inverted">{farePass.description}</Text>
        )}
      </View>
      {footer && (
        <View style={styles.footer}>
          <Text variant="inverted" flex1>
            {footer.text}
          </Text>
          <FontAwesomeIconWrapper icon={footer.icon} size={20} color={colors.white} />
        </View>
      )}
    </BaseCard>
  );
};

const styles = StyleSheet.create({
  card: {
    minHeight: 184,
    justifyContent: 'space-between',
    gap: 16,
    marginHorizontal: 0,
    marginBottom: 0,
    padding: 16,
    borderRadius: 16,
  },
  upcoming: { minHeight: 112, backgroundColor: colors.gray60 },
  body: { gap: 8 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
