import { SubmitButton, type SubmitButtonProps } from '@/components/controls/submit-button';

/** Buttons on payment screens aren't capitalised. */
export function MoneyButton(props: SubmitButtonProps) {
  return <SubmitButton {...props} titleStyle={{ textTransform: 'none' }} />;
}
