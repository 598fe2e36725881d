import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { storageKeys } from '@/constants/storageKeys';
import { languageCodes, localeRegion } from '@/core/language/localeRegion';
import { tranlationText } from '@/core/language/tranlation';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { applyJudgeSound } from '@/features/settings/state/roomPreferences';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, textStyles } from '@/ui/theme/theme';

declare global {
  interface RouteParams {
    JudgeSound: undefined;
  }
}

const voices = [
  { key: 'classic', label: '经典法官音效' },
  { key: 'male', label: '法官阿辰音效（男声）' },
  { key: 'female', label: '法官小月音效（女声）' },
  { key: 'cantonese', label: '法官音效（粤语）' },
];

/** The voice in which the judge speaks to this player. */
export default function JudgeSound() {
  const dispatch = useAppDispatch();
  const judgeSound = useAppSelector((state) => state.configReducer.judgeSound);
  const belongsTo = localeRegion() === languageCodes.LANGUAGE_ZH ? '于' : '於';

  const choose = (key: string) => {
    dispatch(applyJudgeSound(key));
    DB.put(storageKeys.JUDGE_SOUND, key).catch(() => {});
  };

  return (
    <View style={styles.page}>
      <PageHeader title={tranlationText('法官音效')} />
      <View style={styles.content}>
        <Text style={textStyles.title}>{tranlationText('请设置你的法官音效')}</Text>
        <Text style={textStyles.note}>
          {tranlationText(`(音效设置属${belongsTo}个人设置，每位玩家只会听到自己选择的音效)`)}
        </Text>
        <View style={styles.card}>
          {voices.map(({ key, label }) => (
            <TouchableOpacity
              key={key}
              accessibilityRole="radio"
              aria-checked={key === judgeSound}
              onPress={() => choose(key)}
              style={styles.row}
            >
              <View style={styles.mark}>
                <Text style={styles.circle}>{iconGlyphs.notChosen}</Text>
                {key === judgeSound ? <Text style={styles.check}>{iconGlyphs.check}</Text> : null}
              </View>
              <Text style={[styles.label, key === judgeSound && styles.chosen]}>{tranlationText(label)}</Text>
            </TouchableOpacity>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  content: { padding: scaleSizeW(30), paddingTop: scaleSizeW(44), gap: scaleSizeW(10) },
  card: { ...card, marginTop: scaleSizeW(24), paddingVertical: scaleSizeW(10) },
  row: { height: scaleSizeW(108), flexDirection: 'row', alignItems: 'center' },
  mark: { width: scaleSizeW(100), alignItems: 'center', justifyContent: 'center' },
  circle: { fontFamily: 'iconfont', fontSize: setSpText(46), color: colors.quiet },
  check: { position: 'absolute', fontFamily: 'iconfont', fontSize: setSpText(30), color: colors.danger },
  label: { fontSize: setSpText(30), color: colors.quiet },
  chosen: { fontWeight: '500', color: colors.text },
});
