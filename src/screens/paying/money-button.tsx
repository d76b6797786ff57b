import { SubmitButton, type SubmitButtonProps } from '@/components/controls/submit-button';

/** The screens about money write their buttons as people speak, not in capitals. */
export function MoneyButton(props: SubmitButtonProps) {
  return <SubmitButton {...props} titleStyle={{ textTransform: 'none' }} />;
}
