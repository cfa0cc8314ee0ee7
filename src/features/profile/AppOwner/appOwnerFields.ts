import { config } from '@/config';

/** The operator's company record. */
export const appOwnerFields = [
  { name: 'companyTitle', label: 'common.companyname', value: config.OPERATOR_COMPANY_TITLE },
  { name: 'management', label: 'aboutapplication.appowner.Management', value: config.OPERATOR_MANAGEMENT },
  { name: 'tradeRegistryNumber', label: 'common.traderegistrynumber', value: config.OPERATOR_TRADE_REGISTRY_NUMBER },
  { name: 'headOfficeAddress', label: 'aboutapplication.appowner.headofficeaddress', value: config.OPERATOR_ADDRESS },
  { name: 'ePosta', label: 'common.email', value: config.OPERATOR_EMAIL },
  { name: 'phoneNumber', label: 'common.cellphone', value: config.OPERATOR_PHONE },
  {
    name: 'regulatoryAuthority',
    label: 'aboutapplication.appowner.regulatoryauthority',
    value: config.OPERATOR_REGULATORY_AUTHORITY,
  },
  {
    name: 'locationProvider',
    label: 'aboutapplication.appowner.hostingprovider',
    value: config.OPERATOR_HOSTING_PROVIDER,
  },
  { name: 'mersisNumber', label: 'common.mersisnumber', value: config.OPERATOR_MERSIS_NUMBER },
  { name: 'taxOffice', label: 'common.taxoffice', value: config.OPERATOR_TAX_OFFICE },
  { name: 'taxNumber', label: 'common.taxnumber', value: config.OPERATOR_TAX_NUMBER },
];
