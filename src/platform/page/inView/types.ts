import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

/** Whether an element is in the window; true until it is seen to leave. */
export type UseInView = () => { readonly ref: Ref<ViewInstance>; readonly isInView: boolean };
