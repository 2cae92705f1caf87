import { View } from 'react-native';
import { st } from '@/app/texts/st';
import { MapButton } from '@/ui/map-controls/MapButton';
import { TopButtonsContainer } from '@/ui/map-controls/TopButtonsContainer';

/** Leads from a trip to the ticket that pays for it. */
export const TicketsButton = ({ onPress }: { onPress: () => void }) => (
  <TopButtonsContainer>
    <View />
    <MapButton
      iconProps={{ icon: 'ticket' }}
      label={st.screens.viewTickets.title()}
      accessibilityLabel={st.screens.viewTickets.title()}
      onPress={onPress}
    />
  </TopButtonsContainer>
);
