import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import type { TicketOption } from '@/domain/records/TicketConfig';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { Counter } from '@/ui/fields/Counter';
import { Text } from '@/ui/text/Text';

interface Props {
  riderOptionMap: ReadonlyMap<string, number>;
  riderOptions: readonly TicketOption[];
  onChange: (riderOptionMap: ReadonlyMap<string, number>) => void;
  closeSheet: () => void;
}

const AS_MANY_AS_WANTED = { min: 0, max: Infinity };

export const TicketPurchaseInputRiderOption = ({
  riderOptionMap,
  riderOptions,
  onChange,
  closeSheet,
}: Props) => (
  <View style={styles.content}>
    {[...riderOptionMap].map(([name, count]) => {
      const description = riderOptions.find((option) => option.name === name)?.description;
      return (
        <View key={name} style={styles.row}>
          <View style={styles.texts}>
            <Text fontBold>{name}</Text>
            {!!description && <Text variant="smSecondary">{description}</Text>}
          </View>
          <Counter
            config={AS_MANY_AS_WANTED}
            value={count}
            itemLabel={name}
            onChange={(newCount) => {
              if (newCount !== count) onChange(new Map(riderOptionMap).set(name, newCount));
            }}
          />
        </View>
      );
    })}
    <PrimaryButton title={st.common.apply()} onPress={closeSheet} />
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 16, paddingVertical: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1, gap: 4 },
});
