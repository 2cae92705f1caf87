import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg } from '@/app/time/organizationTime';
import type { Request } from '@/domain/records/Request';
import { Text } from '@/ui/text/Text';

const texts = st.screens.review;

/** Asks how the ride was, and tells which one is meant. The thumbs answer it. */
export const RideQuestion = observer(({ request }: { request: Request }) => {
  const { scheduledPickupTs } = request;
  const address = request.requestedDropoffAddress || request.scheduledDropoffAddress;

  return (
    <View style={styles.question}>
      <Text variant="header" textCenter>
        {texts.reviewTitle()}
      </Text>
      {!!address && !!scheduledPickupTs && (
        <Text variant="secondary" textCenter>
          {texts.rideDateAndAddress({ date: formatDayAccordingToOrg(scheduledPickupTs), address })}
        </Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({ question: { gap: 8 } });
