/** The keys of a person's three boxes. An explicit consent's text is the description of its key. */
export const CONSENT_LABELS = {
  clarification: 'common.agreement.text',
  access: 'common.explicitconsentdataaccesstext',
  process: 'common.explicitconsentdataprocesstext',
};

export const CONSENT_TITLES = {
  clarification: 'common.agreement.title',
  access: 'common.explicitconsentdataaccesstext.title',
  process: 'common.explicitconsentdataprocesstext.title',
};
