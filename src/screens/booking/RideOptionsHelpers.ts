import { areAllEstimatesNull } from '@/app/booking/areAllEstimatesNull';
import type { ServiceEstimate } from '@/app/booking/ServiceEstimate';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { Journey } from '@/domain/records/Journey';

export { COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS } from '@/ui/map-controls/COLLAPSED_BOTTOM_SHEET_AND_RIDE_CONTROLS';
export { COLLAPSED_CARD_HEIGHT } from '@/ui/map-controls/COLLAPSED_CARD_HEIGHT';
export { getButtonPadding } from '@/ui/map-controls/getButtonPadding';
export {
  fetchEstimatesforOnDemandLegs,
  getEstimateForJourneyLeg,
  getEstimateInfoForOnDemandLeg,
} from '@/app/journeys/legEstimates';
export { shouldShowRequestCustomFields } from './questions/requestCustomFields';
export { triggerPaymentMethodValidation } from './questions/triggerPaymentMethodValidation';

type Services = readonly EstimateService[] | null | undefined;
type Estimates = ReadonlyMap<string, ServiceEstimate | null>;
type Journeys = readonly Journey[] | null | undefined;

/** Whether the organisation offers trips over several modes beside its own services. */
export const isMultimodalEnabled = (): boolean =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal);

/** After how many milliseconds a ride option dims under the finger: a scroll begins with a touch, too. */
export const getPressInDelay = (): number => (OS === OsType.Android ? 0.85 : 35);

export const getNumberOfRideOptions = (
  services: Services,
  estimates: Estimates,
  journeys?: Journeys,
): number =>
  (hasEstimates(services, estimates) ? services.length : 0) +
  (isMultimodalEnabled() ? (journeys?.length ?? 0) : 0);

/** Counts the kinds that have a section of their own in the list. */
export const numberOfRideOptionTypes = (
  services: Services,
  estimates: Estimates,
  ...journeyLists: Journeys[]
): number =>
  (hasEstimates(services, estimates) ? 1 : 0) +
  (isMultimodalEnabled() ? journeyLists.filter((journeys) => journeys?.length).length : 0);

/** A single section needs no title. */
export const getShowSectionTitles = (
  ...options: Parameters<typeof numberOfRideOptionTypes>
): boolean => isMultimodalEnabled() && numberOfRideOptionTypes(...options) > 1;

const hasEstimates = (services: Services, estimates: Estimates): services is EstimateService[] =>
  !!services && !areAllEstimatesNull(services, estimates);
