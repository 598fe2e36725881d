/*
 * Shows the signed-in user from the store: the avatar in its decorative frame, the name with its
 * effect, and a way to the user's own profile. All three go through one selector and cope with a
 * user who is not there yet. The frame and the name are drawn by host views, which take their
 * settings as JSON strings.
 */
import { useRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import type { PlayHandle } from '@/ui/hostViews/usePlayStatus';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { centred } from '@/ui/theme/theme';

/**
 * The frame is larger than the picture: an avatar of 100 units sits in a box of 140, with 20 to
 * spare on each side. The whole box can be tapped.
 */
const FRAME_SCALE = 1.4;

const ownUser = (state: RootState) => state.userInfoReducer.data;

/**
 * Does nothing while no user is stored. It takes the state as an argument, so it can be called
 * outside a component.
 */
export function openOwnProfile(state: RootState): void {
  const userInfo = ownUser(state);
  if (userInfo) openProfile(userInfo.id, { userInfo, isCompleteInfo: true });
}

/** The signed-in user's avatar, `size` design units wide, in its frame. The frame moves only while it is seen. */
export function OwnAvatar({ size, onPress }: { size: number; onPress: () => void }) {
  // Picture and frame are selected one by one, so that other changes to the user do not render the
  // avatar again.
  const image = useAppSelector((state) => ownUser(state)?.image);
  const box = useAppSelector((state) => ownUser(state)?.avatar_box);
  const frame = useRef<PlayHandle>(null);
  // The handle is null for a user without a frame, hence the optional calls.
  useWhileVisible(() => {
    frame.current?.setAction(Constant.RESUME);
    return () => frame.current?.setAction(Constant.PAUSE);
  });

  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText('个人主页')}
      activeOpacity={0.8}
      onPress={onPress}
      style={[sized(size * FRAME_SCALE), centred]}
    >
      <UserPicture uri={image} showLoading level={2} size={size} />
      {box?.avatar_box_type ? (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <AvatarAnimationView ref={frame} setDecor={JSON.stringify(box)} style={sized(size * FRAME_SCALE)} />
        </View>
      ) : null}
    </TouchableOpacity>
  );
}

interface OwnNameProps {
  /** Both in design units. */
  size: number;
  width: number;
  /** Six hexadecimal digits, for a user without a VIP's colour. */
  plainColor: string;
}

export function OwnName({ size, width, plainColor }: OwnNameProps) {
  const user = useAppSelector(ownUser);
  // The VIP colour needs an active VIP and a colour that is not empty; otherwise `plainColor`
  // applies.
  const color: string = (user?.vipInfo?.active && user.vipInfo.nameColor) || plainColor;
  // Converted here because the host label gets these numbers as settings, beside the same values
  // in `style`.
  const [fontSize, maxWidth] = [setSpText(size), scaleSizeW(width)];
  return (
    <RNShimmerLabel
      setText={user?.name ?? ''}
      setStyle={JSON.stringify({ fontSize, color, fontWeight: '600' })}
      newNameColor={color}
      setNameEffect={user?.name_effect?.decor_type ?? ''}
      maxWidth={maxWidth}
      style={{ fontSize, fontWeight: '600', maxWidth }}
    />
  );
}
