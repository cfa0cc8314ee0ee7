import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text } from 'react-native';

import { apiService } from '@/services/api/apiService';
import { pressText } from '@test/memberSteps';
import { renderScreen } from '@test/renderScreen';

import { PagedList } from './PagedList';
import { usePagedRead, type PagedSource } from './usePagedRead';

type Reply = { rows?: string[]; total?: number; hataKodu: string };
type Request = { filter: string; page: number };

let asked: (Request & { reply: (reply: Reply) => void })[];

const { pagedRows } = apiService.injectEndpoints({
  endpoints: build => ({
    pagedRows: build.mutation<Reply, Request>({
      queryFn: request => new Promise(done => void asked.push({ ...request, reply: data => done({ data }) })),
    }),
  }),
}).endpoints;

const SOURCE: PagedSource<string, Request, Reply, string> = {
  operation: pagedRows,
  request: (filter, held) => ({ filter, page: held.length }),
  read: ({ rows = [], total }) => ({ rows, total }),
  hasMore: held => held.at(-1)?.rows.length === 2,
  idOf: row => row,
};

function Example({ source }: { source: typeof SOURCE }) {
  const [filter, setFilter] = useState('first');
  const list = usePagedRead(source, filter);
  return (
    <>
      <Text onPress={() => setFilter('second')}>change</Text>
      <Text testID="total">{list.total}</Text>
      <PagedList list={list} renderRow={row => <Text testID="row">{row}</Text>} empty={<Text>none</Text>} />
    </>
  );
}

async function answer(index: number, rows?: string[], total?: number) {
  await waitFor(() => expect(asked[index]).toBeDefined());
  await act(async () => asked[index]?.reply({ rows, total, hataKodu: rows ? 'E000' : 'E500' }));
}

const tell = (event: string) => act(async () => fireEvent(screen.UNSAFE_getByType(FlatList), event));
const shownRows = () => screen.queryAllByTestId('row').map(row => row.props.children);

beforeEach(() => {
  asked = [];
});

it('asks for one page for each scroll, shows no row twice, and stops at the last page', async () => {
  renderScreen(<Example source={SOURCE} />);
  await answer(0, ['a', 'b'], 4);
  await tell('endReached');
  await answer(1, ['b', 'c']);
  await tell('endReached');
  expect(asked).toHaveLength(2);

  await tell('scroll');
  await answer(2, ['d']);
  await tell('scroll');
  await tell('endReached');
  expect(shownRows()).toEqual(['a', 'b', 'c', 'd']);
  expect(asked.map(({ page }) => page)).toEqual([0, 1, 2]);
  expect(screen.getByTestId('total')).toHaveTextContent('4');
});

it('never takes a load or a failure for an empty list, and asks again for the page that failed', async () => {
  renderScreen(<Example source={SOURCE} />);
  expect(screen.queryByText('none')).toBeNull();
  await answer(0);
  expect(screen.queryByText('none')).toBeNull();
  await pressText('Tekrar Dene');
  await answer(1, ['a', 'b']);

  await tell('endReached');
  await answer(2);
  await pressText('Tekrar Dene');
  await answer(3, ['c']);
  expect(shownRows()).toEqual(['a', 'b', 'c']);
});

it('drops the late reply to an earlier filter', async () => {
  renderScreen(<Example source={SOURCE} />);
  await pressText('change');
  await answer(1, ['new']);
  await answer(0, ['old']);
  expect(shownRows()).toEqual(['new']);
});

it('asks for a choice made during a request once that has ended, where one runs at a time', async () => {
  renderScreen(<Example source={{ ...SOURCE, oneAtATime: true }} />);
  await pressText('change');
  expect(asked).toHaveLength(1);
  await answer(0, ['old']);
  expect(shownRows()).toEqual([]);
  await answer(1, []);
  expect(asked[1]).toMatchObject({ filter: 'second', page: 0 });
  expect(screen.getByText('none')).toBeVisible();
});
