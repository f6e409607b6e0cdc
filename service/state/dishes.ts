/** What a takeaway changes about a dish during the day. */
export interface DishChange {
  readonly price?: number;
  readonly soldOut?: boolean;
}

const FIRST_REVISION = 1;

/** Changes of the menus, by the dish's id. */
export function createDishes() {
  const changes = new Map<number, DishChange>();
  const revisions = new Map<number, number>();
  const revision = (storeId: number) => revisions.get(storeId) ?? FIRST_REVISION;

  return {
    /** Another number tells the apps to load a takeaway's menu again. */
    revision,
    hasChanges: (storeId: number) => revision(storeId) !== FIRST_REVISION,
    of: (id: number) => changes.get(id),
    change(storeId: number, id: number, change: DishChange) {
      changes.set(id, { ...changes.get(id), ...change });
      revisions.set(storeId, revision(storeId) + 1);
    },
  };
}

export type Dishes = ReturnType<typeof createDishes>;
