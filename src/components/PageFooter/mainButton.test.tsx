/*
 * Checks that the return key in a form's last fillable field presses the main button of the page,
 * and under the same limits as a finger. Each test renders a form and a footer within one
 * `MainButtonScope`, submits a field by its identifier and counts the calls of the handler.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { stopClock } from '@test/platform/steadyClock/steadyClock';
import { renderScreen } from '@test/renderScreen';

import { Button } from '../Button/Button';
import { Form } from '../Form/Form';
import type { FormFieldDescriptor } from '../Form/FormFieldDescriptor';
import { IN_SIGHT_MS } from '../inSight/sight';
import { MainButtonScope } from './mainButton';
import { PageFooter } from './PageFooter';

/**
 * `city` cannot be edited, which makes `phone` the last field that can be filled in, although it
 * is not the last in the list.
 */
const FIELDS: FormFieldDescriptor[] = [
  { name: 'tckn', label: 'Kimlik' },
  { name: 'phone', type: 'phoneNumber', label: 'Telefon' },
  { name: 'city', label: 'İl', editable: false },
];

interface PageProps {
  onPress: () => unknown;
  isLocked?: boolean;
  fields?: FormFieldDescriptor[];
}

/**
 * The second button calls the same handler, so a return key that pressed both would show in the
 * count.
 */
function Page({ onPress, isLocked, fields = FIELDS }: PageProps) {
  return (
    <MainButtonScope>
      <Form methods={useForm()} fields={fields} screen="Page" />
      <PageFooter>
        <Button title="Devam Et" disabled={isLocked} onPress={onPress} />
        <Button title="Vazgeç" onPress={() => onPress()} />
      </PageFooter>
    </MainButtonScope>
  );
}

/**
 * The async `act` lets promise work started by the key settle before the test goes on.
 */
const pressEnter = (id: string) => act(async () => fireEvent(screen.getByTestId(id), 'submitEditing'));

it('is pressed by the return key of the last field that can be filled in, as a finger would', async () => {
  // The promise never resolves, so the first press is still pending when the second return key
  // comes, and that one must not count.
  const onPress = jest.fn(() => new Promise(() => {}));
  renderScreen(<Page onPress={onPress} />);
  await pressEnter('page_input_tckn');
  expect(onPress).not.toHaveBeenCalled();

  await pressEnter('page_input_phone');
  await pressEnter('page_input_phone');
  expect(onPress).toHaveBeenCalledTimes(1);
});

// The checkbox comes after `phone`, so a step remains after the last text field.
it.each<[string, Partial<PageProps>]>([
  ['the button is locked', { isLocked: true }],
  ['a box is still to be ticked', { fields: [...FIELDS, { name: 'consent', type: 'checkbox', label: 'Onay' }] }],
])('is not pressed while %s', async (_case, props) => {
  const onPress = jest.fn();
  renderScreen(<Page onPress={onPress} {...props} />);
  await pressEnter('page_input_phone');
  expect(onPress).not.toHaveBeenCalled();
});

it('is not pressed before it could be seen', async () => {
  // With the clock stopped, no time passes between the render and the first return key; `pass`
  // then moves it on by exactly the time needed.
  const pass = stopClock();
  const onPress = jest.fn();
  renderScreen(<Page onPress={onPress} />);
  await pressEnter('page_input_phone');
  expect(onPress).not.toHaveBeenCalled();

  pass(IN_SIGHT_MS);
  await pressEnter('page_input_phone');
  expect(onPress).toHaveBeenCalledTimes(1);
});
