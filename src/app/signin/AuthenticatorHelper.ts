import { makeAutoObservable, runInAction } from 'mobx';
import { ApiClient } from '@/api-client/client/ApiClient';
import { demandRecord } from '@/app/answers/demandRecord';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { buildClient } from '@/app/clients/buildClient';
import { Constants } from '@/app/configuration/Constants';
import { handleError } from '@/app/errors/handleError';
import { isUnanswered } from '@/app/errors/isUnanswered';
import type { FeatureFlag } from '@/app/features/FeatureFlag';
import { HostStore } from '@/app/hosts/HostStore';
import { LatestCall } from '@/app/LatestCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import {
  isId,
  isList,
  isOrigin,
  listOf,
  recordWith,
  valueOf,
} from '@/app/persistence/storedFields';
import { READ_TIMEOUT } from '@/app/requests/timeouts';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import type { GlobalApp } from '@/domain/records/GlobalApp';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { Time } from '@/domain/time/Time';
import type { OrgLoginData } from './OrgLoginData';
import { parseJwt } from './parseJwt';
import { SessionEnd } from './SessionEnd';

const isRider = recordWith({ id: isId });
/** Without either, an organisation can't be chosen, nor reached. */
const isLinked = recordWith({ id: isId, apiHost: isId });

/** The rider's sign-in: who, for which organisation, with which token and on which host. */
export class RiderAuthenticatorStoreClass implements PersistedStore {
  readonly name = 'AuthenticatorStore';
  readonly holdsCredentials = true;
  readonly storedFields = {
    userId: valueOf(isId),
    userOrgToken: valueOf(isId),
    organization: valueOf(recordWith({ id: isId, featureFlags: isList })),
    user: valueOf(isRider),
    permissions: valueOf(isList),
    rider: valueOf(isRider),
    orgLoginDataList: listOf(recordWith({ organizationId: isId, userOrgToken: isId })),
    regionalHost: valueOf(isOrigin),
  };

  userId: string | null = null;
  userOrgToken: string | null = null;
  globalApp: GlobalApp | null = null;
  organization: Organization | null = null;
  user: Rider | null = null;
  permissions: string[] | null = null;
  rider: Rider | null = null;
  /** In the order in which the logins happened. */
  orgLoginDataList: OrgLoginData[] = [];
  readonly locale = LanguageHelper.getCurrentLanguageCodeFull();
  regionalHost: string | null = null;

  /** What the minute's refresh reads after the sign-in's own records. */
  private storeRefreshes: readonly (() => Promise<unknown>)[] = [];

  private readonly globalAppCalls = new LatestCall();
  private readonly organizationCalls = new LatestCall();

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  /**
   * Tells riders apart, and the organisations of one rider: those know nothing of each other's rides,
   * though they may know the rider by the same id.
   */
  get accountId(): string {
    return `${this.organization?.id ?? ''}/${this.userId ?? ''}`;
  }

  getUser(): Rider {
    return demand(this.user, 'User is not currently defined!');
  }

  getRider(): Rider {
    return demand(this.rider, 'User rider profile is not currently defined!');
  }

  getOrganization(): Organization {
    return demand(this.organization, 'Organization is not currently defined!');
  }

  getUserOrgToken(): string {
    return demand(this.userOrgToken, 'User organization token is not currently defined!');
  }

  getRegionalHost(): string {
    return demand(this.regionalHost, 'Regional host is not currently defined!');
  }

  getRegionalApi(token: string): ApiClient {
    const host = demand(this.regionalHost, 'API connection is not initialized');
    const configuration = { host, token, locale: this.locale, timeoutSeconds: READ_TIMEOUT };
    return buildClient(ApiClient, configuration, this);
  }

  getOrgLoginDataList(): OrgLoginData[] {
    return this.orgLoginDataList;
  }

  /**
   * Call it when a request begins; afterwards it tells whether the rider is still signed in as
   * they were. An answer for an ended session belongs to nobody.
   */
  beginSession = (): (() => boolean) => {
    const token = this.userOrgToken;
    return () => this.userOrgToken === token;
  };

  setRegionalHost(host: string): void {
    this.regionalHost = host;
  }

  setUserId(userId: string): void {
    this.userId = userId;
  }

  setUserOrgToken(token: string): void {
    this.userOrgToken = token;
  }

  setStoreRefreshes(refreshes: readonly (() => Promise<unknown>)[]): void {
    this.storeRefreshes = refreshes;
  }

  addToLoginList(token: string): void {
    const { organizationId, expires } = this.parseJwt(token);
    this.orgLoginDataList.push({ organizationId, expires, userOrgToken: token } as OrgLoginData);
  }

  /**
   * All logins of the current organisation: each right code has added one, also when the rider went back
   * before the app had opened.
   */
  removeCurrentOrgLoginData(): void {
    const current = this.orgLoginDataList.find(
      ({ userOrgToken }) => userOrgToken === this.userOrgToken,
    );
    // Single sign-on leaves no login in the list.
    const id = current?.organizationId ?? this.organization?.id;
    this.orgLoginDataList = this.orgLoginDataList.filter(
      ({ organizationId }) => organizationId !== id,
    );
  }

  parseJwt(token: string): Record<string, unknown> {
    return parseJwt(token);
  }

  /** An expired login takes every other login of its organisation with it. */
  removeExpiredTokens(): void {
    const now = Time.getNowTs();
    const expired = new Set(
      this.orgLoginDataList
        .filter(({ expires }) => expires && expires <= now)
        .map(({ organizationId }) => organizationId),
    );
    if (expired.size === 0) return;

    this.orgLoginDataList = this.orgLoginDataList.filter(
      ({ organizationId }) => !expired.has(organizationId),
    );
  }

  /** Takes over a rider record that the platform has just answered. */
  optimisticallyUpdateRider(rider: Rider): void {
    this.rider = rider;
    this.user = this.rider;
  }

  clear(): void {
    this.userId = null;
    this.userOrgToken = null;
    this.clearOrganization();
  }

  clearOrganization(): void {
    this.user = null;
    this.userOrgToken = null;
    this.organization = null;
    this.permissions = null;
    this.rider = null;
  }

  clearOrgLoginDataList(): void {
    this.orgLoginDataList = [];
  }

  async logout(): Promise<void> {
    if (this.userOrgToken) await SessionEnd.beforeSignOut();
    PersistentStoreManager.clearStores();
  }

  async fetchGlobalApp(): Promise<void> {
    const configuration = {
      host: HostStore.getHost(),
      locale: this.locale,
      timeoutSeconds: READ_TIMEOUT,
    };
    const { global } = buildClient(ApiClient, configuration, this);
    const isNewest = this.globalAppCalls.begin();
    const answer = demandRecord(await global.getGlobalApp(Constants.MOBILE_APP_ID));
    if (!isNewest()) return;

    const listed = isList(answer.linkedOrganizations) ? answer.linkedOrganizations : [];
    const globalApp = { ...answer, linkedOrganizations: listed.filter(isLinked) };
    runInAction(() => {
      if (!isSameAnswer(this.globalApp, globalApp)) this.globalApp = globalApp;
    });
  }

  async fetchUserData(): Promise<void> {
    const token = demand(
      this.userOrgToken,
      'UserOrgToken not set, login first and select organization',
    );
    const isCurrent = this.beginSession();
    const { users } = this.getRegionalApi(token);
    const [{ permissions }, answer] = await Promise.all([
      users.getMePermissions(),
      users.getMeRider(),
    ]);
    const rider = demandRecord(answer);
    if (!isCurrent()) return;

    runInAction(() => {
      this.optimisticallyUpdateRider(rider);
      this.permissions = permissions;
      this.userId = rider.id;
    });
  }

  async fetchOrganizationData(organizationId: string): Promise<void> {
    const token = demand(
      this.userOrgToken,
      'UserOrgToken or globalAuthOrganization not set, login first',
    );
    const isCurrent = this.beginSession();
    const isNewest = this.organizationCalls.begin();
    const { organizations } = this.getRegionalApi(token);
    const answer = demandRecord(await organizations.get(organizationId));
    if (!isCurrent() || !isNewest()) return;

    // Every screen asks for the flags.
    const featureFlags = isList(answer.featureFlags) ? answer.featureFlags : [];
    const organization = { ...answer, featureFlags };
    runInAction(() => {
      if (!isSameAnswer(this.organization, organization)) this.organization = organization;
    });
  }

  async refreshUserAndOrgData(): Promise<void> {
    this.removeExpiredTokens();
    if (!this.organization || !this.userOrgToken) return;

    const { id } = this.organization;
    const linked = this.globalApp?.linkedOrganizations.find(
      (organization) => organization.id === id,
    );
    // An organisation that is no longer linked keeps its stored host and record.
    if (!linked) return;

    this.setRegionalHost(linked.apiHost);
    await this.fetchOrganizationData(id);
  }

  /**
   * Never fails, and gives whether the platform could be reached. What went wrong is told only to riders
   * at home: `isAtHome` is handed in, as the navigation itself asks who is signed in.
   */
  async refreshStoreData(isAtHome = () => true): Promise<boolean> {
    if (!this.userOrgToken) return true;

    const isCurrent = this.beginSession();
    try {
      await this.fetchGlobalApp();
      await this.refreshUserAndOrgData();
      for (const refresh of this.storeRefreshes) if (isCurrent()) await refresh();
      return true;
    } catch (error) {
      handleError({ error, silent: !isAtHome() });
      return !isUnanswered(error);
    }
  }

  hasFeatureFlag(flag: FeatureFlag): boolean {
    return this.organization?.featureFlags.includes(flag) ?? false;
  }

  isFullUser = (user: Rider | null | undefined): boolean =>
    !!(user?.firstName && user.lastName && user.id);
}

function demand<T>(field: T | null, message: string): T {
  if (!field) throw new Error(message);
  return field;
}

export const AuthenticatorHelper = new RiderAuthenticatorStoreClass();
