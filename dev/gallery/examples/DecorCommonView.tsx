import { StyleSheet, Text, View } from 'react-native';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { colors, textStyles } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '装饰';

export const examples = {
  整页特效: () => (
    <Wide color={colors.deep} height={300}>
      <DecorCommonView
        decorJson={JSON.stringify({ decor: 'sakura', type: 'full_profile' })}
        style={{ width: '100%', height: '100%' }}
      />
    </Wide>
  ),
  名字旁的挂件: () => (
    <View style={styles.row}>
      <Text style={textStyles.title}>阿花</Text>
      <DecorCommonView
        decorJson={JSON.stringify({ decor: 'clover', type: 'name', redraw: true, height: 25 })}
      />
      <Text style={textStyles.note}>后面的内容</Text>
    </View>
  ),
  情侣装饰和人气: () => (
    <View style={styles.row}>
      <DecorCommonView
        decorJson={JSON.stringify({ decor: 'ring_7', type: 'cp' })}
        style={{ width: 49, height: 49 }}
      />
      <DecorCommonView
        decorJson={JSON.stringify({ type: 'qwzw_big', popular: 128800 })}
        style={{ width: 120, height: 36 }}
      />
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
