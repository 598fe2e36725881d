import { memo } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import type { AIAvatorConfig } from '../../state/AiAvator';
import { avatarLook, coupleLook } from '../looks';
import { Thumbnail } from '../parts/Thumbnail';
import { ProgressButton } from './galleryParts';

export const hasPartner = (state: RootState): boolean =>
  Boolean(state.userInfoReducer.data?.couple?.has_couple);

const ownPicture = (state: RootState) => state.userInfoReducer.data?.image;

const partnerPicture = (state: RootState): string | undefined =>
  hasPartner(state) ? state.userInfoReducer.data?.couple?.image : undefined;

export const AvatarCard = memo(() => {
  const config = useAppSelector(avatarLook.kind.configOf);
  return (
    <View style={[styles.card, styles.row]}>
      <Thumbnail address={useAppSelector(ownPicture)} size={200} />
      <View style={styles.beside}>
        <Allowance config={config} />
        <Prices config={config} />
      </View>
      <View style={styles.corner}>
        <ProgressButton look={avatarLook} />
      </View>
    </View>
  );
});

export const CoupleCard = memo(() => {
  const config = useAppSelector(coupleLook.kind.configOf);
  const noPartner = require('@assets/img/avatar/no_partner.png');
  return (
    <View style={styles.card}>
      <View style={[styles.row, styles.couple]}>
        <Thumbnail address={useAppSelector(ownPicture)} size={160} round />
        <View style={styles.bond}>
          <Image source={require('@assets/img/avatar/heart.png')} style={styles.heart} />
          <ProgressButton look={coupleLook} />
        </View>
        <Thumbnail address={useAppSelector(partnerPicture)} fallback={noPartner} size={160} round />
      </View>
      <View style={styles.row}>
        <View style={styles.lines}>
          <Allowance config={config} />
        </View>
        <Prices config={config} />
      </View>
    </View>
  );
});

function Allowance({ config }: { config: AIAvatorConfig }) {
  return (
    <View>
      <Text style={styles.uses}>
        {tranlationText(`免费使用次数：${config.monthly_free_remaining ?? 0}次`)}
      </Text>
      <Text style={styles.offer}>
        {tranlationText(`成为VIP每月可免费使用${config.monthly_vip_free_count ?? 0}次`)}
      </Text>
    </View>
  );
}

function Prices({ config }: { config: AIAvatorConfig }) {
  return (
    <View style={[styles.row, styles.prices]}>
      <Price diamonds={config.cost_if_not_free ?? 0} label="钻石原价" />
      {config.has_free ? (
        <>
          <Image source={require('@assets/img/avatar/free_use.png')} style={styles.marker} />
          <Price diamonds={0} label="会员福利" />
        </>
      ) : null}
    </View>
  );
}

function Price({ diamonds, label }: { diamonds: number; label: string }) {
  return (
    <View style={styles.price}>
      <View style={styles.row}>
        <Image source={require('@assets/img/zuanshi.png')} style={styles.diamond} />
        <Text style={styles.figure}>{diamonds}</Text>
      </View>
      <Text style={styles.label}>{tranlationText(label)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...card, margin: scaleSizeW(25), marginTop: scaleSizeW(12), padding: scaleSizeW(24) },
  row: { flexDirection: 'row', alignItems: 'center' },
  beside: { flex: 1, marginLeft: scaleSizeW(24), gap: scaleSizeW(20), alignItems: 'flex-start' },
  corner: { position: 'absolute', top: scaleSizeW(16), right: scaleSizeW(16) },
  couple: { justifyContent: 'center', gap: scaleSizeW(20), marginBottom: scaleSizeW(20) },
  bond: { alignItems: 'center' },
  heart: { width: scaleSizeW(220), height: scaleSizeW(130), marginBottom: scaleSizeW(-10) },
  lines: { flex: 1 },
  uses: { ...textStyles.body, fontWeight: '600', color: colors.strong },
  offer: { ...textStyles.note, marginTop: scaleSizeW(6), color: colors.secondary },
  prices: {
    gap: scaleSizeW(12),
    paddingHorizontal: scaleSizeW(22),
    paddingVertical: scaleSizeW(12),
    borderRadius: radii.medium,
    backgroundColor: colors.soft,
  },
  price: { alignItems: 'center' },
  diamond: { width: scaleSizeW(32), height: scaleSizeW(32), marginRight: scaleSizeW(6) },
  figure: { ...textStyles.name, fontWeight: '700', color: colors.deep },
  label: { ...textStyles.caption, color: colors.secondary },
  marker: { width: scaleSizeW(64), height: scaleSizeW(64) },
});
