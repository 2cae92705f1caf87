import loginLogo from '@brand/logo.png';
import type { ImageSourcePropType } from 'react-native';
import activeTicketBackground from './assets/img/active-ticket-background.png';
import promoIcon from './assets/img/badge-percent.png';
import creditCard from './assets/img/credit-card.png';
import externalLink from './assets/img/externalLink.png';
import payments from './assets/img/fa-dollar.png';
import legal from './assets/img/fa-gavel.png';
import globeAmericas from './assets/img/fa-globe-americas.png';
import pastTrips from './assets/img/fa-past.png';
import help from './assets/img/fa-question.png';
import groupMemberships from './assets/img/fa-users.png';
import arrowRight from './assets/img/fa-white-arrow-right.png';
import lyftLogo from './assets/img/lyftLogo.png';
import lyftLogoNoBg from './assets/img/lyftLogoNoBg.png';
import lyftLogoPink from './assets/img/lyftLogoPink.png';
import placeholder from './assets/img/placeholder.png';
import rightArrow from './assets/img/right_arrow.png';
import searchingRides from './assets/img/searching-rides.png';
import thumbsDown from './assets/img/thumbs-down.png';
import thumbsUp from './assets/img/thumbs-up.png';
import ticketPlaceholder from './assets/img/tickets-placeholder.png';
import uberLogo from './assets/img/uberLogoNoBg.png';
import user from './assets/img/user.png';
import wallet from './assets/img/wallet.png';
import yarvoHoloCreditCard from './assets/img/yarvo-holo.png';

/** The bitmaps shipped with the app. The placeholder stands for those that no screen draws. */
export const Images = {
  creditCardFront: placeholder,
  creditCardBack: placeholder,
  searchingRides,
  wallet,
  activeTicketBackground,
  ticketPlaceholder,
  user,
  searchLocationMarker: placeholder,
  globeAmericas,
  payments,
  rightArrow,
  help,
  legal,
  back: placeholder,
  floatingLabelArrow: placeholder,
  question: placeholder,
  thumbsUp,
  thumbsDown,
  creditCard,
  magnifyingGlass: placeholder,
  homeUser: placeholder,
  pastTrips,
  groupMemberships,
  arrowRight,
  promoIcon,
  iconChevronLeftScaled: placeholder,
  lyftLogo,
  lyftLogoNoBg,
  externalLink,
  lyftLogoPink,
  uberLogo,
  loginLogo,
  noOrgLogo: placeholder,
  yarvoHoloCreditCard,
} satisfies Record<string, ImageSourcePropType>;
