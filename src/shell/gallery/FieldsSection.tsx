/*
 * Lays out form fields in their various states inside one form wrapper: filled, empty, failing,
 * disabled, prefixed, multiline and masked. Four pieces of local state make the first name, the
 * comment, the payment choice and the rider count respond to input. The other fields get constant
 * values, so they show a fixed state rather than store an answer. Nothing is submitted or kept
 * once the section unmounts.
 */
import { useState } from 'react';
import { AbstractFormField } from '@/ui/fields/AbstractFormField';
import { CommentInput } from '@/ui/fields/CommentInput';
import { CounterField } from '@/ui/fields/CounterField';
import { FakeTextField } from '@/ui/fields/FakeTextField';
import { FormTextField } from '@/ui/fields/FormTextField';
import { FormWrapper } from '@/ui/fields/FormWrapper';
import { ProgressBar } from '@/ui/fields/ProgressBar';
import { SingleChoiceField } from '@/ui/fields/SingleChoiceField';
import { delay } from '@/domain/time/delay';
import { colors } from '@/ui/theme/colors';

/**
 * The state below holds a choice's value, such as 'cash', while the label is the text meant for
 * people.
 */
const CHOICES = [
  { value: 'card', label: 'Card in the app' },
  { value: 'cash', label: 'Cash to the driver' },
];

export const FieldsSection = () => {
  // Starts empty beside isRequired, so the required field is first seen without an answer.
  const [name, setName] = useState('');
  // Without an initial value this is undefined, which stands for no choice made yet.
  const [choice, setChoice] = useState<string>();
  // Starts at the minimum of 1, so the decrement is disabled at first; at 12 the increment is
  // disabled instead. The limits appear both in config and in these comparisons, so change them
  // together. The wheelchair counter keeps the constant 1: its handler only returns a promise that
  // takes 3000 ms and stores nothing.
  const [riders, setRiders] = useState(1);
  const [comment, setComment] = useState('');

  return (
    <FormWrapper>
      <FormTextField
        fieldKey="firstName"
        label="First name"
        value={name}
        onChange={setName}
        isRequired
      />
      <FormTextField label="Email" value="ada@pelimo.example" hint="We send your receipts there." />
      <FormTextField label="Phone number" value="12" error="Enter your whole number." touched />
      <FormTextField label="Last name" value="" error="Enter your last name." touched />
      <FormTextField label="Not yet touched" value="" error="Not shown" />
      <FormTextField label="Member number" value="4711" disabled />
      <FormTextField label="Amount" value="20" prefix="$" keyboardType="numeric" />
      <FormTextField
        label="Notes for your driver"
        value={
          'Blue door.\nPlease ring.\nI need a minute to the car, and some help with the steps.'
        }
        multiline
      />
      <CommentInput
        label="Comment"
        placeholder="What could be better?"
        value={comment}
        onChangeText={setComment}
      />
      <FormTextField label="Password" value="secret" secureTextEntry />
      <FormTextField label="A label that is far too long for a single line of the field" value="" />
      <FakeTextField label="Birthday" onPress={() => {}} />
      <FakeTextField label="Birthday" value="Mar 5, 1990" onPress={() => {}} />
      <SingleChoiceField
        label="Payment"
        isRequired
        hint="You can change this later."
        choices={CHOICES}
        value={choice}
        onChange={setChoice}
      />
      <CounterField
        label="Riders"
        config={{ min: 1, max: 12 }}
        value={riders}
        onChange={setRiders}
        disableDecrement={riders <= 1}
        disableIncrement={riders >= 12}
      />
      <CounterField
        label="Wheelchairs, with a slow answer"
        config={{ min: 0, max: 2 }}
        value={1}
        onChange={() => delay(3000)}
      />
      <AbstractFormField
        Input={() => (
          <ProgressBar
            progressPercent={40}
            backgroundColor={colors.gray20}
            barColor={colors.green50}
          />
        )}
        inputProps={{}}
        label="Progress"
        required
        showRequiredIndicator
      />
    </FormWrapper>
  );
};
