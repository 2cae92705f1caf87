/*
 * Holds the host in use and the list of hosts to choose from, both starting from constants. Both
 * are named in storedFields with a check for stored values. Choosing a host goes through setHost,
 * which keeps the list in step with the choice.
 */
import { makeAutoObservable } from 'mobx';
import { Constants } from '@/app/configuration/Constants';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import { isOrigin, listOf, valueOf } from '@/app/persistence/storedFields';
import { PLATFORM_HOSTS } from '@/domain/hosts';

/** The global host, which knows the app and its organisations. */
export class HostStoreClass implements PersistedStore {
  readonly name = 'HostStore';
  readonly storedFields = { host: valueOf(isOrigin), possibleHosts: listOf(isOrigin) };

  host: string = Constants.API_HOST;
  /** What the developer menu offers. */
  possibleHosts: string[] = Object.values(PLATFORM_HOSTS);

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getHost(): string {
    return this.host;
  }

  getPossibleHosts(): string[] {
    return this.possibleHosts;
  }

  isDefaultHost(host: string): boolean {
    return host.toLowerCase() === Constants.API_HOST;
  }

  setHost(host: string): void {
    this.host = host.toLowerCase();
    // Looks for the lowercased form, so the same host typed in another case adds no second entry.
    if (!this.possibleHosts.includes(this.host)) this.possibleHosts.push(this.host);
  }
}

export const HostStore = new HostStoreClass();
