import { push } from '@/actions/navigation';
import { momentListType, type Subject } from '@/square/state/records';

/** Opens the posts of a topic. */
export function openSubject(subject: Subject): void {
  push('MomentCommonList', { title: subject.name ?? '', momentType: momentListType.subject, subject });
}
