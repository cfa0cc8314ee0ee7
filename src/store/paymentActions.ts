import { createAction } from '@reduxjs/toolkit';

/** Forgets the fetched payment agreements. It stands outside the payment feature because every step back sends it. */
export const setResetAgreementInfo = createAction('payment/setResetAgreementInfo');
