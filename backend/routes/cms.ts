import { createHash } from 'node:crypto';

import type { CmsContent } from '@/services/content/cmsContent';
import type { CmsDataReply, CmsVersionReply } from '@/services/content/cmsService';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';

/** A number above 0 that changes with the texts, so that a browser that has been here before takes the new ones. */
const versionOf = (content: CmsContent) =>
  createHash('sha1').update(JSON.stringify(content)).digest().readUIntBE(0, 3) + 1;

export function cmsRoutes(api: Api) {
  api.open<void, CmsVersionReply>(
    Endpoints.Cms.Version,
    ({ world }) => ({ ...accepted, cmsVersion: versionOf(world.content) }),
    'GET',
  );
  api.open<void, CmsDataReply>(Endpoints.Cms.Data, ({ world }) => ({ ...accepted, cmsData: world.content }), 'GET');
}
