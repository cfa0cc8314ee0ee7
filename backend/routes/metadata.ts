/*
 * Answers a single call that bundles many small lookups. The request names the keys it needs,
 * ITEMS turns each into a partial reply, and the parts are merged into one flat object on top of
 * the accepted envelope.
 */
import type { PlacesResponse } from '@/features/invoice/invoiceTypes';
import type { LegalWarningTexts } from '@/features/reports/legalWarningService';
import { ROLE_PAGE_MAPPING_FALLBACK } from '@/navigation/roles';
import { Endpoints } from '@/services/endpoints';
import type { MetadataRequest, MetadataResponse } from '@/services/onboardingService';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { BANKS } from '../world/finances';
import { LEGAL_WARNINGS } from '../world/legalWarnings';
import { cities, districtsOf } from '../world/places';
import type { World } from '../world/world';

/** The server writes a line break as a backslash and an n. */
const onOneLine = (paragraphs: string[]) => paragraphs.join('\\n\\n');

/** What each key adds to the reply. An unknown key adds nothing. */
const ITEMS: Record<string, (world: World, param?: string) => MetadataResponse & PlacesResponse & LegalWarningTexts> = {
  CITY: () => ({ cityList: cities() }),
  // The param of this key is the city code; the other entries ignore theirs.
  DISTRICT: (_, cityCode) => ({ districtList: districtsOf(cityCode) }),
  // Read from the world on each call, so a change shows in the next reply.
  SEAL_ACTIVE: ({ sealActive }) => ({ sealActive }),
  // Gives entries such as { label: '3 Ay', value: 3 }.
  PW_PERIOD_LIST: () => ({ pwPeriodList: [3, 6, 12].map(months => ({ label: `${months} Ay`, value: months })) }),
  RR_LEGAL_WARNING: () => ({ riskReportLegalWarning: onOneLine(LEGAL_WARNINGS.riskReport) }),
  ICR_LEGAL_WARNING: () => ({ indexedCheckReportLegalWarning: onOneLine(LEGAL_WARNINGS.chequeReport) }),
  QCR_LEGAL_WARNING: () => ({ qrCheckReportLegalWarning: onOneLine(LEGAL_WARNINGS.qrChequeReport) }),
  '169': () => ({ krsBankList: BANKS.map(({ code, name }) => ({ label: name, value: code.padStart(4, '0') })) }),
  '175': () => ({
    roleMenuList: Object.entries(ROLE_PAGE_MAPPING_FALLBACK).map(([role, menuList]) => ({
      role: Number(role),
      menuList,
    })),
  }),
};

export function metadataRoutes(api: Api) {
  // Object.assign writes into its first argument, hence the copy: without it the shared accepted
  // object would collect the fields of every request. It skips the undefined that an unknown key
  // yields, and a missing key list gives the bare envelope.
  api.open<Partial<MetadataRequest>, MetadataResponse>(Endpoints.Onboarding.Onboarding, ({ body, world }) =>
    Object.assign(
      { ...accepted },
      ...(body.neededMetadataList ?? []).map(({ key, param }) => ITEMS[key]?.(world, param)),
    ),
  );
}
