import { launchProps } from '../../web/launchProps';
import { decorations, paletteLink } from '../decorations';
import { push } from '../events';
import { element } from '../ui/element';

const link = (screen: string) => () => ({
  url: `${launchProps().host}/share?action=openRNPage&pageName=${screen}`,
});

/**
 * Screens of the app that only links open, and the place of the host that offers each here: a card's title,
 * a web page's path or a room's type.
 */
const ways: Record<string, Record<string, () => { url: string }>> = {
  情侣主页: { CP照相馆: link('AiCpAvatorHome') },
  Skarrow: { 对局记录: link('RocketHistory&from=native') },
  法官语音: { 选择法官音效: link('JudgeSound') },
  宠物之家: { 升级福利: link('LevelReward') },
  undercover: { 我来出题: link('WordTypes') },
  ktv: { 上传我唱的歌: link('UploadMusic') },
  '/task': { 去关注: link('MoreFollow') },
  '/hl/app/shop': { 兑换礼包: link('GiftPackage') },
  '/hl/app/dress': {
    调色盘: () => paletteLink(launchProps().host, decorations.frame),
    界面主题: link('AppTheme'),
  },
};

/** Buttons that leave this place for a screen of the app. */
export function waysOn(place: string, leave: () => void): HTMLElement[] {
  return Object.entries(ways[place] ?? {}).map(([label, target]) => {
    const onclick = () => {
      leave();
      push('app_goto', target());
    };
    return element('button', { className: 'button', onclick }, label);
  });
}
