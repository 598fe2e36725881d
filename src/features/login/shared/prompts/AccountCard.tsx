import type { Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { PillButton } from '@/ui/controls/PillButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

/** An account ID with the password that the service made for it. */
export interface MadeAccount {
  uid?: string | number;
  new_pw?: string;
}

interface AccountCardProps {
  ref?: Ref<View>;
  account?: MadeAccount | null;
  /** Asks for a screenshot instead, and offers to close. */
  saveFailed: boolean;
  onSave: () => void;
  onChangePassword: () => void;
  onClose: () => void;
}

const hints = [
  '登录时可选择"ID账号登录"',
  '修改密码前请务必保存系统生成的账号密码',
  '充值前请务必保存系统生成的账号密码',
];

export function AccountCard({ ref, account, saveFailed, ...on }: AccountCardProps) {
  const row = (label: string, value: unknown) => (
    <View style={styles.row}>
      <Text style={styles.label}>{tranlationText(`${label}：`)}</Text>
      <Text style={styles.value} selectable>
        {String(value ?? '')}
      </Text>
    </View>
  );
  return (
    // A view that only groups others would be left out on Android, and nothing captured.
    <View ref={ref} collapsable={false} style={styles.card}>
      <Image source={require('@assets/img/logo.png')} style={styles.logo} />
      <Text style={styles.title}>{tranlationText('请妥善保存账号密码')}</Text>
      <View style={styles.account}>
        {row('账号', account?.uid)}
        {row('密码', account?.new_pw)}
      </View>
      {hints.map((hint) => (
        <View key={hint} style={styles.hint}>
          <Text style={styles.hintIcon}>{iconGlyphs.info}</Text>
          <Text style={styles.hintText}>{tranlationText(hint)}</Text>
        </View>
      ))}
      <View style={styles.buttons}>
        <PillButton size="medium" text="保存到相册" onPress={on.onSave} style={styles.button} />
        <PillButton quiet size="medium" text="修改密码" onPress={on.onChangePassword} style={styles.button} />
      </View>
      {saveFailed ? (
        <>
          <Text style={styles.failure}>{tranlationText('账号图片保存失败，请尽快截图保存')}</Text>
          <GlyphButton
            glyph={iconGlyphs.close}
            label="关闭"
            size={24}
            color={colors.secondary}
            hitSlop={12}
            onPress={on.onClose}
            style={styles.close}
          />
        </>
      ) : null}
    </View>
  );
}

const BUTTON_HEIGHT = scaleSizeW(84);
const CLOSE_SIZE = scaleSizeW(56);

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(620),
    padding: scaleSizeW(44),
    borderRadius: scaleSizeW(36),
    backgroundColor: '#fff',
  },
  logo: {
    width: scaleSizeW(120),
    height: scaleSizeW(120),
    alignSelf: 'center',
    borderRadius: scaleSizeW(28),
  },
  title: {
    marginTop: scaleSizeW(24),
    fontSize: setSpText(34),
    fontWeight: '600',
    textAlign: 'center',
    color: colors.strong,
  },
  account: {
    marginVertical: scaleSizeW(28),
    padding: scaleSizeW(28),
    gap: scaleSizeW(16),
    borderRadius: scaleSizeW(20),
    backgroundColor: colors.soft,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: setSpText(28), color: colors.secondary },
  value: { flex: 1, fontSize: setSpText(34), fontWeight: '700', color: colors.deep },
  hint: { flexDirection: 'row', marginBottom: scaleSizeW(12) },
  hintIcon: {
    marginRight: scaleSizeW(10),
    fontFamily: 'iconfont',
    fontSize: setSpText(24),
    lineHeight: setSpText(34),
    color: colors.gold,
  },
  hintText: { flex: 1, fontSize: setSpText(24), lineHeight: setSpText(34), color: colors.secondary },
  buttons: { flexDirection: 'row', gap: scaleSizeW(24), marginTop: scaleSizeW(24) },
  button: { flex: 1, height: BUTTON_HEIGHT },
  failure: { marginTop: scaleSizeW(20), fontSize: setSpText(24), textAlign: 'center', color: colors.danger },
  close: {
    position: 'absolute',
    top: scaleSizeW(24),
    right: scaleSizeW(24),
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CLOSE_SIZE / 2,
    backgroundColor: colors.soft,
  },
});
