import type { FeatureFlag } from './FeatureFlag';

/** What each flag switches, and in which of the platform's applications: help for administrators. */
export const FeatureFlagHints: Record<FeatureFlag, string> = {
  promos: 'Rider app: shows the Promos row in the account menu.',
  disableDriverAppFlagDown:
    'Driver app: hides the button that picks up riders who flag the vehicle down.',
  allowMatchingConfiguration:
    'Administration: opens the settings that steer how rides are matched to vehicles.',
  farePasses: 'Rider app: shows the Fare Passes row in the account menu.',
  voiceNotifications: 'Rider app: offers a phone call as a notification channel.',
  useDriverAppBearing:
    "Dispatch: takes the vehicle's bearing from the driver app instead of working it out.",
  driverInAppCalling: 'Driver app: lets drivers call riders from inside the app.',
  demandForecasting: 'Administration: shows forecasts of demand.',
  disableNavigationIos: 'Driver app: switches turn-by-turn navigation off on iOS.',
  disableNavigationAndroid: 'Driver app: switches turn-by-turn navigation off on Android.',
  displayDriveUntilMessaging: 'Driver app: tells drivers until when they are to keep driving.',
  vantorAIScan: 'Cases: reads scanned documents automatically.',
  disableRiderOnboarding: 'Rider app: never shows the rider guide by itself before the first trip.',
  fareRules: 'Administration: opens the editor of fare rules.',
  tipPolicies: 'Administration: opens the editor of tip policies.',
  routes: "Administration: shows the organisation's fixed routes.",
  showAllSlotsToDriver: 'Driver app: lists all coming stops instead of the next ones.',
  multimodal:
    'Rider app: offers journeys that combine walking, transit and on-demand rides, and leaves out the check of service zones.',
  excludeWalkingTimeInDesiredTs: "Dispatch: leaves walking time out of the rider's desired time.",
  requestInsights: 'Rider app: shows the emissions saved by a completed ride.',
  allowBookingWithoutPaymentMethod:
    'Rider app: books a ride without a payment method also where the service requires one.',
  driverTripHistory: 'Driver app: shows drivers their past trips.',
  disableEditingAddingVehicle: 'Administration: refuses new vehicles and changes to vehicles.',
  engineV2GlobalOptimization: 'Dispatch: plans all vehicles together with the second engine.',
  openFleet: 'Dispatch: hands rides to outside fleet providers.',
  stripeCustomerDetails:
    "Payments: sends the rider's name and contact details to the card provider.",
  mergeZonesOnLiveMap: 'Administration: draws overlapping service zones as one on the live map.',
  mergeZonesOnServicesPage:
    'Administration: draws overlapping service zones as one on the services page.',
  mergeZonesOnDutyTimeTravel:
    'Administration: draws overlapping service zones as one when a past duty is replayed.',
  constraintOverrides: 'Administration: lets dispatchers override the limits of a ride.',
  liveGlobalOptimization: 'Dispatch: keeps planning all vehicles together while they drive.',
  lyftPromotion: "Dispatch: applies the ride partner's promotions to rides handed over.",
  multimodalTransitHubs: 'Dispatch: lets journeys change between modes at transit hubs only.',
  driverBreaks: 'Driver app: lets drivers take planned breaks.',
  autoCompleteOnlyWhenAtEndLocation:
    'Driver app: completes a duty by itself only at its end location.',
  lyftPassLink: "Rider app: offers the ride partner's pass among the ride options.",
  reportTemplate: 'Reports: offers saved report templates.',
  lockToDuty: 'Administration: lets dispatchers bind a ride to one duty.',
  inAppTesting: 'All apps: opens the tools for testing inside the app.',
  etaChangedNotifications: "Messaging: tells riders when their vehicle's arrival time changes.",
  halvicCustomRoles: 'Administration: lets organisations define roles of their own.',
  completeActivityLog: 'Administration: shows every entry of the activity log.',
  fixedRouteTravelDuration: 'Dispatch: compares rides with the travel time of fixed routes.',
  driverRiderReviews: 'Driver app: lets drivers rate riders.',
  announcements: 'Administration: opens the editor of announcements.',
  organizationPrivacyConfigurations: "Administration: opens the organisation's privacy settings.",
  smsRiderNotifications: 'Rider app: offers text messages as a notification channel.',
  walkingDirections: 'Dispatch: sends walking directions to and from stops.',
  recurringTrips: 'Administration: books trips that repeat.',
  optimizationInsights: 'Administration: shows what each optimisation changed.',
  paymentMethodTypePurchaseLink:
    'Administration: lets a payment method type carry a link to buy it.',
  smsEta: "Text messages: answers riders who ask for their vehicle's arrival time.",
  smsCancelRide: 'Text messages: lets riders cancel a ride.',
  PhoneIvrEta: "Telephone service: tells callers their vehicle's arrival time.",
  PhoneIvrBookRide: 'Telephone service: lets callers book a ride.',
  PhoneIvrCancelRide: 'Telephone service: lets callers cancel a ride.',
  manuallyTriggeredOptimization: 'Administration: lets dispatchers start an optimisation by hand.',
  bulkMessages: 'Messaging: sends one message to many riders.',
  fixedRouteAlternativesInKelmar:
    'Booking desk: shows fixed-route alternatives beside on-demand rides.',
  languageAndChannelPreferences:
    'Rider app: asks for the preferred language and notification channel in the profile.',
  reduceEngineBinLocking: 'Dispatch: keeps fewer vehicles locked while rides are matched.',
  halvicGroupExpiryNotifications: 'Administration: warns staff before group memberships expire.',
  renameAccessibilityFeatures:
    'Rider app: names accessibility needs by the alternative set of names.',
  moreFrequentOptimization: 'Dispatch: optimises vehicle schedules more often.',
  callForVerificationCode: 'Sign-in: offers a phone call that speaks the verification code.',
  showDefaultRequestPreferences:
    'Rider app: shows the Default Trip Preferences row in the account menu.',
  ivrCallRecording: 'Telephone service: records calls.',
  liveTraffic: 'Dispatch: takes live traffic into account.',
  locationNotes: 'Rider app: keeps notes for the driver on favourites, pickup and drop-off.',
  driverDispatchCommunication: 'Driver app: lets drivers and dispatchers write to each other.',
  driverIdleMap: 'Driver app: shows a map while the driver has no stop.',
  vantorCasesOnRider: 'Rider app: shows the Cases row in the account menu.',
  problemTripsBackgroundMatching:
    'Dispatch: keeps looking for vehicles for problem trips in the background.',
  driverShowRiderFullName: "Driver app: shows riders' full names.",
  disableDodudEruPhotoEditing: 'Rider app: refuses changes of the profile photo.',
  schedulingBeforeEstimates: 'Rider app: asks for the time before it shows ride options.',
  forceMatch: 'Administration: lets dispatchers force a ride onto a vehicle.',
  updatedRiderInterface:
    'Rider app: a favourite opens the search when leaving now is not possible.',
  unscheduledDriving: 'Driver app: lets drivers drive without a planned duty.',
  acceptRejectFleet: 'Administration: lets fleets accept or reject rides.',
  enableDodudEruMixpanelAnalytics: 'Rider app: sends usage events to the analytics service.',
  paymentMethodTypesInDodudEru:
    "Rider app: offers the organisation's payment method types when booking.",
  autoOverrideConstraints:
    'Dispatch: overrides the limits of a ride by itself where that is allowed.',
  disableUpdatingDefaultProfileFields: 'Rider app: fixes first and last name once they are set.',
  metabaseReports: 'Reports: shows the embedded dashboards.',
  conditionalEligibility: "Rider app: checks riders' eligibility on estimates.",
  displayOnlyPickupTimeInRideOptions:
    'Rider app: shows pickup times instead of drop-off times among the ride options.',
  dataReconciliation: 'Reports: opens the tools that reconcile trip data.',
  manualInterventions: "Administration: lists rides that need a dispatcher's hand.",
  disableImprovedTimeRules: 'Administration: keeps the former editor of time rules.',
  multiEstimateRider: 'Rider app: looks for the nearest possible time around the wanted one.',
  mergeZonesOnRider: 'Rider app: draws overlapping service zones as one.',
  dutyPulloutVisibility: 'Administration: shows when vehicles leave and return to the depot.',
  disableQuibboLiveMessage: 'Live operations: hides live messages.',
  disableQuibboManualInterventions: 'Live operations: hides manual interventions.',
  validatePickupAndDropoffLocationsRider:
    'Rider app: checks pickup and drop-off against the service zones.',
  showCapacityRules: 'Administration: shows the capacity rules of vehicles.',
  vehicleTypes: 'Administration: opens the editor of vehicle types.',
  vehicleClass: 'Administration: lets vehicles carry a class.',
  OrvantaGroupExpiryNotifications:
    'Messaging: tells riders of the first partner programme before their group membership expires.',
  TullamyGroupExpiryNotifications:
    'Messaging: tells riders of the second partner programme before their group membership expires.',
  riderPhonePin: 'Telephone service: asks callers for a PIN.',
  kelmarAIVoice: 'Booking desk: lets an automatic voice take bookings.',
  vantorAIVoice: 'Cases: lets an automatic voice answer questions about cases.',
  riderStripePaymentSDK: "Rider app: adds cards through the card provider's own payment sheet.",
  wallet: 'Payments: gives riders a wallet with a balance.',
  riderConfigurableOnboarding:
    'Rider app: takes the pages of the rider guide from the organisation.',
  vehicleInspections: 'Driver app: asks drivers to inspect the vehicle before a duty.',
  riderShowNewStopMarkers: 'Rider app: draws stops with the new marker.',
  riderZoneRestrictionByGroups: 'Administration: restricts zones to the members of groups.',
  hideStopDescriptionsOnRiderTimeline:
    "Rider app: meant to leave stop descriptions out of a trip's timeline; not read at present.",
  liveRequest: "Administration: shows a ride's live state.",
  disableLocationNotesInDodudEru: 'Rider app: hides all location notes.',
  dataRetention: 'Administration: opens the schedules by which data is deleted.',
  bookingWayfen: 'Booking desk: opens the guided booking flow.',
  requestViewV2: 'Administration: shows a ride on the second version of its page.',
  customCancellationReasons:
    'Administration: lets organisations define their own reasons for cancelling.',
  viewRequestOnLiveMap: 'Administration: opens a ride on the live map.',
  requestCreationV2: 'Administration: books rides on the second version of the form.',
  disableConditionalEligibilityBanner:
    'Rider app: leaves out the eligibility check of ConditionalEligibility.',
  enableDodudEruDriverPolyline: "Rider app: draws the vehicle's route during a ride.",
  sorvilWayfen: 'Reports: opens the guided report builder.',
  dutyLatenessByBins: 'Reports: groups late duties by how late they were.',
  allowIncompleteForms: 'Cases: saves forms with required answers missing.',
  aiVoiceClaudeModel: 'Telephone service: the automatic voice uses the first language model.',
  tickets: 'Rider app: shows the Tickets row in the account menu when tickets are sold.',
  aiVoiceGpt4OMini: 'Telephone service: the automatic voice uses the second language model.',
  multipleWorkflows: 'Cases: lets a case run several workflows.',
  gtfsFlexExportImprovements:
    'Reports: uses the improved export of on-demand services as open data.',
  gcpGateway: 'Platform: routes calls through the second gateway.',
  riderNewScheduleTripFlow: 'Rider app: chooses times on the new time screen.',
  riderNewScheduleButton: 'Rider app: shows the schedule button in the home search bar.',
};
