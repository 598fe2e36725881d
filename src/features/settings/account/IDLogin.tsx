import { Constant } from '@/constants/constant';
import { AccountLoginPage } from '@/features/login/shared/AccountLoginPage';
import { idInput } from '@/features/login/shared/forms/inputs';
import { ID_PAGE } from '@/features/login/shared/loginPages';
import { reportLoginClick } from '@/features/login/shared/reports';

declare global {
  interface RouteParams {
    IDLogin: undefined;
  }
}

/** The login with an account's ID and its password. */
export default function IDLogin() {
  return (
    <AccountLoginPage
      title="ID登录"
      page={ID_PAGE}
      loginType={Constant.ID_LOGIN}
      history="id"
      accountField={{ keyText: '账号', inputProps: idInput('请输入ID'), regText: /^[0-9]*$/ }}
      accountMissing="请输入ID"
      toParams={(uid) => ({ uid })}
      passwordLabel="密码"
      recovery="ForgetPwdEmail"
      onKit={(type) => reportLoginClick(ID_PAGE, type)}
    />
  );
}
