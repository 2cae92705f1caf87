import { handleSilently } from '@/app/errors/handleSilently';
import { links } from '@/device/links';
import { isWebAddress } from '@/domain/isWebAddress';

/** Leaves the app for a web address; any other link does nothing. */
export async function openWebLink(link: string): Promise<void> {
  if (!isWebAddress(link)) return;
  await links.open(link).catch(handleSilently);
}
