import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { yup } from '@/services/validators';
import { renderScreen } from '@test/renderScreen';

import { Form } from '../Form/Form';
import { useFormHandler } from '../Form/useFormHandler';
import { DateRangeInput } from './DateRangeInput';
import { normalizeDate } from './normalizeDate';

it.each([
  ['35', '31'],
  ['3104', '30/04'],
  ['3102', '29/02'],
  ['2902202', '29/02/202'],
  ['29022023', '28/02/2023'],
  ['0013', '01/12'],
  ['29021900', '29/02/1900'],
  ['01011899', '01/01/1900'],
  ['1812202699', '17/12/2026'],
  ['7/03/1990', '7/03/1990'],
  ['/03/1990', '/03/1990'],
])('shows %s as %s between 01/01/1900 and 17/12/2026', (typed, shown) => {
  expect(normalizeDate(typed, { minDate: '01/01/1900', maxDate: '17/12/2026' })).toBe(shown);
});

function Filter() {
  const methods = useFormHandler({ validationSchema: yup.object({ from: yup.string() }) });
  const [from, setFrom] = useState('');

  return (
    <Form methods={methods}>
      <DateRangeInput
        control={methods.control}
        name="from"
        value={from}
        defaultValue="01022026"
        onChangeHandler={setFrom}
      />
      <Button title={`Clear ${from}`} onPress={() => setFrom('')} />
    </Form>
  );
}

it('reports its default, is emptied by its screen, and drops a date that is left incomplete', async () => {
  renderScreen(<Filter />);
  const field = screen.getByTestId('DateRangeInput_from');

  fireEvent.press(await screen.findByText('Clear 01/02/2026'));
  await waitFor(() => expect(field).toHaveDisplayValue(''));

  fireEvent.changeText(field, '120520');
  await screen.findByText('Clear 12/05/20');
  fireEvent(field, 'blur');
  await screen.findByText('Clear');
  expect(field).toHaveDisplayValue('');
});
