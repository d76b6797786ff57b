import type { Artwork } from '@/models/artwork';
import type { ArtworkPayload } from '@/models/artwork-payload';
import { createArtwork } from '@/view-models/testing/records';

const BUYER = 7;

/** A fake payment service with lost responses and slow charges. */
const bank = {
  /** The balance of any other user. */
  otherBalance: 0,
  balance: 500,
  held: new Set<number>(),
  /** What has changed in the works since their pages were loaded. */
  news: {} as Partial<Artwork>,
  charges: 0,
  /** As for a session that ends during the request. */
  areReadsHeld: false,
  /** Applies to the next charge only. */
  next: {} as {
    answer?: 'lost' | 'refused';
    isTaken?: boolean;
    takes?: number;
    meanwhile?: () => void;
  },
};

const charge = async (id: number, price: number) => {
  const { answer = 'paid', isTaken = true, takes = 0, meanwhile } = bank.next;
  bank.next = {};
  meanwhile?.();
  const land = () => {
    bank.charges += 1;
    bank.balance -= price;
    bank.held.add(id);
  };
  if (!isTaken) return answer;
  if (answer === 'paid') await new Promise((resolve) => setTimeout(resolve, takes));
  if (answer === 'paid' || !takes) land();
  else setTimeout(land, takes);
  return answer;
};

const PRICES: Record<number, number> = { 1: 100, 2: 100 };
const read = (id: number): Artwork =>
  createArtwork({ id, price: PRICES[id], currency: 'USD', is_purchased: bank.held.has(id), ...bank.news });

/** Starts the app anew; its storage is kept. */
async function startApp() {
  jest.resetModules();
  const { store } = await import('@/store/store');
  jest.doMock('@/api/credits', () => ({
    getUserBalance: async () => (store.getState().userData.id === BUYER ? bank.balance : bank.otherBalance),
    buyArtworkWithCredits: (id: number) => charge(id, PRICES[id]),
  }));
  jest.doMock('@/api/content', () => ({
    getArtworkData: async (id: number) => (bank.areReadsHeld ? new Promise(() => {}) : read(id)),
  }));
  const { payOrder } = await import('./pay-order');
  const { NavigationService } = await import('@/routes/navigation-service');
  const { setUserData } = await import('@/store/user-data');
  const signIn = (id: number) => store.dispatch(setUserData({ id, credits_balance: bank.balance }));
  signIn(BUYER);
  return {
    signIn,
    /** The work is loaded again before each order, as by its page. */
    buy: (id = 1) => payOrder({ artwork: read(id), actionType: 'buy' } satisfies ArtworkPayload),
    /** Opens the order's page, and returns its button. */
    openOrder: (terms?: string) => {
      const order: ArtworkPayload = { artwork: read(1), actionType: 'buy', actionParameters: terms };
      const page = { key: 'order', routeName: 'CompleteOrder', params: { artworkPayload: order } };
      jest.spyOn(NavigationService, 'getCurrentRoute').mockReturnValue(page);
      jest
        .spyOn(NavigationService, 'navigate')
        .mockImplementation((_name, params) => void Object.assign(page.params, params));
      return () => settled(payOrder(page.params.artworkPayload));
    },
    alert: () => store.getState().alert.currentAlert?.[1],
    vault: () => store.getState().myArea.purchasedArtworks.map(({ id }) => id),
    said: () =>
      store
        .getState()
        .toast.queue.concat(store.getState().toast.currentToast ?? [])
        .map(({ text }) => text),
  };
}

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const settled = async (payment: Promise<void>) => {
  await wait(60_000);
  await payment;
};

let app: Awaited<ReturnType<typeof startApp>>;
beforeEach(async () => {
  jest.useFakeTimers();
  localStorage.clear();
  PRICES[1] = 100;
  Object.assign(bank, { balance: 500, held: new Set(), news: {}, charges: 0, areReadsHeld: false, next: {} });
  app = await startApp();
});

it('charges once however often the buyer orders while a charge runs', async () => {
  bank.next = { takes: 9000 };
  const payments = [app.buy(), app.buy()];
  await wait(5000);
  payments.push(app.buy());
  await settled(Promise.all(payments).then(() => undefined));
  expect([bank.charges, app.vault(), app.said()]).toEqual([1, [1], ['Purchase Complete']]);
});

it.each([
  ['has arrived', { isTaken: true }],
  ['arrives late', { isTaken: true, takes: 8000 }],
  ['never arrives', { isTaken: false }],
])('charges once when a charge gets lost that %s', async (_, fate) => {
  bank.next = { answer: 'lost', ...fate };
  const first = app.buy();
  await wait(0);
  await first;
  // Buyers who have seen the success message don't order again.
  if (!app.said().includes('Purchase Complete')) await settled(app.buy());
  expect([bank.charges, bank.balance, app.vault()]).toEqual([1, 400, [1]]);
});

it('lets nobody wait who tries again after a refusal', async () => {
  bank.next = { answer: 'refused', isTaken: false };
  for (const charges of [0, 1]) {
    const payment = app.buy();
    await wait(0);
    await payment;
    expect(bank.charges).toBe(charges);
  }
});

it('remembers a charge that ran when the app was closed', async () => {
  bank.next = { takes: 9000 };
  void app.buy();
  await wait(1000);
  app = await startApp();
  await settled(app.buy());
  expect([bank.charges, app.vault()]).toEqual([1, [1]]);
});

describe('when the seller has raised the price', () => {
  it('charges nothing until the order shows the new one', async () => {
    const pay = app.openOrder();
    PRICES[1] = 180;
    await pay();
    expect([bank.charges, app.alert()]).toEqual([0, 'Price: $180']);
    await pay();
    expect([bank.charges, bank.balance]).toEqual([1, 320]);
  });

  it('keeps to the price of a private link', async () => {
    const pay = app.openOrder('{"price":25}');
    PRICES[1] = 180;
    await pay();
    expect(bank.charges).toBe(1);
  });
});

it.each<[string, Partial<Artwork>]>([
  ['sold out', { purchased_copies: '10' }],
  ['taken off sale', { sale_type: 'PRE' }],
])('charges nothing for a work that was %s while its order was open', async (_, news) => {
  const pay = app.openOrder();
  bank.news = news;
  await pay();
  expect([bank.charges, app.alert()]).toEqual([0, 'This artwork is no longer for sale']);
});

describe('of a work that is held already', () => {
  beforeEach(() => bank.held.add(1));

  it('sells a further edition, once', async () => {
    bank.next = { answer: 'lost', takes: 1000 };
    const first = app.buy();
    await wait(0);
    await first;
    await wait(2000);
    await settled(app.buy());
    expect(bank.charges).toBe(1);
    await settled(app.buy());
    expect(bank.charges).toBe(2);
  });

  it('knows a lost charge by the present price if that has fallen since the page was loaded', async () => {
    const pay = app.openOrder();
    PRICES[1] = 60;
    bank.next = { answer: 'lost' };
    await pay();
    expect([bank.balance, app.alert()]).toEqual([440, undefined]);
  });

  it('takes nobody else’s credits for the answer that got lost', async () => {
    bank.next = { answer: 'lost', meanwhile: () => app.signIn(8) };
    await settled(app.buy());
    app.signIn(BUYER);
    await settled(app.buy());
    expect([bank.charges, bank.balance]).toEqual([1, 400]);
  });

  it('takes no other order for the one that got lost', async () => {
    bank.next = { answer: 'lost', isTaken: false };
    await settled(app.buy(1));
    await settled(app.buy(2));
    await settled(app.buy(1));
    expect([bank.charges, bank.balance]).toEqual([2, 300]);
  });
});

it('drops the note of a charge that lacks what settles it', async () => {
  localStorage.setItem('openCharges', JSON.stringify({ '7 buy 1': { since: Date.now() }, '7 buy 2': null }));
  app = await startApp();
  await settled(app.buy());
  expect(bank.charges).toBe(1);
});

it('never spends the credits of whoever has signed in meanwhile', async () => {
  bank.next = { takes: 3000 };
  const payments = [app.buy(1), app.buy(2)];
  await wait(1000);
  app.signIn(8);
  await settled(Promise.all(payments).then(() => undefined));
  expect([bank.charges, app.vault(), app.said()]).toEqual([1, [], []]);
});

it('takes the next order after a session that ended before the charge', async () => {
  bank.areReadsHeld = true;
  void app.buy();
  await wait(0);
  app.signIn(8);
  await wait(0);
  bank.areReadsHeld = false;
  app.signIn(BUYER);
  await settled(app.buy());
  expect([bank.charges, app.said()]).toEqual([1, ['Purchase Complete']]);
});
