import { Alert, type AlertButton } from 'react-native';
import { parseJson } from '@/core/utils/parseJson';
import { HotUpdateManager } from './HotUpdateManager';
import type { HotUpdateInfo, HotUpdateOptions } from './types';

/** Holds the one manager of the app. */
export class HotUpdateHelper {
  private static instance: HotUpdateHelper | undefined;
  private readonly manager: HotUpdateManager;

  /** The first call with options makes the helper; later ones answer it, whatever they bring. */
  static getInstance(options: HotUpdateOptions): HotUpdateHelper;
  static getInstance(options?: HotUpdateOptions): HotUpdateHelper | undefined;
  static getInstance(options?: HotUpdateOptions): HotUpdateHelper | undefined {
    if (!HotUpdateHelper.instance && options) HotUpdateHelper.instance = new HotUpdateHelper(options);
    return HotUpdateHelper.instance;
  }

  constructor(options: HotUpdateOptions) {
    this.manager = new HotUpdateManager({
      ...options,
      beforeUpdateDownload: options.beforeUpdateDownload ?? defaultBeforeDownload,
      afterUpdateDownload: options.afterUpdateDownload ?? defaultAfterDownload,
    });
  }

  getManager(): HotUpdateManager {
    return this.manager;
  }
}

export function defaultBeforeDownload({ fileExtra }: HotUpdateInfo): Promise<boolean> {
  const { title, desc } = parseJson<{ title: string; desc: string }>(fileExtra) ?? {};
  const question = '是否开始下载';
  return ask(title || '发现新版本', desc ? `${desc} \n ${question}` : question, ['取消', '确定']);
}

export function defaultAfterDownload(_info: HotUpdateInfo): Promise<boolean> {
  return ask('提示', '新版本下载完成，是否立即重启更新？', ['下次再说', '立即更新']);
}

function ask(title: string, message: string, [no, yes]: [string, string]): Promise<boolean> {
  return new Promise((answer) => {
    const buttons: AlertButton[] = [
      { text: no, style: 'cancel', onPress: () => answer(false) },
      { text: yes, onPress: () => answer(true) },
    ];
    Alert.alert(title, message, buttons, { cancelable: false });
  });
}
