import { GroupDialog } from './GroupDialog';

type Props = { post?: { _id: string } };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PostOptionsModal: Props;
  }
}

/** A post has no options. */
export function PostOptionsModal({ post }: Props) {
  return post ? <GroupDialog title="Post options" /> : null;
}
