/*
 * Shows the chosen audience in a row and opens a sheet to change it. The choice belongs to the
 * parent, which passes audience in and receives the new one through onChange; only the sheet's
 * visibility is kept here.
 */
import { useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { LineItem } from '@/ui/list/LineItem';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';

/**
 * The order matters: it is the order of the sheet's rows, and the first entry is the fallback of
 * audienceOf.
 */
const audiences = [
  { label: '全部', showed_to: 2 },
  { label: '自己', showed_to: 5 },
  { label: '好友', showed_to: 3 },
];

export type Audience = (typeof audiences)[number];

/**
 * 5 gives 自己; undefined or an unlisted number such as 4 gives 全部.
 */
export const audienceOf = (showedTo?: number): Audience =>
  audiences.find(({ showed_to }) => showed_to === showedTo) ?? audiences[0];

export function VisibilityRow({
  audience,
  onChange,
}: {
  audience: Audience;
  onChange: (next: Audience) => void;
}) {
  const [isSheetShown, setSheetShown] = useState(false);
  return (
    <>
      <LineItem
        leftIcon={iconGlyphs.visibility}
        leftIconColor={colors.main}
        title={tranlationText('谁可以看')}
        titleRightStyle={1}
        titleRight={tranlationText(audience.label)}
        onPress={() => setSheetShown(true)}
      />
      <OptionModalView
        visible={isSheetShown}
        title={tranlationText('请选择对谁可见')}
        optionArray={audiences.map(({ label }) => tranlationText(label))}
        selectItemFunc={(row) => {
          // Rows are counted from 1, so row 2 picks audiences[1].
          onChange(audiences[row - 1]);
          setSheetShown(false);
        }}
        onClose={() => setSheetShown(false)}
      />
    </>
  );
}
