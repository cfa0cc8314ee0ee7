/*
 * Checks which consents the answering form shows and which it insists on.
 */
import { createWaitingApprovalDetailSchema, waitingApprovalDetailFields } from './requestForms';

// The second case leaves `isCommercial` out, so it follows from 'T'; the others show that a given
// value wins over the asker's kind.
it.each([
  [{ requestingType: 'T', isCommercial: false }, 3],
  [{ requestingType: 'T' }, 1],
  [{ requestingType: 'G', isCommercial: true }, 1],
])('asks the one who answers %j for %i consents', (request, count) => {
  expect(waitingApprovalDetailFields(request).filter(({ type }) => type === 'checkbox')).toHaveLength(count);
});

// The thrown message is the label's translation key.
it('needs the consent to data access of a person, and not of a company', () => {
  const answer = { izinSuresi: '0', clarificationText: true, explicitConsentDataAccess: false };
  expect(createWaitingApprovalDetailSchema(true).isValidSync(answer)).toBe(true);
  expect(() => createWaitingApprovalDetailSchema(false).validateSync(answer)).toThrow(
    'common.explicitconsentdataaccesstext',
  );
});
