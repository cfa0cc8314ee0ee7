import { LoginType } from '@/store/authSection';

import { USER_TYPE } from '../constants';
import { commercialLoginFields, individualLoginFields } from '../forms/fields';
import { CommercialLoginSchema, IndividualLoginSchema } from '../forms/schemas';
import { LoginIDs } from './LoginIDs';

export const tabItems = [
  { key: LoginType.Individual, testKey: 'individual', title: 'login.individual.tab' },
  { key: LoginType.Commercial, testKey: 'commercial', title: 'login.commercial.tab' },
];

/** All that sets the two tabs apart. */
export const loginConfigs = {
  [LoginType.Individual]: {
    description: 'login.explanation.1',
    fields: individualLoginFields,
    schema: IndividualLoginSchema,
    defaultValues: { tckn: '', password: '' },
    userType: USER_TYPE.INDIVIDUAL,
    forgotPasswordId: LoginIDs.forgotPasswordIndividual,
    registerKey: 'REGISTER',
  },
  [LoginType.Commercial]: {
    description: 'login.explanation.3',
    fields: commercialLoginFields,
    schema: CommercialLoginSchema,
    defaultValues: { vkn: '', tckn: '', password: '' },
    userType: USER_TYPE.COMMERCIAL,
    forgotPasswordId: LoginIDs.forgotPasswordCommercial,
    registerKey: 'REGİSTER_BUSINESS',
  },
} as const;
