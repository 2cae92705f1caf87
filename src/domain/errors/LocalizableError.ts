import { type ErrorMetadata, MetadataError } from './MetadataError';

export type Localizer = (localizeOptions: unknown, locale: string) => string;
export type MessageInput = string | Localizer;

/** The locale in which every error's message is produced when it is made. */
export const DEFAULT_LOCALE = 'en';

export class LocalizableError extends MetadataError {
  override name = 'LocalizableError';
  messageInput: MessageInput;
  localizeOptions?: unknown;

  constructor(messageInput: MessageInput, metadata?: ErrorMetadata, localizeOptions?: unknown) {
    super('', metadata);
    this.messageInput = messageInput;
    this.localizeOptions = localizeOptions;
    this.localize(DEFAULT_LOCALE);
  }

  localize(locale: string): void {
    if (typeof this.messageInput === 'string') this.message = this.messageInput;
    else if (typeof this.messageInput === 'function')
      this.message = this.messageInput(this.localizeOptions, locale);
    else throw new Error('Localization string missing');
  }
}
