/*
 * Draws a small component around `useRead` and follows what it shows while replies fail, hang,
 * arrive late or are kept from before. The first group runs once with a query and once with a
 * mutation, which must behave alike; the last two tests concern kept replies and use the query.
 * Tests that hold back a reply first wait until its request has reached the backend, then change
 * the page, and let things settle before they check that nothing happened.
 */
import { setTimeout as delay } from 'node:timers/promises';

import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { memo, type ContextType } from 'react';

import { apiService } from '@/services/api/apiService';
import { post } from '@/services/api/operations';
import { required, textOf } from '@/services/api/replyFields';
import { Endpoints } from '@/services/endpoints';
import { refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { renderScreen } from '@test/renderScreen';
import { settle } from '@test/settled';

import { ReadState } from '../ReadState/ReadState';
import { Text } from '../Text/Text';
import { SKIP, useRead } from './useRead';

/**
 * Two paths, so that the answer for one subject can hang while the other's comes through.
 */
const PATHS = { a: Endpoints.Dashboard.Warnings, b: Endpoints.Dashboard.CheckCard };
type Subject = keyof typeof PATHS;
type Reply = { name?: string };

const query = ({ subject }: { subject: Subject }) => post(PATHS[subject])();
const { endpoints } = apiService.injectEndpoints({
  endpoints: build => ({
    nameByQuery: build.query<Reply, { subject: Subject }>({ query }),
    nameByMutation: build.mutation<Reply, { subject: Subject }>({ query }),
  }),
});
/**
 * Both a missing name and one that is not text must end as a failed read, not as a drawn value:
 * see the rows with `{}` and `['Ada']` below.
 */
const readName = (reply: Reply) => textOf(required(reply.name));

async function connect() {
  const backend = await connectBackend();
  backend.answer(PATHS.a, { name: 'Ada' });
  backend.answer(PATHS.b, { name: 'Bora' });
  return backend;
}

describe.each(['nameByQuery', 'nameByMutation'] as const)('%s', operation => {
  const onReady = jest.fn();
  beforeEach(() => onReady.mockClear());

  // Memoised because `useRead` keeps its latest values in a ref for just this case. The argument
  // is a new object at each drawing, yet asks nothing new, since its content is what is compared.
  const Name = memo(function Name({ subject, on }: { subject?: Subject; on?: 'focus' }) {
    const read = useRead<{ subject: Subject }, Reply, string>(
      endpoints[operation],
      subject ? { subject } : SKIP,
      readName,
      { on, onReady },
    );
    if (read.kind === 'ready') return <Text>{read.value}</Text>;
    return <ReadState read={read} placeholder={<Text>…</Text>} />;
  });

  // The refusal brings the server's own sentence. An unreadable reply with status 200 and a plain
  // 500 share the general one.
  it.each([
    [200, refused('E001', 'Kayıt yok.'), 'Kayıt yok.'],
    [200, {}, 'Bilgiler şu anda görüntülenemiyor.'],
    [200, { name: ['Ada'] }, 'Bilgiler şu anda görüntülenemiyor.'],
    [500, {}, 'Bilgiler şu anda görüntülenemiyor.'],
  ])('explains the reply %d %j, and tries again on request', async (status, body, sentence) => {
    const backend = await connect();
    if (status === 200) backend.answer(PATHS.a, body);
    else backend.fail(PATHS.a, status);
    renderScreen(<Name subject="a" />);
    await screen.findByText(sentence);
    expect(onReady).not.toHaveBeenCalled();

    backend.answer(PATHS.a, { name: 'Ada' });
    fireEvent.press(screen.getByText('Tekrar Dene'));
    // Looked for without waiting: `reload` drops a failed or refused outcome at once, so the
    // placeholder replaces the message before the new reply comes.
    expect(screen.getByText('…')).toBeOnTheScreen();
    await screen.findByText('Ada');
  });

  it('offers no second try after a denial', async () => {
    (await connect()).fail(PATHS.a, 420);
    renderScreen(<Name subject="a" />);
    await screen.findByText(/yetkiniz/);
    expect(screen.queryByText('Tekrar Dene')).toBeNull();
  });

  it('asks nothing without an argument, and shows nothing of an earlier one', async () => {
    const backend = await connect();
    const { store, rerender } = renderScreen(<Name />);
    // Gives a request that should not exist the time to show itself.
    await settle(store);
    expect(backend.requests()).toEqual([]);

    rerender(<Name subject="a" />);
    await screen.findByText('Ada');
    const release = backend.hang(PATHS.b);
    rerender(<Name subject="b" />);
    // Checked right after the redraw, while the answer for `b` hangs: the old name must go with
    // the change of argument, not with the next reply.
    expect(screen.queryByText('Ada')).toBeNull();
    await waitFor(() => expect(backend.requests(PATHS.b)).toHaveLength(1));

    rerender(<Name subject="a" />);
    await screen.findByText('Ada');
    release();
    await settle(store);
    expect(screen.getByText('Ada')).toBeOnTheScreen();
    // One call for each arrival at `a`, the second because an uncached read asks again. `Bora` is
    // missing, as its reply came after the argument had changed.
    expect(onReady.mock.calls).toEqual([['Ada'], ['Ada']]);
  });

  it('ends the request of a page that has gone, but not while another waits for it', async () => {
    const backend = await connect();
    backend.hang(PATHS.a);
    // The key and the array around it keep this component mounted when the first one is taken out.
    // Otherwise it would begin a new request, and the test would not show that the old one lives
    // on.
    const second = <Name key="second" subject="a" />;
    const { store, rerender } = renderScreen(<>{[<Name key="first" subject="a" />, second]}</>);
    // The number is left open: a query can serve both components with one request, while a
    // mutation sends one for each.
    await waitFor(() => expect(backend.requests(PATHS.a)).not.toHaveLength(0));

    rerender(<>{[second]}</>);
    // Real time passes here, so that a request wrongly ended with the first component would no
    // longer count as loading.
    await act(() => delay(50));
    expect(store.getState().auth.isLoading).toBe(true);
    rerender(<Text>Sonraki sayfa</Text>);
    // The answer is never let go, so things come to rest here because the last component that
    // waited has ended its request.
    await settle(store);
  });

  it('asks again at each focus, keeps the value meanwhile, and drops a reply that comes after leaving', async () => {
    const backend = await connect();
    const listeners = new Set<() => void>();
    let isFocused = true;
    // Has the two members that `useIsWatched` calls. The event's name can be ignored, since focus
    // and blur both just make the hook read `isFocused` again.
    const navigation = {
      isFocused: () => isFocused,
      addListener(_: string, listener: () => void) {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    } as unknown as ContextType<typeof NavigationContext>;
    const setFocus = (value: boolean) =>
      act(() => {
        // Set before the listeners run, because they read it at once; the other way round the hook
        // would see no change.
        isFocused = value;
        listeners.forEach(listener => listener());
      });
    const { store } = renderScreen(
      <NavigationContext value={navigation}>
        <Name subject="a" on="focus" />
      </NavigationContext>,
    );
    await screen.findByText('Ada');

    backend.answer(PATHS.a, { name: 'Aylin' });
    setFocus(false);
    const release = backend.hang(PATHS.a);
    setFocus(true);
    // The first request came with the arrival, the second with the return. It must be out before
    // the page is left again, or no reply would be pending.
    await waitFor(() => expect(backend.requests(PATHS.a)).toHaveLength(2));
    setFocus(false);
    // Without an answer: the request of a page that was left holds up no other.
    await settle(store);
    release();
    backend.answer(PATHS.a, { name: 'Aylin' });
    expect(screen.getByText('Ada')).toBeOnTheScreen();

    setFocus(true);
    await screen.findByText('Aylin');
  });
});

it('draws a kept reply at once, and does not ask for it again', async () => {
  const backend = await connect();
  function Name() {
    const read = useRead(endpoints.nameByQuery, { subject: 'a' }, readName, { cached: true });
    return <Text>{read.value ?? '…'}</Text>;
  }
  const { store, rerender } = renderScreen(<Name key="first" />);
  await screen.findByText('Ada');

  // The new key mounts a fresh component without the state of the first, so the name can come only
  // from the reply kept in the store. It has to be there in the first drawing.
  rerender(<Name key="second" />);
  expect(screen.getByText('Ada')).toBeOnTheScreen();
  await settle(store);
  // Still one after settling: with `cached` and no reload, `forceRefetch` is false and the kept
  // reply serves.
  expect(backend.requests(PATHS.a)).toHaveLength(1);
});

it('draws no kept refusal while it asks again', async () => {
  const backend = await connect();
  backend.answer(PATHS.a, refused('E001', 'Kayıt yok.'));
  function Name() {
    return <Text>{useRead(endpoints.nameByQuery, { subject: 'a' }, readName, { cached: true }).kind}</Text>;
  }
  const { rerender } = renderScreen(<Name key="first" />);
  await screen.findByText('refused');

  backend.answer(PATHS.a, { name: 'Ada' });
  rerender(<Name key="second" />);
  // `begin` finds the kept refusal but accepts only a `ready` outcome, so the second component
  // starts at `loading` and not at `refused`.
  expect(screen.getByText('loading')).toBeOnTheScreen();
  await screen.findByText('ready');
});
