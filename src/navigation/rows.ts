import type { ComponentType } from 'react';
import { onDemand } from '@/core/navigation/onDemand';
import { LateView } from '@/ui/feedback/LateView';

type View<Params> = ComponentType<[Params] extends [undefined] ? object : NonNullable<Params>>;

/** A registry's row: it loads a file that exports the view of that name, which takes those parameters. */
export type Row<Name extends string, Params> = () => Promise<
  Record<Name, View<Params>> | Record<`${Name}Screen`, View<Params>>
>;

/** Each row's name with its view, whose code loads on demand. */
export const viewsOf = (rows: Record<string, () => Promise<object>>) =>
  Object.entries(rows).map(([name, load]) => {
    // `navigate` and `openModal` check that the parameters fit the name.
    const view = onDemand<object>(
      async () => {
        const file = await load();
        return Reflect.get(file, name) ?? Reflect.get(file, `${name}Screen`);
      },
      { Meanwhile: LateView },
    );
    return [name, view] as const;
  });
