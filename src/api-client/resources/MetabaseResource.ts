import { bodyOf } from '@/api-client/agent/answers';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';

/** Dashboards. */
export class MetabaseResource {
  constructor(readonly agent: HttpAgent) {}

  /** An address that shows the dashboard inside another page. */
  staticEmbed = async (body: { dashboardId: number }): Promise<{ iframeUrl: string }> =>
    bodyOf(this.agent.post('metabase/staticEmbed', body));
}
