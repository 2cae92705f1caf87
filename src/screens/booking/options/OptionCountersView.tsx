import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Count } from '@/domain/records/Count';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { CounterField } from '@/ui/fields/CounterField';
import { SimpleVirtualizedList } from '@/ui/fields/SimpleVirtualizedList';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const MAX_COUNT = 99;

type Props<Type extends string> = PropsWithChildren<{
  title: string;
  types: readonly Type[];
  counts: readonly Count<Type>[];
  getLabel: (type: Type) => string;
  /** How many there may be of all types together; null or 0: no limit. */
  maxTotal?: number | null;
  /** A promise keeps the counter waiting. */
  onChange: (type: Type, count: number) => unknown;
  isLocked?: boolean;
  buttonTitle: string;
  onConfirm: () => void;
  isConfirming?: boolean;
  isConfirmable?: boolean;
}>;

/** Counts the riders or needs of a trip, type by type. Children stand under the title. */
export const OptionCountersView = <Type extends string>({
  title,
  types,
  counts,
  getLabel,
  maxTotal,
  onChange,
  isLocked = false,
  buttonTitle,
  onConfirm,
  isConfirming = false,
  isConfirmable = true,
  children,
}: Props<Type>) => {
  const total = counts.reduce((sum, { count }) => sum + count, 0);

  return (
    <View style={styles.screen}>
      <SimpleVirtualizedList style={styles.list}>
        {types.length > 0 && (
          <>
            <View style={styles.title}>
              <Text variant="header">{title}</Text>
              {children}
            </View>
            <View style={styles.panel}>
              {types.map((type) => {
                const value = counts.find((each) => each.type === type)?.count ?? 0;
                const max = maxTotal ? maxTotal - total + value : MAX_COUNT;
                return (
                  <CounterField
                    key={type}
                    fieldKey={type}
                    label={getLabel(type)}
                    value={value}
                    config={{ min: 0, max }}
                    disableDecrement={value <= 0}
                    disableIncrement={value >= max}
                    disabled={isLocked}
                    onChange={(count) => onChange(type, count)}
                  />
                );
              })}
            </View>
          </>
        )}
      </SimpleVirtualizedList>
      <ButtonWrapper>
        <PrimaryButton
          title={buttonTitle}
          onPress={onConfirm}
          loading={isConfirming}
          disabled={!isConfirmable}
        />
      </ButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.blue10 },
  list: { flex: 1 },
  title: { padding: 16, gap: 8 },
  panel: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
});
