import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { Spinner } from '@/ui/controls/Spinner';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { CachedImage } from '../CachedImage';
import { useLoadStatus } from '../useLoadStatus';
import type { ViewerImage } from '.';

/** One page: the small copy at once, the full picture over it when it is there. */
export function ViewerPicture({ image }: { image: ViewerImage }) {
  const source = { uri: image.url };
  const [status, setStatus] = useLoadStatus(source);
  return (
    <View style={styles.page}>
      {status === 'failed' && !image.defaultUrl ? (
        <View style={styles.error}>
          <Text style={styles.glyph}>{iconGlyphs.pictureError}</Text>
          <Text style={styles.text}>{tranlationText('图片加载失败')}</Text>
        </View>
      ) : (
        <CachedImage
          source={status === 'failed' ? { uri: image.defaultUrl } : source}
          placeholder={image.defaultUrl ? { uri: image.defaultUrl } : undefined}
          resizeMode="contain"
          style={styles.picture}
          onLoad={() => status === 'loading' && setStatus('loaded')}
          onError={() => status === 'loading' && setStatus('failed')}
        />
      )}
      {status === 'loading' ? <Spinner color="#fff" /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  picture: { flex: 1 },
  error: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  glyph: { fontFamily: 'iconfont', fontSize: 48, color: '#8A88A0' },
  text: { marginTop: 12, fontSize: 14, color: '#A6A7B3' },
});
