/*
 * Holds the two dialogs of the palette page, the question before a save and the rules of use,
 * along with the card count that the page shows as well. Both dialogs share PaletteCard for the
 * picture and title. Neither decides when it is open: the parent sets visible and changes it when
 * the callbacks report a press.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { TcModal } from '@/ui/dialog/TcModal';
import { card, colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';
import { BigButton, ButtonRow } from '../BigButton';

/** A number of palette cards. */
export function Cards({ text, color = colors.deep }: { text: string | number; color?: string }) {
  return (
    <View style={styles.cards}>
      <Image source={require('@assets/img/avatar/palette_card.png')} style={styles.cardPicture} />
      <Text style={[styles.count, { color }]}>{text}</Text>
    </View>
  );
}

/**
 * Translates the title itself, so callers pass the untranslated text.
 */
function PaletteCard({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.card}>
      <Image source={require('@assets/img/avatar/palette_dialog.png')} style={styles.head} />
      <Text style={styles.title}>{tranlationText(title)}</Text>
      {children}
    </View>
  );
}

interface SaveAvatarPaletteModalProps {
  visible?: boolean;
  title?: string;
  /**
   * Number of cards the save costs; 2 is shown as -2, and 0 leaves the price out.
   */
  colorCostNum: number;
  confirmFunc: () => void;
  cancelFunc?: () => void;
}

export function SaveAvatarPaletteModal(props: SaveAvatarPaletteModalProps) {
  const { visible, title = '', colorCostNum, confirmFunc, cancelFunc } = props;
  // Confirming also closes the dialog, through the same callback as the cancel button. confirmFunc
  // is not awaited, so the dialog goes before a server has answered, and cancelFunc must do no
  // more than close: undoing the edit there would also hit a confirmed save.
  const confirm = () => {
    confirmFunc();
    cancelFunc?.();
  };
  // TcModal gets no onClose here, unlike in the rules dialog; the callbacks hang on the two
  // buttons alone.
  return (
    <TcModal visible={visible} maskStyle={dimmingMask}>
      <PaletteCard title={title}>
        <ButtonRow>
          <BigButton text="取消" quiet onPress={() => cancelFunc?.()} />
          <BigButton text="保存并替换" onPress={confirm} />
        </ButtonRow>
        {colorCostNum > 0 ? (
          <View style={styles.cost}>
            <Cards text={`-${colorCostNum}`} />
          </View>
        ) : null}
      </PaletteCard>
    </TcModal>
  );
}

/**
 * The line breaks inside the strings are part of the text handed to tranlationText. Each note is
 * also its own React key, so no two may be equal.
 */
const notes = [
  '已经激活的装扮可以使用调色盘进行调色。（目前\n仅部分头像框可进行调色，后续会陆续开放，敬\n请期待）。',
  '不同装扮调色需要的调色盘数量不一致，具体数量\n在调色页面查看。',
  '装扮到期，调色效果同时失效。',
  '未使用的调色盘不会过期。',
];

export function AvatarPaletteInfoModal({ visible, onClose }: { visible: boolean; onClose: () => void }) {
  return (
    <TcModal visible={visible} onClose={onClose} maskStyle={dimmingMask}>
      <PaletteCard title="调色盘使用说明">
        {notes.map((note) => (
          <View key={note} style={styles.note}>
            <View style={styles.dot} />
            <Text style={styles.noteText}>{tranlationText(note)}</Text>
          </View>
        ))}
      </PaletteCard>
    </TcModal>
  );
}

/**
 * The price takes the right half of the card, below the row of buttons.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6), marginHorizontal: scaleSizeW(10) },
  cardPicture: { width: scaleSizeW(40), height: scaleSizeW(40) },
  count: { ...textStyles.body, fontWeight: '600' },
  card: { ...card, width: scaleSizeW(640), paddingBottom: scaleSizeW(24), overflow: 'hidden' },
  head: { width: scaleSizeW(640), height: scaleSizeW(200) },
  title: { ...textStyles.title, marginBottom: scaleSizeW(20), textAlign: 'center' },
  cost: { width: '50%', alignSelf: 'flex-end', alignItems: 'center', paddingRight: scaleSizeW(28) },
  note: { flexDirection: 'row', paddingLeft: scaleSizeW(40), marginBottom: scaleSizeW(16) },
  dot: {
    width: scaleSizeW(10),
    height: scaleSizeW(10),
    marginTop: scaleSizeW(13),
    marginRight: scaleSizeW(14),
    borderRadius: radii.round,
    backgroundColor: colors.main,
  },
  noteText: { ...textStyles.note, flex: 1, color: colors.text },
});
