/*
 * Checks how a screen's back rules answer the four ways back: the header's arrow, the browser,
 * Android's button and the swipe. A small host screen stands in the route table as Settings and
 * holds one rule itself and one in a child, as a stepper would. `open` sets the first rules and
 * navigates there; after that `setRules` swaps them while the screen stays mounted. The outcome is
 * mostly read from the list of open routes.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createContext, use, useEffect, useState } from 'react';

import { Header } from '@/components/Header/Header';
import type { BackRule } from '@/components/screenHooks/backRules';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { setAccountInfo } from '@/store/authSection';
import { setError } from '@/store/errorSection';
import { pressBackButton, pressBrowserBack } from '@test/platform/backButton/backButton';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';
import { swipeBack } from '@test/swipeBack';

import { goBack, navigate, resetToTabs } from './navigationService';

// Jest lifts this call above the imports, so `mockHost` may be read only inside `load`, which runs
// after the constants below are set.
jest.mock('./routes', () => ({
  routes: { ...require('@test/plainRoutes').routes, Settings: { load: async () => mockHost } },
}));

interface Rules {
  host?: BackRule;
  step?: BackRule;
}

const StepRule = createContext<BackRule>({});
let firstRules: Rules;
/**
 * Filled by the host's effect, so it can be called only after `open` has drawn the screen. It
 * replaces both rules at once: a rule that is left out is gone.
 */
let setRules: (rules: Rules) => void;

function Step() {
  useBackRule(use(StepRule));
  return null;
}

function Host() {
  const [{ host = {}, step = {} }, set] = useState(firstRules);
  useEffect(() => {
    setRules = set;
  }, []);
  useBackRule(host);
  return (
    <StepRule value={step}>
      <Header />
      <Step />
    </StepRule>
  );
}
/**
 * Jest lets a lifted factory refer to outer variables only if their names begin with `mock`.
 */
const mockHost = Host;

async function open(rules: Rules) {
  // Must come before the navigation, because the host reads it once, as its initial state.
  firstRules = rules;
  const view = await renderNavigator();
  await move(() => navigate('Settings'));
  return view;
}

const OPEN = ['BottomNavigation', 'Settings'];
/**
 * The pages below may have an arrow too; the last one in the tree belongs to the page on top.
 */
const pressArrow = () => fireEvent.press(screen.getAllByTestId(/_btn_back$/).at(-1)!);

describe.each([
  { way: "the header's arrow", back: pressArrow, isPhone: false },
  { way: "the browser's Back", back: pressBrowserBack, isPhone: false },
  { way: "Android's Back", back: pressBackButton, isPhone: true },
  { way: 'the swipe', back: swipeBack, isPhone: true },
])('$way', ({ back, isPhone }) => {
  it("waits out a step's hold, follows the stepper's rule, and leaves once there is none", async () => {
    const onBack = jest.fn();
    const { store } = await open({ host: { onBack }, step: { isHeld: true } });
    // Each pair holds the rules to set after the check and the calls expected before it. The first
    // back meets the step's hold and gives 0 calls, the second meets the host's `onBack` and gives
    // 1, and `{}` then leaves no rule for the third.
    for (const [rules, calls] of [
      [{ host: { onBack } }, 0],
      [{}, 1],
    ] as const) {
      await move(back);
      expect(onBack).toHaveBeenCalledTimes(calls);
      expect(openRoutes()).toEqual(OPEN);
      await move(() => setRules(rules));
    }

    await move(() => store.dispatch(setError('Hata')));
    await move(back);
    expect(openRoutes()).toEqual(['BottomNavigation']);
    expect(store.getState().error.message).toBeFalsy();
  });

  it(`${isPhone ? 'does nothing' : 'follows the rule'} where the phone's Back is off`, async () => {
    await open({ host: { onBack: goBack, isPhoneBackOff: true } });
    await move(back);
    expect(openRoutes()).toEqual(isPhone ? OPEN : ['BottomNavigation']);
  });

  it('is not held by a page that lies below, and can be led out by the innermost rule', async () => {
    await open({ host: { isHeld: true } });
    await move(() => navigate('Packages'));
    await move(back);
    expect(openRoutes()).toEqual(OPEN);

    // Both levels have a rule now. The host's is a mock that leads nowhere, so the page can only
    // be left if the step's rule wins.
    await move(() => setRules({ host: { onBack: jest.fn() }, step: { onBack: goBack } }));
    await move(back);
    expect(openRoutes()).toEqual(['BottomNavigation']);
  });

  it('does not lead around the renewal of an expired password', async () => {
    await renderNavigator({ actions: [setAccountInfo({ passwordExpired: true })] });
    await move(() => navigate('ResetPasswordWithPeriod'));
    await move(back);
    expect(openRoutes()).toEqual(['BottomNavigation', 'ResetPasswordWithPeriod']);
  });
});

// `resetToTabs` is a move of the application and not a way back, so the hold does not apply.
it('lets a held screen leave by its own moves', async () => {
  await open({ host: { isHeld: true } });
  await move(resetToTabs);
  expect(openRoutes()).toEqual(['BottomNavigation']);
});

it.each([
  { option: 'allowAndroid', stopped: swipeBack, allowed: pressBackButton },
  { option: 'allowIOS', stopped: pressBackButton, allowed: swipeBack },
])("leaves one of the phone's two ways back open with $option", async ({ option, stopped, allowed }) => {
  // `isPhoneBackOff` stops both the button and the swipe, and the option under test opens one of
  // them again. With `allowAndroid` the swipe stays on the page and the button leaves it.
  await open({ host: { onBack: goBack, isPhoneBackOff: true, [option]: true } });
  await move(stopped);
  expect(openRoutes()).toEqual(OPEN);
  await move(allowed);
  expect(openRoutes()).toEqual(['BottomNavigation']);
});

it.each([true, false])('gives the swipe back after its rule: %p', async restoreOnCleanup => {
  await open({ host: { isPhoneBackOff: true, restoreOnCleanup } });
  // Takes the rule away while the screen stays. With `restoreOnCleanup` false the swipe remains
  // off, though no rule is left that forbids it.
  await move(() => setRules({}));
  await move(swipeBack);
  expect(openRoutes()).toEqual(restoreOnCleanup ? ['BottomNavigation'] : OPEN);
});
