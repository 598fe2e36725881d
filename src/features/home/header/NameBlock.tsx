import { Image, StyleSheet, Text, View } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { RNShimmerLabel } from '@/ui/hostViews/RNShimmerLabel';
import { RNSpecialLable } from '@/ui/hostViews/RNSpecialLable';
import { VipView } from '@/ui/pictures/VipView';
import { colors } from '@/ui/theme/theme';
import { ZhuBoTags } from './ZhuBoTags';

interface NameBlockProps {
  /** The greatest width of the name in design units, by the user's VIP state. */
  widths: { active: number; expired: number; none: number };
  /** Of a name without a VIP colour: six hexadecimal digits, as the host's label takes it. */
  color: string;
  /** Of the level and the id. */
  detailColor?: string;
  /** The classic form: a lighter name, the VIP badge beside the level, and the id on a third line. */
  threeLines?: boolean;
}

/** Whole points: letters that are rounded up would leave room for fewer of them. */
const NAME_SIZE = Math.floor(setSpText(32));
const DETAIL_SIZE = setSpText(22);

/** Name, VIP state, level and id of the signed-in user; of a tourist, the name alone. */
export function NameBlock({
  widths,
  color,
  detailColor = colors.secondary,
  threeLines = false,
}: NameBlockProps) {
  const user = useAppSelector(({ userInfoReducer }) => userInfoReducer.data);
  const isTourist = useAppSelector(({ userInfoReducer }) => userInfoReducer.isTourist);
  if (!user) return <View style={styles.block} />;

  const { vipInfo, special_id_info } = user;
  const vip = vipInfo?.active ? 'active' : vipInfo?.expired_days === undefined ? 'none' : 'expired';
  const nameColor = (vip === 'active' && vipInfo?.nameColor) || color;
  const font = threeLines ? { fontSize: NAME_SIZE } : ({ fontSize: NAME_SIZE, fontWeight: '600' } as const);
  const maxWidth = scaleSizeW(widths[vip]);

  const detail = [styles.detail, { color: detailColor }];
  const badge = vip === 'active' ? <VipView lvl={vipInfo?.lvl} /> : null;
  const id = special_id_info?.sid ? (
    <RNSpecialLable
      setSpecial={JSON.stringify(special_id_info)}
      setStyle={{ fontSize: DETAIL_SIZE, color: colors.secondary }}
      style={styles.detail}
    />
  ) : (
    <Text numberOfLines={1} style={[detail, styles.id]}>{`ID: ${user.uid ?? ''}`}</Text>
  );

  return (
    <View style={styles.block}>
      <View style={styles.line}>
        {vip === 'expired' ? (
          <Image source={require('@assets/img/home/vip_expired_text.png')} style={styles.expired} />
        ) : null}
        <RNShimmerLabel
          setText={user.name}
          setStyle={JSON.stringify({ ...font, color: nameColor })}
          newNameColor={nameColor}
          setNameEffect={user.name_effect?.decor_type ?? ''}
          maxWidth={maxWidth}
          style={{ ...font, maxWidth, flexShrink: 1 }}
        />
        {threeLines ? null : badge}
      </View>
      {isTourist ? null : (
        <>
          <View style={styles.line}>
            <Text style={[detail, styles.level]}>{`LV.${user.game?.level ?? 0}`}</Text>
            {threeLines ? badge : id}
          </View>
          {threeLines ? <View style={styles.line}>{id}</View> : null}
        </>
      )}
    </View>
  );
}

/** The title of a user who is an anchor; `indent` is where the name begins, in design units. */
export function AnchorTag({ indent }: { indent: number }) {
  const tag = useAppSelector(({ userInfoReducer: { data } }) => (data?.is_anchor ? data.anchor_msg : ''));
  return <ZhuBoTags tag={tag} container={{ marginLeft: scaleSizeW(indent), marginTop: scaleSizeW(4) }} />;
}

const styles = StyleSheet.create({
  block: { flex: 1, marginLeft: scaleSizeW(22), justifyContent: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  expired: { width: scaleSizeW(44), height: scaleSizeW(22) },
  detail: { fontSize: DETAIL_SIZE, lineHeight: setSpText(32) },
  level: { fontWeight: '600' },
  id: { flexShrink: 1 },
});
