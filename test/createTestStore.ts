import type { Action } from '@reduxjs/toolkit';

import { apiService } from '@/services/api/apiService';
import { sessionTimeoutService } from '@/services/session/sessionTimeoutService';
import { LoginType, setAccountInfo, setAuthenticated, setMemberType, setToken } from '@/store/authSection';
import { createStore, type AppStore } from '@/store/store';
import type { Backend } from '@backend/startBackend';
import type { Member } from '@backend/world/members';
import { openSession } from '@backend/world/world';

export interface StoreOptions {
  /** Logs in this member of the back end's world, or its first one. */
  loggedIn?: { backend: Backend; member?: Member };
  /** Dispatched after the login, before anything is drawn. */
  actions?: Action[];
}

const stores: AppStore[] = [];

export function logIn(store: AppStore, backend: Backend, member = backend.world.members[0]!) {
  const { tckn, company, firstName, lastName } = member;
  store.dispatch(setToken(openSession(backend.world, member).token));
  store.dispatch(setMemberType(company ? LoginType.Commercial : LoginType.Individual));
  store.dispatch(
    setAccountInfo({ nameSurname: `${firstName} ${lastName}`, tckn, vkn: company?.vkn, orgName: company?.name }),
  );
  store.dispatch(setAuthenticated(true));
}

/** The real store, new for this test. */
export function createTestStore({ loggedIn, actions = [] }: StoreOptions = {}) {
  const store = createStore();
  stores.push(store);
  if (loggedIn) logIn(store, loggedIn.backend, loggedIn.member);
  for (const action of actions) store.dispatch(action);
  return store;
}

afterEach(() => {
  sessionTimeoutService.cleanup();
  sessionTimeoutService.updateAuthState(false);
  // The cache's timers would outlive the test.
  for (const store of stores.splice(0)) store.dispatch(apiService.util.resetApiState());
});
