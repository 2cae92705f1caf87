import { shareStandIn } from '../../../test/standIn';
import { estimateServices } from './estimates';

const platform = shareStandIn();

test('an answer that names no list of services counts as none', async () => {
  await platform.signIn();
  await platform.disturb('GET', 'estimates/services', { body: 'record' });
  await expect(estimateServices({})).rejects.toMatchObject({ request: {} });
});
