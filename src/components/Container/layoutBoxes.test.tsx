import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Col } from '../Col/Col';
import { Row } from '../Row/Row';
import { Container } from './Container';

const FULL = { flex: 1, width: '100%' };

it.each([
  ['a shorthand of 0 counts', () => <Container testID="box" mt={0} ph={undefined} />, { ...FULL, marginTop: 0 }],
  [
    'customStyle comes last',
    () => <Container testID="box" padding={16} customStyle={{ padding: 8 }} />,
    { ...FULL, padding: 8 },
  ],
  [
    "a container's style replaces all",
    () => <Container testID="box" padding={16} style={{ height: 1 }} />,
    { height: 1 },
  ],
  ['flex 0 fills too', () => <Row testID="box" flex={0} gap={8} />, { flex: 1, flexDirection: 'row', gap: 8 }],
  [
    "a column's style is added",
    () => <Col testID="box" pv={4} mb={1} style={{ marginBottom: 2 }} />,
    { paddingVertical: 4, marginBottom: 2 },
  ],
])('%s', (_, Box, style) => {
  render(<Box />);
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style)).toEqual(style);
});
