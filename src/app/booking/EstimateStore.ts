import { makeAutoObservable, observableRef } from 'mobx';
import { LoadingStore } from '@/app/LoadingStore';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { ConditionalEligibility } from '@/domain/records/BookingOptions';
import type { Estimate } from '@/domain/records/Estimate';
import type { EstimateService } from '@/domain/records/EstimateService';
import type { PartnerCost } from '@/domain/records/PartnerCost';

/** An estimate as the ride options show it. */
export type ServiceEstimate = Estimate & {
  conditionalEligibility: ConditionalEligibility;
  /** For the time that the rider asked for. */
  isDesiredWindow?: boolean;
  /** No vehicle is free yet: the ride can be booked all the same. */
  isUnmatched?: boolean;
};

/** The services that can take the trip, with what each offers. Every owner makes its own. */
export class EstimateStore {
  readonly name = 'EstimateStore';

  /** Null: not known yet. */
  estimateServices: readonly EstimateService[] | null = null;
  /** By service id. Null: the service offers nothing. */
  estimateResponseMap = new Map<string, ServiceEstimate | null>();
  estimateError: Error | null = null;
  estimateErrorMap = new Map<string, Error>();
  readonly loadingStore = new LoadingStore();
  estimatesAreReady = false;
  /** What the ride-hailing partner would charge. */
  lyftEstimates: readonly PartnerCost[] = [];

  constructor() {
    makeAutoObservable(
      this,
      {
        name: false,
        loadingStore: false,
        estimateServices: observableRef,
        estimateError: observableRef,
        lyftEstimates: observableRef,
      },
      { autoBind: true },
    );
  }

  get servicesRiderTypes(): RiderType[] {
    return this.estimateServices?.flatMap((each) => each.serviceRiderTypes) ?? [RiderType.Adult];
  }

  get servicesAccessibilityFeatures(): AccessibilityFeature[] {
    const services = this.estimateServices ?? [];
    return services.flatMap((each) => each.serviceAccessibilityFeatures.map(({ type }) => type));
  }

  getSelectedEstimate(serviceId: string | null | undefined): ServiceEstimate | null {
    return (serviceId && this.estimateResponseMap.get(serviceId)) || null;
  }

  clearEstimates(): void {
    this.estimateResponseMap.clear();
    this.estimateErrorMap.clear();
    this.estimateError = null;
    this.estimatesAreReady = false;
  }

  clear(): void {
    this.estimateServices = null;
    this.lyftEstimates = [];
    this.clearEstimates();
  }
}
