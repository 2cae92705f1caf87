/*
 * Lays out the app's buttons in titled groups by what they are for, in their normal, disabled and
 * loading states. Many do nothing when pressed. The segments, thumbs and tags keep their choice in
 * local state, so that they can be tried out. Some titles are long on purpose, to show how a
 * button deals with text that hardly fits.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { PrimaryDanger } from '@/ui/buttons/PrimaryDanger';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { SegmentControl } from '@/ui/buttons/SegmentControl';
import { TagButton } from '@/ui/buttons/TagButton';
import { ThumbButton } from '@/ui/buttons/ThumbButton';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { FormSubmitButton } from '@/ui/buttons/FormSubmitButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { lightColors } from '@/ui/theme/lightColors';
import { Samples } from './Samples';

/**
 * Chosen by position and not by key: index 0 is 'Leave now', 2 is 'Arrive by'.
 */
const SEGMENTS = [
  { key: 'now', label: 'Leave now' },
  { key: 'leave', label: 'Leave at' },
  { key: 'arrive', label: 'Arrive by' },
];
/**
 * Each text is also the React key and what the selection is compared by, so no two may be the
 * same.
 */
const TAGS = ['Friendly driver', 'On time', 'Smooth ride'];

export const ButtonsSection = () => {
  // Shared by both segment controls, so a press on one moves the other. The second has just the
  // first two segments and caps the index: 'Arrive by' is 2 in the first and shows as min(2, 1) =
  // 1, 'Leave at', in the second.
  const [segment, setSegment] = useState(1);
  // Starts with 'Friendly driver' chosen. A press builds a new array, without the tag if it was in
  // and with it at the end if not; changing the old array in place would not make React render
  // again.
  const [tags, setTags] = useState([TAGS[0]]);
  // True stands for the thumb up. One value serves both thumbs, so exactly one of them is
  // selected, and there is no way back to none.
  const [thumb, setThumb] = useState(true);

  return (
    <>
      <Samples title="What the screen is for">
        <PrimaryButton title="Done" hint="Closes the page" />
        <PrimaryButton title="Confirm pickup location" subtitle="Arrives at 9:05 AM" shadow />
        <PrimaryButton title="Disabled" disabled />
        <PrimaryButton title="At work" loading />
        <PrimaryButton title="A title that is a good deal longer than its button" />
        <PrimaryButton title="Benachrichtigungseinstellungen" />
      </Samples>
      <Samples title="What else it offers">
        <SecondaryButton title="Cancel" />
        <SecondaryButton title="At work" loading />
      </Samples>
      <Samples title="What ends or deletes something">
        <PrimaryDanger title="Cancel ride" />
        <PrimaryDanger title="Disabled" disabled />
        <CancelButton title="Remove payment method" />
        <CancelButton title="Remove payment method" loading />
      </Samples>
      <Samples title="Links among texts">
        <TextButton text="Resend the code" textVariant="interactive" />
        <TextButton
          text="Call instead"
          textVariant="smInteractive"
          containerStyle={styles.link}
          leftIconProps={{
            icon: 'phone',
            color: lightColors.interactivePrimary,
            scaleWithFont: true,
          }}
          rightIconProps={{
            icon: 'chevron-right',
            size: 12,
            color: lightColors.interactivePrimary,
          }}
        />
      </Samples>
      <Samples title="One of a few">
        <SegmentControl segments={SEGMENTS} currentIndex={segment} onChange={setSegment} />
        <SegmentControl
          segments={SEGMENTS.slice(0, 2)}
          currentIndex={Math.min(segment, 1)}
          onChange={setSegment}
        />
      </Samples>
      <Samples title="How the ride was">
        <View style={styles.row}>
          {[true, false].map((thumbsUp) => (
            <ThumbButton
              key={`${thumbsUp}`}
              thumbsUp={thumbsUp}
              selected={thumb === thumbsUp}
              disabledStyle
              onPress={setThumb}
            />
          ))}
        </View>
        <View style={styles.tags}>
          {TAGS.map((tag) => (
            <TagButton
              key={tag}
              text={tag}
              active={tags.includes(tag)}
              onPress={() =>
                setTags(tags.includes(tag) ? tags.filter((each) => each !== tag) : [...tags, tag])
              }
            />
          ))}
          <TagButton text="Service" icon="star" active={false} onPress={() => {}} />
        </View>
      </Samples>
      <Samples title="At the end of a form, and of a screen">
        <FormSubmitButton handleSubmit={() => {}} />
        <ButtonWrapper styles={styles.bar}>
          <PrimaryButton title="Book" />
        </ButtonWrapper>
      </Samples>
    </>
  );
};

/**
 * The bar's negative margin makes it reach 16 further out on both sides than the samples around
 * it.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', gap: 8 },
  row: { flexDirection: 'row', gap: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  bar: { marginHorizontal: -16 },
});
