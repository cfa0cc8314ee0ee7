/** The invitation that stands in for the compass while banks have reported nothing. Its texts are CMS keys. */
export const FINANCIAL_COMPASS_CARD = {
  title: 'homepage.financialcompass.title',
  subtitle: 'homepage.financialcompass.explanation.1',
  buttonTitle: 'homepage.detailinfo.button',
  iconTitle: 'whiteAnalyticArrow',
  backgroundImg: 'financialCompassCard',
} as const;
