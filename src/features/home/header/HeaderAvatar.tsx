import { useMemo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { usePlayWhile } from '@/ui/hostViews/usePlayStatus';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { colors } from '@/ui/theme/theme';
import { useHomeShown } from '../layers/useAnimates';

interface HeaderAvatarProps {
  /** The diameter, and the width of a white ring around it, in points. */
  size: number;
  ring?: number;
  /** The header's name, for the host's decoration view. */
  displayName: string;
  onClick: (id: string) => void;
}

const FRAME_SCALE = 1.4;

export function HeaderAvatar({ size, ring = 0, displayName, onClick }: HeaderAvatarProps) {
  const hasUser = useAppSelector(({ userInfoReducer }) => userInfoReducer.data !== null);
  const uri = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.image);
  if (!hasUser) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText('个人主页')}
      activeOpacity={0.8}
      onPress={() => onClick('profile')}
      style={[styles.disc, { padding: ring, borderRadius: size }]}
    >
      <UserPicture uri={uri} style={{ width: size, height: size, borderRadius: size / 2 }} />
      <Decoration size={size * FRAME_SCALE} displayName={displayName} />
    </TouchableOpacity>
  );
}

/** It rests while the home is hidden, or its pager shows the game centre; another one is put on only after that. */
function Decoration({ size, displayName }: { size: number; displayName: string }) {
  const [page, setPage] = useState(0);
  useAppEvent('HOME_MENU_TAB_ON_CHANGE', ({ index }) => setPage(index ?? 0));
  const plays = useHomeShown() && page === 0;
  const view = usePlayWhile(plays);

  const box = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.avatar_box);
  const latest = useMemo(() => (box?.avatar_box_type ? JSON.stringify(box) : ''), [box]);
  const [headerDecor, setHeaderDecor] = useState(latest);
  if (plays && headerDecor !== latest) setHeaderDecor(latest);

  if (!headerDecor) return null;
  return (
    <View pointerEvents="none" style={styles.frame}>
      <AvatarAnimationView
        ref={view}
        setDecor={headerDecor}
        displayName={displayName}
        style={{ width: size, height: size }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.card },
  frame: { position: 'absolute' },
});
