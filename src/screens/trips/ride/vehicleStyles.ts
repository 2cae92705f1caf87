import { StyleSheet } from 'react-native';

/** The driver's and the vehicle's block look alike. */
export const vehicleStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 12,
  },
  texts: { flex: 1, gap: 2 },
});
