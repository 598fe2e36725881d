/*
 * Puts the tappable picture through its states: loaded, still loading, failed, and retried from
 * outside. Most squares come in pairs with and without defaultSource, to show what the fallback
 * picture changes. The retry example drives the component through its ref handle rather than
 * through props.
 */
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TcImage, type TcImageHandle } from '@/ui/pictures/TcImage';
import { colors, textStyles } from '@/ui/theme/theme';
import { pictures } from '../pictures';

export const title = '可点的图片';

const defaultUser = require('@assets/img/ic_default_user.png');

export const examples = {
  加载完成: () => (
    <View style={styles.row}>
      <TcImage source={pictures.photo('lake', 400, 400)} style={styles.square} />
      <TcImage source={pictures.avatar('f7')} defaultSource={defaultUser} style={styles.square} />
    </View>
  ),
  // Passing no source keeps these two in the loading state, with no slow request needed.
  正在加载: () => (
    <View style={styles.row}>
      <TcImage style={styles.square} />
      <TcImage defaultSource={defaultUser} style={styles.square} />
    </View>
  ),
  // All three fail on the same address. The last two both have a fallback picture, so displayError
  // is the only difference between them.
  打不开: () => (
    <View style={styles.row}>
      <TcImage source={pictures.broken} style={styles.square} disabled={false} />
      <TcImage source={pictures.broken} defaultSource={defaultUser} style={styles.square} />
      <TcImage
        source={pictures.broken}
        defaultSource={defaultUser}
        displayError={false}
        style={styles.square}
      />
    </View>
  ),
  // The hook is allowed because an example is rendered as a component. reload repeats the load
  // without a change of source; "?." covers the time before the ref is set.
  从外面重试: () => {
    const image = useRef<TcImageHandle>(null);
    return (
      <View style={styles.row}>
        <TcImage ref={image} source={pictures.broken} style={styles.square} />
        <Text style={[textStyles.body, { color: colors.deep }]} onPress={() => image.current?.reload()}>
          再试一次
        </Text>
      </View>
    );
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  square: { width: 92, height: 92, borderRadius: 16, backgroundColor: colors.placeholder },
});
