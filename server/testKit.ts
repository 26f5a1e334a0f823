import assert from 'node:assert/strict';
import { after, before, beforeEach } from 'node:test';
import type { TypedDocumentNode } from '@apollo/client';
import { type DocumentNode, print } from 'graphql';
import { serviceOf } from '../src/api/services';
import { type StandIn, startStandIn } from './standIn';
import { memberNamed } from './world/members';

type Body<Data> = { data?: Data | null; errors?: { message: string }[] };

/** One server for the calling test file, reset before each test, and ways to ask it over HTTP. */
export function serverForTests() {
  let server: StandIn;
  before(async () => (server = await startStandIn({ port: 0 })));
  beforeEach(() => server.reset());
  after(() => server.close());

  function client(token = '') {
    const post = (document: DocumentNode, variables?: unknown, service: string = serviceOf(document)) =>
      fetch(`${server.url}/${service}`, {
        method: 'POST',
        headers: { authorization: token && `Bearer ${token}` },
        body: JSON.stringify({ query: print(document), variables }),
      });

    return {
      post,
      /** The data of an answer. Its first error, or an HTTP error status, is thrown. */
      async ask<Data, Variables>(
        document: TypedDocumentNode<Data, Variables>,
        variables?: NoInfer<Variables>,
      ) {
        const response = await post(document, variables);
        if (!response.ok) throw new Error(`HTTP ${response.status}`);
        const { data, errors }: Body<Data> = await response.json();
        if (errors) throw new Error(errors[0]?.message);
        assert.ok(data);
        return data;
      },
    };
  }

  return {
    client,
    as: (username: string) => client(server.control.signIn(username)),
    member: (username: string) => memberNamed(server.world, username),
    get url() {
      return server.url;
    },
    get world() {
      return server.world;
    },
    get control() {
      return server.control;
    },
  };
}
