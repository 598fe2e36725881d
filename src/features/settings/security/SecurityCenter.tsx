/*
 * Shows the account's security settings: password, logins, e-mail, gesture password and trusted
 * devices. Three requests at mount bring the store up to date, and the rows read from there. The
 * gesture switch changes nothing by itself; it opens a page that sets or checks the pattern, and
 * shows the flipped position until the user returns. After that the store's value counts again.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { userIdOf } from '@/socialData/state/selectors';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { colors, textStyles } from '@/ui/theme/theme';
import { Card, CardList, CardRow, SettingsPage } from '../parts/SettingsPage';
import { SwitchRow } from '../parts/SwitchRow';
import { gestureCheckInfo, getBindEmailInfo, getGestureWhiteList } from '../state/securityRequests';
import { TrustedDevices } from './TrustedDevices';

declare global {
  interface RouteParams {
    SecurityCenter: undefined;
  }
}

export default function SecurityCenter() {
  const dispatch = useAppDispatch();
  // The value that the store holds; it stays as it was while the user is still on the page that
  // settles the change.
  const hasGesture = useAppSelector(({ security }) => security.gesturePsdVisible);
  /** What the user has flipped the switch to, while the page that settles it is open. */
  const [flipped, setFlipped] = useState<boolean>();
  // `??` and not `||`, because a flip to false must win: with the gesture on in the store and the
  // switch turned off, this gives false.
  const isOn = flipped ?? hasGesture;

  // The three do not wait for one another; the rows show what the store has until the answers
  // come.
  useMount(() => {
    dispatch(gestureCheckInfo());
    dispatch(getGestureWhiteList());
    dispatch(getBindEmailInfo());
  });
  // Drops the flipped position on return. If the user gave up, the switch falls back to the
  // store's value; if the change went through, the store already has to hold it.
  useOnRefocus(() => setFlipped(undefined));

  const onSyncPress = (value: boolean) => {
    // Until the user is back, a further flip is ignored; a fast double tap would otherwise push
    // two pages.
    if (flipped !== undefined) return;
    setFlipped(value);
    if (value) push('SetGesturePassword', { type: 'set', from: 'gesture' });
    else push('CheckGesturePassword', { type: 'close' });
  };

  return (
    <SettingsPage title={tranlationText('安全中心')}>
      <CardList>
        <AccountRows />
        <Card>
          <SwitchRow title={tranlationText('手势密码')} value={isOn} onValueChange={onSyncPress} />
          {isOn ? (
            <CardRow
              leftIcon=""
              title={tranlationText('修改手势密码')}
              onPress={() => push('CheckGesturePassword', { type: 'update' })}
            />
          ) : (
            <View style={styles.notes}>
              <Text style={textStyles.note}>
                {tranlationText('开启后在未受信任设备登录账号时需要输入手势密码')}
              </Text>
              <Text style={styles.warning}>
                {tranlationText('请注意：忘记手势密码将导致无法在未受信任设备登录！')}
              </Text>
            </View>
          )}
        </Card>
        <TrustedDevices isGestureOn={isOn} />
      </CardList>
    </SettingsPage>
  );
}

/**
 * Has its own selectors, so a new address or password flag renders these rows and not the whole
 * page.
 */
function AccountRows() {
  const user_id = useAppSelector(userIdOf);
  const hasPwd = useAppSelector(({ userInfoReducer }) => Boolean(userInfoReducer.data?.has_pwd));
  // Undefined or empty counts as not bound, in the texts as well as in `resetBind`.
  const address = useAppSelector(({ app }) => app.userBindedEmail?.cur_email);
  // The host does the binding; `resetBind` tells it whether an address is being replaced or added
  // for the first time.
  const bindEmail = () =>
    sendMessage({
      action: 'ACTION_BIND_EMAIL',
      params: { type: 'SecurityCenter', resetBind: Boolean(address), is_force: false },
      type: 'RN_Native',
    });
  // The e-mail's title is put together around the address: without one it reads 邮箱（未绑定） with 绑定 at
  // the right, with one it shows the address and 换绑.
  return (
    <Card>
      <CardRow
        leftIcon=""
        title={tranlationText(hasPwd ? '修改密码' : '设置密码')}
        onPress={() => push('ResetPassword', { hasPwd })}
      />
      <CardRow
        leftIcon=""
        title={tranlationText('登录信息')}
        onPress={() => push('DeviceLoginList', { user_id })}
      />
      <CardRow
        leftIcon=""
        title={`${tranlationText('邮箱（')}${address || tranlationText('未绑定')}）`}
        titleRightStyle={1}
        titleRight={tranlationText(address ? '换绑' : '绑定')}
        rightTitleStyle={styles.bind}
        onPress={bindEmail}
      />
    </Card>
  );
}

/**
 * `bind` must not shrink, so a long address gives way and the action's text stays whole.
 */
const styles = StyleSheet.create({
  notes: { paddingHorizontal: scaleSizeW(30), paddingBottom: scaleSizeW(26), gap: scaleSizeW(6) },
  warning: { ...textStyles.note, color: colors.danger },
  bind: { flexShrink: 0, color: colors.deep },
});
