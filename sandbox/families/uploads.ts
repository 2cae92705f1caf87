/*
 * Takes uploads into a map that belongs to the world and serves their bytes again. Both upload
 * routes go through keep, which checks the form and stores the content with its type and rider. A
 * photo is answered at once with an address made from its id. For a file, the rider who sent it
 * asks for a temporary address, whose pass leads to the file until it expires.
 */
import { extname } from 'node:path';
import type { OpenCall } from '../frame/Call';
import { fail } from '../frame/Failure';
import { newId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { Reply } from '../frame/Reply';
import { openRoute, route, type Family } from '../frame/route';

const largestFile = 10_000_000;
const addressLifetime = 300;

const photoTypes: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
};
const fileTypes: Record<string, string> = {
  ...photoTypes,
  pdf: 'application/pdf',
  csv: 'text/csv',
  xls: 'application/vnd.ms-excel',
  xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
};

type KeptFile = { type: string; content: Uint8Array; riderId: string };

const files = perWorld(() => new Map<string, KeptFile>());
/** Addresses that lead to a file for a short time. */
const passes = perWorld(() => new Map<string, { fileId: string; expiryTs: number }>());

export const uploadsFamily: Family = {
  routes: [
    route('POST upload/photo', async (call) => {
      const { id } = await keep(call, call.riderId, photoTypes);
      return { url: `${call.world.origins.regional}/media/photos/${id}` };
    }),
    route('POST upload/file', (call) => keep(call, call.riderId, fileTypes)),
    route('POST files/{id}/tempUrl', ({ world, params, riderId }) => {
      // An unknown id and a file of another rider get the same answer, because a missing entry
      // gives undefined, which never equals the rider's id.
      if (files(world).get(params.id)?.riderId !== riderId) {
        return fail('NotFoundError', 'This file can’t be found.');
      }
      const pass = newId();
      const expiryTs = world.clock.now + addressLifetime;
      passes(world).set(pass, { fileId: params.id, expiryTs });
      return { tempUrl: `${world.origins.regional}/media/files/${pass}` };
    }),
    openRoute('GET /media/photos/{id}', ({ world, params }) => show(files(world).get(params.id))),
    openRoute('GET /media/files/{pass}', ({ world, params }) => {
      const pass = passes(world).get(params.pass);
      // Counted in whole seconds and strictly: a pass made at 1000 expires at 1300, so it works at
      // 1299 and no longer at 1300.
      const isGood = pass && pass.expiryTs > world.clock.now;
      return show(isGood ? files(world).get(pass.fileId) : undefined);
    }),
  ],
};

async function keep(call: OpenCall, riderId: string, types: Record<string, string>) {
  const upload = (await call.form()).get('upload');
  if (!upload || typeof upload === 'string') {
    return fail('ValidationError', 'The upload holds no file.');
  }
  const { name, size } = upload;
  // The ending decides the type, whatever its case: Bill.PDF gives pdf. A name without an ending
  // gives an empty text, which neither table holds, so it is refused.
  const format = extname(name).slice(1).toLowerCase();
  const type = types[format];
  if (!type) {
    const known = Object.keys(types).join(', ');
    return fail('ValidationError', `Files of this kind can’t be taken. These can: ${known}.`);
  }
  // Exactly 10,000,000 bytes still pass. For more, fail throws, so nothing is stored.
  if (size > largestFile) fail('ValidationError', 'The file is larger than 10 MB.');

  const id = newId();
  const content = new Uint8Array(await upload.arrayBuffer());
  files(call.world).set(id, { type, content, riderId });
  return { id, name, size, format };
}

const show = (file: KeptFile | undefined) =>
  file
    ? new Reply(200, { 'Content-Type': file.type }, file.content)
    : fail('NotFoundError', 'This file can’t be found.');
