/** Whether animations of opacity and position run without the app's own code; for `useNativeDriver`. */
export const nativeDriver = true;
