/** Nobody needs the channel's client before they have signed in. */
export const loadClient = () => import('@rails/actioncable');
