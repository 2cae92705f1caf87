import { StyleSheet } from 'react-native';

/** The column that the sign-in forms share. */
export const LoginStyle = StyleSheet.create({
  contentContainer: { flex: 1, width: '100%', maxWidth: 500 },
  cellContainer: {
    flex: 1,
    flexDirection: 'column',
    alignItems: 'center',
    paddingHorizontal: 20,
  },
});
