/*
 * Lets a tester fill the launch picture cache, empty it or run one cleaning pass, and watch the
 * figures. Two texts carry the results: the cache figures, measured on mount and again after each
 * action, and a status line that the download and the cleaning pass both write to.
 */
import { useRef, useState } from 'react';
import { Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import {
  cleanLauncherCache,
  clearAllLauncherCache,
  getLauncherCacheStats,
} from '@/features/login/shared/launcherCache';
import { PillButton } from '@/ui/controls/PillButton';
import { useMount } from '@/ui/hooks/useMount';
import { textStyles } from '@/ui/theme/theme';
import { Card, CardList, SettingsPage } from '../parts/SettingsPage';
import { fillLauncherCache } from './fillLauncherCache';

declare global {
  interface RouteParams {
    LauncherCacheTestPage: undefined;
  }
}

const MB = 1024 * 1024;

/** Fills and cleans the cache of launch pictures. */
export default function LauncherCacheTestPage() {
  const [launcherCacheStats, setStats] = useState('');
  const [launcherDownload, setStatus] = useState('');
  // A ref changes at once, whereas state would wait for the next render and let a quick second tap
  // start another download.
  const isDownloading = useRef(false);

  const measure = async () => {
    const { count, sizeDisplay } = await getLauncherCacheStats();
    setStats(`${count}个 / ${sizeDisplay}`);
  };
  // The void drops the promise, so that useMount gets no return value to take for a cleanup.
  useMount(() => void measure());

  const download = async () => {
    if (isDownloading.current) return;
    isDownloading.current = true;
    // fillLauncherCache catches its failures and reports them as status text, so the line that
    // frees the flag is reached after a failed run too.
    await fillLauncherCache(setStatus);
    isDownloading.current = false;
    await measure();
  };
  const cleanOnce = async () => {
    setStatus('清理中...');
    const { total, removed, freed } = await cleanLauncherCache();
    await measure();
    // The freed bytes are shown in MB with two decimals: 1572864 / 1048576 gives 1.50MB.
    setStatus(`清理完成  前 ${total} 个 → 删 ${removed} 个 / ${(freed / MB).toFixed(2)}MB`);
  };

  return (
    <SettingsPage title={tranlationText('测试页面')}>
      <CardList>
        <Card padded>
          <PillButton text="清理所有启动图缓存" onPress={() => clearAllLauncherCache().then(measure)} />
          <PillButton text="下载测试启动图" onPress={download} />
          <PillButton text="立即清理一次启动图缓存" onPress={cleanOnce} />
        </Card>
        <Card padded>
          <Text style={textStyles.name}>{tranlationText('启动图缓存：') + launcherCacheStats}</Text>
          {launcherDownload ? <Text style={textStyles.body}>{launcherDownload}</Text> : null}
        </Card>
      </CardList>
    </SettingsPage>
  );
}
