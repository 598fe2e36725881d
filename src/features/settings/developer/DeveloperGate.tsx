/*
 * Puts either its children or a password card on the page, depending on the isDeveloper selector.
 * A right password makes checkPassword change the store, the selector turns true, and the same
 * component renders its children without any navigation.
 */
import type { ReactNode } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { PillButton } from '@/ui/controls/PillButton';
import { useTexts } from '@/ui/hooks/useTexts';
import { Field } from '../parts/Field';
import { Card } from '../parts/SettingsPage';
import { checkPassword, isDeveloper } from './developerAccess';

/** Shows the tools inside it to developers, and a password field to everybody else. */
export function DeveloperGate({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const isUnlocked = useAppSelector(isDeveloper);
  const [texts, keep] = useTexts({ password: '' });
  // This return has to stay below the hooks: React needs the same hooks in each render, also in
  // the one that unlocks.
  if (isUnlocked) return children;

  const unlock = () => dispatch(checkPassword(texts.password));
  return (
    <Card padded>
      <Field
        secureTextEntry
        placeholder={tranlationText('输入操作密码')}
        onChangeText={keep('password')}
        onSubmitEditing={unlock}
      >
        <PillButton size="medium" text="确定" onPress={unlock} />
      </Field>
    </Card>
  );
}
