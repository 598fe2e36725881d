import { Keyboard } from 'react-native';
import { Constant } from '@/constants/constant';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import { push } from '@/core/routing/navigation';
import { AccountLoginPage } from './shared/AccountLoginPage';
import { FormLink } from './shared/forms/FormLink';
import { phoneInput } from './shared/forms/inputs';
import { LoginCountry } from './shared/forms/LoginCountry';
import { PHONE_PAGE } from './shared/loginPages';
import { reportLoginClick, reportLoginKit } from './shared/reports';
import { useDialCode } from './shared/useDialCode';

declare global {
  interface RouteParams {
    LoginOther: undefined;
  }
}

/** The login with a phone number and a password. */
export default function LoginOther() {
  const country = useDialCode();

  const onSelectCountry = () => {
    Keyboard.dismiss();
    reportLoginClick(PHONE_PAGE, '去选取国家页面');
    push('SelectCountry');
  };
  const onRegister = () => {
    push('Register');
    reportLoginClick(PHONE_PAGE, '去注册页面');
  };
  const onKit = (type: string) => {
    if (type === Constant.FACEBOOK_LOGIN) onStatistics(type);
    reportLoginKit(PHONE_PAGE, type);
  };

  return (
    <AccountLoginPage
      title="手机号登录"
      page={PHONE_PAGE}
      loginType={Constant.PHONE_LOGIN}
      history="phone"
      accountField={{
        keyText: `+${country.code}`,
        inputProps: { ...phoneInput(country.code), maxLength: 11 },
      }}
      accountMissing="请输入手机号"
      toParams={(phone) => ({ phone: country.fullNumber(phone) })}
      recovery="ChangePassword"
      top={<LoginCountry countryName={country.name} onPress={onSelectCountry} />}
      links={<FormLink text="去注册" onPress={onRegister} />}
      onKit={onKit}
    />
  );
}
