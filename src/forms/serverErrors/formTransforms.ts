import { BOOK_RIDE_TRANSFORMS } from './bookRideErrors';
import { REGISTER_TRANSFORMS } from './registerErrors';

/** What turns the server's refusals into errors of a form's fields, by form. */
export const FORM_TRANSFORMS = { bookRide: BOOK_RIDE_TRANSFORMS, register: REGISTER_TRANSFORMS };
