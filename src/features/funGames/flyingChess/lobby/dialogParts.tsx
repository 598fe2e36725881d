/*
 * Supplies the frame and the choice rows from which the flying chess dialogs are built. The panel
 * puts a title above its children and a cancel and a confirm button below them; a row draws a
 * radio group and reports the value that was pressed. Neither keeps state: the form around them
 * owns the chosen value and passes it back in.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred, colors, radii } from '@/ui/theme/theme';
import { bold, inRow, lettering } from '../../parts/looks';
import { PictureButton, Plate } from '../../parts/pictures';

/**
 * The value serves as React key and as the mark of the chosen entry, so it must be unique within a
 * row. What it means is up to the form.
 */
export interface Choice {
  label: string;
  value: number;
}

/**
 * Here the value is the number of players itself, and the forms send it on as `active_count`.
 */
export const playerChoices: readonly Choice[] = [
  { label: '两人局', value: 2 },
  { label: '四人局', value: 4 },
];

const chosenFace = ['#6FB6FF', '#5076FF'];
const plainFace = ['#EEF3FF'];

/**
 * The keyboard goes down before the action runs, so it is already dismissed when a confirmation
 * closes the dialog or shows a toast. The result is a handler, so nothing happens while rendering.
 */
const withoutKeyboard = (action: () => void) => () => {
  Keyboard.dismiss();
  action();
};

/**
 * `onConfirm` runs on each press of the button. Checking the input and hiding the dialog are the
 * caller's part, as the panel does neither.
 */
interface ChessPanelProps {
  title: string;
  onCancel: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

export function ChessPanel({ title, onCancel, onConfirm, children }: ChessPanelProps) {
  return (
    <View style={styles.panel}>
      <Plate picture={require('@assets/img/fun_games/chess/dialog_head.png')} style={styles.head}>
        <Text style={styles.title}>{tranlationText(title)}</Text>
      </Plate>
      <View style={styles.body}>{children}</View>
      <View style={styles.buttons}>
        <PictureButton
          picture={require('@assets/img/fun_games/chess/button_blue.png')}
          onPress={withoutKeyboard(onCancel)}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{tranlationText('取  消')}</Text>
        </PictureButton>
        <PictureButton
          picture={require('@assets/img/fun_games/chess/button_orange.png')}
          onPress={withoutKeyboard(onConfirm)}
          style={styles.button}
        >
          <Text style={styles.buttonText}>{tranlationText('确  定')}</Text>
        </PictureButton>
      </View>
    </View>
  );
}

interface ChoiceRowProps {
  title: string;
  choices: readonly Choice[];
  chosen: number;
  onChoose: (value: number) => void;
}

/**
 * The row shows what `chosen` says, so a press changes nothing until the owner passes the new
 * value in. A `chosen` that matches no entry leaves the whole row plain, and pressing the ticked
 * entry reports it again.
 */
export function ChoiceRow({ title, choices, chosen, onChoose }: ChoiceRowProps) {
  return (
    <>
      <Text style={sectionLabel}>{tranlationText(title)}</Text>
      <View accessibilityRole="radiogroup" style={styles.choices}>
        {choices.map(({ label, value }) => (
          <TouchableOpacity
            key={value}
            accessibilityRole="radio"
            aria-checked={value === chosen}
            onPress={withoutKeyboard(() => onChoose(value))}
            style={styles.choice}
          >
            <GradientView
              colorsArray={value === chosen ? chosenFace : plainFace}
              gradientDirection="column"
              style={styles.face}
            >
              <Text style={bold(28, value === chosen ? colors.onMain : colors.secondary)}>
                {tranlationText(label)}
              </Text>
            </GradientView>
          </TouchableOpacity>
        ))}
      </View>
    </>
  );
}

/**
 * Stands below the row that uses it, which works because the row reads it only when it is drawn,
 * after the module has loaded. It is exported so that the password row of the create dialog gets
 * the same label.
 */
export const sectionLabel = bold(28, '#2B3F8F');

/**
 * `overflow` clips the head picture to the panel's rounded corners. Inside the padding 620 - 2 ×
 * 40 = 540 remain for a row of choices, shared equally through `flex`: two faces get (540 - 18) /
 * 2 = 261 each, three get (540 - 36) / 3 = 168. A longer label or a fourth choice has to fit into
 * that.
 */
const styles = StyleSheet.create({
  panel: {
    width: scaleSizeW(620),
    overflow: 'hidden',
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  head: { ...sized(620, 120), ...centred },
  title: lettering(42, '#2447C9'),
  body: { padding: scaleSizeW(40), paddingBottom: scaleSizeW(10) },
  choices: { ...inRow, marginTop: scaleSizeW(16), marginBottom: scaleSizeW(28), gap: scaleSizeW(18) },
  choice: { flex: 1 },
  face: { ...centred, height: scaleSizeW(76), borderRadius: radii.medium },
  buttons: {
    ...inRow,
    ...centred,
    marginTop: scaleSizeW(16),
    marginBottom: scaleSizeW(40),
    gap: scaleSizeW(40),
  },
  button: { ...sized(240, 84), ...centred },
  buttonText: bold(32),
});
