/*
 * Runs short sequences of actions through the modal queue's reducer and compares the keys of the
 * visible sheets with the expected ones. No store is needed, as the reducer is a pure function.
 */
import type { Action } from '@reduxjs/toolkit';

import {
  modalQueueSliceReducer,
  resetModals,
  setAgreementModal,
  setMinorUpdateModal,
  setSecurityQuestionModal,
  setTrialModal,
  showNextModal,
} from './modalQueueSection';

const agreement = setAgreementModal(true);
const question = setSecurityQuestionModal(true);
const update = setMinorUpdateModal(true);
const trial = setTrialModal({ shouldShow: true, meta: { trialStatus: 'start' } });

// Each row holds the rule, the actions in order and the sheets open at the end. In the sixth row
// the finished agreement is closed but still due, so the trial is not the first due entry and
// stays shut.
it.each<[string, Action[], string[]]>([
  ['the agreement takes over what is open', [question, agreement], ['agreement']],
  ['what was taken over comes back', [question, agreement, showNextModal('agreement')], ['securityQuestion']],
  ['a later sheet waits', [update, trial], ['minorUpdate']],
  ['sheets that are not due are passed over', [agreement, trial, showNextModal('agreement')], ['trial']],
  ['nothing follows the last', [trial, showNextModal('trial')], []],
  ['a finished sheet stays due and holds later ones back', [agreement, showNextModal('agreement'), trial], []],
  ['an open sheet stays when no longer due', [agreement, setAgreementModal(false), question], ['agreement']],
  ['a sheet that is not due does not open', [setSecurityQuestionModal(false)], []],
  ['a reset frees the way', [agreement, resetModals(), trial], ['trial']],
])('%s', (_rule, actions, open) => {
  // An undefined state makes the reducer start from its initial one, so no row sees what another
  // has left.
  const { modals } = actions.reduce(modalQueueSliceReducer, modalQueueSliceReducer(undefined, { type: 'start' }));

  expect(modals.filter(modal => modal.visible).map(modal => modal.key)).toEqual(open);
});
