import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { TcImage } from '@/ui/pictures/TcImage';
import type { XiuXianInfoFields } from '../state/XiuXianInfo';
import { inks, writing } from './look';
import { Plate } from './Plate';

export type Player = Partial<XiuXianInfoFields>;

export const sectLine = (name: string) => tranlationText(`宗门：${name}`);

/** The user's own realm counts only once the game has been started and played. */
export function RealmBadge({ player, own = false }: { player?: Player | null; own?: boolean }) {
  const hasRealm = !own || (player?.isPlayed && player.isStarted);
  return (
    <Plate source={require('@assets/img/xiuxian/xiuwei_bg.png')} size={[150, 34]}>
      <Text numberOfLines={1} style={writing(20, player?.realmNameColor || inks.light, '600')}>
        {tranlationText(hasRealm ? player?.realmName || '' : '暂未修炼')}
      </Text>
    </Plate>
  );
}

interface PlayerAvatarProps {
  image?: string;
  /** In design units. */
  size: number;
  /** Of the thumbnail. */
  pixels?: number;
}

export function PlayerAvatar({ image, size, pixels = 150 }: PlayerAvatarProps) {
  const nobody = require('@assets/img/ic_default_user.png');
  return (
    <Plate source={require('@assets/img/xiuxian/avatar_frame.png')} size={[size]}>
      <TcImage
        source={image ? { uri: updateImageWithLimit(image, pixels, pixels) } : nobody}
        defaultSource={nobody}
        displayError={false}
        resizeMode="cover"
        style={[styles.round, sized(size * 0.86)]}
      />
    </Plate>
  );
}

const styles = StyleSheet.create({ round: { borderRadius: scaleSizeW(100), overflow: 'hidden' } });
