import { StyleSheet, View } from 'react-native';
import { sized } from '@/core/utils/screen';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { Backdrop } from '../parts/pictures';
import type { PlanetOwner } from '../state/Planet';

interface FramedAvatarProps {
  url?: string | null;
  decoration?: PlanetOwner['avatar_box'];
  /** Of the picture, in design units; the ring around it is a ninth of the whole. */
  size: number;
}

export function FramedAvatar({ url, decoration, size }: FramedAvatarProps) {
  return (
    <View style={[styles.frame, sized(Math.floor((size * 9) / 8))]}>
      <Backdrop source={require('@assets/img/universe/ring.png')} />
      <UserPicture uri={url} size={size} showLoading />
      {decoration?.avatar_box_type ? (
        <View style={styles.decoration}>
          <AvatarAnimationView setDecor={JSON.stringify(decoration)} style={sized(size * 1.4)} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  decoration: { position: 'absolute', pointerEvents: 'none' },
});
