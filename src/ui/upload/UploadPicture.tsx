import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { setSpText } from '@/core/utils/screen';
import { Spinner } from '@/ui/controls/Spinner';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import type { UploadImage } from './UploadImage';

/** A picture of an upload queue. Until it has arrived it is dimmed, with a sign of waiting or a spinner. */
export function UploadPicture({ image, style }: { image: UploadImage; style: StyleProp<ViewStyle> }) {
  const { showFilePath, uploading, uploaded } = image;
  return (
    <View style={[styles.frame, style]}>
      <CachedImage
        source={showFilePath ? { uri: showFilePath } : null}
        placeholder={require('@assets/img/me_photo_default.png')}
        style={StyleSheet.absoluteFill}
      />
      {uploaded ? null : (
        <View testID="upload-mask" style={styles.mask}>
          {uploading ? <Spinner color="#fff" /> : <Text style={styles.waiting}>{iconGlyphs.waiting}</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  waiting: { fontFamily: 'iconfont', fontSize: setSpText(48), color: '#fff' },
});
