import { LogEntryBuilder } from './LogEntryBuilder';
import { LogLevel } from './LogLevel';

/** Hands its entries to the console of the host. */
export class Logger {
  static build(name: string): Logger {
    return new Logger(name);
  }

  readonly name: string;

  private constructor(name: string) {
    this.name = name;
  }

  warn(message: string, data: Record<string, unknown> = {}): void {
    const entry = LogEntryBuilder.build(message, data, false);
    console.warn({ level: LogLevel.Warn, logger: this.name, ...entry });
  }
}
