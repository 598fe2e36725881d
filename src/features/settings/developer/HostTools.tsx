/*
 * Holds two developer cards built on AddressBox: one saves the API server, the other opens a web
 * page. HostChoice merges the built-in hosts with the stored ones, lets a list or the keyboard
 * fill the field, and writes host and list together on saving. PageTester keeps nothing; the query
 * string of the typed address decides which web view opens it and how.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { legacyStorageKeys } from '@/constants/storageKeys';
import { apiHosts } from '@/core/api/apiHosts';
import { mayGetToken } from '@/core/api/ownHost';
import { simpleApi } from '@/core/api/simpleApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { legacyStorage } from '@/core/storage';
import { parseQueryString } from '@/core/utils/commonUtils';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useMount } from '@/ui/hooks/useMount';
import { colors, textStyles } from '@/ui/theme/theme';
import { Card } from '../parts/SettingsPage';
import { AddressBox } from './AddressBox';

const builtInHosts = [
  apiHosts.URL_HOST_ZURI_RAVOZERI_ONLINE,
  apiHosts.URL_HOST_ZURI_RAVOZERI_DEV,
  apiHosts.URL_HOST_ZURI_RAVOZERI_DEV_1,
  apiHosts.URL_HOST_CUSTOM,
];

/**
 * Merges two lists without duplicates, keeping the order of first appearance. Stored entries have
 * no known type, so they become strings before the Set compares them: ['a', 'b'] with ['b', 7]
 * gives ['a', 'b', '7'].
 */
const joined = (hosts: readonly string[], more: readonly unknown[]) => [
  ...new Set([...hosts, ...more.map(String)]),
];

/** Chooses the API server of the next start. */
export function HostChoice() {
  const [newHost, setNewHost] = useState(simpleApi.getHost);
  const [hostList, setHostList] = useState(() => joined(builtInHosts, []));
  const [isListOpen, setListOpen] = useState(false);

  useMount(() =>
    legacyStorage.getStorageData<{ hostList?: unknown }>(legacyStorageKeys.HOST_URL, (stored) => {
      // Storage may hold nothing or another shape, and then the built-in hosts stay. They also
      // come first when a stored list exists, so an old list can't hide them.
      if (Array.isArray(stored?.hostList)) setHostList(joined(builtInHosts, stored.hostList));
    }),
  );

  const updateHost = (host: string) => {
    // Saving a known address again leaves one entry, as joined drops the repeat. The new list is
    // shown at once, while the toast waits for the result of the write.
    const hosts = joined(hostList, [host]);
    setHostList(hosts);
    legacyStorage.updateHost({ host, hostList: hosts }, host, (isSaved) =>
      toast(isSaved ? '保存成功' : '保存失败'),
    );
  };

  return (
    <Card padded>
      <Text style={textStyles.body}>{tranlationText('当前地址: ') + simpleApi.getHost()}</Text>
      <Pressable accessibilityRole="button" hitSlop={8} onPress={() => setListOpen(true)}>
        <Text style={styles.opener}>{tranlationText('点击选择地址>>>>>>>>>>>')}</Text>
      </Pressable>
      <AddressBox
        value={newHost}
        onChangeText={setNewHost}
        placeholder={tranlationText('输入服务器地址')}
        button={tranlationText('保存')}
        whenEmpty="host不能为空"
        onAddress={updateHost}
      />
      <OptionModalView
        visible={isListOpen}
        optionArray={hostList}
        onClose={() => setListOpen(false)}
        selectItemFunc={(_index, host) => {
          // Picking a host only fills the field; nothing is stored until the save button is
          // pressed.
          setNewHost(host);
          setListOpen(false);
        }}
      />
    </Card>
  );
}

/**
 * Reads its options from the address itself. With loadingPlatform=native the host app opens the
 * page, otherwise the HtmlView route does. Only the exact text 'true' hides the title bar, so
 * noTitleBar=1 keeps it, and a missing or empty webType becomes 'normal'. mayGetToken decides from
 * the address whether the page needs the token.
 */
function openH5Activity(url: string): void {
  const { loadingPlatform, noTitleBar, webType } = parseQueryString(url);
  const page = { url, needToken: mayGetToken(url), noTitleBar: noTitleBar === 'true' };
  if (loadingPlatform === 'native') {
    const params = { ...page, webType: webType || 'normal' };
    sendMessage({ action: 'ACTION_OPEN_WEBVIEW', params, type: 'RN_Native', options: {} });
  } else push('HtmlView', page);
}

/** Opens any web page in the app's web view, or in the host's. */
export function PageTester() {
  const [h5Activity, setH5Activity] = useState('');
  return (
    <Card padded>
      <Text style={styles.note}>
        {tranlationText('内部测试h5活动模块\n注意环境要和当前app环境一致\n支持打开方式跟进URL链接参数调整')}
      </Text>
      <AddressBox
        multiline
        value={h5Activity}
        onChangeText={setH5Activity}
        placeholder={tranlationText('输入h5活动地址链接')}
        button={tranlationText('打开测试')}
        whenEmpty="活动URL不能为空"
        onAddress={openH5Activity}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  opener: { ...textStyles.body, color: colors.deep },
  note: { ...textStyles.note, color: colors.danger },
});
