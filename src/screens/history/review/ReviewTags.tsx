import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ReviewStore } from '@/app/reviews/ReviewStore';
import { st } from '@/app/texts/st';
import { TagButton } from '@/ui/buttons/TagButton';
import { ReviewHelper } from './ReviewHelper';

/** What the rider can mark of a ride, by the thumb they gave it. */
export const ReviewTags = observer(() => {
  const { rating, tags, setTag } = ReviewStore;
  const offeredTags = ReviewHelper.getTags(rating);
  if (!offeredTags) return null;

  return (
    <View key={rating} style={styles.tags}>
      {offeredTags.map((tag) => (
        <TagButton
          key={tag}
          text={st.enums.tagType[tag]()}
          active={!!tags.get(tag)}
          onPress={() => setTag(tag)}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 8 },
});
