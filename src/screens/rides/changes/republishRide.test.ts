import { getTranslate } from '@/i18n/translate';
import { queryRide } from '@/queries/useRide';
import { preparePhone } from '@/testing/phone';
import { FRAME } from '@/testing/seed';
import { addDays, format } from 'date-fns';
import { republishRide } from './republishRide';

const phone = preparePhone();
const t = getTranslate('commons');
const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
const range = { start: inDays(3), end: inDays(5) };

test.each([
  ['an ordinary ride', 'sophie', 1008, 'objects', true],
  ['a ride without coordinates', 'denis', FRAME.rideId, 'objects', false],
  ['groceries, which the app cannot describe', 'sophie', 1008, 'grocery', false],
])(
  '%s goes online again, with the chosen days if they can be saved',
  async (_, owner, id, kind, hasWindow) => {
    await phone.signIn(owner);
    await phone.control('PATCH', `/rides/${id}`, { state: 'expired' });
    phone.network.carry = async (send) => {
      const response = await send();
      return new Response(
        (await response.text()).replace('"environment":"objects"', `"environment":"${kind}"`),
        response,
      );
    };
    expect(await republishRide({ ride: { id, state: 'expired' }, range, t })).toEqual({ hasWindow });
    const ride = await queryRide({ rideId: id, t });
    expect(ride.state).toBe('published');
    expect(ride.from_pickup_date.startsWith(range.start)).toBe(hasWindow);
  },
);
