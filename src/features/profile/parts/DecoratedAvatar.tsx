import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { Person } from '@/socialData/serverUser';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { usePlayWhile } from '@/ui/hostViews/usePlayStatus';
import { TcImage } from '@/ui/pictures/TcImage';
import { defaultUser, thumbnailOf } from './pictures';

interface DecoratedAvatarProps {
  person: Person | null;
  /** Of the round picture, in design units; the frame's square is 1.4 times that. */
  size: number;
  /** Pixels of the picture that is asked for. */
  thumbnail: number;
  /** The width of a white rim, in design units. */
  rim?: number;
  /** Lies between the picture and the frame. */
  children?: ReactNode;
}

export function DecoratedAvatar({ person, size, thumbnail, rim = 0, children }: DecoratedAvatarProps) {
  const visible = useScreenVisible();
  const ref = usePlayWhile(visible);
  const worn = person?.avatar_box?.avatar_box_type ? JSON.stringify(person.avatar_box) : '';
  // A frame that is handed over out of sight would start to play there.
  const [decor, setDecor] = useState(worn);
  if (visible && decor !== worn) setDecor(worn);

  const round = { borderRadius: scaleSizeW(size) };
  return (
    <View style={[styles.centred, sized(size * 1.4)]}>
      <View style={[styles.centred, styles.disc, round, sized(size + 2 * rim)]}>
        <TcImage
          source={thumbnailOf(person?.image, thumbnail) ?? defaultUser}
          defaultSource={defaultUser}
          displayError={false}
          resizeMode="cover"
          style={[round, sized(size)]}
        />
      </View>
      {children}
      {decor ? (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <AvatarAnimationView ref={ref} setDecor={decor} style={sized(size * 1.4)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  disc: { backgroundColor: '#FFFFFF' },
});
