import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { uploadFile } from '@/app/requests/files';
import { pickDocument } from '@/device/pickDocument';
import { DateTime } from '@/domain/time/DateTime';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { CustomField } from './CustomField';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/app/requests/files', () => ({ uploadFile: jest.fn() }));
jest.mock('@/device/pickDocument', () => ({ pickDocument: jest.fn() }));
const alert = jest.spyOn(AlertHelper, 'alert').mockImplementation();

const choices = ['work', 'school', 'health'].map((value) => ({
  value,
  label: value.toUpperCase(),
}));

const draw = (props: Partial<ComponentProps<typeof CustomField>>) => {
  const handlers = { onChange: jest.fn(), setFieldTouched: jest.fn(), onWaiting: jest.fn() };
  render(
    <CustomField
      type="text"
      label="Question"
      isRequired
      fieldKey="answer"
      value={undefined}
      choices={choices}
      {...handlers}
      {...props}
    />,
  );
  return handlers;
};

/** What the picker screen was opened with. */
const openPicker = async () => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Question' })));
  return mockNavigate.mock.lastCall;
};

test.each([
  'text',
  'number',
  'singleChoice',
  'multipleChoice',
  'date',
  'datetime',
  'toggle',
  'address',
  'file',
] as const)('a required field shows it: %s', (type) => {
  const marks = () => screen.queryAllByText('*', { includeHiddenElements: true });
  draw({ type });
  expect(marks()).toHaveLength(1);
  screen.unmount();
  draw({ type, isRequired: false });
  expect(marks()).toHaveLength(0);
});

test.each([
  { typed: '12a', answer: 12 },
  { typed: ' -7', answer: -7 },
  { typed: 'a', answer: NaN },
  { typed: '', answer: '' },
])('$typed typed into a number field is read as $answer', ({ typed, answer }) => {
  const { onChange } = draw({ type: 'number' });
  fireEvent.changeText(screen.getByTestId('answer'), typed);
  expect(onChange).toHaveBeenCalledWith(answer);
});

test.each([
  { typed: '72.5', answer: 72, shown: '72' },
  { typed: '-7', answer: -7, shown: '-7' },
])('$typed typed key by key stays as typed until the rider leaves: $answer', async (row) => {
  const Form = () => {
    const [value, onChange] = useState<unknown>('');
    answers.push(value);
    return (
      <CustomField
        type="number"
        label="Question"
        isRequired
        {...{ value, onChange }}
        fieldKey="a"
      />
    );
  };
  const answers: unknown[] = [];
  render(<Form />);
  const field = screen.getByTestId('a');
  for (const key of row.typed) fireEvent.changeText(field, `${field.props.value}${key}`);
  expect(field).toHaveProp('value', row.typed);
  expect(answers.at(-1)).toBe(row.answer);

  fireEvent(field, 'blur');
  expect(field).toHaveProp('value', row.shown);
});

test.each([
  { value: 12, shown: '12' },
  { value: '12', shown: '12' },
  { value: NaN, shown: '' },
  { value: null, shown: '' },
])('a number field shows a stored $value as "$shown"', ({ value, shown }) => {
  draw({ type: 'number', value });
  expect(screen.getByTestId('answer')).toHaveProp('value', shown);
});

test.each([
  { type: 'date', value: '2024-03-05', shown: 'Mar 5, 2024', answer: '2024-03-09' },
  {
    type: 'datetime',
    value: DateTime('2024-03-05 14:30').unix(),
    shown: 'Mar 5, 2024 2:30 PM',
    answer: DateTime('2024-03-09 08:00').unix(),
  },
] as const)('a $type is shown in words and kept as $answer', async (row) => {
  const { onChange } = draw(row);
  expect(screen.getByText(row.shown)).toBeTruthy();

  const [name, { initialMoment, onSubmit }] = await openPicker();
  expect([name, initialMoment.format('ll')]).toEqual(['DatetimeModal', 'Mar 5, 2024']);
  onSubmit(DateTime('2024-03-09 08:00'));
  expect(onChange).toHaveBeenCalledWith(row.answer);
});

test('choices that are no longer offered are neither shown nor handed on', async () => {
  draw({ type: 'multipleChoice', value: ['health', 'sport', 'work'] });
  expect(screen.getByText('WORK, HEALTH')).toBeTruthy();
  const [, { selected }] = await openPicker();
  expect(selected).toEqual(['health', 'work']);
});

test.each(['', 'work', 7])('choices can be made where %j is stored', async (value) => {
  draw({ type: 'multipleChoice', value });
  const [, { selected }] = await openPicker();
  expect(selected).toEqual([]);
});

test('an address is edited whole, whatever of it is stored', async () => {
  draw({ type: 'address', value: { city: 'Oslo', country: 'NO', zip: null } });
  expect(screen.getByText('Oslo')).toBeTruthy();
  const [name, { value }] = await openPicker();
  const empty = { firstName: '', lastName: '', province: '', zip: '', address1: '', address2: '' };
  expect([name, value]).toEqual(['Address', { ...empty, version: 1, country: 'NO', city: 'Oslo' }]);

  screen.unmount();
  draw({ type: 'address', value: { country: '' } });
  expect((await openPicker())[1].value.country).toBe('US');
});

test('a switch tells its state and flips it', () => {
  const { onChange } = draw({ type: 'toggle', value: true });
  fireEvent.press(screen.getByRole('switch', { name: 'Question', checked: true }));
  expect(onChange).toHaveBeenCalledWith(false);
});

describe('a file', () => {
  const file = { uri: 'file:///a.pdf', name: 'a.pdf', type: 'application/pdf' };
  const stored = { id: '1', name: 'a.pdf', size: 4, format: 'pdf' };
  const upload = jest.mocked(uploadFile);
  const press = () => act(async () => fireEvent.press(screen.getByRole('button')));

  beforeEach(() => jest.clearAllMocks());

  test('becomes the answer once it is stored', async () => {
    let finish = (_: UploadedFile) => {};
    jest.mocked(pickDocument).mockResolvedValue({ file, mimeType: file.type });
    upload.mockReturnValue(new Promise((resolve) => (finish = resolve)));
    const { onChange, setFieldTouched } = draw({ type: 'file' });

    await press();
    expect(screen.getByText('Uploading...')).toBeTruthy();
    expect(upload).toHaveBeenCalledWith(file);
    await act(async () => finish(stored));
    expect(onChange).toHaveBeenCalledWith(stored);
    expect(setFieldTouched).toHaveBeenCalledWith('answer', true);
    expect(screen.queryByText('Uploading...')).toBeNull();
  });

  test.each([
    { reason: 'the rider picks none', picked: undefined, told: 0 },
    { reason: 'its kind is not taken', picked: { file, mimeType: 'image/gif' }, told: 1 },
  ])('stays as it is when $reason', async ({ picked, told }) => {
    jest.mocked(pickDocument).mockResolvedValue(picked);
    const { onChange, setFieldTouched } = draw({ type: 'file', value: null });
    await press();
    expect([upload, onChange, alert].flatMap(({ mock }) => mock.calls)).toEqual([]);
    expect(screen.queryAllByText(/one of these file types: .pdf/)).toHaveLength(told);
    expect(setFieldTouched).toHaveBeenCalledWith('answer', true);
  });

  test.each(['', 0, 'A 12', { id: null }])('isn’t there where %j is stored', (value) => {
    draw({ type: 'file' });
    const empty = JSON.stringify(screen.toJSON());
    screen.unmount();
    draw({ type: 'file', value: value as unknown });
    expect(JSON.stringify(screen.toJSON())).toBe(empty);
  });

  test('that could not be sent is told', async () => {
    jest.mocked(pickDocument).mockResolvedValue({ file, mimeType: file.type });
    upload.mockRejectedValue(Object.assign(new Error('Network Error'), { request: {} }));
    const { onChange } = draw({ type: 'file', value: stored });
    await press();
    expect(alert).toHaveBeenCalledTimes(1);
    expect(onChange).not.toHaveBeenCalled();
  });
});
