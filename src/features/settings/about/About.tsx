import { useReducer } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { watchShake } from '@/core/platform/shake';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, textStyles } from '@/ui/theme/theme';
import { isDeveloper } from '../developer/developerAccess';
import { Card, CardList, CardRow, SettingsPage } from '../parts/SettingsPage';
import { sendCommand } from '../parts/sendCommand';
import { afterTap, isRevealed, untouched } from './hiddenSequence';

declare global {
  interface RouteParams {
    About: undefined;
  }
}

const FIRST_YEAR = 2017;

const contactRows = [
  ['email', '官方邮箱'],
  ['facebook', '官方Facebook Page'],
  ['line', '官方Line'],
] as const;

function uploadLogs(): void {
  sendCommand('UPLOAD_USER_LOGS');
  toast('日志上报');
}

export default function About() {
  const version = useAppSelector(({ props }) => props.get('version') ?? '');
  const bundle = useAppSelector(({ app }) => app.update?.currentVersion);
  const isUnlocked = useAppSelector(isDeveloper);
  const [sequence, tap] = useReducer(afterTap, untouched);
  useWhileVisible(() => watchShake(uploadLogs));

  return (
    <SettingsPage
      title={tranlationText('关于我们')}
      rightIcon={iconGlyphs.repair}
      onPressRight={() => sendCommand('OPEN_REPAIR_TOOL')}
    >
      <CardList>
        <View style={styles.top}>
          <Pressable
            accessibilityLabel={tranlationText('应用图标')}
            onPress={() => tap('icon')}
            onLongPress={uploadLogs}
          >
            <Image source={require('@assets/img/logo.png')} style={styles.icon} />
          </Pressable>
          <Text style={styles.version}>
            {`${version && tranlationText('版本') + version}${bundle ? `(stf ${bundle})` : ''}`}
          </Text>
        </View>
        <Card>
          {contactRows.map(([target, title]) => (
            <CardRow
              key={target}
              leftIcon=""
              rightIcon=""
              title={tranlationText(title)}
              titleRightStyle={1}
              titleRight={settings.contacts[target]}
              rightTitleStyle={styles.value}
              onPress={() => tap(target)}
            />
          ))}
        </Card>
        {isUnlocked || isRevealed(sequence) ? (
          <Card>
            <CardRow leftIcon="" title={tranlationText('开发者模式')} onPress={() => push('Developer')} />
          </Card>
        ) : null}
        <View style={styles.foot}>
          <Pressable accessibilityRole="link" hitSlop={12} onPress={() => push('UserAgreement')}>
            <Text style={styles.link}>{tranlationText('《用户协议》')}</Text>
          </Pressable>
          <Text style={textStyles.note}>
            {`${settings.companyName} © ${Math.max(new Date().getFullYear(), FIRST_YEAR)}`}
          </Text>
        </View>
      </CardList>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    gap: scaleSizeW(24),
    paddingTop: scaleSizeW(80),
    paddingBottom: scaleSizeW(50),
  },
  icon: { width: 80, height: 80, borderRadius: 10 },
  version: { ...textStyles.body, color: colors.secondary },
  // Into the place of the arrow that these rows lack.
  value: { marginRight: scaleSizeW(-40) },
  foot: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSizeW(12),
    padding: scaleSizeW(24),
  },
  link: { ...textStyles.body, color: colors.deep },
});
