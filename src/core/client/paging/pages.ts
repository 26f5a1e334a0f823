import type { OperationVariables } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, type FieldNode, visit } from 'graphql';

/** The names under which a page holds its items. */
const LISTS = ['nodes', 'reels'];

type Paging = { hasNextPage?: boolean | null; nextPage?: number | null };
type Items<Item> = readonly (Item | null)[] | null;
type Page<Item> = { nodes?: Items<Item>; reels?: Items<Item>; paging?: Paging | null };

/** The object that holds the items, however deep it lies in an answer. */
export type PageIn<Data> = Data extends { nodes: unknown } | { reels: unknown }
  ? Data
  : Data extends object
    ? { [Key in keyof Data]-?: PageIn<Data[Key]> }[keyof Data]
    : never;

export type ItemIn<Data> = ItemOf<PageIn<Data>>;
type ItemOf<Held> = Held extends Page<infer Item extends object> ? Item : never;

export function pageIn<Data>(answer: unknown): (PageIn<Data> & Page<ItemIn<Data>>) | undefined;
export function pageIn(answer: unknown): object | undefined {
  if (typeof answer !== 'object' || answer === null) return undefined;
  if (LISTS.some((name) => name in answer)) return answer;
  return Object.values(answer).map(pageIn).find(Boolean);
}

export const itemsOf = <Item>(page: Page<Item> | undefined) =>
  (page?.nodes ?? page?.reels ?? []).filter((item) => item !== null);

/** The variables that ask for a page, in whichever shape the document declares. */
export function pageVariables(query: DocumentNode, page: number, limit: number): OperationVariables {
  const shapes = { page, limit, paging: { type: 'page', pageArgs: { page, limit } } };
  const declared = getMainDefinition(query).variableDefinitions ?? [];
  return Object.fromEntries(
    Object.entries(shapes).filter(([name]) => declared.some(({ variable }) => variable.name.value === name)),
  );
}

const itemQueries = new WeakMap<DocumentNode, DocumentNode>();

/** What the document selects of each item, as a query that the cache can answer for one record. */
export function itemQueryOf(query: DocumentNode) {
  const itemQuery = itemQueries.get(query) ?? narrowToItem(query);
  itemQueries.set(query, itemQuery);
  return itemQuery;
}

function narrowToItem(query: DocumentNode) {
  let list: FieldNode | undefined;
  return visit(query, {
    Field(field) {
      if (LISTS.includes(field.name.value)) list ??= field;
    },
    OperationDefinition: { leave: (operation) => ({ ...operation, selectionSet: list?.selectionSet }) },
  });
}
