import { type OrUnavailable, record } from './recorder';

const SERVICE = 'web firebase';

export interface FirebaseWebConfig {
  readonly apiKey: string;
  readonly authDomain: string;
  readonly databaseURL: string;
  readonly projectId: string;
  readonly storageBucket: string;
  readonly messagingSenderId: string;
  readonly appId: string;
  readonly measurementId: string;
}

export interface PopupCredential {
  readonly accessToken?: string;
  readonly idToken?: string;
}

/** Sign-in by a pop-up of the web page; the SDK is attached here and takes the whole settings. */
export const firebaseWeb = {
  async signInWithPopup(
    { projectId }: FirebaseWebConfig,
    provider: 'google' | 'facebook',
  ): Promise<OrUnavailable<PopupCredential | null>> {
    return record(SERVICE, 'signInWithPopup', projectId, provider) ?? null;
  },
  signOut: async ({ projectId }: FirebaseWebConfig) => record(SERVICE, 'signOut', projectId),
};
