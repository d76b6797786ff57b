import type { PlayerDeviceSettings } from '@/models/display';

export type CreditStrip = NonNullable<PlayerDeviceSettings['Appearance']['AwCreditStrip']>;

/** C is the credit line, Q the QR code. Without its last element the strip goes, and remembers it. */
export function toggleElement(strip: CreditStrip, element: 'C' | 'Q'): CreditStrip {
  const { Content } = strip;
  if (Content.Type === element) return { ...strip, Mode: 'NONE' };
  const other = element === 'C' ? 'Q' : 'C';
  return { ...strip, Content: { ...Content, Type: Content.Type.includes(element) ? other : 'C Q' } };
}
