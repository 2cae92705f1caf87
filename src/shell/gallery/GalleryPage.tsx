/*
 * Switches between an index of sections and one chosen section, and keeps the choice in the page's
 * address so that a reload shows the same section again. GROUPS feeds the index with titles and
 * keys, and SECTIONS turns a key into its component.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';
import { GROUPS, SECTIONS } from './sections';

/** The section that the page's address names, as in `/?gallery=buttons`, or an index of all. */
export const GalleryPage = () => {
  // The initializer reads the address on the first render only; after that, open keeps state and
  // address in step.
  const [name, setName] = useState(
    () => new URLSearchParams(window.location.search).get('gallery') ?? '',
  );
  // A name without an entry gives undefined, and the index is drawn instead.
  const Section = SECTIONS[name];
  // Replacing the entry leaves the other query parameters alone and adds no step to the browser's
  // history. It does not make React render, hence the setName.
  const open = (section: string) => {
    const address = new URL(window.location.href);
    address.searchParams.set('gallery', section);
    window.history.replaceState(null, '', address);
    setName(section);
  };

  // The key remounts the scroll view when the name changes, so a new section starts at the top.
  return (
    <ScrollView key={name} contentContainerStyle={styles.page}>
      {Section ? (
        <>
          <Text variant="interactive" pb16 onPress={() => open('')}>
            All sections
          </Text>
          <Text variant="title" accessibilityRole="header" pb16 capitalize>
            {name}
          </Text>
          <Section />
        </>
      ) : (
        Object.entries(GROUPS).map(([title, sections]) => (
          <View key={title} style={styles.group}>
            <Text variant="header" accessibilityRole="header" pb8>
              {title}
            </Text>
            {Object.keys(sections).map((key) => (
              <View key={key} style={styles.entry}>
                <Text variant="interactive" capitalize pv14 onPress={() => open(key)}>
                  {key}
                </Text>
              </View>
            ))}
          </View>
        ))
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // In a wide window as wide as a large phone, for which the controls are made.
  page: { width: '100%', maxWidth: 480, alignSelf: 'center', padding: 16 },
  group: { paddingBottom: 32 },
  entry: { borderBottomWidth: 1, borderBottomColor: WebColors.borderPrimary },
});
