import type { drawInApp } from './drawInApp';

type Page = Awaited<ReturnType<typeof drawInApp>>;

/** The labels of the fields that were given the focus, in their order. */
export async function focused({ UNSAFE_getAllByType }: Pick<Page, 'UNSAFE_getAllByType'>) {
  const { TextInput } = await import('react-native');
  // All of them share the stand-in that notes it.
  const [field] = UNSAFE_getAllByType(TextInput);
  const { contexts } = jest.mocked<() => void>(field?.instance.focus).mock;
  return contexts.map((input) => Reflect.get(Reflect.get(Object(input), 'props'), 'aria-label'));
}
