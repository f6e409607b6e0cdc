import {
  createContext,
  type ReactNode,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { PressableInstance, TextInputInstance, TextInputProps } from 'react-native';
import { announce } from '#/platform/ui/announce';
import { focusControl } from '#/platform/ui/controlFocus';

type Focusable = Pick<TextInputInstance, 'focus' | 'isFocused'>;

interface FieldState {
  readonly isWrong: boolean;
  /** What is wrong with it. */
  readonly reason?: string | null;
  readonly isOpen?: boolean;
}

interface Field extends FieldState {
  readonly target: RefObject<Focusable | null>;
}

/** Asks the fields one by one: React runs their effects from top to bottom, and the form's last. */
interface Round {
  readonly ask: (field: Field) => void;
  /** True sends the form. */
  readonly end: () => boolean;
}

/** The first wrong field takes the focus, with which readers say what is wrong there. */
function findWrong(formReason?: string): Round {
  let isOver = false;
  return {
    ask({ isWrong, reason, target: { current } }) {
      if (isOver || !isWrong) return;
      isOver = true;
      if (!current?.isFocused()) current?.focus();
      else if (reason) announce(reason);
    },
    end() {
      if (!isOver && formReason) announce(formReason);
      isOver = true;
      return false;
    },
  };
}

/** After the last field comes the sending. */
function findNext(from: Field['target']): Round {
  let place: 'before' | 'behind' | 'over' = 'before';
  return {
    ask({ isOpen = true, target }) {
      if (place === 'before' && target === from) place = 'behind';
      else if (place === 'behind' && isOpen) {
        place = 'over';
        target.current?.focus();
      }
    },
    end() {
      const isLast = place === 'behind';
      place = 'over';
      return isLast;
    },
  };
}

interface FormState {
  readonly round: Round | undefined;
  readonly leave: (field: Field['target']) => void;
  /** A last field names its own. */
  readonly returnKeyType?: TextInputProps['returnKeyType'];
}

const FormContext = createContext<FormState | undefined>(undefined);

/** For the owner of a `Form`, who knows when it is refused. */
export function useForm() {
  const [round, start] = useState<Round>();
  return {
    round,
    start,
    /** Call it with the change that marks the fields. `reason` is for when no field is wrong. */
    refuse: (reason?: string) => start(findWrong(reason)),
  };
}

interface FormProps {
  readonly form: ReturnType<typeof useForm>;
  /** Enter in the last field; in the others it goes on to the next. */
  readonly onSubmit: () => void;
  /** Enter in any field sends. */
  readonly isSentFromAll?: boolean;
  readonly children: ReactNode;
}

/** Leads keys and screen readers through the fields inside. */
export function Form({ form, onSubmit, isSentFromAll = false, children }: FormProps) {
  const { round: latest, start } = form;
  // In another layout a form is drawn anew, and what was begun before is over.
  const [earlier] = useState(latest);
  const round = latest === earlier ? undefined : latest;
  const end = useEffectEvent((ended: Round) => {
    if (ended.end()) onSubmit();
  });
  useEffect(() => {
    if (round) end(round);
  }, [round]);
  // The same from one key to the next, which then draws no other field again.
  const state = useMemo(() => {
    const send = (): Round => ({ ask() {}, end: () => true });
    return {
      round,
      returnKeyType: isSentFromAll ? undefined : ('next' as const),
      leave: (field: Field['target']) => start(isSentFromAll ? send() : findNext(field)),
    };
  }, [round, start, isSentFromAll]);
  return <FormContext value={state}>{children}</FormContext>;
}

/** Makes an input one of its form's fields: what it answers are props of the input. */
export function useFormField(target: Field['target'], state: FieldState): TextInputProps {
  const form = useContext(FormContext);
  const round = form?.round;
  const answer = useEffectEvent((asked: Round) => asked.ask({ target, ...state }));
  useEffect(() => {
    if (round) answer(round);
  }, [round]);
  if (!form) return {};
  return {
    returnKeyType: form.returnKeyType,
    // The focus stays for a correction.
    submitBehavior: 'submit',
    onSubmitEditing: () => form.leave(target),
  };
}

/** The same for a control in which nothing is typed; it takes the answer as its `ref`. */
export function useFormControl(state: FieldState) {
  const control = useRef<PressableInstance>(null);
  const target = useRef<Focusable>({
    focus: () => focusControl(control.current),
    isFocused: () => false,
  });
  useFormField(target, state);
  return control;
}
