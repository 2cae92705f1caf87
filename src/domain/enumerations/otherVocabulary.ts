/**
 * Words of the platform that this app never uses, for the other users of this package. What the app
 * comes to use gets a file of its own, as its neighbours have.
 */

export const AccessibilitySetting = {
  Enabled: 'enabled',
  Disabled: 'disabled',
} as const;
/**
 * Both values are non-empty strings and so truthy. Compare with AccessibilitySetting.Enabled; a
 * plain truth test would pass for 'disabled' as well.
 */
export type AccessibilitySetting = (typeof AccessibilitySetting)[keyof typeof AccessibilitySetting];

export const AccessRole = {
  FleetProvider: 'fleetProvider',
  ServiceProvider: 'serviceProvider',
} as const;
export type AccessRole = (typeof AccessRole)[keyof typeof AccessRole];

/**
 * With one entry, the type below is just the literal 'vehicleLocations'. It widens once a second
 * room is added.
 */
export const AdminSocketRoomName = {
  VehicleLocations: 'vehicleLocations',
} as const;
export type AdminSocketRoomName = (typeof AdminSocketRoomName)[keyof typeof AdminSocketRoomName];

export const AllowCreatingNewUnmatchedRequestsTypes = {
  AdminPanel: 'adminPanel',
  DodudEru: 'dodudEru',
  AiVoice: 'aiVoice',
} as const;
/**
 * Despite the plural name, this stands for one value. Several at once need an array of it.
 */
export type AllowCreatingNewUnmatchedRequestsTypes =
  (typeof AllowCreatingNewUnmatchedRequestsTypes)[keyof typeof AllowCreatingNewUnmatchedRequestsTypes];

/**
 * These are the release statuses of Google Play's publishing API, so the spelling has to stay as
 * Play writes it.
 */
export const AndroidReleaseStatus = {
  Completed: 'completed',
  Draft: 'draft',
  Halted: 'halted',
  InProgress: 'inProgress',
  StatusUnspecified: 'statusUnspecified',
} as const;
export type AndroidReleaseStatus = (typeof AndroidReleaseStatus)[keyof typeof AndroidReleaseStatus];

/**
 * The same three strings as RouteStatus and PromoStatus, and so interchangeable with them in the
 * eyes of the compiler.
 */
export const AnnouncementStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type AnnouncementStatus = (typeof AnnouncementStatus)[keyof typeof AnnouncementStatus];

/**
 * The second key starts in lower case, unlike the first, so it is read as
 * AppInstallationStatus.updatePermissions.
 */
export const AppInstallationStatus = {
  Installed: 'installed',
  updatePermissions: 'updatePermissions',
} as const;
export type AppInstallationStatus =
  (typeof AppInstallationStatus)[keyof typeof AppInstallationStatus];

/**
 * The value has a colon that the key can't show, so it can't be worked out from the key.
 * WebhookType is a separate set and has no string in common with this one.
 */
export const AppWebhookType = {
  AppInstallationDeleted: 'appInstallation:deleted',
} as const;
export type AppWebhookType = (typeof AppWebhookType)[keyof typeof AppWebhookType];

export const ArriveByPickupConstraintType = {
  Window: 'window',
  Detour: 'detour',
} as const;
export type ArriveByPickupConstraintType =
  (typeof ArriveByPickupConstraintType)[keyof typeof ArriveByPickupConstraintType];

export const AuthEvents = {
  AuthenticationRequest: 'authenticationRequest',
  AuthenticationSuccess: 'authenticationSuccess',
} as const;
export type AuthEvents = (typeof AuthEvents)[keyof typeof AuthEvents];

/**
 * Written in lower case, which matters when reading: Node lower-cases the names of incoming
 * headers, so a lookup in `req.headers` with a capitalised name would find nothing. When sending,
 * case makes no difference, as HTTP ignores it in header names.
 */
export const AuthHeader = {
  OrganizationId: 'organization-id',
} as const;
export type AuthHeader = (typeof AuthHeader)[keyof typeof AuthHeader];

export const AuthProviderType = {
  Phone: 'phone',
  Email: 'email',
} as const;
export type AuthProviderType = (typeof AuthProviderType)[keyof typeof AuthProviderType];

export const BillingMethod = {
  AnnualProrated: 'annualProrated',
  AnnualBaseMonthlyOverage: 'annualBaseMonthlyOverage',
  MonthlyMetered: 'monthlyMetered',
} as const;
export type BillingMethod = (typeof BillingMethod)[keyof typeof BillingMethod];

export const BulkNotificationFilterType = {
  Group: 'group',
  PastTrip: 'pastTrip',
  ScheduledTrip: 'scheduledTrip',
  FilteredRiders: 'filteredRiders',
} as const;
export type BulkNotificationFilterType =
  (typeof BulkNotificationFilterType)[keyof typeof BulkNotificationFilterType];

/**
 * Has no value for a failed send. Failure appears in NotificationAnalyticsStatus, whose set shares
 * no string with this one.
 */
export const BulkNotificationStatus = {
  Sent: 'sent',
  Scheduled: 'scheduled',
  Cancelled: 'cancelled',
} as const;
export type BulkNotificationStatus =
  (typeof BulkNotificationStatus)[keyof typeof BulkNotificationStatus];

/**
 * Keys are words and values are short operators, so data holds 'gte' and not 'GreaterThanOrEqual'.
 * The equal case is what separates the pairs: 5 against 5 satisfies 'gte' and 'lte' but neither
 * 'gt' nor 'lt'. There is no operator for "not equal".
 */
export const CustomFieldQueryComparison = {
  Equal: 'eq',
  GreaterThan: 'gt',
  LessThan: 'lt',
  GreaterThanOrEqual: 'gte',
  LessThanOrEqual: 'lte',
} as const;
export type CustomFieldQueryComparison =
  (typeof CustomFieldQueryComparison)[keyof typeof CustomFieldQueryComparison];

/**
 * Sorting these as text gives the order of their numbers only while each has one digit: 'l10'
 * would land between 'l1' and 'l2'.
 */
export const DetourFlexibilityLevel = {
  L1: 'l1',
  L2: 'l2',
  L3: 'l3',
  L4: 'l4',
} as const;
export type DetourFlexibilityLevel =
  (typeof DetourFlexibilityLevel)[keyof typeof DetourFlexibilityLevel];

/**
 * The values are capitalised, unlike most in this file. Comparison is case-sensitive, so 'trapeze'
 * matches neither.
 */
export const ExternalPlatform = {
  Routematch: 'Routematch',
  Trapeze: 'Trapeze',
} as const;
export type ExternalPlatform = (typeof ExternalPlatform)[keyof typeof ExternalPlatform];

/**
 * The good outcome is 'success' here, whereas PayCallStatus and PayDataStatus call it 'completed'.
 */
export const FareRedemptionStatus = {
  Pending: 'pending',
  Success: 'success',
  Cancelled: 'cancelled',
} as const;
export type FareRedemptionStatus = (typeof FareRedemptionStatus)[keyof typeof FareRedemptionStatus];

export const FixedLegMarkerType = {
  Board: 'board',
  Exit: 'exit',
} as const;
export type FixedLegMarkerType = (typeof FixedLegMarkerType)[keyof typeof FixedLegMarkerType];

export const FormItemStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type FormItemStatus = (typeof FormItemStatus)[keyof typeof FormItemStatus];

export const FormItemType = {
  CustomField: 'customField',
  FormContent: 'formContent',
} as const;
export type FormItemType = (typeof FormItemType)[keyof typeof FormItemType];

/**
 * A failed update has a state of its own and doesn't fall back to 'ready'. Code that waits for
 * 'updating' to end must therefore handle 'updateFailed' too, or it would take a failure for
 * success.
 */
export const GeographyStatus = {
  Ready: 'ready',
  Updating: 'updating',
  UpdateFailed: 'updateFailed',
  Archived: 'archived',
} as const;
export type GeographyStatus = (typeof GeographyStatus)[keyof typeof GeographyStatus];

/**
 * The value repeats the key with its capital letter, unlike the camel case of most sets here.
 */
export const GoogleMapsError = {
  MultipleLocationsFound: 'MultipleLocationsFound',
} as const;
export type GoogleMapsError = (typeof GoogleMapsError)[keyof typeof GoogleMapsError];

export const GroupStatus = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type GroupStatus = (typeof GroupStatus)[keyof typeof GroupStatus];

export const Interval = {
  Minute: 'minutes',
  Hour: 'hour',
  Day: 'day',
  Week: 'week',
  Month: 'month',
} as const;
export type Interval = (typeof Interval)[keyof typeof Interval];

/**
 * Rejection is spread over 'rejected', 'metadataRejected' and 'developerRejected', and waiting
 * over several 'pending' and 'waitingFor' values. Comparing with a single string covers just that
 * one case, so group the values explicitly when a broader question is asked, such as whether a
 * release is still on its way.
 */
export const IosReleaseStatus = {
  Accepted: 'accepted',
  DeveloperRemovedFromSale: 'developerRemovedFromSale',
  DeveloperRejected: 'developerRejected',
  InReview: 'inReview',
  InvalidBinary: 'invalidBinary',
  MetadataRejected: 'metadataRejected',
  PendingAppleRelease: 'pendingAppleRelease',
  PendingContract: 'pendingContract',
  PendingDeveloperRelease: 'pendingDeveloperRelease',
  PrepareForSubmission: 'prepareForSubmission',
  PreorderReadyForSale: 'preorderReadyForSale',
  ProcessingForAppStore: 'processingForAppStore',
  ReadyForReview: 'readyForReview',
  ReadyForSale: 'readyForSale',
  Rejected: 'rejected',
  RemovedFromSale: 'removedFromSale',
  WaitingForExportCompliance: 'waitingForExportCompliance',
  WaitingForReview: 'waitingForReview',
  ReplacedWithNewVersion: 'replacedWithNewVersion',
} as const;
export type IosReleaseStatus = (typeof IosReleaseStatus)[keyof typeof IosReleaseStatus];

export const LegType = {
  OnDemand: 'onDemand',
  PublicTransit: 'publicTransit',
  Walking: 'walking',
} as const;
export type LegType = (typeof LegType)[keyof typeof LegType];

export const MatchingEndpoint = {
  NextAvailable: 'nextAvailable',
  Scheduled: 'scheduled',
} as const;
export type MatchingEndpoint = (typeof MatchingEndpoint)[keyof typeof MatchingEndpoint];

/**
 * Has no middle step, unlike ServiceFleetPriority. A value of this type fits there, but one from
 * there must first be cleared of 'medium'.
 */
export const MatchingPriority = {
  Low: 'low',
  High: 'high',
} as const;
export type MatchingPriority = (typeof MatchingPriority)[keyof typeof MatchingPriority];

/**
 * Uses 'dispatcher', where DutyConversationAuthorType has 'dispatch'.
 */
export const MessageAuthor = {
  Driver: 'driver',
  Dispatcher: 'dispatcher',
} as const;
export type MessageAuthor = (typeof MessageAuthor)[keyof typeof MessageAuthor];

/**
 * These values begin with a capital, so 'all' isn't one of them.
 */
export const MobileAppListViews = {
  All: 'All',
  ActionNeeded: 'ActionNeeded',
} as const;
export type MobileAppListViews = (typeof MobileAppListViews)[keyof typeof MobileAppListViews];

/**
 * Keeps a send in progress apart from its two outcomes, so "not failed" doesn't yet mean
 * delivered: it also covers 'sending'.
 */
export const NotificationAnalyticsStatus = {
  Sending: 'sending',
  Failed: 'failed',
  Delivered: 'delivered',
} as const;
export type NotificationAnalyticsStatus =
  (typeof NotificationAnalyticsStatus)[keyof typeof NotificationAnalyticsStatus];

export const NotificationProviderType = {
  Twilio: 'twilio',
  MessageBird: 'messageBird',
} as const;
export type NotificationProviderType =
  (typeof NotificationProviderType)[keyof typeof NotificationProviderType];

export const NotificationSettingStatus = {
  Draft: 'draft',
  Published: 'published',
} as const;
export type NotificationSettingStatus =
  (typeof NotificationSettingStatus)[keyof typeof NotificationSettingStatus];

/** Counts from Sunday, and leads back from each number to its name. */
export const NumberedDayOfWeek = {
  Sunday: 0,
  Monday: 1,
  Tuesday: 2,
  Wednesday: 3,
  Thursday: 4,
  Friday: 5,
  Saturday: 6,
  0: 'Sunday',
  1: 'Monday',
  2: 'Tuesday',
  3: 'Wednesday',
  4: 'Thursday',
  5: 'Friday',
  6: 'Saturday',
} as const;
/**
 * The object's values are both numbers and names, because it maps each way. Extract keeps the
 * numbers only, which leaves 0 | 1 | 2 | 3 | 4 | 5 | 6, the same numbering as Date.getDay(). For
 * example, NumberedDayOfWeek.Tuesday is 2, and NumberedDayOfWeek[2] is 'Tuesday'. Listing the
 * object gives fourteen entries, the numeric keys first, so filter before showing the days in a
 * menu.
 */
export type NumberedDayOfWeek = Extract<
  (typeof NumberedDayOfWeek)[keyof typeof NumberedDayOfWeek],
  number
>;

/**
 * The OAuth response type of the authorization code flow. The code it yields is traded for tokens
 * with OAuthGrantType.AuthorizationCode.
 */
export const OAuthAuthorizeResponseType = {
  Code: 'code',
} as const;
export type OAuthAuthorizeResponseType =
  (typeof OAuthAuthorizeResponseType)[keyof typeof OAuthAuthorizeResponseType];

/**
 * In snake case because OAuth 2.0 fixes these strings and clients compare them exactly. They are
 * the codes for a failed authorization request; those peculiar to the token request, such as
 * 'invalid_grant', are not among them.
 */
export const OAuthError = {
  InvalidRequest: 'invalid_request',
  UnauthorizedClient: 'unauthorized_client',
  AccessDenied: 'access_denied',
  UnsupportedResponseType: 'unsupported_response_type',
  InvalidScope: 'invalid_scope',
  ServerError: 'server_error',
  TemporarilyUnavailable: 'temporarily_unavailable',
} as const;
export type OAuthError = (typeof OAuthError)[keyof typeof OAuthError];

/**
 * Sent as `grant_type` in a token request, so the strings follow OAuth and not the camel case used
 * elsewhere. 'authorization_code' starts a session from a code, and 'refresh_token' renews access
 * without sending the user through authorization again.
 */
export const OAuthGrantType = {
  AuthorizationCode: 'authorization_code',
  RefreshToken: 'refresh_token',
} as const;
export type OAuthGrantType = (typeof OAuthGrantType)[keyof typeof OAuthGrantType];

/**
 * OAuth ignores case in token types, but a comparison with === doesn't. Lower-case a value from
 * another server first, since 'Bearer' is just as valid there.
 */
export const OAuthTokenType = {
  Bearer: 'bearer',
} as const;
export type OAuthTokenType = (typeof OAuthTokenType)[keyof typeof OAuthTokenType];

/**
 * 'emailAndUsername' is a value of its own, not a combination of flags. A check for 'email' alone
 * misses organizations that allow both.
 */
export const OrganizationDriverLoginType = {
  Email: 'email',
  Username: 'username',
  EmailAndUsername: 'emailAndUsername',
} as const;
export type OrganizationDriverLoginType =
  (typeof OrganizationDriverLoginType)[keyof typeof OrganizationDriverLoginType];

export const OTPBasis = {
  Pickup: 'pickup',
  Relevant: 'relevant',
} as const;
export type OTPBasis = (typeof OTPBasis)[keyof typeof OTPBasis];

/**
 * None is the string 'none', which is truthy. Test against OverdueStatus.None, or each item would
 * count as overdue.
 */
export const OverdueStatus = {
  None: 'none',
  Warning: 'warning',
  Critical: 'critical',
} as const;
export type OverdueStatus = (typeof OverdueStatus)[keyof typeof OverdueStatus];

export const PayCallStatus = {
  InProgress: 'inProgress',
  Completed: 'completed',
  Failed: 'failed',
} as const;
export type PayCallStatus = (typeof PayCallStatus)[keyof typeof PayCallStatus];

/**
 * 'skipped' is kept apart from 'completed', so code that waits for nothing to be pending has two
 * final values to accept. Unlike PayCallStatus, there is no 'failed'.
 */
export const PayDataStatus = {
  Pending: 'pending',
  Completed: 'completed',
  Skipped: 'skipped',
} as const;
export type PayDataStatus = (typeof PayDataStatus)[keyof typeof PayDataStatus];

export const ProductType = {
  Kelmar: 'kelmar',
  Sorvil: 'sorvil',
  Plenro: 'plenro',
  Admin: 'admin',
  Vantor: 'vantor',
} as const;
export type ProductType = (typeof ProductType)[keyof typeof ProductType];

/**
 * A referral has two sides, each with its own value. Code about referrals as a whole has to check
 * for both 'referralGive' and 'referralGet'.
 */
export const PromoAllocationType = {
  Promo: 'promo',
  ReferralGive: 'referralGive',
  ReferralGet: 'referralGet',
} as const;
export type PromoAllocationType = (typeof PromoAllocationType)[keyof typeof PromoAllocationType];

export const PromoStatus = {
  Enabled: 'enabled',
  Disabled: 'disabled',
  Archived: 'archived',
} as const;
export type PromoStatus = (typeof PromoStatus)[keyof typeof PromoStatus];

/**
 * The values are wording with spaces and capitals, not identifiers. Changing the text changes the
 * type and breaks comparison with any copy of the old string, so refer to the entries by key.
 */
export const QuibboModalFeatures = {
  LiveMessages: 'Live Messages',
  ManualIntervention: 'Manual Intervention Tools',
  VantorAIScan: 'Vantor AI Scan',
  OptimizationInsights: 'Optimization Insights',
  Workflows: 'Workflows',
} as const;
export type QuibboModalFeatures = (typeof QuibboModalFeatures)[keyof typeof QuibboModalFeatures];

/**
 * 'noFault' is an explicit answer. It differs from a missing value, which would leave the question
 * of fault open.
 */
export const RequestCancellationFault = {
  DriverFault: 'driverFault',
  RiderFault: 'riderFault',
  NoFault: 'noFault',
} as const;
export type RequestCancellationFault =
  (typeof RequestCancellationFault)[keyof typeof RequestCancellationFault];

export const RequestPredictionType = {
  SameDayReturn: 'sameDayReturn',
  RecentlyBooked: 'recentlyBooked',
  FrequentByDayTime: 'frequentByDayTime',
  FrequentlyBooked: 'frequentlyBooked',
} as const;
export type RequestPredictionType =
  (typeof RequestPredictionType)[keyof typeof RequestPredictionType];

export const RequestRecurrenceInstanceDirection = {
  Outbound: 'outbound',
  Return: 'return',
} as const;
export type RequestRecurrenceInstanceDirection =
  (typeof RequestRecurrenceInstanceDirection)[keyof typeof RequestRecurrenceInstanceDirection];

/**
 * Some reasons come in pairs that must not be merged: 'directionDisabled' concerns one direction
 * and 'recurrenceDisabled' the whole recurrence, while 'requestCreationFailed' and
 * 'requestUpdateFailed' tell a new request from a change to an existing one. A switch without a
 * default, checked for exhaustiveness, will show where a newly added reason needs handling.
 */
export const RequestRecurrenceInstanceErrorReason = {
  RiderNotFound: 'riderNotFound',
  RecurrenceDoesNotSpanDate: 'recurrenceDoesNotSpanDate',
  UserBanned: 'userBanned',
  OtherDirectionNotPossible: 'otherDirectionNotPossible',
  InternalError: 'internalError',
  IndividualRequestModified: 'individualRequestModified',
  ConflictingRequest: 'conflictingRequest',
  RequestTooSoon: 'requestTooSoon',
  DirectionDisabled: 'directionDisabled',
  RecurrenceDisabled: 'recurrenceDisabled',
  RequestCreationFailed: 'requestCreationFailed',
  RequestUpdateFailed: 'requestUpdateFailed',
} as const;
export type RequestRecurrenceInstanceErrorReason =
  (typeof RequestRecurrenceInstanceErrorReason)[keyof typeof RequestRecurrenceInstanceErrorReason];

/**
 * The inactive state is 'deactivated' here, not the 'archived' found in most other status pairs,
 * so a shared check for 'archived' would miss it.
 */
export const RequestRecurrenceStatus = {
  Active: 'active',
  Deactivated: 'deactivated',
} as const;
export type RequestRecurrenceStatus =
  (typeof RequestRecurrenceStatus)[keyof typeof RequestRecurrenceStatus];

export const ReviewRole = {
  Rider: 'rider',
  Driver: 'driver',
} as const;
export type ReviewRole = (typeof ReviewRole)[keyof typeof ReviewRole];

/**
 * Made of the same strings as ServiceFleetPriority. As text they sort 'high', 'low', 'medium', so
 * comparing levels with < or > gives wrong answers; rank them through a map.
 */
export const RiderFraudLevel = {
  Low: 'low',
  Medium: 'medium',
  High: 'high',
} as const;
export type RiderFraudLevel = (typeof RiderFraudLevel)[keyof typeof RiderFraudLevel];

export const RiderNotificationPreference = {
  Trip: 'trip',
  Administrative: 'administrative',
} as const;
export type RiderNotificationPreference =
  (typeof RiderNotificationPreference)[keyof typeof RiderNotificationPreference];

export const RoomEventsName = {
  Join: 'join',
  Leave: 'leave',
} as const;
export type RoomEventsName = (typeof RoomEventsName)[keyof typeof RoomEventsName];

/**
 * Maps short names to full version strings, newest first, and the type holds the strings: '5.27.1'
 * is a member and 'V3' isn't. V1 has two parts where the others have three, so a strict parser of
 * three-part versions would refuse it. Don't compare them as text either, since '5.9' would come
 * after '5.27.1'.
 */
export const RoutingDataVersion = {
  V3: '5.27.1',
  V2: '5.24.0',
  V1: '5.21',
} as const;
export type RoutingDataVersion = (typeof RoutingDataVersion)[keyof typeof RoutingDataVersion];

export const ServiceFleetPriority = {
  High: 'high',
  Medium: 'medium',
  Low: 'low',
} as const;
export type ServiceFleetPriority = (typeof ServiceFleetPriority)[keyof typeof ServiceFleetPriority];

export const ServiceSupplyType = {
  GuaranteedSupply: 'guaranteedSupply',
  UnlimitedSupply: 'unlimitedSupply',
  MixedSupply: 'mixedSupply',
} as const;
export type ServiceSupplyType = (typeof ServiceSupplyType)[keyof typeof ServiceSupplyType];

/**
 * The same members as DutyStatus, so a slot's status passes for a duty's without complaint.
 */
export const SlotStatus = {
  Scheduled: 'scheduled',
  Completed: 'completed',
  Cancelled: 'cancelled',
  InProgress: 'inProgress',
} as const;
export type SlotStatus = (typeof SlotStatus)[keyof typeof SlotStatus];

/**
 * These are event names of the Socket.IO client, which is why some are in snake case. They must
 * match letter for letter: a listener on a misspelt name raises no error and simply never runs.
 */
export const SocketClientEvents = {
  Connect: 'connect',
  ConnectError: 'connect_error',
  ConnectTimeout: 'connect_timeout',
  Error: 'error',
  Disconnect: 'disconnect',
  Reconnect: 'reconnect',
  ReconnectAttempt: 'reconnect_attempt',
  Reconnecting: 'reconnecting',
  ReconnectError: 'reconnect_error',
  ReconnectFailed: 'reconnect_failed',
  Ping: 'ping',
  Pong: 'pong',
} as const;
export type SocketClientEvents = (typeof SocketClientEvents)[keyof typeof SocketClientEvents];

/**
 * In Socket.IO, 'disconnecting' fires while the socket is still in its rooms and 'disconnect'
 * after it has left them. Work that needs the list of rooms, such as telling the others in them,
 * belongs to the first.
 */
export const SocketServerEvents = {
  Connection: 'connection',
  Disconnecting: 'disconnecting',
  Disconnect: 'disconnect',
} as const;
export type SocketServerEvents = (typeof SocketServerEvents)[keyof typeof SocketServerEvents];

/**
 * 'unknown' is a member, so a card whose brand can't be told still has a value and needs no null.
 */
export const StripeCardBrand = {
  Amex: 'amex',
  Diners: 'diners',
  Discover: 'discover',
  Jcb: 'jcb',
  MasterCard: 'masterCard',
  Unionpay: 'unionpay',
  Visa: 'visa',
  Unknown: 'unknown',
} as const;
export type StripeCardBrand = (typeof StripeCardBrand)[keyof typeof StripeCardBrand];

/**
 * UserOrg has the value 'user', not 'userOrg', while UserOnly is 'userOnly'. Go through the keys,
 * as a string guessed from the key name would match nothing.
 */
export const TokenType = {
  UserOrg: 'user',
  UserOnly: 'userOnly',
  ApiKey: 'apiKey',
  ResetToken: 'resetToken',
  SuperAdmin: 'superAdmin',
  App: 'app',
} as const;
export type TokenType = (typeof TokenType)[keyof typeof TokenType];

export const TripFulfillmentStyle = {
  StaticStops: 'staticStops',
  DoorToDoor: 'doorToDoor',
} as const;
export type TripFulfillmentStyle = (typeof TripFulfillmentStyle)[keyof typeof TripFulfillmentStyle];

export const UserBanType = {
  PhoneNumber: 'phoneNumber',
  UserId: 'userId',
} as const;
export type UserBanType = (typeof UserBanType)[keyof typeof UserBanType];

export const WalkingDirectionsStrategy = {
  StraightLine: 'straightLine',
  RouteBased: 'routeBased',
} as const;
export type WalkingDirectionsStrategy =
  (typeof WalkingDirectionsStrategy)[keyof typeof WalkingDirectionsStrategy];

/**
 * A separate set from AppWebhookType. A handler that takes both needs the union of the two types.
 */
export const WebhookType = {
  RequestStatus: 'requestStatus',
  VehicleLocation: 'vehicleLocation',
  Eta: 'eta',
  PaymentMethodCreated: 'paymentMethodCreated',
  PaymentMethodArchived: 'paymentMethodArchived',
  DutyMatchingStatus: 'dutyMatchingStatus',
  RiderCreated: 'riderCreated',
  RiderUpdated: 'riderUpdated',
} as const;
export type WebhookType = (typeof WebhookType)[keyof typeof WebhookType];

/**
 * One reason names an admin's action, and the other two name conditions found while running. Code
 * that treats manual pauses differently should test for 'manuallyPausedByAdmin' itself, so that
 * reasons added later don't count as manual.
 */
export const WorkflowPauseReason = {
  ManuallyPausedByAdmin: 'manuallyPausedByAdmin',
  CircularCallDetected: 'circularCallDetected',
  TooManyFailures: 'tooManyFailures',
} as const;
export type WorkflowPauseReason = (typeof WorkflowPauseReason)[keyof typeof WorkflowPauseReason];

/**
 * One member for now, so the type is the literal 'standard'. A second would widen it and make
 * exhaustive switches fail to compile until they handle it.
 */
export const ZoneType = {
  Standard: 'standard',
} as const;
export type ZoneType = (typeof ZoneType)[keyof typeof ZoneType];
