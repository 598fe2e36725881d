import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { sized } from '@/core/utils/screen';
import { TcImage } from '@/ui/pictures/TcImage';
import { pictureGround } from '@/ui/theme/theme';

export interface SentPictureProps {
  url?: string | null;
  /** in design units */
  size: number;
  style?: StyleProp<ImageStyle>;
}

/** A square picture that the server names; `standIn` shows while it loads and when there is none. */
export function SentPicture({ url, size, style, standIn }: SentPictureProps & { standIn?: number }) {
  return (
    <TcImage
      source={url ? { uri: url } : standIn}
      defaultSource={url ? standIn : null}
      displayError={false}
      resizeMode="contain"
      style={[sized(size), style]}
    />
  );
}

export function GiftPicture(picture: SentPictureProps) {
  return <SentPicture {...picture} standIn={require('@assets/img/birthday/gift_default.png')} />;
}

/** A packaged picture that fills the view that it stands in, behind what follows it. */
export function Backdrop({ source, covers = false }: { source: number; covers?: boolean }) {
  return <Image source={source} resizeMode={covers ? 'cover' : 'stretch'} style={pictureGround} />;
}
