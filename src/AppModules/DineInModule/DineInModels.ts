export interface DineInTableDetails {
  readonly table_id: number;
  readonly table_name: string;
}

/** All fields may be absent: an expired choice leaves an empty record. */
export interface DineInState {
  readonly selectedDineInTableId?: number | null;
  readonly showDineIn?: boolean;
  readonly selectedDineInTableDetails?: DineInTableDetails | null;
  /** When dine-in was last switched on, in ISO form; a day later the choice expires. */
  readonly loadedAt?: string | null;
}
