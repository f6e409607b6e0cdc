import { useState } from 'react';
import type { SheetItem } from './sheetItem';

/** The customer's note on the item. On a line of the basket a change is saved at once. */
export function useItemNote({ comments }: SheetItem, unsent?: string) {
  const [note, setNote] = useState(unsent ?? comments ?? '');
  const [isOpen, setIsOpen] = useState(false);
  return {
    note,
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    /** `save` answers whether the line has taken it. */
    change(text: string, save?: (note: string) => boolean) {
      const next = text.trim();
      if (next === note || !save || save(text)) setNote(next);
      setIsOpen(false);
    },
  };
}
