import { useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { readRows } from '@/core/store/answers';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { RecommendUser } from '@/features/square/state/records';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import { SexIcon } from '@/ui/pictures/SexIcon';
import { TcImage } from '@/ui/pictures/TcImage';
import { radii, textStyles } from '@/ui/theme/theme';

interface AvatarProps {
  image?: string | null;
  onPress?: () => void;
}

export function Avatar({ image, onPress }: AvatarProps) {
  const nobody = require('@assets/img/ic_default_user.png');
  return (
    <TcImage
      testID="discovery-avatar"
      source={image ? { uri: updateImageWithLimit(image, 140, 140) } : nobody}
      defaultSource={nobody}
      displayError={false}
      resizeMode="cover"
      disabled={!onPress}
      clickFunc={onPress}
      style={styles.avatar}
    />
  );
}

export const WingedAvatar = (props: AvatarProps) => (
  <View style={styles.winged}>
    <Image source={require('@assets/img/recommend/wings.png')} style={styles.wings} />
    <Avatar {...props} />
  </View>
);

/** A record without a sex holds the text "null". */
const isMale = (sex: unknown) => sex === 1 || sex == null || sex === 'null';

/** `width` is the most that the name takes, in design units. */
export const NameWithSex = ({ user, width }: { user: RecommendUser; width: number }) => (
  <View style={styles.nameLine}>
    <Text selectable={false} numberOfLines={1} style={[textStyles.name, { maxWidth: scaleSizeW(width) }]}>
      {user.name}
    </Text>
    <SexIcon male={isMale(user.sex)} style={sized(28)} />
  </View>
);

interface PhotoProps {
  url: string;
  /** Of the thumbnail. */
  pixels: number;
  size: { width: number; height: number };
  onPress: () => void;
}

export function Photo({ url, pixels, size, onPress }: PhotoProps) {
  const blank = require('@assets/img/me_photo_default.png');
  return (
    <TcImage
      testID="discovery-photo"
      source={url ? { uri: updateImageWithLimit(url, pixels, pixels) } : blank}
      defaultSource={blank}
      resizeMode="cover"
      disabled={false}
      clickFunc={onPress}
      style={[styles.photo, size]}
    />
  );
}

export type HeldPhotos = ReadonlyArray<{ url?: string | null }> | null | undefined;

export const photosOf = (held: HeldPhotos): { url: string }[] =>
  (readRows(held) ?? []).map(({ url }) => ({ url: url || '' }));

/** A user's photos with their viewer; `view` opens it at one of them. */
export function usePhotoViewer(held: HeldPhotos) {
  const [showImageIndex, view] = useState<number>();
  const photos = photosOf(held);
  const viewer = (
    <ImageViewerModal
      visible={showImageIndex !== undefined}
      index={showImageIndex}
      imagesArray={photos}
      needSaveToCameraRoll={false}
      closeFunc={() => view(undefined)}
    />
  );
  return { photos, view, viewer };
}

const styles = StyleSheet.create({
  avatar: { ...sized(120), overflow: 'hidden', borderRadius: radii.round },
  winged: { ...sized(190), alignItems: 'center', justifyContent: 'center' },
  wings: { ...sized(190), position: 'absolute' },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(10) },
  photo: { overflow: 'hidden', borderRadius: scaleSizeW(14) },
});
