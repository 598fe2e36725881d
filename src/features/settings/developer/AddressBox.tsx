import { toast } from '@/core/host/toast';
import { PillButton } from '@/ui/controls/PillButton';
import { Field } from '../parts/Field';

/** Somewhere in the text stand a scheme and a host name of two labels or more. */
export const checkUrl = (text: string): boolean => /(https?|ftp):\/\/[\w-]+(\.[\w-]+)+/.test(text);

interface AddressBoxProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder?: string;
  multiline?: boolean;
  button: string;
  /** The toasts for what is no address. */
  whenEmpty: string;
  whenWrong?: string;
  onAddress: (address: string) => void;
}

export function AddressBox(props: AddressBoxProps) {
  const { button, whenEmpty, whenWrong = '请输入正确格式的地址', onAddress, ...field } = props;
  const take = () => {
    if (checkUrl(field.value)) onAddress(field.value);
    else toast(field.value ? whenWrong : whenEmpty);
  };
  return (
    <Field inputMode="url" {...field}>
      <PillButton size="medium" text={button} onPress={take} />
    </Field>
  );
}
