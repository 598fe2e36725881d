import { toast } from '@/core/host/toast';
import type { AppThunk } from '@/core/store/types';
import type { PictureKind } from '../state/pictureKinds';

/** Opens the creation unless the user holds as many pictures of this kind as allowed. */
export const whenThereIsRoom =
  (kind: PictureKind, open: () => void): AppThunk =>
  (_dispatch, getState) => {
    const { total_generated, max_saved_avatars } = kind.configOf(getState());
    if (total_generated < max_saved_avatars) open();
    else toast('已超过最大保存图片，需要删除后再进行生成');
  };
