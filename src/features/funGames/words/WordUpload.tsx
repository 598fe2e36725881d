import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { TextField } from '@/ui/controls/TextField';
import { useMount } from '@/ui/hooks/useMount';
import { MeSeparator } from '@/ui/list/MeSeparator';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { card, colors, radii } from '@/ui/theme/theme';
import { bold, spread, typed } from '../parts/looks';
import { apiWordUpload } from '../state/wordActions';
import { AccentButton, SuccessModal, WordTypesModal } from './wordDialogs';
import { wordModeOf, wordModes } from './wordModes';

declare global {
  interface RouteParams {
    /** "WORDS_UNDERCOVER" when left out; any other type is draw-and-guess. */
    WordUpload: { type?: string } | undefined;
  }
}

/** The form on which a player proposes words for one of the two word games. */
export default function WordUpload({ route }: ScreenProps<'WordUpload'>) {
  const { dispatch, getState } = useAppStore();
  const mode = wordModeOf(route.params?.type);
  const categories = useAppSelector(({ words }) => words[mode.list]);
  const category = useAppSelector(({ words }) => words[mode.choice]);
  const [typesDialog, setTypesDialog] = useState<'open' | 'closing' | 'gone'>('gone');
  const [isSubmitted, setSubmitted] = useState(false);
  const typedWords = useRef<string[]>([]);
  /** Counts the proposals made: each gets fresh fields. */
  const [proposal, setProposal] = useState(0);

  useMount(() => () => {
    for (const { choice, choose } of wordModes) {
      const classId = getState().words[choice]._id;
      if (classId) dispatch(choose({ classId, resetCheck: true }));
    }
  });

  const closeTypes = () => setTypesDialog((now) => (now === 'open' ? 'closing' : now));
  const checkWordType = (classId: string) => {
    closeTypes();
    dispatch(mode.choose({ classId }));
  };
  const onSubmitted = () => {
    typedWords.current = [];
    setProposal((count) => count + 1);
    setSubmitted(true);
  };
  const submit = () => {
    const words = mode.fields.map((_field, index) => typedWords.current[index] ?? '');
    const flaw = category._id ? mode.validate(words) : '请选择词汇分类';
    if (flaw) return toast(flaw);
    const uid = getState().userInfoReducer.data?.uid;
    dispatch(
      apiWordUpload({ ...mode.bodyOf(words), classId: category._id, uid, type: mode.type }, onSubmitted),
    );
  };

  return (
    <KeyboardRoom style={styles.page}>
      <PageHeader title={tranlationText(mode.title)} />
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled">
        <Image source={mode.picture} style={styles.picture} />
        <View style={styles.form}>
          <TouchableOpacity
            accessibilityRole="button"
            onPress={() => onPress(() => setTypesDialog('open'))}
            style={styles.categoryRow}
          >
            <Text style={styles.label}>{tranlationText('词汇分类')}</Text>
            <Text numberOfLines={1} style={styles.category}>
              {`${tranlationText(category._id ? category.title : '选择词库类型')} `}
              <Text style={styles.arrow}>{iconGlyphs.arrow}</Text>
            </Text>
          </TouchableOpacity>
          <MeSeparator separatorStyle={styles.separator} />
          {mode.fields.map(({ label, placeholder }, index) => (
            <View key={`${proposal}${label}`} style={styles.field}>
              <Text style={styles.label}>{tranlationText(label)}</Text>
              <TextField
                accessibilityLabel={tranlationText(label)}
                placeholder={tranlationText(placeholder)}
                placeholderTextColor={colors.quiet}
                underlineColorAndroid="transparent"
                onChangeText={(text) => {
                  typedWords.current[index] = text;
                }}
                style={styles.input}
              />
            </View>
          ))}
          <AccentButton text="提 交" accent={mode.accent} onPress={() => onPress(submit)} />
        </View>
      </ScrollView>
      <WordTypesModal
        visible={typesDialog === 'open'}
        accent={mode.accent}
        wordTypes={categories}
        confirmFunc={checkWordType}
        onClose={closeTypes}
        onAnimationEnd={(shown) => {
          if (!shown) setTypesDialog((now) => (now === 'closing' ? 'gone' : now));
        }}
      />
      {/* A slow answer may find the other dialog up, and iOS shows nothing new over a closing one. */}
      <SuccessModal
        visible={isSubmitted && typesDialog === 'gone'}
        accent={mode.accent}
        confirmFunc={() => setSubmitted(false)}
      />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  picture: { ...sized(750, 420), position: 'absolute' },
  form: {
    ...card,
    margin: scaleSizeW(30),
    marginTop: scaleSizeW(310),
    padding: scaleSizeW(36),
    paddingTop: 0,
  },
  categoryRow: { ...spread, height: scaleSizeW(108), gap: scaleSizeW(24) },
  label: bold(30, colors.strong),
  category: { ...typed(28, colors.secondary), flexShrink: 1 },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(24) },
  separator: { width: '100%', height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  field: { marginTop: scaleSizeW(28), gap: scaleSizeW(14) },
  input: {
    height: scaleSizeW(84),
    paddingVertical: 0,
    paddingHorizontal: scaleSizeW(24),
    borderRadius: radii.medium,
    fontSize: setSpText(28),
    color: colors.strong,
    backgroundColor: colors.page,
  },
});
