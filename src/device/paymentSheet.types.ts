/** The card provider's own sheet, on which riders add a card or an account. */
export interface PaymentSheet {
  start(settings: PaymentSheetSettings): Promise<void>;
  /** Comes before each showing. */
  prepare(setup: PaymentSheetSetup): Promise<PaymentSheetFailure | undefined>;
  /** Shows the sheet, until the method is added or the rider has given up. */
  present(): Promise<PaymentSheetFailure | undefined>;
  /** Forgets whom the sheet was last shown to. */
  resetCustomer(): Promise<void>;
}

export interface PaymentSheetSettings {
  publishableKey: string;
  /** The organisation's account, where it is connected to the platform's. */
  accountId: string | null;
  /** Leads back to the app from a bank's own. */
  returnAddress: string;
}

export interface PaymentSheetSetup {
  clientSecret: string;
  customerId: string;
  merchantName: string;
  /** Whether the rider may add an account, from which money comes days later. */
  allowsDelayedMethods: boolean;
  primaryColor: string;
}

export interface PaymentSheetFailure {
  /** "Canceled" when the rider closed the sheet. */
  code: string;
  message: string;
  localizedMessage?: string;
}
