/** Loads the library for realtime events on demand: only signed-in users need it. */
export const loadClient = () => import('@rails/actioncable');
