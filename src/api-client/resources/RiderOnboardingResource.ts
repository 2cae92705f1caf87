/*
 * Lists, creates and patches onboarding flows for riders with calls built by the base class. No
 * get by id is built, so flows are read through list.
 */
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { Resources } from '@/domain/enumerations/Resources';
import type { OnboardingFlow } from '@/domain/records/OnboardingFlow';

export class RiderOnboardingResource extends GenericResource {
  list = this.buildList<OnboardingFlow>();
  post = this.buildPost<OnboardingFlow>();
  patch = this.buildPatch<OnboardingFlow>();

  constructor(agent: HttpAgent) {
    super(Resources.RiderOnboardingFlow, agent);
  }
}
