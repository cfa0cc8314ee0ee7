const CREDIT_TYPES = { CONSUMER: 'IHTIYAC', VEHICLE: 'TASIT', HOME: 'KONUT' } as const;

/** The loan types in the order of their cards and tabs. The texts are CMS keys. */
export const CREDIT_TYPE_LIST = [
  {
    key: CREDIT_TYPES.CONSUMER,
    testKey: 'ihtiyac',
    tabBarId: 'ihtiyaç',
    card: 'calculation.generalpurpose.title',
    tab: 'calculation.generalpurpose.tab',
    header: 'calculation.generalpurposecalculator.title',
    termNote: 'calculation.generalpurpose.explanation',
    isTaxed: true,
  },
  {
    key: CREDIT_TYPES.HOME,
    testKey: 'konut',
    tabBarId: 'konut',
    card: 'calculation.mortgage.title',
    tab: 'calculation.mortgage.tab',
    header: 'calculation.housingloancalculator.title',
    termNote: undefined,
    isTaxed: false,
  },
  {
    key: CREDIT_TYPES.VEHICLE,
    testKey: 'tasit',
    tabBarId: 'tasit',
    card: 'calculation.auto.title',
    tab: 'calculation.auto.tab',
    header: 'calculation.vehicleloancalculator.title',
    termNote: 'calculation.auto.explanation',
    isTaxed: true,
  },
] as const;

export type LoanType = (typeof CREDIT_TYPE_LIST)[number];

/** The first tab stands in while none is chosen. */
export const loanTypeOf = (creditType: string): LoanType =>
  CREDIT_TYPE_LIST.find(({ key }) => key === creditType) ?? CREDIT_TYPE_LIST[0];
