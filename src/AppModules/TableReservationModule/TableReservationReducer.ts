/*
 * Keeps the state of table booking: the free slots of a day, the party limit, the two loaders and
 * whether a table has just been booked. Each case returns a new object, and unrelated actions
 * return the old one, so subscribers see no change.
 */
import type { AppAction } from '#/App/allActions';
import { TABLE_RESERVATION_TYPE } from './TableReservationActions';

export interface TableReservationState {
  readonly timeSlots: readonly string[];
  /** The largest party; 0 leaves it to the form. */
  readonly no_of_people?: number;
  readonly errorMsg: string;
  readonly tableReserved: boolean;
  readonly bookingLoader: boolean;
  readonly bookingSlotsLoader: boolean;
}

const initialState: TableReservationState = {
  timeSlots: [],
  no_of_people: 0,
  errorMsg: '',
  tableReserved: false,
  bookingLoader: false,
  bookingSlotsLoader: false,
};

export function tableReservationReducer(
  state = initialState,
  action: AppAction,
): TableReservationState {
  switch (action.type) {
    case TABLE_RESERVATION_TYPE.GET_TABLE_RESERVATION_SLOTS_SUCCESS: {
      const { slots, no_of_people } = action.payload;
      // A reply without slots becomes an empty list, so readers needn't check for null. The limit
      // is stored as it came, which may be undefined.
      return { ...state, timeSlots: slots ?? [], no_of_people, errorMsg: '' };
    }
    case TABLE_RESERVATION_TYPE.GET_TABLE_RESERVATION_SLOTS_FAILURE:
      // The slots of the day asked for earlier are dropped, so they can't be chosen for a day
      // whose request failed.
      return { ...state, timeSlots: [], no_of_people: 0, errorMsg: action.errorMsg };
    case TABLE_RESERVATION_TYPE.POST_TABLE_RESERVATION_SUCCESS:
      return { ...state, tableReserved: action.tableReserved };
    case TABLE_RESERVATION_TYPE.TABLE_BOOKING_LOADER:
      return { ...state, bookingLoader: action.bookingLoader };
    case TABLE_RESERVATION_TYPE.TABLE_BOOKING_SLOTS_LOADER:
      return { ...state, bookingSlotsLoader: action.bookingSlotsLoader };
    case TABLE_RESERVATION_TYPE.RESET_TABLE_BOOKED:
      // Clears everything, slots and loaders included, not just tableReserved.
      return initialState;
    default:
      return state;
  }
}
