/** Every action that the creators of a module make. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...parameters: never) => infer Action
    ? Action extends { type: string }
      ? Action
      : never
    : never;
}[keyof Module];

/** An action that has no creator yet; only for the `…StateActions.ts` files. */
export type Act<Type extends string, Fields = unknown> = Type extends unknown
  ? { readonly type: Type } & Readonly<Fields>
  : never;
