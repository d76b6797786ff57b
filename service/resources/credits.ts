import { refusal, type Call, type Endpoints, type Service } from '../http/call';
import { toServiceTime, type Account } from '../world/members';
import { priceOf, toCents } from '../world/prices';

/** The packs on sale, here and in the phone's store. */
export const PACKS = [
  { value: 10, price: 9.99 },
  { value: 50, price: 49.99 },
  { value: 100, price: 99.99 },
  { value: 250, price: 239.99 },
  { value: 500, price: 469.99 },
];

const products = PACKS.map(({ value, price }) => ({
  provider_product_id: `credits_${value}`,
  parameters_json: { value },
  price,
}));

/** The service's own currency: packs, balance and paying with it. */
export function credits({ world }: Service): Endpoints {
  const move = ({ user, credits: history }: Account, amount: number) => {
    user.credits_balance = toCents((user.credits_balance ?? 0) + amount);
    history.push({ created: toServiceTime(new Date()), price: amount });
    return user.credits_balance;
  };

  const pay = (call: Call) => {
    const { member } = call;
    const artwork = world.artworks.get(call.id('artworkId'))?.record;
    if (!artwork) return refusal('This artwork is not available.');
    const isRent = call.field('type') === 'rent';
    const price = priceOf(world, artwork, {
      type: call.field('type'),
      share: call.field('publishUniqueSeq'),
      channelId: call.field('channelId'),
    });
    if (price > (member.user.credits_balance ?? 0)) return { data: { returnState: 'insufficient' } };
    if (price) move(member, -price);
    const list = isRent ? 'rented' : 'purchased';
    member[list] = [...new Set([artwork.id, ...member[list]])];
    if (!isRent) artwork.purchased_copies = Number(artwork.purchased_copies ?? 0) + 1;
    return { data: { returnState: 'success' } };
  };

  return {
    'POST /credits/getProducts': () => ({ data: products }),
    'POST /credits/add': (call) => {
      const purchase = world.storePurchases.get(call.field('transactionId') ?? '');
      const pack = products.find((product) => product.provider_product_id === purchase?.productId);
      if (!purchase || !pack || purchase.transactionReceipt !== call.field('transactionReceipt')) {
        return refusal('This purchase could not be confirmed.');
      }
      // The app may report a purchase again: confirm it each time, credit it once.
      const amount = purchase.isCredited ? 0 : pack.parameters_json.value;
      purchase.isCredited = true;
      return {
        data: { credits_balance: amount ? move(call.member, amount) : call.member.user.credits_balance },
      };
    },
    'POST /credits/balance': ({ member }) => ({ data: { balance: member.user.credits_balance } }),
    'POST /credits/history': ({ member }) => ({ data: member.credits }),
    'POST /billing/payForItem': pay,
  };
}
