import type { List } from 'immutable';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Constant } from '@/constants/constant';
import { type LoginRecord, updateLoginType, updateThirdPartyStatus } from '@/core/store/state/appActions';
import type { AppDispatch } from '@/core/store/types';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { Aggrement } from '../agreement/Aggrement';
import { useAgreementHint } from '../agreement/useAgreementHint';
import type { Credential } from '../shared/kits/thirdLogiManager';
import { SPLASH_PAGE } from '../shared/loginPages';
import { reportLoginClick } from '../shared/reports';
import type { LoginButtonEntry } from '../state/loginRecords';
import { LoginThirdParty } from './LoginThirdParty';
import { RecentAccount } from './RecentAccount';
import { authorise } from './signInAttempt';
import { wideLoginButtons } from './wideLoginButtons';

export interface SplashLoginViewProps {
  /** Gets a kit's answer, or the recent account with `isHistoryAccount`. */
  loginThirdParty: (type: string, params: Credential) => void;
  checkAgreement: (value: boolean) => void;
  useraggrement?: boolean;
  thirdPartyList?: List<LoginButtonEntry>;
  /** How the last login was made. */
  loginType?: string;
  historyAccount?: LoginRecord | null;
  disableGuestMode?: boolean;
  /** How Huawei's login is offered: by a wide button, by an icon, or not at all. */
  huaweiMode?: 'large' | 'small' | null;
  dispatch: AppDispatch;
  styleContainer?: StyleProp<ViewStyle>;
}

/** The ways to sign in, or the account that did so last, above the user agreement. */
export function SplashLoginView(props: SplashLoginViewProps) {
  const { loginThirdParty, useraggrement = false, thirdPartyList, loginType = '', historyAccount } = props;
  const { disableGuestMode = false, huaweiMode = null, dispatch } = props;
  const [isHintShown, showHint] = useAgreementHint();
  // Settled when the view appears: buttons must not move under a finger.
  const [wideButtons] = useState(() =>
    wideLoginButtons({ guest: !disableGuestMode, huawei: huaweiMode === 'large' }),
  );
  useMount(() => {
    dispatch(updateThirdPartyStatus({ type: Constant.HUAWEI_LOGIN, visible: huaweiMode === 'small' }));
  });

  const loginAgain = () => {
    if (!useraggrement) {
      showHint();
      return;
    }
    pressGuard.onPress(() => {
      if (loginType === Constant.ID_LOGIN || loginType === Constant.PHONE_LOGIN) {
        loginThirdParty(loginType, { ...historyAccount, type: loginType, isHistoryAccount: true });
      } else {
        dispatch(authorise(loginType, (credential) => loginThirdParty(loginType, credential)));
      }
    });
  };
  const showOthers = () => {
    dispatch(updateLoginType({ loginType, account: true }));
    reportLoginClick(SPLASH_PAGE, '选择其他登录方式');
  };

  const buttons = {
    loginType,
    aggrement: useraggrement,
    onOpenAggrement: showHint,
    onPress: loginThirdParty,
  };
  return (
    <View style={[styles.container, props.styleContainer]}>
      {loginType && loginType !== Constant.GUEST_LOGIN && historyAccount?.id ? (
        <RecentAccount
          name={historyAccount.name}
          image={historyAccount.image}
          onLogin={loginAgain}
          onOthers={showOthers}
        />
      ) : (
        <>
          <LoginThirdParty {...buttons} thirdPartyList={wideButtons} styleStatus={2} />
          <LoginThirdParty {...buttons} thirdPartyList={thirdPartyList} styleContainer={styles.icons} />
        </>
      )}
      <Aggrement
        isSplash
        aggrement={useraggrement}
        aggrementPop={isHintShown}
        onPress={props.checkAgreement}
        styleContainer={styles.agreement}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { width: '100%' },
  icons: { marginTop: scaleSizeW(40) },
  agreement: { marginTop: scaleSizeW(48) },
});
