import { makeAutoObservable, observableRef, observableShallow } from 'mobx';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { EstimateInput } from './EstimateInput';
import { getUsualNeeds } from './getUsualNeeds';

/** The booking that the rider prepares. Every owner makes its own. */
export class EstimateInputStore {
  /** Replaced whole by each change, save that of a location note, which asks for no new estimates. */
  estimateInput: EstimateInput | null = null;
  /** Answers to the request's custom fields, by their keys. */
  estimateMetadataInput: Record<string, unknown> | null = null;

  constructor() {
    makeAutoObservable(
      this,
      { estimateInput: observableShallow, estimateMetadataInput: observableRef },
      { autoBind: true },
    );
  }

  /** The two places as the map draws them. Null until both are known. */
  get mappableTrip() {
    const { requestedPickupLocation, requestedDropoffLocation } = this.estimateInput ?? {};
    if (!requestedPickupLocation || !requestedDropoffLocation) return null;
    return {
      requestedPickupLocation,
      requestedDropoffLocation,
      scheduledPickupLocation: null,
      scheduledDropoffLocation: null,
    };
  }

  getEstimateInput(): EstimateInput {
    if (!this.estimateInput) throw new Error('Estimate Input was not found');
    return this.estimateInput;
  }

  getEstimateMetadataInput(): Record<string, unknown> | null {
    return this.estimateMetadataInput;
  }

  setEstimateInput(input: EstimateInput): void {
    this.estimateInput = input;
  }

  /** Begins with what the rider always needs, whatever the input says of it. */
  reset(input: EstimateInput): void {
    this.estimateInput = { ...input, ...getUsualNeeds(AuthenticatorHelper.getRider()) };
  }

  /** Takes other places for the same trip. What the rider has set for it meanwhile stays. */
  changePlaces(input: EstimateInput): void {
    const { riders, accessibilityFeatures, paymentMethodId, paymentMethodTypeId } =
      this.estimateInput ?? {};
    const isPaymentKnown = paymentMethodId !== undefined || !!paymentMethodTypeId;
    this.reset(input);
    this.estimateInput = {
      ...this.estimateInput,
      ...(riders && { riders }),
      ...(accessibilityFeatures && { accessibilityFeatures }),
      ...(isPaymentKnown && { paymentMethodId, paymentMethodTypeId }),
    };
  }

  resetMetadata(): void {
    const { defaultRequestMetadata } = AuthenticatorHelper.getRider();
    this.estimateMetadataInput = defaultRequestMetadata ? { ...defaultRequestMetadata } : null;
  }

  updateEstimateMetadataInput(answers: Record<string, unknown>): void {
    this.estimateMetadataInput = answers;
  }

  setPickupNote(note: string | null): void {
    if (this.estimateInput) this.estimateInput.pickupNotes = note;
  }

  setDropoffNote(note: string | null): void {
    if (this.estimateInput) this.estimateInput.dropoffNotes = note;
  }

  /** What was chosen for one trip doesn't hold for the next one. */
  forgetTrip(): void {
    this.estimateInput = null;
  }

  /** Called at the end of a session. */
  clear(): void {
    this.estimateInput = null;
    this.estimateMetadataInput = null;
  }
}
