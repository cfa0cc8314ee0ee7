import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type { FinancialMovementsRequest, FinancialMovementsResponse } from './financialMovementsTypes';

export const financialMovementsService = apiService.injectEndpoints({
  endpoints: build => ({
    financialMovements: build.mutation<FinancialMovementsResponse, FinancialMovementsRequest>({
      query: post(Endpoints.Account.FinancialMovements),
    }),
  }),
});
