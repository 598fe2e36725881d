/*
 * Shows player names with and without effects beside VIP badges, and special numbers at several
 * levels. Both kinds of label take part of their input as JSON text, so a change of shape there is
 * not caught by the type checker.
 */
import { StyleSheet, View } from 'react-native';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { RNSpecialLable } from '@/ui/hostViews/RNSpecialLable';
import { VipView } from '@/ui/pictures/VipView';

export const title = '名字、靓号和 VIP';

/**
 * The colour is written without "#" and goes in twice, as newNameColor and inside the JSON of
 * setStyle. Size and weight are repeated too, in the JSON and in style, so change both together.
 */
const name = (setText: string, setNameEffect = '', color = '404258', maxWidth = 220) => (
  <RNShimmerLabel
    setText={setText}
    setNameEffect={setNameEffect}
    newNameColor={color}
    setStyle={JSON.stringify({ fontSize: 17, color, fontWeight: '600' })}
    maxWidth={maxWidth}
    style={{ fontSize: 17, fontWeight: '600' }}
  />
);

export const examples = {
  名字: () => (
    <View>
      <View style={styles.row}>
        {name('小明')}
        <VipView lvl={7} />
      </View>
      <View style={styles.row}>
        {name('阿花', 'name_galaxy')}
        <VipView lvl={12} />
      </View>
      <View style={styles.row}>
        {name('名字特别特别长的玩家一二三四五六七八九十', 'name_fire')}
        <VipView />
      </View>
      <View style={styles.row}>{name('VIP 的颜色', '', 'E9331A')}</View>
    </View>
  ),
  // The position in the array doubles as the level: 66 gets lv 0 and 1314520 gets lv 3. Here
  // setStyle is an object, unlike the JSON string that RNShimmerLabel is given.
  靓号: () => (
    <View style={styles.row}>
      {[66, 888, 5200, 1314520].map((sid, lv) => (
        <RNSpecialLable
          key={sid}
          setSpecial={JSON.stringify({ sid, lv })}
          setStyle={{ fontSize: 14, color: '#fff' }}
          style={{ fontSize: 14 }}
        />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
