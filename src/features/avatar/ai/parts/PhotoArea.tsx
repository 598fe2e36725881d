/*
 * Draws the square for the photo of an order, as one button whatever it holds. A photo from the
 * device goes straight to the plain Image, a remote one goes through TcImage with the default
 * picture to fall back on, and without a photo AddPicture shows a sign and a text. The tap only
 * calls onPress; what shows changes when the photo prop does.
 */
import { Image, Pressable, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { TcImage } from '@/ui/pictures/TcImage';
import { colors, radii, shadows, textStyles } from '@/ui/theme/theme';
import type { Photo } from '../usePhotoPick';
import { CaptionBand, defaultPicture } from './Thumbnail';

interface PhotoAreaProps {
  photo: Photo | undefined;
  emptyText: string;
  onPress: () => void;
}

/** The photo that an order is made from; a tap picks another. */
export function PhotoArea({ photo, emptyText, onPress }: PhotoAreaProps) {
  // The caption band depends on the photo alone, so it lies over local and remote pictures alike.
  // An empty square goes without it, as there is no photo to change yet.
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.square, styles.area]}>
      {photo?.isLocal ? (
        <Image source={{ uri: photo.uri }} style={styles.square} />
      ) : photo ? (
        <TcImage
          source={{ uri: photo.uri }}
          defaultSource={defaultPicture}
          resizeMode="cover"
          displayError={false}
          style={styles.square}
        />
      ) : (
        <AddPicture text={emptyText} />
      )}
      {photo ? <CaptionBand caption="更换照片" /> : null}
    </Pressable>
  );
}

export function AddPicture({ text }: { text: string }) {
  return (
    <>
      <Image source={require('@assets/img/avatar/add_picture.png')} style={styles.sign} />
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  square: { width: scaleSizeW(300), height: scaleSizeW(300) },
  area: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.sheet,
    overflow: 'hidden',
    backgroundColor: colors.softer,
    ...shadows.floating,
  },
  sign: { width: scaleSizeW(160), height: scaleSizeW(160) },
  text: { ...textStyles.body, color: colors.secondary },
});
