import type { TypedDocumentNode } from '@apollo/client';
import { withFragments } from './fragments';
import type { Operations } from './generated/types';
import { assignService, type Service } from './services';

type Before<Text, Mark extends string> = Text extends `${infer Head}${Mark}${string}` ? Head : Text;

/** The types that `npm run gen` found for the operation whose name the text begins with. */
export type Operation<Text, Name = Before<Before<Text, ' '>, '('>> = Name extends keyof Operations
  ? TypedDocumentNode<Operations[Name]['answer'], Operations[Name]['variables']>
  : TypedDocumentNode<unknown, never>;

export const pageOf = (page: string | number, limit: string | number) =>
  `{ type: "page", pageArgs: { page: ${page}, limit: ${limit} } }`;

function parseSignature(signature: string) {
  const declared: string[] = signature.match(/\$\w+: [\w[\]!]+/g) ?? [];
  const passed = declared.map((variable) => variable.replace(/\$(\w+):.*/, '$1: $$$1'));
  return { field: signature.replace(/\(.*/s, ''), declared, passed };
}

function print(kind: string, { field, declared, passed }: ReturnType<typeof parseSignature>, selection = '') {
  const list = (items: string[]) => (items.length > 0 ? `(${items.join(', ')})` : '');
  return `${kind} ${field}${list(declared)} { ${field}${list(passed)} ${selection && `{ ${selection} }`} }`;
}

/**
 * Nearly every operation is named after its one root field and hands it each variable under the same
 * name, so a signature and a selection say it all: `query('photo($uploadId: String!)', '_id url')`.
 */
function documentsOf(service: Service) {
  function define<Text>(text: string) {
    const document = withFragments(text);
    assignService(document, service);
    return document as Operation<Text>;
  }

  return {
    query: <Signature extends string>(signature: Signature, selection?: string) =>
      define<Signature>(print('query', parseSignature(signature), selection)),

    mutation: <Signature extends string>(signature: Signature, selection?: string) =>
      define<Signature>(print('mutation', parseSignature(signature), selection)),

    /** Adds the variables `page` and `limit`, which the root field takes as `argument`, and selects `paging`. */
    pagedQuery<Signature extends string>(
      signature: Signature,
      argument: 'paging' | 'input',
      selection: string,
    ) {
      const { field, declared, passed } = parseSignature(signature);
      const paged = {
        field,
        declared: [...declared, '$page: Int!', '$limit: Int!'],
        passed: [...passed, `${argument}: ${pageOf('$page', '$limit')}`],
      };
      return define<Signature>(print('query', paged, `paging { ...PagingData } ${selection}`));
    },

    /** A query of any other form, written out from its name on. */
    customQuery: <Text extends string>(text: Text) => define<Text>(`query ${text}`),
  };
}

export const main = documentsOf('api');
export const ai = documentsOf('api-ai');
export const auth = documentsOf('api-auth');
export const media = documentsOf('api-media');
export const store = documentsOf('api-store');
export const moderator = documentsOf('api-moderator');
