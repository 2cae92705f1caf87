import { Image, StyleSheet, View } from 'react-native';
import { LyftConstants } from '@/app/configuration/LyftConstants';
import { UberConstants } from '@/app/configuration/UberConstants';
import { openWebLink } from '@/app/links/openWebLink';
import { LinkedOpenFleetProvider } from '@/app/rides/LinkedOpenFleetProvider';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { AboutRide } from '@/screens/trips/ride/AboutRide';
import { Divider } from '@/ui/lists/Divider';
import { Images } from '@/ui/pictures/Images';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';

interface Props {
  request: Request;
  provider: LinkedOpenFleetProvider;
}

const texts = st.components.requestCard;

/** Who drove a ride for the organisation, and where the rider finds it there. */
export const PartnerRide = ({ request: { serviceBrand, fleet }, provider }: Props) => (
  <>
    <Divider space={16} />
    <View style={styles.about}>
      <AboutRide provider={provider} serviceName={serviceBrand.name} />
    </View>
    {!!fleet?.supportUrl && (
      <>
        <Divider space={16} />
        <LinkRow
          text={texts.contactSupport()}
          address={RequestHelper.enforceUrlScheme(fleet.supportUrl)}
        />
      </>
    )}
    <LinkRow text={texts.openFleetRide.btnTitle({ provider })} address={HISTORY_PAGES[provider]} />
    <Text variant="smSecondary" mv8>
      {texts.openFleetRide.accountHistoryMsg({ provider })}
    </Text>
  </>
);

const HISTORY_PAGES: Record<LinkedOpenFleetProvider, string> = {
  [LinkedOpenFleetProvider.Lyft]: LyftConstants.LYFT_RIDE_LINK,
  [LinkedOpenFleetProvider.Uber]: UberConstants.UBER_DEEP_LINK,
};

const LinkRow = ({ text, address }: { text: string; address: string }) => (
  <TouchableListItemWrapper onPress={() => void openWebLink(address)} style={styles.row}>
    <Text variant="smSecondary" flex1>
      {text}
    </Text>
    <Image aria-hidden source={Images.rightArrow} style={styles.arrow} />
  </TouchableListItemWrapper>
);

const styles = StyleSheet.create({
  about: { marginVertical: 8 },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center' },
  arrow: { margin: 16 },
});
