import assert from 'node:assert/strict';
import { after, before, describe, mock, test } from 'node:test';
import { z } from 'zod';
import { type Transaction, transactionSchema } from '../../src/api/records/transaction';
import { useSandbox } from '../testing';

describe('wallets', () => {
  // Fake timers: payouts complete when a test moves the time with `mock.timers.tick`.
  before(() => mock.timers.enable({ apis: ['setTimeout'] }));
  const { call, signIn, follow } = useSandbox();
  after(() => mock.timers.reset());
  type Person = Awaited<ReturnType<typeof signIn>>;

  async function list(person: Person, query = ''): Promise<Transaction[]> {
    const { body } = await person(`GET /transactions?per_page=50&${query}`);
    return z.array(transactionSchema).parse(body.transactions);
  }
  const getUser = async (person: Person) => (await person('GET /auth/validate_token')).body.data;

  /** The balance that results from a person's transactions. */
  async function sumUp(person: Person, id: number): Promise<number> {
    return (await list(person)).reduce((total, { type, amount, price_rider, from_id }) => {
      if (type === 'PayIn' || type === 'BankWirePayIn') return total;
      return from_id === id ? total - amount : total + (price_rider ?? amount);
    }, 0);
  }

  test('have the balance that results from their transactions', async () => {
    const [sophie, karim] = [await signIn('sophie'), await signIn('karim')];
    const [paul, tom] = [await signIn('paul'), await signIn('tom')];
    const check = async (expected: number[]) => {
      for (const [index, person] of [sophie, karim, paul, tom].entries()) {
        const { id, balance } = await getUser(person);
        assert.deepEqual([balance, await sumUp(person, id)], [expected[index], expected[index]]);
      }
    };
    await check([0, 1250, 3000, 900]);
    await call('PATCH /sandbox/rides/1012', { cancellation: 'validate' });
    await karim('POST /rides/1010/offers/3008/deliveries/pick_up');
    await sophie('POST /rides/1010/complete', {});
    await paul('POST /transactions/payout');
    mock.timers.tick(2000);
    await check([1400, 1250 + 4500, 0, 900]);
  });

  test('are paid out only to validated users, and keep their balance if the payout fails', async () => {
    const [paul, tom] = [await signIn('paul'), await signIn('tom')];
    const paulHears = await follow(paul);
    const payOut = async (payouts: string) => {
      await call('PATCH /sandbox/settings', { payouts });
      const { status } = await paul('POST /transactions/payout');
      mock.timers.tick(2000);
      return [status, await paulHears(), (await getUser(paul)).balance];
    };
    assert.deepEqual(await payOut('fail'), [200, ['payout-failed'], 3000]);
    assert.deepEqual(await payOut('silent'), [200, [], 3000]);
    await paul('POST /transactions/payout');
    assert.equal((await paul('POST /transactions/payout')).status, 422);
    mock.timers.tick(2000);
    assert.deepEqual(await payOut('succeed'), [200, ['payout-succeed'], 0]);
    assert.deepEqual(await payOut('succeed'), [403, [], 0]);
    assert.equal((await tom('POST /transactions/payout')).status, 403);
  });

  test('filter their transactions by type, period and ride', async () => {
    const [sophie, karim] = [await signIn('sophie'), await signIn('karim')];
    const { body } = await sophie('GET /transactions');
    assert.deepEqual([body.transactions.length, body.total_count], [10, 14]);
    const types = async (person: Person, query: string) =>
      (await list(person, query)).map(({ type }) => type);
    assert.deepEqual(await types(karim, 'types[]=pay_out&types[]=pay_out_refund'), [
      'PayOutRefund',
      'PayOut',
      'PayOut',
    ]);
    assert.deepEqual(await types(karim, 'types[]=received_wtw'), ['WalletToWallet']);
    assert.deepEqual(await types(karim, 'types[]=pay_in'), []);
    assert.deepEqual(await types(sophie, 'types[]=refund'), ['WalletToWalletRefund', 'Refund']);
    assert.deepEqual(await types(sophie, 'search=valise'), ['PayIn']);
    assert.deepEqual(await types(sophie, 'search=1010'), ['PayIn']);
    const [since, until] = [170, 90].map((days) =>
      new Date(Date.now() - days * 24 * 3600 * 1000).toISOString(),
    );
    assert.deepEqual(await types(sophie, `period_start=${since}&period_end=${until}`), [
      'Recharge',
      'Recharge',
    ]);
  });

  test('offer invoices to both people for completed deliveries only', async () => {
    const [sophie, karim, lea] = [await signIn('sophie'), await signIn('karim'), await signIn('lea')];
    const invoiced = (await list(sophie)).filter((item) => item.billing_documents_available);
    assert.deepEqual(
      invoiced.map(({ ride }) => ride?.id),
      [1013],
    );
    for (const person of [sophie, karim]) {
      const { headers, body } = await person('GET /rides/1013/billing_documents');
      assert.equal(headers['content-type'], 'application/pdf');
      assert.match(body, /^%PDF-/);
    }
    assert.equal((await lea('GET /rides/1013/billing_documents')).status, 403);
    assert.equal((await sophie('GET /rides/1010/billing_documents')).status, 422);
  });

  test('get a valid IBAN on request, which then stays the same', async () => {
    const sophie = await signIn('sophie');
    assert.equal((await sophie('POST /users/2/create_wallet_iban')).status, 403);
    await sophie('POST /users/1/create_wallet_iban');
    const { wallet_iban: iban, wallet_bic: bic } = await getUser(sophie);
    assert.ok(bic);
    // IBAN checksum: with the first four characters at the end and letters as 10 to 35, the number modulo 97 is 1.
    const digits = [...`${iban.slice(4)}${iban.slice(0, 4)}`].map((sign) => parseInt(sign, 36)).join('');
    assert.equal(BigInt(digits) % 97n, 1n);
    await sophie('POST /users/1/create_wallet_iban');
    assert.equal((await getUser(sophie)).wallet_iban, iban);
  });

  test('tell the status of a payment only to the person who pays', async () => {
    const [sophie, karim] = [await signIn('sophie'), await signIn('karim')];
    const { body } = await sophie('GET /transactions/pay_ins_filtered?pay_in_ids[]=1');
    assert.deepEqual(body, [{ status: 'created' }]);
    for (const query of ['', '?pay_in_ids[]=1&pay_in_ids[]=99']) {
      assert.equal((await sophie(`GET /transactions/pay_ins_filtered${query}`)).status, 404);
    }
    assert.equal((await karim('GET /transactions/pay_ins_filtered?pay_in_ids[]=1')).status, 404);
    assert.deepEqual((await karim('GET /prices/convert?ride_owner_price=2500')).body, { rider_price: 2250 });
    assert.deepEqual((await karim('GET /prices/convert?rider_price=4000')).body, { ride_owner_price: 4444 });
  });
});
