import type { PlayerDeviceSettings } from '@/models/display';

export type CreditStrip = NonNullable<PlayerDeviceSettings['Appearance']['AwCreditStrip']>;

/** C: credit line, Q: QR code. Removing the last element hides the strip but keeps its content. */
export function toggleElement(strip: CreditStrip, element: 'C' | 'Q'): CreditStrip {
  const { Content } = strip;
  if (Content.Type === element) return { ...strip, Mode: 'NONE' };
  const other = element === 'C' ? 'Q' : 'C';
  return { ...strip, Content: { ...Content, Type: Content.Type.includes(element) ? other : 'C Q' } };
}
