/*
 * Keeps a fixed order of sheets and lets at most one be visible. The setters record whether a
 * sheet is due and may open it at once through `decide`; `showNextModal` closes the finished one
 * and opens the next due one after it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const MODAL_ORDER = ['agreement', 'securityQuestion', 'minorUpdate', 'trial'] as const;

export type ModalKey = (typeof MODAL_ORDER)[number];

interface ModalQueueEntry {
  key: ModalKey;
  /** Absent while undecided. A finished entry stays due. */
  shouldShow?: boolean;
  visible?: boolean;
  meta?: { trialStatus: 'start' | 'end' };
}

/** The sheets that the dashboard puts in front of a member after the login, one at a time. */
interface ModalQueueState {
  modals: ModalQueueEntry[];
}

const initialState: ModalQueueState = { modals: MODAL_ORDER.map(key => ({ key })) };

/**
 * Without a key no entry matches, so everything closes.
 */
function showOnly({ modals }: ModalQueueState, key: ModalKey | undefined) {
  for (const modal of modals) modal.visible = modal.key === key;
}

function decide(state: ModalQueueState, key: ModalKey, decision: Pick<ModalQueueEntry, 'shouldShow' | 'meta'>) {
  // The spread keeps what the decision leaves out: a setter that passes no `meta` does not touch
  // the stored one.
  state.modals = state.modals.map(modal => (modal.key === key ? { ...modal, ...decision } : modal));
  // Only the first due entry may open. With `minorUpdate` due, a decision for `trial` finds
  // `minorUpdate` here and leaves the visible sheet alone, as does a decision of false.
  const isFirstDue = state.modals.find(modal => modal.shouldShow)?.key === key;
  // An agreement can be open though no longer due. The question would then be the first due entry
  // and would close it, so it is held back.
  const waitsForOpenAgreement = key === 'securityQuestion' && state.modals[0]?.visible;
  if (isFirstDue && !waitsForOpenAgreement) showOnly(state, key);
}

const modalQueueSlice = createSlice({
  name: 'modalQueue',
  initialState,
  reducers: {
    setAgreementModal(state, { payload }: PayloadAction<boolean>) {
      decide(state, 'agreement', { shouldShow: payload });
    },
    setSecurityQuestionModal(state, { payload }: PayloadAction<boolean>) {
      decide(state, 'securityQuestion', { shouldShow: payload });
    },
    setMinorUpdateModal(state, { payload }: PayloadAction<boolean>) {
      decide(state, 'minorUpdate', { shouldShow: payload });
    },
    setTrialModal(state, { payload }: PayloadAction<{ key?: 'trial' } & Pick<ModalQueueEntry, 'shouldShow' | 'meta'>>) {
      decide(state, 'trial', { shouldShow: payload.shouldShow, meta: payload.meta });
    },
    showNextModal(state, { payload: finished }: PayloadAction<ModalKey>) {
      // Looks only behind the finished entry, because that one stays due and would otherwise open
      // again. After `trial` the slice is empty and nothing opens.
      const later = state.modals.slice(MODAL_ORDER.indexOf(finished) + 1);
      showOnly(state, later.find(modal => modal.shouldShow)?.key);
    },
    resetModals(state) {
      // Drops `shouldShow` and `visible`, which makes every entry undecided and closed, but keeps
      // `meta`.
      state.modals = state.modals.map(({ key, meta }) => ({ key, meta }));
    },
  },
});

export const modalQueueSliceReducer = modalQueueSlice.reducer;
export const {
  setAgreementModal,
  setSecurityQuestionModal,
  setMinorUpdateModal,
  setTrialModal,
  showNextModal,
  resetModals,
} = modalQueueSlice.actions;
