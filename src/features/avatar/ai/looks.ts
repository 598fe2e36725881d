import { gradients } from '@/ui/theme/theme';
import { avatars, couplePhotos } from '../state/pictureKinds';

/** What the screens of avatars and of couple photos differ in, where they are otherwise the same. */
export const avatarLook = {
  kind: avatars,
  tone: 'violet',
  colors: gradients.main,
  /** The photo that stands for an unfinished picture. */
  photoField: 'original_image_url',
  deleteRoute: 'DeleteAIAvator',
  historyRoute: 'AIAvatorGenerateHistory',
  galleryName: 'AIAvatorHome',
} as const;

export const coupleLook = {
  kind: couplePhotos,
  tone: 'pink',
  colors: gradients.pink,
  photoField: 'initiator_image_url',
  deleteRoute: 'DeleteAiCpAvator',
  historyRoute: 'AiCpAvatorGenerateHistory',
  galleryName: 'AICpAvatorHome',
} as const;

export type Look = typeof avatarLook | typeof coupleLook;
