import { useAppSelector } from '@/core/store/connect';

/** The country chosen for phone numbers; a stored choice may lack a field. */
export function useDialCode() {
  const country = useAppSelector(({ countryListReducer }) => countryListReducer.data);
  const code = country?.c || '886';
  return {
    code,
    name: country?.n || '台湾',
    /** As the server knows a phone: the number itself goes out as typed. */
    fullNumber: (phone: string) => `+${code}${phone}`,
  };
}
