/** A pack of credits, joined to the store's own product by `provider_product_id`. */
export interface CreditProduct {
  provider_product_id: string;
  parameters_json: { value: number };
  price: number;
}

export interface CreditMovement {
  created: string;
  price: number;
}
