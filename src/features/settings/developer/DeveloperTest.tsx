/*
 * Offers one address field that saves an API server and passes it to the native side, next to a
 * sample of the owner effect view. Both sit inside DeveloperGate, so the stored list is read only
 * after unlocking. The list lives in a ref because nothing on the screen shows it.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '@/constants/settings';
import { simpleApi } from '@/core/api/simpleApi';
import { updateRequestUrl } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { DB } from '@/core/storage';
import { scaleSizeW } from '@/core/utils/screen';
import { useMount } from '@/ui/hooks/useMount';
import { OwnerEffectView } from '@/ui/hostViews/OwnerEffectView';
import { Card, CardList, SettingsPage } from '../parts/SettingsPage';
import { AddressBox } from './AddressBox';
import { DeveloperGate } from './DeveloperGate';

declare global {
  interface RouteParams {
    DeveloperTest: undefined;
  }
}

const HOSTS_KEY = 'HOST_URL_TEST';
const HOST_CHANGE_DELAY = 1000;
const SAMPLE_DECOR = JSON.stringify({
  decor_type: 'customize_chair_dj',
  color: { b: 50, g: 50, hue: 0, r: 50 },
});

/** A simpler switch of the API server. It is locked too: links open it, and the saved server gets the token. */
export default function DeveloperTest() {
  return (
    <SettingsPage title="Host">
      <CardList>
        <DeveloperGate>
          <HostSwitch />
          <OwnerEffectView setOwnerDecor={SAMPLE_DECOR} style={styles.decor} />
        </DeveloperGate>
      </CardList>
    </SettingsPage>
  );
}

function HostSwitch() {
  // getHost is passed as the initializer, not called here, so React runs it for the first render
  // only and without a receiver; it must not come to depend on `this`.
  const [currentHost, setCurrentHost] = useState(simpleApi.getHost);
  const hostList = useRef([simpleApi.getHost(), settings.testHosts.server, settings.testHosts.stateService]);

  useMount(() => {
    DB.get<string[]>(HOSTS_KEY).then(
      (stored) => {
        // A non-empty stored list replaces the three starting hosts as a whole. With nothing
        // stored, or after a failed read, those three stay, and the first save writes four
        // entries.
        if (Array.isArray(stored) && stored.length > 0) hostList.current = stored;
      },
      () => {},
    );
  });

  const save = (host: string) => {
    hostList.current = [...hostList.current, host];
    DB.put(HOSTS_KEY, hostList.current).catch(() => {});
    toast('保存成功，重新启动app生效');
    // The native side hears of the host 1000 ms after the toast is raised. The timer is not tied
    // to the component, so leaving the page doesn't cancel it.
    setTimeout(() => updateRequestUrl(host), HOST_CHANGE_DELAY);
  };
  return (
    <Card padded>
      <AddressBox
        value={currentHost}
        onChangeText={setCurrentHost}
        button="save"
        whenEmpty="地址不可为空"
        whenWrong="地址格式错误"
        onAddress={save}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  decor: { width: scaleSizeW(300), height: scaleSizeW(120), alignSelf: 'center' },
});
