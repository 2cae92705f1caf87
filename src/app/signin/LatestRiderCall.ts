import { LatestCall } from '@/app/LatestCall';
import { AuthenticatorHelper } from './AuthenticatorHelper';

/** As `LatestCall`, for what belongs to a rider: no answer is wanted any more once they signed out. */
export class LatestRiderCall {
  private readonly calls = new LatestCall();

  begin(): () => boolean {
    const isLatest = this.calls.begin();
    const isCurrent = AuthenticatorHelper.beginSession();
    return () => isLatest() && isCurrent();
  }

  cancel(): void {
    this.calls.cancel();
  }
}
