import assert from 'node:assert/strict';
import { test } from 'node:test';
import { offerSchema } from '../../src/api/records/offer';
import { rideSchema } from '../../src/api/records/ride';
import { rideConversationSchema } from '../../src/api/records/rideConversation';
import { useSandbox } from '../testing';
import { CASE_GROUPS } from './cases/cases';

const { signIn } = useSandbox();

test('the rides and conversations that the testers’ guide links to exist and match the app’s schemas', async () => {
  const people = new Map<string, Awaited<ReturnType<typeof signIn>>>();
  for (const [title, ...views] of CASE_GROUPS.flatMap(({ cases }) => cases)) {
    for (const [account, path] of views) {
      const person = people.get(account) ?? (await signIn(account));
      people.set(account, person);
      const read = async (target: string) => {
        const { status, body } = await person(`GET ${target}` as 'GET /');
        assert.equal(status, 200, `${title}: ${account} ${path}`);
        return body;
      };
      const [screen, rideId, conversationId] = path.split('/');
      if (screen === 'ride') rideSchema.parse(await read(`/rides/${rideId}`));
      if (screen !== 'conversation') continue;
      const { offer_id } = rideConversationSchema.parse(
        await read(`/rides/${rideId}/conversations/${conversationId}`),
      );
      offerSchema.parse(await read(`/rides/${rideId}/offers/${offer_id}`));
    }
  }
});
