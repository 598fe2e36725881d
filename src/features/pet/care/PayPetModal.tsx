import { type Ref, useRef } from 'react';
import { Image, Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import type { TextFieldHandle } from '@/ui/controls/TextField';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { CountField } from '../parts/CountField';
import type { Count } from '../parts/countRules';
import { DialogCard, FieldDialog } from '../parts/dialogFrames';
import type { PetMoneyInfoFields } from '../state/petItems';
import type { FeedChoice, MoneyKind } from '../state/petOperations';

interface PayPetProps {
  activeCount: number;
  activeMaxCount: number;
  /** Owned food and meat, which are eaten before anything is paid. */
  petMoney: PetMoneyInfoFields;
  confirmFunc: (choice: FeedChoice) => void;
  cancelFunc: () => void;
}

const foods = {
  gold: { label: '宠物粮食', price: 200, unit: '金币', picture: require('@assets/img/pet/food.png') },
  dim: { label: '肉', price: 1, unit: '钻石', picture: require('@assets/img/pet/meat.png') },
};
const kinds: MoneyKind[] = ['gold', 'dim'];
const problems = { zero: '数值不可为0', over: '输入的数值超过可补充最大值', none: '体力不能为空' };

function complain(problem: keyof typeof problems): void {
  Keyboard.dismiss();
  onPress(() => toast(problems[problem]));
}

/** How much stamina to give, and what to pay with. */
export function PayPetModal({
  visible,
  isBusy,
  ...form
}: PayPetProps & { visible: boolean; isBusy?: boolean }) {
  const field = useRef<TextFieldHandle>(null);
  return (
    <FieldDialog visible={visible} isBusy={isBusy} firstField={field}>
      <FeedForm {...form} field={field} />
    </FieldDialog>
  );
}

function FeedForm({
  activeCount,
  activeMaxCount,
  petMoney,
  confirmFunc,
  cancelFunc,
  field,
}: PayPetProps & { field: Ref<TextFieldHandle> }) {
  const [number, setNumber] = useKeptState<Count>('count', 1);
  const [activePay, onChangeActivePay] = useKeptState<MoneyKind>('money', 'gold');
  const amount = number || 0;
  const owned = (kind: MoneyKind) => petMoney[kind] || 0;
  const { price, unit } = foods[activePay];

  const confirm = () => {
    if (!amount) return complain('none');
    Keyboard.dismiss();
    confirmFunc({ count: String(amount), wealth_type: activePay });
  };
  const cancel = () => {
    Keyboard.dismiss();
    cancelFunc();
  };

  return (
    <DialogCard width={630} style={styles.card}>
      <View style={styles.kinds}>
        {kinds.map((kind) => {
          const { label, picture } = foods[kind];
          const isChosen = kind === activePay;
          const left = owned(kind) - (isChosen ? amount : 0);
          return (
            <Pressable
              key={kind}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChangeActivePay(kind)}
              style={styles.kind}
            >
              <View style={[styles.circle, isChosen && styles.chosen]}>
                <Image source={picture} style={styles.picture} />
              </View>
              <Text style={textStyles.body}>{tranlationText(left > 0 ? `${label}(${left})` : label)}</Text>
              <Text style={textStyles.caption}>{tranlationText('(补充1体力)')}</Text>
            </Pressable>
          );
        })}
      </View>
      <View style={styles.priceRow}>
        <Text style={textStyles.body}>{tranlationText('价格:')}</Text>
        <Text numberOfLines={1} style={styles.price}>
          {amount ? tranlationText(`${Math.max(0, amount - owned(activePay)) * price}${unit}`) : ''}
        </Text>
        <CountField
          ref={field}
          count={number}
          limit={Math.max(0, activeMaxCount - activeCount)}
          unit="体力"
          onChange={setNumber}
          onProblem={complain}
        />
      </View>
      <DialogButtons onCancel={cancel} onConfirm={confirm} />
    </DialogCard>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: scaleSizeW(500), padding: scaleSizeW(40), justifyContent: 'space-between' },
  kinds: { flexDirection: 'row', marginBottom: scaleSizeW(24) },
  kind: { flex: 1, alignItems: 'center' },
  circle: {
    width: scaleSizeW(140),
    height: scaleSizeW(140),
    marginBottom: scaleSizeW(10),
    borderRadius: radii.round,
    borderWidth: 2,
    borderColor: 'transparent',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.main, backgroundColor: colors.placeholder },
  picture: { width: scaleSizeW(96), height: scaleSizeW(96) },
  priceRow: { flexDirection: 'row', alignItems: 'center' },
  price: {
    ...textStyles.body,
    flex: 1,
    marginRight: scaleSizeW(16),
    textAlign: 'right',
    fontWeight: '600',
    color: colors.deep,
  },
});
