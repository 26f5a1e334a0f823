import type { OperationVariables, TypedDocumentNode } from '@apollo/client';
import { USER } from '@/api/main/members';
import { createClient } from '@/core/client/createClient';
import type { Dialogs } from '@/core/navigation/dialogs';
import type { Routes } from '@/core/navigation/routes';

/** What stands in the address beside the view's name: `&username=jonas`. */
export type Texts = Partial<Record<string, string>>;

export type Views = Routes & Dialogs;
export type Sample<Params> = Params | ((tools: SampleTools) => Promise<Params>);

/** A feature's share of the table: for a view's name its parameters, or a function that fetches them. */
export type Samples = { [Name in keyof Views]?: Sample<NonNullable<Views[Name]>> };

export const ignore = () => {};

/** For a record without which the sample makes no sense. */
export function needed<Value>(value: Value | null | undefined, what: string) {
  if (value === null || value === undefined) throw new Error(`The server has no ${what} for this sample.`);
  return value;
}

export function sampleTools(texts: Texts) {
  // Not the app's client: a view must not find in the cache what only its sample has asked for.
  const client = createClient();

  async function ask<Answer, Variables extends OperationVariables>(
    query: TypedDocumentNode<Answer, Variables>,
    variables: NoInfer<Variables>,
  ) {
    return needed((await client.query({ query, variables })).data, 'answer');
  }

  async function change<Answer, Variables extends OperationVariables>(
    mutation: TypedDocumentNode<Answer, Variables>,
    variables: NoInfer<Variables>,
  ) {
    return needed((await client.mutate<Answer, OperationVariables>({ mutation, variables })).data, 'answer');
  }

  /** The member whom the address names, else Maya's match. */
  async function member(username = texts.username ?? 'jonas') {
    return needed((await ask(USER, { username })).user, `member "${username}"`);
  }

  return { texts, ask, change, member };
}

export type SampleTools = ReturnType<typeof sampleTools>;
