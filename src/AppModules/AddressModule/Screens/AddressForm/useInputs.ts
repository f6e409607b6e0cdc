import { useEffect, useEffectEvent, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { checkFieldValues } from '../../Utils/formFields';
import { type Form, isEditing } from './addressForm';

function createInputs() {
  const byKey = new Map<string, TextInputInstance>();
  return {
    hold(key: string, input: TextInputInstance | null) {
      if (input) byKey.set(key, input);
      else byKey.delete(key);
    },
    /** In the order in which they appeared. */
    keys: () => [...byKey.keys()],
    focus: (key: string | undefined) => byKey.get(key ?? '')?.focus(),
    /** Somebody is in one of them. */
    isFocused: () => [...byKey.values()].some((input) => input.isFocused()),
  };
}

export type Inputs = ReturnType<typeof createInputs>;

/** The form's inputs. Whenever the screen comes to the front, the first empty one takes the focus. */
export function useInputs({ given, values, errors }: Form, isInFront: boolean): Inputs {
  const [inputs] = useState(createInputs);
  const focusFirstEmpty = useEffectEvent(() => {
    if (isEditing(given.params) || Object.values(errors).some(Boolean)) return;
    inputs.focus(inputs.keys().find((key) => checkFieldValues(key, values)));
  });
  useEffect(() => {
    if (isInFront) focusFirstEmpty();
  }, [isInFront]);
  return inputs;
}
