import { ChoiceRow, type ChoiceRowProps } from './ChoiceRow';

export interface LoginCountryProps extends Pick<ChoiceRowProps, 'onPress' | 'styleContainer'> {
  countryName?: string;
}

/** The country whose dial code goes before the phone number. */
export const LoginCountry = ({ countryName, ...row }: LoginCountryProps) => (
  <ChoiceRow text="国家/地区" choice={countryName} {...row} />
);
