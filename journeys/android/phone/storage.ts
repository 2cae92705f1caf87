import { callback, list, method, text } from './native';
import type { Facility } from './Engine';

/** Documents of `@react-native-async-storage/async-storage`, which stay while the app is closed. */
export const storage: Facility = ({ documents }) => ({
  PlatformLocalStorage: null,
  RNC_AsyncSQLiteDBStorage: null,
  RNCAsyncStorage: {
    multiGet: method(
      [list(text), callback],
      (keys, tell) =>
      tell(null, keys.map((key) => [key, documents.get(key) ?? null])), // prettier-ignore
    ),
    multiSet: method([list(list(text)), callback], (pairs, tell) => {
      for (const [key, document] of pairs) documents.set(key!, document!);
      tell(null);
    }),
    multiRemove: method([list(text), callback], (keys, tell) => {
      for (const key of keys) documents.delete(key);
      tell(null);
    }),
    getAllKeys: method([callback], (tell) => tell(null, [...documents.keys()])),
    clear: method([callback], (tell) => {
      documents.clear();
      tell(null);
    }),
  },
});
