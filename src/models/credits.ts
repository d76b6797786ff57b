import type { StoreProduct } from '@/platform/store-purchases';

/** A pack of credits, joined to the store's own product by `provider_product_id`. */
export interface CreditProduct {
  provider_product_id: string;
  parameters_json: { value: number };
  price: number;
}

/** A pack as the store offers it. */
export interface CreditPack extends CreditProduct {
  providerData: StoreProduct;
}

export interface CreditMovement {
  created: string;
  price: number;
}
