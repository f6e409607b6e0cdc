import type { LooseFlag, LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';

type ById<Row> = Readonly<Record<string, Row>>;

export interface AddOnGroup {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly second_language_name?: string;
  readonly description?: string;
  readonly minimum?: LooseNumber;
  readonly maximum?: LooseNumber;
  /** "HALF AND HALF" for a dish in two halves. */
  readonly type?: string;
  /** Menu version 2: the group that follows. */
  readonly next_move?: LooseNumber;
  /** Menu version 3: its add-ons. */
  readonly next_moves?: readonly LooseNumber[];
}

export interface CatalogueAddOn {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly second_language_name?: string;
  readonly price?: LooseNumber;
  /** "radio", "multi" or "tick". */
  readonly type?: string | null;
  /** "YES" or "NO". */
  readonly preselected?: string;
  readonly minimum?: LooseNumber;
  readonly maximum?: LooseNumber;
  /** The menu item that it stands for. */
  readonly actualItemId?: LooseNumber;
  /** A JSON text. */
  readonly nutrition?: string;
  /** Menu version 2: the group that follows when it is chosen; "" for none. */
  readonly next_move?: LooseNumber;
  /** Menu version 3: the groups that open under it. */
  readonly next_moves?: readonly LooseNumber[];
  /** Menu version 3.5: its group, and whether it is offered. */
  readonly item_addon_cat_id?: LooseNumber;
  readonly show_online?: LooseFlag;
}

/** Menu version 3.5: a group as one item offers it. Its fields hold over the catalogue's. */
export interface GroupSelection extends AddOnGroup {
  readonly item_addon_cat_id?: LooseNumber;
  readonly modifiers?: readonly AddOnSelection[];
}

/** Menu version 3.5: an add-on as one item offers it, with the groups that open under it. */
export interface AddOnSelection extends CatalogueAddOn {
  readonly item_addon_id?: LooseNumber;
  readonly selections?: readonly GroupSelection[];
}

/** The catalogue as the server sends it for menu versions 3 and 3.5. */
export interface AddOnLists {
  readonly categories: readonly AddOnGroup[];
  readonly addons: readonly CatalogueAddOn[];
}

export interface GroupWithAddOns {
  readonly category: AddOnGroup;
  readonly addon: readonly CatalogueAddOn[];
}

/** By group id: as the server sends version 2, and as the app keeps versions 2 and 3. */
export type GroupedCatalogue = ById<GroupWithAddOns>;

/** As the app keeps version 3.5. */
export interface SplitCatalogue {
  readonly category: ById<AddOnGroup>;
  readonly addon: ById<CatalogueAddOn>;
}

export type AddOnCatalogue = GroupedCatalogue | SplitCatalogue;

/** What an add-on keeps of its group. */
export type GroupLimits = Pick<AddOnGroup, 'id' | 'name' | 'minimum' | 'maximum'>;

/** One add-on, as it is offered or was chosen. */
export interface AddOnOption extends CatalogueAddOn {
  /** The group that holds it, and that group's place in its list. */
  readonly item_addon_cat?: LooseNumber;
  readonly categoryIndex?: number;
  readonly isSelected?: boolean;
  /** Absent while it isn't chosen. */
  readonly quantity?: LooseNumber;
  /** "NONE", or a word such as "Less" or "No". */
  readonly modifier?: string;
  readonly dualPrice?: LooseNumber;
  readonly isHalfAndHalf?: boolean;
  /** "LEFT", "RIGHT" or "WHOLE"; null while it isn't chosen. */
  readonly position?: Text;
  /** Menu version 3.5: its group, and the groups that open under it. */
  readonly categoryObj?: GroupLimits;
  readonly selections?: readonly AddOnGroupSection[];
  /** Chosen under another add-on: its path, its record and its group. */
  readonly nestedId?: string;
  readonly selAddon?: NestedAddonRecord;
  readonly category?: GroupLimits;
}

/** One group as the item sheet holds it. */
export interface AddOnGroupSection extends AddOnGroup {
  readonly data: readonly AddOnOption[];
  /** The buttons "No", "Less" and so on. */
  readonly modifierList: readonly CatalogueAddOn[];
  /** The one of them that the next tap applies, or "NONE". */
  readonly modifier: string;
  readonly addOnQuantityTotal: number;
  readonly isAddOnCategoryGroupSelected: boolean;
  readonly categoryIndex?: number;
  /** Whether it demands a choice; the sheet sets it after a tap. */
  readonly addOnType?: boolean;
}

/** An add-on that was chosen under another one. */
export interface NestedAddonRecord {
  /** Its path: "12#34-56#" is add-on 56 of group 34 under the item's add-on 12. */
  readonly id: string;
  readonly parentId?: string;
  /** The item's own add-on at the root of the path. */
  readonly itemId?: LooseNumber;
  /** 0 right under that add-on. */
  readonly level?: number;
  readonly quantity?: number;
  readonly isSelected?: boolean;
  readonly selectedAddonItem?: AddOnOption;
  readonly item_addon_cat?: LooseNumber;
  readonly type?: string | null;
  readonly categoryIndex?: number;
  readonly category?: GroupLimits;
}

/** The add-ons of so many of an item, with what they cost for one. */
export interface SelectedAddOnSet {
  readonly addOn: readonly AddOnOption[];
  readonly addOnTotal: string;
  readonly itemQuantity: number;
}
