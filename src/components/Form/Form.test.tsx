/*
 * Mounts Form with a form from useFormHandler and checks what the two do together: which fields
 * are redrawn, when errors appear, and what is stored against what is shown. renderForm draws a
 * table of descriptors and hands back the form's methods, so a test can act on the screen and read
 * the store, or change the store and look at the screen. Steps that set off validation go through
 * settled, since an assertion made straight after them would come before the answer.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import type { AnyObjectSchema } from 'yup';

import { yup } from '@/services/validators';
import { renderScreen } from '@test/renderScreen';

import * as frames from '../FieldFrame/FieldFrame';
import { Form } from './Form';
import type { FormFieldDescriptor } from './FormFieldDescriptor';
import { useFormHandler } from './useFormHandler';

const required = yup.string().required('Zorunlu');

/** Validation answers a moment after the step that began it. */
const settled = (step: () => unknown) =>
  act(async () => {
    await step();
  });
/**
 * Finds the input by its label, which is the descriptor's label after translation.
 */
const type = (label: string, text: string) => settled(() => fireEvent.changeText(screen.getByLabelText(label), text));

/**
 * Resolves to the form's methods once the screen has been mounted. The default schema has no
 * rules, so tests about values alone can leave it out.
 */
async function renderForm(fields: FormFieldDescriptor[], validationSchema: AnyObjectSchema = yup.object()) {
  const created = jest.fn<void, [UseFormReturn]>();
  function Screen() {
    const methods = useFormHandler({ validationSchema });
    // An effect passes the methods out, so the test gets them only after the first commit, with
    // the fields in place.
    useEffect(() => created(methods), [methods]);
    return <Form methods={methods} fields={fields} screen="Register" />;
  }
  renderScreen(<Screen />);
  await settled(() => {});
  // The first report is enough. Had the screen failed to mount, there would be no call and this
  // line would throw.
  return created.mock.calls[0]![0];
}

it('redraws one field of twenty when a key is pressed, also when that mends its error', async () => {
  const names = Array.from({ length: 20 }, (_, index) => `field${index}`);
  const form = await renderForm(
    names.map(name => ({ name, label: name })),
    yup.object(Object.fromEntries(names.map(name => [name, required]))),
  );
  // Every field is empty, so the submit is refused and all twenty errors appear. From then on each
  // change validates again.
  await settled(form.handleSubmit(() => {}));
  // Spied on only now, so that the drawing of the twenty errors is not counted.
  const drawn = jest.spyOn(frames, 'FieldFrame');

  await type('field1', 'a');

  // One letter satisfies the rule of field1, which leaves 20 - 1 = 19 messages.
  expect(screen.getAllByText('Zorunlu')).toHaveLength(19);
  // A set, because field1 may be drawn more than once, for its value and for its error. What
  // counts is that no other label turns up.
  expect(new Set(drawn.mock.calls.map(([props]) => props.label))).toEqual(new Set(['field1']));
  drawn.mockRestore();
});

it('shows an error once the field has been left, and then follows each change', async () => {
  await renderForm([{ name: 'name', label: 'Ad' }], yup.object({ name: required.min(3, 'Kısa') }));
  // One letter is below the minimum of 3, yet nothing is said, because the mode onTouched waits
  // for the first blur.
  await type('Ad', 'A');
  expect(screen.queryByText('Kısa')).toBeNull();

  await settled(() => fireEvent(screen.getByLabelText('Ad'), 'blur'));
  expect(screen.getByTestId(/_text_form_error_name$/)).toHaveTextContent('Kısa');
  // Three letters just reach the minimum, and the error goes without a second blur.
  await type('Ad', 'Ali');
  expect(screen.queryByText('Kısa')).toBeNull();
});

it('draws a conditional field only for exactly its value, and keeps what was typed into it', async () => {
  // No row draws "kind"; it lives in the form's values alone, and the test sets it from outside.
  const form = await renderForm([{ name: 'rate', label: 'Oran', visibleOn: { field: 'kind', value: 1 } }]);
  await settled(() => form.setValue('kind', 1));
  await type('Oran', '25');
  // The text '1' is not the number 1 under strict comparison, so the field goes.
  await settled(() => form.setValue('kind', '1'));

  expect(screen.queryByLabelText('Oran')).toBeNull();
  expect(form.getValues('rate')).toBe('25');
});

describe('a text field', () => {
  // A cut into the suffix restores it, the loss of the whole suffix takes the last digit with it
  // (1234 becomes 123), and a shorter number simply gets its suffix.
  it.each([
    ['1.234 T', '1.234 TL'],
    ['1.234', '123 TL'],
    ['12', '12 TL'],
  ])('that holds "1.234 TL" and is edited to "%s" stores "%s"', async (edited, stored) => {
    const form = await renderForm([{ name: 'rent', label: 'Kira', format: 'lira', value: '1234' }]);
    await type('Kira', edited);
    expect(form.getValues('rent')).toBe(stored);
  });

  it('stores a default as given and shows it formatted', async () => {
    const form = await renderForm([{ name: 'rent', label: 'Kira', format: 'currency', defaultValue: '25000' }]);
    // The default is not formatted on its way into the form, unlike text that is typed.
    expect(form.getValues('rent')).toBe('25000');
    expect(screen.getByLabelText('Kira')).toHaveDisplayValue('25.000');
  });
});

describe('a choice', () => {
  const options = [
    { key: 3, value: '3 Ay' },
    { key: 6, value: '6 Ay', subTitle: '(önerilen)' },
  ];
  const shown = () => screen.getByTestId(/selectInput_period_selectedItemText$/, { includeHiddenElements: true });

  it('stores the key and shows the text, and returns to its default after a reset', async () => {
    const form = await renderForm([{ name: 'period', type: 'selectList', options, defaultSelection: 3 }]);
    // Stored without any press, and as the number 3 rather than as text.
    expect(form.getValues('period')).toBe(3);

    fireEvent.press(screen.getByTestId('register_select_period'));
    // The options stand in a sheet, so the test waits for the option to appear.
    const option = await screen.findByTestId('register_select_period_list_item_6');
    await settled(() => fireEvent.press(option));
    expect(form.getValues('period')).toBe(6);
    expect(shown()).toHaveTextContent('6 Ay (önerilen)');

    // The reset leaves an empty text in the store, and the field puts its default key 3 back.
    await settled(() => form.reset({ period: '' }));
    expect(form.getValues('period')).toBe(3);
    expect(shown()).toHaveTextContent('3 Ay');
  });

  // The key 6 is a number in the options, but the radio group stores '6'. The checkbox can still
  // be ticked although its row says disabled, and the type check fails should the types ever allow
  // that row.
  it('is stored as text by a radio group and as a flag by a checkbox, which no table can disable', async () => {
    const form = await renderForm([
      { name: 'period', type: 'radio', options },
      // @ts-expect-error A checkbox cannot be locked.
      { name: 'consent', type: 'checkbox', disabled: true },
    ]);
    await settled(() => fireEvent.press(screen.getByText('6 Ay')));
    await settled(() => fireEvent.press(screen.getByTestId('register_checkbox_consent')));

    expect(form.getValues()).toEqual({ period: '6', consent: true });
    expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('6 Ay');
  });

  it('of comparison is kept beside the amount of a range field, which shows the error of the amount', async () => {
    const rangeOptions = [
      { key: '1', value: 'Altında' },
      { key: '3', value: 'Üzerinde' },
    ];
    const fieldProp = { defaultRange: { val: '', range: '3' }, rangeOptions };
    const form = await renderForm(
      [{ name: 'debt', label: 'Borç', type: 'rangeInput', format: 'lira', fieldProp }],
      yup.object({ debt: yup.object({ val: required }) }),
    );
    // The amount starts as an empty text, so the rule on debt.val refuses the submit.
    await settled(form.handleSubmit(() => {}));
    expect(screen.getByText('Zorunlu')).toBeOnTheScreen();

    await type('Borç', '1234');
    expect(screen.queryByText('Zorunlu')).toBeNull();
    fireEvent.press(screen.getByText('Üzerinde'));
    const option = await screen.findByText('Altında');
    await settled(() => fireEvent.press(option));
    // Both halves have changed, from an empty amount with '3' to the formatted amount with '1',
    // and neither change has wiped out the other.
    expect(form.getValues('debt')).toEqual({ val: '1.234 TL', range: '1' });
  });
});
