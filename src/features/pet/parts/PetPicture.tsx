import { type ImageStyle, type StyleProp, View } from 'react-native';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';

interface PetPictureProps {
  uri: string | null | undefined;
  /** In design units. */
  width: number;
  height?: number;
  /** The size to fetch, in pixels; null fetches the picture as it is. */
  thumbnail?: number | readonly [number, number] | null;
  jpg?: boolean;
  style?: StyleProp<ImageStyle>;
}

/** A whole picture of the server; without an address, its empty place. */
export function PetPicture({
  uri,
  width,
  height = width,
  thumbnail = 200,
  jpg = false,
  style,
}: PetPictureProps) {
  const box = [{ width: scaleSizeW(width), height: scaleSizeW(height) }, style];
  if (!uri) return <View style={box} />;
  const size = typeof thumbnail === 'number' ? [thumbnail, thumbnail] : thumbnail;
  const address = size ? updateImageWithLimit(uri, size[0], size[1], jpg) : uri;
  return <FastImage source={{ uri: address }} resizeMode="contain" showLoading style={box} />;
}
