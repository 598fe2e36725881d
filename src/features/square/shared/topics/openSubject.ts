import { push } from '@/core/routing/navigation';
import { momentListType, type Subject } from '@/features/square/state/records';

/** Opens the posts of a topic, known by its record or only by its name. */
export function openSubject(subject: Subject | string): void {
  const title = typeof subject === 'string' ? subject : (subject.name ?? '');
  push('MomentCommonList', { title, momentType: momentListType.subject, subject });
}
