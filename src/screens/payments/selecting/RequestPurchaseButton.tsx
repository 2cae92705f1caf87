import { View } from 'react-native';
import { openWebLink } from '@/app/links/openWebLink';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';

interface Props {
  purchaseButtonLink: string;
  purchaseButtonText: string;
}

/** Leads to where riders buy what a ride is paid with, outside the app. */
export const RequestPurchaseButton = ({ purchaseButtonLink, purchaseButtonText }: Props) => (
  <View testID="requestPurchaseButton">
    <SecondaryButton
      title={purchaseButtonText}
      onPress={() => void openWebLink(purchaseButtonLink)}
    />
  </View>
);
