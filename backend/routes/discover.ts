/*
 * Gives the text of the discover card, which depends only on whether the member has at least one
 * alert rule.
 */
import type { HealthServiceResponse } from '@/features/discover/discoverService';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';

export function discoverRoutes(api: Api) {
  api.member<void, HealthServiceResponse>(Endpoints.Discover.HealthService, ({ member }) => ({
    ...accepted,
    aciklama:
      Object.keys(member.alertRules).length > 0
        ? 'Uyarılarınız açık. Borç, limit ve notunuzdaki değişiklikleri sizin için izliyoruz.'
        : 'Finansal işlemlerden haberdar olun.',
  }));
}
