import { useState } from 'react';

import { useRead } from '@/components/screenHooks/useRead';

import { PERMISSION_TO_TYPE, type Direction } from '../permissionCodes';
import { givenExceptions, readGiven, readReceived, receivedExceptions, type ExceptionList } from './exceptionLists';
import { useRemovePermission } from './useRemovePermission';

export function useUserPermissions() {
  const [direction, setDirection] = useState<Direction>(PERMISSION_TO_TYPE.GIVEN);
  // A new number hides the cards until they have come again, so that a deleted one cannot be deleted twice.
  const [loads, setLoads] = useState({ given: 0, received: 0 });
  // A tab keeps its number while its list loads again.
  const [counts, setCounts] = useState({ given: 0, received: 0 });
  const load = (of: Direction) => setLoads(last => ({ ...last, [of]: last[of] + 1 }));
  const removal = useRemovePermission(() => load(PERMISSION_TO_TYPE.GIVEN));

  const count = (of: Direction, list: ExceptionList) => setCounts(last => ({ ...last, [of]: list.rows.length }));

  const lists = {
    given: useRead(givenExceptions, loads.given, readGiven, {
      on: 'focus',
      onReady(list) {
        count(PERMISSION_TO_TYPE.GIVEN, list);
        removal.clearError();
      },
    }),
    received: useRead(receivedExceptions, loads.received, readReceived, {
      on: 'focus',
      onReady: list => count(PERMISSION_TO_TYPE.RECEIVED, list),
    }),
  };

  function show(chosen: Direction) {
    if (chosen === PERMISSION_TO_TYPE.GIVEN) removal.clearError();
    setDirection(chosen);
    load(chosen);
  }

  const countOf = (of: Direction) => (lists[of].kind === 'failed' ? undefined : counts[of]);

  return { direction, list: lists[direction], countOf, show, removal };
}
