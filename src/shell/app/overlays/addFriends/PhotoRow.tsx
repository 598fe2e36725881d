import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InvitationPhoto } from '@/core/store/state/popUps';
import { scaleSizeW } from '@/core/utils/screen';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import { TcImage } from '@/ui/pictures/TcImage';
import { radii } from '@/ui/theme/theme';

/** Photos that open in the viewer. */
export function PhotoRow({ photos }: { photos: readonly InvitationPhoto[] }) {
  const [opened, setOpened] = useState<number>();
  if (photos.length === 0) return null;
  return (
    <View style={styles.row}>
      {photos.map(({ thumbnail_url }, index) => (
        <TcImage
          key={index}
          testID={`photo-${index}`}
          source={thumbnail_url ? { uri: thumbnail_url } : null}
          defaultSource={require('@assets/img/me_photo_default.png')}
          displayError={false}
          resizeMode="cover"
          disabled={false}
          clickFunc={() => setOpened(index)}
          style={styles.photo}
        />
      ))}
      <ImageViewerModal
        visible={opened !== undefined}
        index={opened}
        imagesArray={photos.map(({ url, thumbnail_url }) => ({ url, defaultUrl: thumbnail_url }))}
        closeFunc={() => setOpened(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(18) },
  photo: { width: scaleSizeW(130), height: scaleSizeW(130), borderRadius: radii.small },
});
