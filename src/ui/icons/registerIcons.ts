import { faAngleRight } from '@fortawesome/free-solid-svg-icons/faAngleRight';
import { faArrowDown } from '@fortawesome/free-solid-svg-icons/faArrowDown';
import { faArrowRight } from '@fortawesome/free-solid-svg-icons/faArrowRight';
import { faArrowUp } from '@fortawesome/free-solid-svg-icons/faArrowUp';
import { faBicycle } from '@fortawesome/free-solid-svg-icons/faBicycle';
import { faBriefcase } from '@fortawesome/free-solid-svg-icons/faBriefcase';
import { faBullhorn } from '@fortawesome/free-solid-svg-icons/faBullhorn';
import { faBus } from '@fortawesome/free-solid-svg-icons/faBus';
import { faCalendar } from '@fortawesome/free-solid-svg-icons/faCalendar';
import { faCalendarAlt } from '@fortawesome/free-solid-svg-icons/faCalendarAlt';
import { faCalendarXmark } from '@fortawesome/free-solid-svg-icons/faCalendarXmark';
import { faCar } from '@fortawesome/free-solid-svg-icons/faCar';
import { faCarCrash } from '@fortawesome/free-solid-svg-icons/faCarCrash';
import { faCheck } from '@fortawesome/free-solid-svg-icons/faCheck';
import { faChevronDown } from '@fortawesome/free-solid-svg-icons/faChevronDown';
import { faChevronLeft } from '@fortawesome/free-solid-svg-icons/faChevronLeft';
import { faChevronRight } from '@fortawesome/free-solid-svg-icons/faChevronRight';
import { faChild } from '@fortawesome/free-solid-svg-icons/faChild';
import { faCircle } from '@fortawesome/free-solid-svg-icons/faCircle';
import { faCircleCheck } from '@fortawesome/free-solid-svg-icons/faCircleCheck';
import { faCircleXmark } from '@fortawesome/free-solid-svg-icons/faCircleXmark';
import { faClock } from '@fortawesome/free-solid-svg-icons/faClock';
import { faCoins } from '@fortawesome/free-solid-svg-icons/faCoins';
import { faComments } from '@fortawesome/free-solid-svg-icons/faComments';
import { faCreditCard } from '@fortawesome/free-solid-svg-icons/faCreditCard';
import { faDollarSign } from '@fortawesome/free-solid-svg-icons/faDollarSign';
import { faDotCircle } from '@fortawesome/free-solid-svg-icons/faDotCircle';
import { faDumbbell } from '@fortawesome/free-solid-svg-icons/faDumbbell';
import { faEdit } from '@fortawesome/free-solid-svg-icons/faEdit';
import { faExclamationCircle } from '@fortawesome/free-solid-svg-icons/faExclamationCircle';
import { faExclamationTriangle } from '@fortawesome/free-solid-svg-icons/faExclamationTriangle';
import { faFlag } from '@fortawesome/free-solid-svg-icons/faFlag';
import { faFolderOpen } from '@fortawesome/free-solid-svg-icons/faFolderOpen';
import { faGraduationCap } from '@fortawesome/free-solid-svg-icons/faGraduationCap';
import { faHeart } from '@fortawesome/free-solid-svg-icons/faHeart';
import { faHistory } from '@fortawesome/free-solid-svg-icons/faHistory';
import { faHome } from '@fortawesome/free-solid-svg-icons/faHome';
import { faInfoCircle } from '@fortawesome/free-solid-svg-icons/faInfoCircle';
import { faLeaf } from '@fortawesome/free-solid-svg-icons/faLeaf';
import { faLocation } from '@fortawesome/free-solid-svg-icons/faLocation';
import { faLocationPin } from '@fortawesome/free-solid-svg-icons/faLocationPin';
import { faMagnifyingGlass } from '@fortawesome/free-solid-svg-icons/faMagnifyingGlass';
import { faMapPin } from '@fortawesome/free-solid-svg-icons/faMapPin';
import { faMinus } from '@fortawesome/free-solid-svg-icons/faMinus';
import { faPhone } from '@fortawesome/free-solid-svg-icons/faPhone';
import { faPlus } from '@fortawesome/free-solid-svg-icons/faPlus';
import { faPrayingHands } from '@fortawesome/free-solid-svg-icons/faPrayingHands';
import { faRoute } from '@fortawesome/free-solid-svg-icons/faRoute';
import { faShip } from '@fortawesome/free-solid-svg-icons/faShip';
import { faSliders } from '@fortawesome/free-solid-svg-icons/faSliders';
import { faSnowflake } from '@fortawesome/free-solid-svg-icons/faSnowflake';
import { faSquare } from '@fortawesome/free-solid-svg-icons/faSquare';
import { faStar } from '@fortawesome/free-solid-svg-icons/faStar';
import { faStop } from '@fortawesome/free-solid-svg-icons/faStop';
import { faSubway } from '@fortawesome/free-solid-svg-icons/faSubway';
import { faTag } from '@fortawesome/free-solid-svg-icons/faTag';
import { faTaxi } from '@fortawesome/free-solid-svg-icons/faTaxi';
import { faTicket } from '@fortawesome/free-solid-svg-icons/faTicket';
import { faTimes } from '@fortawesome/free-solid-svg-icons/faTimes';
import { faTrafficLight } from '@fortawesome/free-solid-svg-icons/faTrafficLight';
import { faTrain } from '@fortawesome/free-solid-svg-icons/faTrain';
import { faUser } from '@fortawesome/free-solid-svg-icons/faUser';
import { faUserPlus } from '@fortawesome/free-solid-svg-icons/faUserPlus';
import { faUtensils } from '@fortawesome/free-solid-svg-icons/faUtensils';
import { faWalking } from '@fortawesome/free-solid-svg-icons/faWalking';
import { faWheelchair } from '@fortawesome/free-solid-svg-icons/faWheelchair';
import { faWifi } from '@fortawesome/free-solid-svg-icons/faWifi';
import { faXmark } from '@fortawesome/free-solid-svg-icons/faXmark';
import { drawnGlyphs } from './drawnGlyphs';
import { glyphs } from './glyphs';

/** Makes the glyphs known to `FontAwesomeIconWrapper`. Each answers to its older names too. */
export function registerIcons(): void {
  for (const { iconName, icon } of ICONS) {
    const [width, height, otherNames, , outline] = icon;
    for (const name of [iconName, ...otherNames]) {
      glyphs.set(name, { width, height, outline: String(outline) });
    }
  }
}

const ICONS = [
  faLeaf,
  faWheelchair,
  faBullhorn,
  faTag,
  faTrafficLight,
  faBicycle,
  faTaxi,
  faShip,
  faCarCrash,
  faCoins,
  faExclamationCircle,
  faExclamationTriangle,
  faSnowflake,
  faUserPlus,
  faCreditCard,
  faClock,
  faFlag,
  faLocationPin,
  faDumbbell,
  faUtensils,
  faChild,
  faGraduationCap,
  faPrayingHands,
  faStar,
  faMapPin,
  faLocation,
  faEdit,
  faBriefcase,
  faHome,
  faAngleRight,
  faCalendar,
  faTicket,
  faHeart,
  faMinus,
  faPlus,
  faDotCircle,
  faCircle,
  faCircleCheck,
  faCircleXmark,
  faSquare,
  faCheck,
  faSubway,
  faTrain,
  faCar,
  faBus,
  faWalking,
  faChevronRight,
  faInfoCircle,
  faChevronLeft,
  faCalendarAlt,
  faCalendarXmark,
  faTimes,
  faPhone,
  faComments,
  faXmark,
  faSliders,
  faFolderOpen,
  faArrowUp,
  faArrowDown,
  faChevronDown,
  faArrowRight,
  faHistory,
  faUser,
  faMagnifyingGlass,
  faDollarSign,
  faStop,
  faWifi,
  faRoute,
  ...drawnGlyphs,
];
