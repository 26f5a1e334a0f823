import type { ReportArgs } from '../../generated/schema';

/** What a member told the moderators. `contentId` is kept as it was sent, also when it names nothing. */
export type Report = ReportArgs & { byUserId: string; created: Date };
