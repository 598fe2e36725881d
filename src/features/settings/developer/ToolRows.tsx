/*
 * Lists the developer tools as rows of one card, each a tuple of title, glyph, action and an
 * optional text on the right. Rows that don't fit the platform, the channel or the present update
 * state become falsy values and are filtered out before rendering. Two hooks supply the changing
 * texts: one for the image cache figures, one for the Youtube reminder. Storage failures are
 * ignored throughout, so a text then simply stays as it was.
 */
import { useState } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { push } from '@/core/routing/navigation';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { whenIdle } from '@/core/utils/whenIdle';
import { updateHasShowYoutubeRemmend } from '@/features/square/state/pushMomentActions';
import { useMount } from '@/ui/hooks/useMount';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { FULL_COUNT, ImageCacheTool, imageCacheKeys, readCacheCount } from '../imageCache/ImageCacheTool';
import { Card, CardRow } from '../parts/SettingsPage';
import { sendCommand } from '../parts/sendCommand';

const YOUTUBE_KEY = 'hasShowYoutubeRemmend';

/**
 * The title is both the text to translate and the React key of the row, so no two visible rows may
 * share one.
 */
type Row = [title: string, glyph: string, onPress: () => void, rightText?: string];

const ignore = () => {};
/**
 * Returns a handler instead of sending at once: the call made while the rows are built only fixes
 * the action, and the message goes out on the tap.
 */
const tell = (action: 'ACTION_NATIVE_DEVELOPER' | 'ACTION_CANCEL_HUAWEI_AUTHORIZATION') => () =>
  sendMessage({ action, params: {}, type: 'RN_Native' });

/**
 * Opens UpdateMessage with the package as its message; that page lists whatever fields the object
 * has. The optional status becomes the text on the right.
 */
const packageRow = (title: string, message: object, status?: string): Row => [
  title,
  iconGlyphs.info,
  () => push('UpdateMessage', { title: tranlationText(title), message }),
  status,
];

function resetEmailReminder(): void {
  toast('重置成功');
  DB.put(storageKeys.PROMPT_USER_BIND_EMAIL, null).catch(ignore);
}

export function ToolRows() {
  const update = useAppSelector(({ app }) => app.update);
  const nextUpdate = useAppSelector(({ app }) => app.nextUpdate);
  const isHuawei = useAppSelector(({ props }) => props.get('channel') === 'huawei');
  const { cacheCount, cacheSize, getCacheSize } = useCacheFigures();
  const youtube = useYoutubeReminder();

  // A row switched off by its condition leaves false, null or undefined here, which lets the order
  // of the rows be read straight from the list.
  const rows: (Row | false | null)[] = [
    isIOS() && ['清理礼物缓存', iconGlyphs.clearAll, () => sendCommand('CLEAR_USER_CACHES')],
    ['重置Youtobe提醒', iconGlyphs.refresh, youtube.reset, youtube.state],
    ['清理本地绑定邮箱提醒', iconGlyphs.clearAll, resetEmailReminder],
    update && packageRow('本地更新包内容', update),
    nextUpdate && packageRow('远程更新包内容', nextUpdate, nextUpdate.hotStatus),
    ['图片缓存个数', iconGlyphs.statistics, getCacheSize, cacheCount],
    ['缓存', iconGlyphs.statistics, getCacheSize, cacheSize],
    ['Native开发者', iconGlyphs.repair, tell('ACTION_NATIVE_DEVELOPER')],
    isHuawei && ['取消华为登录授权', iconGlyphs.permission, tell('ACTION_CANCEL_HUAWEI_AUTHORIZATION')],
    ['进入RN测试页面', iconGlyphs.item, () => push('LauncherCacheTestPage')],
    isIOS() && ['切换APP Icon', iconGlyphs.edit, () => sendCommand('ACTION_SWITCH_APP_ICON')],
  ];
  return (
    <Card>
      {rows
        .filter((row) => !!row)
        .map(([title, glyph, onPress, rightText = '']) => (
          <CardRow
            key={title}
            title={tranlationText(title)}
            leftIcon={glyph}
            leftIconColor={colors.main}
            titleRightStyle={1}
            titleRight={rightText}
            onPress={onPress}
          />
        ))}
    </Card>
  );
}

/**
 * Gets the count and the size of the image cache from different sources. The count is read on
 * mount. The size may come first from the text stored by an earlier measurement, and later from a
 * new measurement made when the app is idle.
 */
function useCacheFigures() {
  const [cacheCount, setCount] = useState('');
  const [cacheSize, setSize] = useState('');

  // Only reads the stored size and measures nothing, so it is cheap enough for a tap. When no text
  // is stored, the size on the screen stays.
  const getCacheSize = () => {
    DB.get<string>(imageCacheKeys.sizeDisplay).then((stored) => stored && setSize(stored), ignore);
  };
  useMount(() => {
    readCacheCount().then(({ count, isFresh }) => {
      setCount(String(count));
      // The stored size is used early only for a fresh count strictly between 0 and FULL_COUNT.
      // For an empty or full cache the row waits for the idle measurement.
      if (isFresh && count > 0 && count < FULL_COUNT) getCacheSize();
    }, ignore);
    return whenIdle(() => ImageCacheTool.getCacheSizeFormat().then(setSize, ignore));
  });
  return { cacheCount, cacheSize, getCacheSize };
}

function useYoutubeReminder() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState('');
  useMount(() => {
    // Only the boolean true reads as already shown. A missing value, or the text 'false' that
    // reset writes, gives '未提醒'.
    DB.get(YOUTUBE_KEY).then((wasShown) => setState(wasShown === true ? '已提醒' : '未提醒'), ignore);
  });
  const reset = () => {
    DB.put(YOUTUBE_KEY, 'false').catch(ignore);
    toast('重置成功');
    dispatch(updateHasShowYoutubeRemmend({ status: true }));
    // Storage is read on mount only, so the label has to be set by hand; otherwise the row would
    // show the old state until the next visit.
    setState('未提醒');
  };
  return { state, reset };
}
