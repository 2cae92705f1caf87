import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';
import { SECTIONS } from './sections';

/** The section that the page's address names, as in `/?gallery=buttons`, or an index of all. */
export const GalleryPage = () => {
  const [name, setName] = useState(
    () => new URLSearchParams(window.location.search).get('gallery') ?? '',
  );
  const Section = SECTIONS[name];

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {Section ? (
        <>
          <Text variant="interactive" pb16 onPress={() => setName('')}>
            All sections
          </Text>
          <Text variant="header" pb16 capitalize>
            {name}
          </Text>
          <Section />
        </>
      ) : (
        Object.keys(SECTIONS).map((key) => (
          <View key={key} style={styles.entry}>
            <Text variant="interactive" capitalize pv14 onPress={() => setName(key)}>
              {key}
            </Text>
          </View>
        ))
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { padding: 16 },
  entry: { borderBottomWidth: 1, borderBottomColor: WebColors.borderPrimary },
});
