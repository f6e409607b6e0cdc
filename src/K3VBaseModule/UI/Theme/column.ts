/** What a page of one column stands in; a wide window has it in the middle. */
export const column = { width: '100%', maxWidth: 760, alignSelf: 'center' } as const;
