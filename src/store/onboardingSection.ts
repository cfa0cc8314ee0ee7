/*
 * Remembers which onboarding steps are done, across starts of the application. The state is read
 * from storage when the reducer first needs it, and the reducers only set flags in memory;
 * `saveOnboarding` has to be called with the new state to write them back.
 */
import { createSlice } from '@reduxjs/toolkit';

import { onboardingStorageService } from '@/services/storageService';

interface OnboardingState {
  notificationStepCompleted: boolean;
  completed: boolean;
  guestDashboardStepCompleted: boolean;
}

/**
 * Pairs each state field with its storage key, so that loading and saving cannot drift apart.
 */
const STORED_FLAGS = [
  ['notificationStepCompleted', 'notificationCompleted'],
  ['completed', 'onboardingCompleted'],
  ['guestDashboardStepCompleted', 'guestDashboardCompleted'],
] as const;

function loadOnboarding(): OnboardingState {
  const state = { notificationStepCompleted: false, completed: false, guestDashboardStepCompleted: false };
  // A key that was never stored counts as a step not yet done.
  for (const [step, key] of STORED_FLAGS) state[step] = onboardingStorageService.getBooleanItem(key) ?? false;
  return state;
}

export function saveOnboarding(state: OnboardingState) {
  // Only finished steps are written. A false flag neither overwrites nor removes a stored true.
  for (const [step, key] of STORED_FLAGS) if (state[step]) onboardingStorageService.setItem(key, true);
}

const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState: loadOnboarding,
  reducers: {
    completeNotification(state) {
      state.notificationStepCompleted = true;
    },
    completeOnboarding(state) {
      state.completed = true;
    },
    completeGuestDashboard(state) {
      state.guestDashboardStepCompleted = true;
    },
  },
});

export const onboardingReducer = onboardingSlice.reducer;
export const { completeNotification, completeOnboarding, completeGuestDashboard } = onboardingSlice.actions;
