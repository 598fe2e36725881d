/*
 * The form in which users edit their profile. Its rows work in three ways: avatar, name, gender
 * and signature change a shared draft, which the header's button saves; the birthday is sent by
 * its own row; photos, voice, plate and medal lead elsewhere. useProfileDraft holds the draft for
 * the whole form, so the rows receive it as props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { callApi } from '@/core/api/callApi';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import type { ProfileUser, SignedInUser } from '@/socialData/serverUser';
import { setAcatorHistoryIndex } from '@/socialData/state/userActions';
import { useMount } from '@/ui/hooks/useMount';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { FastImage } from '@/ui/pictures/FastImage';
import { colors, radii } from '@/ui/theme/theme';
import { Glyph } from '../parts/Glyph';
import { defaultPhoto, thumbnailOf } from '../parts/pictures';
import {
  openVoiceIntroduction,
  VOICE_INTRODUCTION_LEVEL,
  voiceIntroductionState,
} from '../shared/voiceIntroduction';
import { entriesOf } from '../state/ProfileUser';
import { avatorHistoryRequest } from '../state/profileRequests';
import { AvatarRow } from './AvatarRow';
import { BirthdayRow } from './BirthdayRow';
import { GenderRow, NameRow, SignatureRow } from './draftRows';
import { EditRow, valueStyle } from './EditRow';
import { useProfileDraft } from './useProfileDraft';

declare global {
  interface RouteParams {
    EditUserInfo: undefined;
  }
}

/**
 * The form is mounted only with a user, so its draft hook can rely on one. If the user disappears
 * from the store, the form unmounts and unsaved changes go with it.
 */
export default function EditProfile() {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  return user ? <ProfileForm user={user} /> : null;
}

function ProfileForm({ user }: { user: SignedInUser }) {
  const dispatch = useAppDispatch();
  // `save` is split off, so that spreading `draft` gives the rows the rest without it.
  const { save, ...draft } = useProfileDraft(user);
  // The avatar history is requested as the form opens, with the same request that the history
  // screen uses. The returned cleanup sets the history index back to 0 when the form closes.
  useMount(() => {
    dispatch(callApi(avatorHistoryRequest(user.id)));
    return () => void dispatch(setAcatorHistoryIndex({ index: 0 }));
  });

  // A missing role or badge_info counts as owning none. The row then says so and gets no tap
  // handler, since there is nothing to choose from.
  const hasPlate = user.role?.is_role_owned;
  const hasMedal = user.badge_info?.is_badge_owned;
  return (
    <View style={styles.page}>
      <PageHeader
        title={tranlationText('编辑个人信息')}
        rightText={tranlationText('保存')}
        onPressRight={() => onPress(save)}
      />
      <FormScrollView contentContainerStyle={styles.rows}>
        <AvatarRow image={user.image} onChange={draft.onChange} />
        <NameRow {...draft} />
        <GenderRow {...draft} />
        <BirthdayRow userId={user.id} />
        <SignatureRow {...draft} />
        <PhotosRow photos={user.photos} />
        <VoiceRow user={user} />
        <EditRow
          title="挂牌"
          value={hasPlate ? '选择挂牌展示' : '暂未获得挂牌'}
          onTap={hasPlate ? () => sendMessage({ action: 'ACTION_MEDAL_DRESS', params: {} }) : undefined}
        />
        <EditRow
          title="勋章"
          value={hasMedal ? '选择勋章展示' : '暂未获得勋章'}
          onTap={hasMedal ? () => sendMessage({ action: 'ACTION_EDIT_PROPS_BADGE', params: {} }) : undefined}
        />
      </FormScrollView>
    </View>
  );
}

/**
 * Previews at most three photos, so a wall of five shows its first three. The whole row opens the
 * wall.
 */
function PhotosRow({ photos }: Pick<ProfileUser, 'photos'>) {
  const shown = entriesOf(photos).slice(0, 3);
  // The index is the key, so two photos with the same address do not clash. Without photos the
  // child is null, because an empty array would still be truthy.
  return (
    <EditRow
      title="照片墙"
      value="上传照片，展示最美的自己"
      gap={30}
      style={styles.photosRow}
      onTap={() => push('PhotoWall')}
    >
      {shown.length > 0
        ? shown.map(({ url }, index) => (
            <FastImage
              key={index}
              source={thumbnailOf(url, 200)}
              defaultSource={defaultPhoto}
              style={styles.photo}
            />
          ))
        : null}
    </EditRow>
  );
}

/**
 * The state decides what stands in the row: a text during review, a lock with the required level
 * while locked, and otherwise nothing. The tap handler is set in each state and passes the whole
 * user on.
 */
function VoiceRow({ user }: { user: SignedInUser }) {
  const state = voiceIntroductionState(user);
  return (
    <EditRow
      title="语音介绍"
      value={state === 'inReview' ? '审核中' : ''}
      gap={20}
      onTap={() => openVoiceIntroduction(user)}
    >
      {state === 'locked' ? (
        <Text style={valueStyle}>
          <Glyph name="lock" size={29} />
          {`  Lv${VOICE_INTRODUCTION_LEVEL}`}
        </Text>
      ) : null}
    </EditRow>
  );
}

/**
 * Three photos with their margins take 3 × (130 + 14) = 432 of the row's width, before scaling.
 * The row has a height of its own, 200, to leave room around pictures of 130.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  rows: { paddingBottom: scaleSizeW(30) + BOTTOM_PADDING },
  photosRow: { height: scaleSizeW(200) },
  photo: {
    width: scaleSizeW(130),
    height: scaleSizeW(130),
    marginLeft: scaleSizeW(14),
    borderRadius: radii.small,
  },
});
