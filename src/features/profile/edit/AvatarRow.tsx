/*
 * Shows the avatar in the profile form and offers four ways to replace it from a sheet of options.
 * Camera and album return a picture directly, while the history and the AI gallery are screens of
 * their own. Both ways end in `take`, which shows the picture here and reports it to the draft
 * through `onChange`.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { AVATAR_SIZE, type PictureOrigin, pickPicture } from '@/core/host/pictures';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useEvent } from '@/ui/hooks/useEvent';
import { TcImage } from '@/ui/pictures/TcImage';
import { defaultUser, pictureAt, thumbnailOf } from '../parts/pictures';
import { EditRow } from './EditRow';
import type { AvatarChoice, DraftProps } from './useProfileDraft';

interface AvatarRowProps extends Pick<DraftProps, 'onChange'> {
  /** The user's own of now. */
  image: string;
}

export function AvatarRow({ image, onChange }: AvatarRowProps) {
  // Until something is picked, the default follows the `image` prop. After that the picked one
  // stays, even if the prop changes.
  const [avatar = image, setAvatar] = useState<string>();
  const [photoModalVisible, setSheetShown] = useState(false);
  const afterSheet = useAfterClose();
  const take = useEvent((picture: AvatarChoice) => {
    setAvatar(picture.avatar);
    onChange({ picture });
  });

  // The history and the AI gallery hand their choice over through the store.
  const choice = useAppSelector(({ avatorHistoryReducer }) => avatorHistoryReducer.lastChoice);
  // A choice already in the store at mount may stem from an earlier visit, so it is remembered and
  // the effect skips it. The comparison is by reference.
  const choiceBeforeOpening = useRef(choice);
  useEffect(() => {
    if (choice?.url && choice !== choiceBeforeOpening.current)
      take({ avatar: choice.url, avatarID: choice.image_id });
  }, [choice, take]);

  // The picker is held until the sheet's closing animation has ended, which the sheet reports
  // through onAnimationEnd.
  const pick = (origin: PictureOrigin) =>
    afterSheet.hold(async () => {
      const picture = await pickPicture(origin, AVATAR_SIZE, { quiet: origin === 'camera' });
      // Without a picture the draft stays as it was. A picked file is flagged for upload, whereas
      // a choice from the store carries an avatarID instead.
      if (picture) take({ avatar: picture.path, needUploadHeadImage: true });
    });
  // Labels and actions come from this one array, so the index that the sheet answers fits both.
  const options = [
    { text: '百变头像', run: () => push('AiAvatorHome') },
    { text: '拍照', run: () => pick('camera') },
    { text: '从相册选择', run: () => pick('photo_album') },
    { text: '最近修改的头像', run: () => push('AvatarHistory') },
  ];

  // A web address is shown as a thumbnail, and anything else, such as the path of a picked file,
  // goes through pictureAt. If no source results, the default picture is drawn.
  const source = /^https?:/i.test(avatar) ? thumbnailOf(avatar, 200) : pictureAt(avatar);
  return (
    <>
      <EditRow title="头像" gap={20} onTap={() => setSheetShown(true)}>
        <TcImage
          testID="edited-avatar"
          source={source ?? defaultUser}
          defaultSource={defaultUser}
          resizeMode="cover"
          style={styles.avatar}
        />
      </EditRow>
      <OptionModalView
        visible={photoModalVisible}
        optionArray={options.map(({ text }) => tranlationText(text))}
        selectItemFunc={(index) => {
          // A held picker depends on this closing, since it waits for the sheet's animation to
          // end.
          setSheetShown(false);
          options[index]?.run();
        }}
        onClose={() => setSheetShown(false)}
        onAnimationEnd={afterSheet.onAnimationEnd}
      />
    </>
  );
}

const styles = StyleSheet.create({
  avatar: { width: scaleSizeW(90), height: scaleSizeW(90), borderRadius: scaleSizeW(45) },
});
