import type { ProfilePhotoResponse } from '@/features/profile/profilePhotoService';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';

export function profileRoutes(api: Api) {
  api.member<object, ProfilePhotoResponse>(Endpoints.ProfilePhoto.Get, ({ member }) => ({
    ...accepted,
    profilResmi: member.photo,
  }));
}
