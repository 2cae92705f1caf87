import * as errors from '@/app/errors/captureError';
import { CustomFieldStatus } from '@/domain/enumerations/CustomFieldStatus';
import { CustomFieldType } from '@/domain/enumerations/CustomFieldType';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { CustomFieldHelper } from './CustomFieldHelper';

const CHOICES = [
  { value: 'work', label: 'Work' },
  { value: 'school', label: 'School' },
];
const REQUIRED = 'This field is required';
const NO_NUMBER = 'Please enter a valid number';
const PASSES = undefined;

const judge = (type: CustomFieldType, value: unknown, isRequired: boolean) => {
  try {
    CustomFieldHelper.buildSchemaForField(type, CHOICES, isRequired, 'Bags').validateSync(value);
    return PASSES;
  } catch (error) {
    return (error as Error).message;
  }
};

test.each<[CustomFieldType, unknown, string | undefined, string | undefined]>([
  // type, value, when optional, when required
  ['text', '', PASSES, REQUIRED],
  ['text', null, PASSES, REQUIRED],
  ['text', 'Ada', PASSES, PASSES],
  ['number', '', PASSES, REQUIRED],
  ['number', 0, PASSES, PASSES],
  ['number', NaN, NO_NUMBER, NO_NUMBER],
  ['npsScore', 'many', NO_NUMBER, NO_NUMBER],
  ['date', undefined, PASSES, REQUIRED],
  ['date', '2024-03-05', PASSES, PASSES],
  ['date', 'soon', 'Bags is required', 'Bags is required'],
  ['datetime', 1710000000, PASSES, PASSES],
  ['datetime', undefined, PASSES, REQUIRED],
  ['toggle', false, PASSES, REQUIRED],
  ['toggle', undefined, PASSES, REQUIRED],
  ['toggle', true, PASSES, PASSES],
  ['toggle', 'maybe', 'Bags is required', 'Bags is required'],
  ['singleChoice', 'work', PASSES, PASSES],
  ['singleChoice', 'sport', 'Please select an option', 'Please select an option'],
  ['singleChoice', undefined, PASSES, REQUIRED],
  ['multipleChoice', ['work', 'school'], PASSES, PASSES],
  ['multipleChoice', ['sport'], 'Please select an option', 'Please select an option'],
  ['multipleChoice', [], PASSES, REQUIRED],
  ['address', { version: 1, country: 'US' }, PASSES, REQUIRED],
  ['address', { firstName: 'A', lastName: 'B', address1: 'C', zip: null }, PASSES, PASSES],
  ['file', null, PASSES, REQUIRED],
  ['file', { id: '', name: 'a.pdf', format: 'pdf', size: 1 }, PASSES, REQUIRED],
  ['file', { id: '1', name: 'a.pdf', format: 'pdf', size: 1 }, PASSES, PASSES],
  ['file', { id: '1', name: 'a.pdf', format: null, size: null }, PASSES, PASSES],
  ['files', undefined, PASSES, PASSES],
  ['drawing', undefined, PASSES, REQUIRED],
  ['passFail', undefined, PASSES, REQUIRED],
  ['passFail', false, PASSES, PASSES],
])('%s holding %j', (type, value, whenOptional, whenRequired) => {
  expect(judge(type, value, false)).toBe(whenOptional);
  expect(judge(type, value, true)).toBe(whenRequired);
});

const define = (key: string, rest: Partial<CustomFieldDefinition> = {}): CustomFieldDefinition => ({
  key,
  label: key,
  hint: null,
  type: CustomFieldType.Text,
  textType: null,
  choices: null,
  isRequired: true,
  status: CustomFieldStatus.Active,
  riderInterfaceVisibility: CustomFieldVisibility.Edit,
  ...rest,
});

test('riders are held up only by fields that they can answer', () => {
  const captureError = jest.spyOn(errors, 'captureError').mockImplementation();
  const { SingleChoice, Number: Bags, Drawing } = CustomFieldType;
  const fields = CustomFieldHelper.buildFields([
    define('name'),
    define('shown', { riderInterfaceVisibility: CustomFieldVisibility.View, type: Bags }),
    define('drawing', { type: Drawing }),
    define('broken', { type: SingleChoice }),
  ]);
  const refused = [...fields]
    .filter(([, { schema }]) => !schema.isValidSync('') || !schema.isValidSync(null))
    .map(([key]) => key);

  expect([...fields.keys()]).toEqual(['name', 'shown', 'drawing']);
  expect(refused).toEqual(['name']);
  expect(captureError).toHaveBeenCalledTimes(1);
});

test.each([
  ['toggle', 'none'],
  ['multipleChoice', 'none'],
  ['date', 'none'],
  ['address', 'none'],
  ['file', 'none'],
  ['number', false],
] as const)(
  'a stored answer of another kind than %s is none, and holds up nobody who needn’t give one',
  (type, stored) => {
    const isPassed = (isRequired: boolean) =>
      CustomFieldHelper.buildFields([define('pass', { type, choices: CHOICES, isRequired })])
        .get('pass')
        ?.schema.isValidSync(stored);
    expect([isPassed(false), isPassed(true)]).toEqual([true, false]);
  },
);

test('a form starts with the stored answers, and an empty value of its kind for the others', () => {
  const types = Object.values(CustomFieldType);
  const definitions = [define('stored'), ...types.map((type) => define(type, { type }))];
  const values = CustomFieldHelper.buildInitialValues({ stored: 12, gone: 'x' }, definitions);

  expect(values).toStrictEqual({
    stored: 12,
    text: '',
    number: '',
    npsScore: '',
    toggle: false,
    multipleChoice: [],
    address: { version: 1, country: 'US' },
    singleChoice: undefined,
    date: undefined,
    datetime: undefined,
    file: undefined,
    drawing: undefined,
  });
});
