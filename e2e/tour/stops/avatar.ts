import { decorations } from '../../../dev/host/decorations';
import type { Device } from '../../support/device';
import type { Stop } from '../stop';

const faces = ['full'] as const;

/** The gallery loads the styles that the other screens of couples show. */
const fromCoupleGallery = async ({ open, labelled }: Device) => {
  await open('AiCpAvatorHome');
  await labelled('查看图片').waitFor();
};

const tapping =
  (...texts: string[]) =>
  async ({ text }: Device) => {
    for (const each of texts) await text(each).click();
  };

const palette = (name: string, item: object, after?: Stop['after']): Stop => ({
  route: 'AvatarPalette',
  params: { allParams: { item, card_count: 8 } },
  name,
  faces,
  after,
});

export default [
  { route: 'AiAvatorHome' },
  { route: 'CreateAIAvatorHome', faces: ['full', 'failed'] },
  { route: 'DeleteAIAvator', faces, after: ({ labelled }) => labelled('选择图片').click() },
  { route: 'AIAvatorGenerateHistory', faces: ['full', 'odd', 'failed'] },
  { route: 'AIAvatorGenerateHistory', name: 'AvatarPreview', faces, after: tapping('原照片') },
  { route: 'AIAvatorGenerateHistory', name: 'FailureReason', faces, after: tapping('生成失败') },
  { route: 'AiCpAvatorHome', faces: ['full', 'empty'] },
  { route: 'AiCpAvatorHome', name: 'NoPartner', account: 'single', faces },
  { route: 'CreateAiCpAvator', faces, after: tapping('校园') },
  { route: 'DeleteAiCpAvator', faces, before: fromCoupleGallery },
  { route: 'AiCpAvatorGenerateHistory', faces, before: fromCoupleGallery },
  { route: 'CpInviteMessage', faces: ['full', 'empty'], before: fromCoupleGallery },
  {
    route: 'CpInviteMessage',
    name: 'AcceptInvitation',
    faces,
    before: fromCoupleGallery,
    after: tapping('合 照'),
  },
  palette('AvatarPalette', decorations['frame with text']),
  palette('PaletteOwnerEffect', decorations['owner effect']),
  palette('PaletteSave', decorations['microphone effect'], tapping('保存')),
  palette('PaletteInstructions', decorations.frame, ({ labelled }) => labelled('调色盘使用说明').click()),
  { route: 'Avatar3D', faces },
  { route: 'Avatar3D', name: 'NoruPrompt', faces, after: tapping('编辑形象') },
  { route: 'Avatar3D', name: 'NoAvatar3D', account: 'single', faces },
] satisfies Stop[];
