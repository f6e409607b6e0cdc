/** One action: its type and its fields. */
export type Act<Type extends string, Fields = unknown> = { readonly type: Type } & Readonly<Fields>;

/** Every action that the creators of a module make. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...parameters: never) => infer Action
    ? Action extends { type: string }
      ? Action
      : never
    : never;
}[keyof Module];
