/*
 * Adds the endpoints that fetch, save and delete the member's photo, and the reader for the
 * fetched one. Fetching is a mutation as well, so each call sends a request instead of answering
 * from a query cache.
 */
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post } from '@/services/api/operations';
import { textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';

export interface ProfilePhotoResponse extends ApiResponseEnvelope {
  /** A JPEG in Base64; absent or empty when the member has no photo. */
  profilResmi?: string;
}

export interface SaveProfilePhotoRequest {
  profilResmi: string;
}

const { ProfilePhoto } = Endpoints;

export const profilePhotoService = apiService.injectEndpoints({
  endpoints: build => ({
    getProfilePhoto: build.mutation<ProfilePhotoResponse, void>({ query: post(ProfilePhoto.Get) }),
    saveProfilePhoto: build.mutation<ApiResponseEnvelope, SaveProfilePhotoRequest>({ query: post(ProfilePhoto.Save) }),
    deleteProfilePhoto: build.mutation<ApiResponseEnvelope, void>({ query: post(ProfilePhoto.Delete) }),
  }),
});

/**
 * `||` turns an empty text into `undefined`, so a missing photo has one form only, the one
 * `keepProfilePhoto` takes.
 */
export const readProfilePhoto = ({ profilResmi }: ProfilePhotoResponse) => textOf(profilResmi) || undefined;
