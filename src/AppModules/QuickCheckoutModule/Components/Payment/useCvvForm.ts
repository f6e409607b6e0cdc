import { useEffect, useRef } from 'react';
import { useForm } from '#/K3VBaseModule/UI/Form/Form';
import { announce } from '#/platform/ui/announce';

/** The form of a security code, which is told once what is wrong with it. */
export function useCvvForm(fault: string | undefined) {
  const form = useForm();
  const isSaid = useRef(false);
  // The bank refuses it later, when the focus may be elsewhere.
  useEffect(() => {
    if (fault && !isSaid.current) announce(fault);
    isSaid.current = false;
  }, [fault]);
  return {
    form,
    /** For a press: the focus goes to the code. Call it with the change that marks it as wrong. */
    refuse() {
      isSaid.current = true;
      form.refuse();
    },
  };
}
