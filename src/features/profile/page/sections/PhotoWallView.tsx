import { memo, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import type { ProfileUser } from '@/socialData/serverUser';
import { FastImage } from '@/ui/pictures/FastImage';
import { ImageViewerModal } from '@/ui/pictures/ImageViewerModal';
import { defaultPhoto, pictureAt } from '../../parts/pictures';
import { SectionNote, SectionPanel } from '../../parts/SectionPanel';
import { entriesOf } from '../../state/ProfileUser';

const TITLE = '照片墙';

export const PhotoWallView = memo(function PhotoWallView(props: {
  photos: ProfileUser['photos'];
  mode: string;
}) {
  const { mode } = props;
  const [viewed, setViewed] = useState<number | null>(null);
  const photos = entriesOf(props.photos).map(({ url }) => ({ url: url ?? '' }));
  if (photos.length === 0) {
    return <SectionNote title={TITLE} mode={mode} text={tranlationText('上传照片，展示最美的自己')} />;
  }
  return (
    <SectionPanel title={TITLE} mode={mode} style={styles.grid}>
      {photos.map(({ url }, index) => (
        <Pressable
          key={index}
          accessibilityRole="imagebutton"
          accessibilityLabel={tranlationText(`照片${index + 1}`)}
          onPress={() => setViewed(index)}
          style={index < 6 && styles.gapBelow}
        >
          <FastImage source={pictureAt(url)} defaultSource={defaultPhoto} style={styles.photo} />
        </Pressable>
      ))}
      <ImageViewerModal
        visible={viewed !== null}
        imagesArray={photos}
        index={viewed ?? 0}
        needSaveToCameraRoll
        closeFunc={() => setViewed(null)}
      />
    </SectionPanel>
  );
});

const styles = StyleSheet.create({
  // Without room at the right, rounding to pixels could wrap the third photo. In a grid that wraps, phones centre
  // without regard to margins.
  grid: { flexWrap: 'wrap', alignItems: 'flex-start', columnGap: scaleSizeW(15), paddingRight: 0 },
  gapBelow: { marginBottom: scaleSizeW(20) },
  photo: { width: scaleSizeW(220), height: scaleSizeW(220), borderRadius: scaleSizeW(20) },
});
