import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { InvitingUser } from '@/core/store/state/popUps';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii, textStyles } from '@/ui/theme/theme';

interface CardHeaderProps {
  user: InvitingUser;
  onDetail: () => void;
}

/** Who it is, with a way to the profile. */
export function CardHeader({ user, onDetail }: CardHeaderProps) {
  return (
    <ImageBackground source={require('@assets/img/addFriendBg.png')} style={styles.head}>
      <Text style={styles.heading}>{tranlationText(user.isFriend ? '羁绊增强' : '好友申请')}</Text>
      <View style={styles.idRow}>
        <Text numberOfLines={1} style={styles.id}>
          {`ID：${user.special_id_info?.sid || user.uid || ''}`}
        </Text>
        <Pressable
          accessibilityRole="button"
          hitSlop={scaleSizeW(16)}
          onPress={onDetail}
          style={({ pressed }) => [styles.detail, pressed && styles.pressed]}
        >
          <Text style={styles.detailText}>{tranlationText('查看详情')}</Text>
        </Pressable>
      </View>
      <ImageBackground source={require('@assets/img/headerBg.png')} style={styles.frame}>
        <TcImage
          testID="inviting-user"
          accessibilityLabel={textOf(user.name)}
          source={user.image ? { uri: user.image } : null}
          defaultSource={require('@assets/img/ic_default_user.png')}
          displayError={false}
          resizeMode="cover"
          disabled={false}
          clickFunc={onDetail}
          style={styles.avatar}
        />
      </ImageBackground>
      <Text numberOfLines={1} style={styles.name}>
        {user.name}
      </Text>
      <View style={styles.figures}>
        <Text style={styles.figure}>{`LV.${user.game?.level || 0}`}</Text>
        <Figure glyph={iconGlyphs.hot} count={user.popular} />
        <Figure glyph={iconGlyphs.liked} count={user.be_liked} />
      </View>
    </ImageBackground>
  );
}

function Figure({ glyph, count }: { glyph: string; count?: number }) {
  return (
    <Text style={styles.figure}>
      <Text style={styles.glyph}>{glyph}</Text>
      {` ${count || 0}`}
    </Text>
  );
}

const FRAME = scaleSizeW(186);
/** The free middle of the frame. */
const AVATAR = FRAME * 0.72;

const styles = StyleSheet.create({
  head: { width: scaleSizeW(490), height: scaleSizeW(406), alignItems: 'center' },
  heading: { ...textStyles.title, marginTop: scaleSizeW(18), color: '#fff' },
  idRow: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(26),
  },
  id: { ...textStyles.note, flexShrink: 1, color: 'rgba(255, 255, 255, 0.9)' },
  detail: {
    paddingHorizontal: scaleSizeW(18),
    paddingVertical: scaleSizeW(4),
    borderRadius: radii.round,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  detailText: { ...textStyles.caption, fontSize: setSpText(22), color: '#fff' },
  pressed: { opacity: 0.6 },
  frame: {
    width: FRAME,
    height: FRAME,
    marginTop: scaleSizeW(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  name: { ...textStyles.name, maxWidth: scaleSizeW(420), color: '#fff' },
  figures: { flexDirection: 'row', gap: scaleSizeW(28), marginTop: scaleSizeW(2) },
  figure: { ...textStyles.note, color: '#fff' },
  glyph: { fontFamily: 'iconfont', color: '#FFE28A' },
});
