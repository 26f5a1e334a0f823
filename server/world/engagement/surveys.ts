import type * as Schema from '../../generated/schema';

export type Survey = Schema.Survey & { submittedByIds: string[] };
