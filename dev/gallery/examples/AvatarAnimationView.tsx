import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import type { PlayHandle } from '@/ui/hostViews/usePlayStatus';
import { textStyles } from '@/ui/theme/theme';
import { pictures } from '../pictures';

export const title = '头像框';

const frame = (avatar_box_type: string, color?: object) => JSON.stringify({ avatar_box_type, color });

export const examples = {
  几种头像框: () => (
    <View style={styles.row}>
      {['rose', 'crown_2024', 'moon', 'spring'].map((type, index) => (
        <View key={type} style={styles.place}>
          <Image source={pictures.avatar(`f${index + 1}`)} style={styles.avatar} />
          <AvatarAnimationView setDecor={frame(type)} style={StyleSheet.absoluteFill} />
        </View>
      ))}
    </View>
  ),
  换颜色: () => (
    <View style={styles.row}>
      {[0, 60, 120, 180].map((hue) => (
        <View key={hue} style={styles.place}>
          <AvatarAnimationView
            setDecor={frame('rose', { r: 50, g: 50, b: 50, hue })}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ))}
    </View>
  ),
  暂停和继续: function Pause() {
    const view = useRef<PlayHandle>(null);
    const [paused, setPaused] = useState(false);
    const toggle = () => {
      view.current?.setAction(paused ? Constant.RESUME : Constant.PAUSE);
      setPaused(!paused);
    };
    return (
      <View style={styles.row}>
        <View style={styles.place}>
          <AvatarAnimationView ref={view} setDecor={frame('moon')} style={StyleSheet.absoluteFill} />
        </View>
        <Text style={textStyles.body} onPress={toggle}>
          {paused ? '继续' : '暂停'}
        </Text>
      </View>
    );
  },
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  place: { width: 70, height: 70, alignItems: 'center', justifyContent: 'center' },
  avatar: { width: 50, height: 50, borderRadius: 25 },
});
