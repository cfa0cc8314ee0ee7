import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

export interface ProfilePhotoResponse extends ApiResponseEnvelope {
  /** A JPEG in Base64; absent or empty when the member has no photo. */
  profilResmi?: string;
}

const profilePhotoService = apiService.injectEndpoints({
  endpoints: build => ({
    getProfilePhoto: build.mutation<ProfilePhotoResponse, void>({ query: post(Endpoints.ProfilePhoto.Get) }),
  }),
});

export const { useGetProfilePhotoMutation } = profilePhotoService;
