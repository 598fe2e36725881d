import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, shadows } from '@/ui/theme/theme';

interface RecentAccountProps {
  name?: string;
  image?: string;
  onLogin: () => void;
  /** Shows the other ways to sign in. */
  onOthers: () => void;
}

/** The account that signed in last, ready to do so again. */
export function RecentAccount({ name = '', image, onLogin, onOthers }: RecentAccountProps) {
  return (
    <View style={styles.container}>
      <Text style={styles.title}>{tranlationText('最近登录')}</Text>
      <View style={styles.bar}>
        <UserPicture uri={image} style={styles.avatar} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <PillButton size="medium" text="一键登录" onPress={onLogin} style={styles.button} />
      </View>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        onPress={onOthers}
        style={({ pressed }) => [styles.others, pressed && styles.pressed]}
      >
        <Text style={styles.othersText}>{tranlationText('选择其他登录方式')}</Text>
        <Text style={[styles.othersText, styles.arrow]}>{iconGlyphs.arrow}</Text>
      </Pressable>
    </View>
  );
}

const BAR = scaleSizeW(132);
const AVATAR = scaleSizeW(92);
const BUTTON = scaleSizeW(76);

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  title: { fontSize: setSpText(28), letterSpacing: 1, color: 'rgba(255, 255, 255, 0.85)' },
  bar: {
    width: scaleSizeW(650),
    height: BAR,
    marginTop: scaleSizeW(24),
    paddingHorizontal: scaleSizeW(24),
    borderRadius: BAR / 2,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#fff',
    ...shadows.floating,
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  name: {
    flex: 1,
    marginHorizontal: scaleSizeW(20),
    fontSize: setSpText(32),
    fontWeight: '600',
    color: colors.strong,
  },
  button: { width: scaleSizeW(184), height: BUTTON },
  pressed: { opacity: 0.7 },
  others: { marginTop: scaleSizeW(40), flexDirection: 'row', alignItems: 'center' },
  othersText: { fontSize: setSpText(26), color: '#fff' },
  arrow: { marginLeft: scaleSizeW(6), fontFamily: 'iconfont', fontSize: setSpText(22) },
});
