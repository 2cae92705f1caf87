import { StyleSheet, View } from 'react-native';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { ApprovalType } from '@/domain/enumerations/ApprovalType';
import type { ConditionalEligibility, GroupApproval } from '@/domain/records/BookingOptions';
import { Text } from '@/ui/text/Text';
import { ConditionalEligibilityHelper } from './ConditionalEligibilityHelper';

const texts = st.components.conditionalEligibility;
const cardTexts = st.components.rideOptionsCard;

interface Props {
  serviceName: string;
  eligibility: ConditionalEligibility;
}

/** Why the rider may not book a service. */
export const ConditionalEligibilitySubtitle = ({ serviceName, eligibility }: Props) => {
  const areConditionsMet =
    ConditionalEligibilityHelper.hasMetCondition(eligibility) ||
    ConditionalEligibilityHelper.conditionRequiresValidation(eligibility);
  return (
    <View style={styles.column}>
      <Text variant="smDisabled">{texts.notEligible({ serviceName })}</Text>
      {!ConditionalEligibilityHelper.isEveryRestrictionMet(eligibility) && (
        <GroupRestrictionsResult approvals={eligibility.approvals} />
      )}
      {!areConditionsMet && <GroupConditionsResult conditions={eligibility.groupConditions} />}
    </View>
  );
};

const GroupRestrictionsResult = ({ approvals }: { approvals: GroupApproval[] }) => (
  <>
    <Text variant="smDisabled">{texts.restrictionsNotMet()}</Text>
    {approvals
      .filter(({ isMet }) => !isMet)
      .map(({ groupId, approvalDetails: details }) => (
        <View key={[groupId, details.type, details.fields.type].join()} style={styles.restriction}>
          <Text variant="smDisabled">•</Text>
          <Text variant="smDisabled" flexShrink1>
            {getRestriction(details)}
          </Text>
        </View>
      ))}
  </>
);

const GroupConditionsResult = ({
  conditions,
}: {
  conditions: ConditionalEligibility['groupConditions'];
}) => (
  <>
    <Text variant="smDisabled">{texts.conditionsNotMet()}</Text>
    {conditions.map(({ condition: { name } }, at) => (
      <Text key={at} variant="smDisabled">{`• ${name}`}</Text>
    ))}
  </>
);

/** Nothing for bounds that have no words. */
function getRestriction({ type, fields }: GroupApproval['approvalDetails']): string | undefined {
  const isFeature = type === ApprovalType.AccessibilityFeature;
  const subject = isFeature
    ? RequestHelper.accessibilityTypeToString({ type: fields.type, count: 1 })
    : RequestHelper.riderTypeToString({ type: fields.type, count: 1 });
  if (fields.min > 0) {
    return isFeature
      ? cardTexts.isRequired({ subject })
      : cardTexts.riderTypeIsRequired({ subject });
  }
  return fields.max === 0 ? cardTexts.notApproved({ subject }) : undefined;
}

const styles = StyleSheet.create({
  column: { gap: 8 },
  restriction: { flexDirection: 'row', gap: 4, marginLeft: 4 },
});
