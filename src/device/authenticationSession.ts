import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';
import type { AuthenticationSession } from './authenticationSession.types';

export const authenticationSession: AuthenticationSession = {
  getReturnAddress: (path) => createURL(path),
  open: (address, returnAddress) =>
    openAuthSessionAsync(address, returnAddress, { showInRecents: true }),
};
