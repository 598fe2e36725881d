/*
 * Shows the account's recent logins, loaded through `usePaging` into the store and read back from
 * there. The rows come from the store and not from the request, so the list and the count below it
 * agree. On iOS the header also offers to cancel the account, which is left to the host.
 */
import { StyleSheet, Text } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { textStyles } from '@/ui/theme/theme';
import { Card, SettingsPage } from '../parts/SettingsPage';
import { getDeviceLoginList } from '../state/securityRequests';
import { DeviceRow } from './DeviceRow';

declare global {
  interface RouteParams {
    DeviceLoginList: { user_id: string };
  }
}

/** So many logins the server keeps. */
const KEPT = 30;

/**
 * Taken from what the store's collection returns for its first entry; that can be undefined for an
 * empty list, hence NonNullable.
 */
type Login = NonNullable<ReturnType<RootState['login']['loginDevice']['first']>>;

/**
 * The login time serves as the row's identity, so it has to differ between logins.
 */
const idOf = ({ time }: Login) => time;
const renderRow = ({ device, time, message }: Login) => (
  <DeviceRow name={tranlationText(device)} time={time} note={tranlationText(message)} />
);

/**
 * Just sends the message to the host; nothing is changed in the store here.
 */
const appCancelAccount = () =>
  onPress(() => sendMessage({ action: 'ACTION_APP_CANCEL_ACCOUNT', params: {}, options: null }));

/** The account's recent logins. */
export default function DeviceLoginList({ route }: ScreenProps<'DeviceLoginList'>) {
  // Read with `?.` although the route's type demands params, so an opening without them ends in
  // the toast and not in a crash.
  const userId = route.params?.user_id;
  const logins = useAppSelector(({ login }) => login.loginDevice);
  const paging = usePaging({
    first: () => {
      // The id is a string, so '0' would pass as truthy and needs its own test. A missing, empty
      // or '0' id gives a toast and null in place of a request.
      if (userId && userId !== '0') return getDeviceLoginList(userId);
      toast('参数缺失');
      return null;
    },
  });
  // Three logins read "3/30" below the card; `KEPT` is just shown there and does not cut the list.
  return (
    <SettingsPage
      title={tranlationText('登录信息')}
      {...(isIOS() && { rightText: tranlationText('注销账户'), onPressRight: appCancelAccount })}
      rightTextStyle={styles.cancel}
    >
      <Card style={styles.list}>
        <PagedList rows={logins} idOf={idOf} renderRow={renderRow} paging={paging} footer={null} />
      </Card>
      <Text style={styles.count}>{`${logins.size}/${KEPT}`}</Text>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  cancel: { fontSize: setSpText(28) },
  list: { flex: 1, margin: scaleSizeW(24) },
  count: { ...textStyles.note, marginBottom: scaleSizeW(24), textAlign: 'center' },
});
