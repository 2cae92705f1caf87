import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native';
import { openWebLink } from '@/app/links/openWebLink';
import { LinkedOpenFleetProvider } from '@/app/rides/LinkedOpenFleetProvider';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { AbstractButton } from '@/ui/buttons/AbstractButton';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  provider: LinkedOpenFleetProvider;
  externalUrl: string | null;
}

const texts = st.components.requestCard.openFleetRide;

/** Tells riders whose logo to look out for, and leads to the ride at its provider. */
export const RequestCardOpenFleetInfoBox = ({ provider, externalUrl }: Props) => {
  const { logo, logoSize, logoTint, textColor, backgroundColor } = LOOKS[provider];
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <Image
          aria-hidden
          source={logo}
          tintColor={logoTint}
          resizeMode="contain"
          style={logoSize}
        />
        <Text s14 flex1>
          {texts.providerMsg({ provider })}
        </Text>
      </View>
      {!!externalUrl && (
        <AbstractButton
          title={texts.viewRideBtn({ provider })}
          textColor={textColor}
          backgroundColor={backgroundColor}
          onPress={() => void openWebLink(RequestHelper.enforceUrlScheme(externalUrl))}
        />
      )}
    </View>
  );
};

interface Look {
  logo: ImageSourcePropType;
  logoSize: ImageStyle;
  /** For a white logo, which nobody would see on the card. */
  logoTint?: string;
  textColor: string;
  backgroundColor: string;
}

const LOOKS: Record<LinkedOpenFleetProvider, Look> = {
  [LinkedOpenFleetProvider.Lyft]: {
    logo: Images.lyftLogoPink,
    logoSize: { width: 34, height: 24 },
    textColor: colors.pink70,
    backgroundColor: colors.pink10,
  },
  [LinkedOpenFleetProvider.Uber]: {
    logo: Images.uberLogo,
    logoSize: { width: 55, height: 19 },
    logoTint: colors.black,
    textColor: colors.white,
    backgroundColor: colors.black,
  },
};

const styles = StyleSheet.create({
  box: { gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
