/*
 * Compares two round avatar components at the same width of 64. Both get a working and a failing
 * address, so their fallbacks can be seen side by side.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingRadiusImage } from '@/ui/pictures/LoadingRadiusImage';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { pictures } from '../pictures';

export const title = '圆形头像';

/**
 * The names are quoted because their punctuation cannot stand in a bare property name. The loading
 * state is made by passing no source at all, and the last two failing avatars differ only in
 * defaultImg.
 */
export const examples = {
  'RadiusImage：有图、没图、打不开': () => (
    <View style={styles.row}>
      <RadiusImage source={pictures.avatar('f3')} imageWidth={64} />
      <RadiusImage source={pictures.avatar('m3')} imageWidth={64} borderColor="transparent" />
      <RadiusImage source={pictures.empty} imageWidth={64} />
      <RadiusImage source={pictures.broken} imageWidth={64} />
    </View>
  ),
  'LoadingRadiusImage：有图、加载中、打不开': () => (
    <View style={styles.row}>
      <LoadingRadiusImage source={pictures.avatar('f4')} imageWidth={64} />
      <LoadingRadiusImage imageWidth={64} />
      <LoadingRadiusImage source={pictures.broken} imageWidth={64} />
      <LoadingRadiusImage
        source={pictures.broken}
        defaultImg={require('@assets/img/ic_default_user.png')}
        imageWidth={64}
      />
    </View>
  ),
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } });
