import { useEffect } from 'react';
import { announce } from '#/platform/ui/announce';
import { K3VText } from '../CustomUI/K3VText/K3VText';
import type { K3VTextProps } from '../CustomUI/K3VText/useTextProps';

interface FormMessageProps extends K3VTextProps {
  readonly children: string;
}

/** Why a form was refused, if that belongs to no field. Screen readers say it as it comes. */
export function FormMessage(props: FormMessageProps) {
  const text = props.children.trim();
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
  return <K3VText {...props} />;
}
