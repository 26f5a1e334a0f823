import { OtherPicture, OwnPicture } from './browser/pictures.web';
import { startVisit } from './browser/visit.web';
import type { JoinCall } from './call.types';

/** Picture and sound go from browser to browser; the stand-in server only admits them and passes their letters. */
export const joinCall: JoinCall = (terms, member, standInOrigin) => {
  const visit = startVisit(terms, member.id, standInOrigin);
  return {
    state: visit.state,
    toggle: visit.toggle,
    leave: async () => visit.leave(),
    renderOwn: () => <OwnPicture visit={visit} />,
    renderOther: () => <OtherPicture visit={visit} />,
  };
};
