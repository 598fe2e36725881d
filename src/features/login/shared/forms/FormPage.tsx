import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_HEIGHT } from '@/core/utils/sizes';
import { FormScrollView } from '@/ui/page/KeyboardRoom';
import { AccountPage } from './AccountPage';

interface FormPageProps {
  /** Already translated. */
  title: string;
  onBack?: () => void;
  /** The form's rows. */
  children: ReactNode;
  /** Stands at the lower edge, and moves out of the way of a keyboard. */
  footer?: ReactNode;
  /** Dialogs and overlays, above everything. */
  overlays?: ReactNode;
}

/** The page of every account form: it scrolls above the keyboard, which a tap beside the fields closes. */
export function FormPage({ title, onBack, children, footer, overlays }: FormPageProps) {
  return (
    <AccountPage title={title} onBack={onBack} overlays={overlays}>
      <FormScrollView
        parentTop={NAV_HEIGHT}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <View style={styles.form}>{children}</View>
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </FormScrollView>
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  form: { flexGrow: 1, paddingTop: scaleSizeW(50) },
  footer: { paddingTop: scaleSizeW(40), paddingBottom: scaleSizeW(70) + BOTTOM_PADDING },
});
