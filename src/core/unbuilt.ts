// Screens and dialogs that are opened by name but not built yet, with the parameters their openers pass.
// Whoever builds one moves its row to `Routes` or `Dialogs`, in the file of the screen or dialog.

type Row<Params> = { accepts?: (params: Params) => void };
type ParamsOf<Table> = { [Name in keyof Table]: Table[Name] extends Row<infer Params> ? Params : never };

const routes = {};

const dialogs = {};

export type UnbuiltRoutes = ParamsOf<typeof routes>;
export type UnbuiltDialogs = ParamsOf<typeof dialogs>;

/** Menus, tabs and buttons that lead only to something unbuilt aren't drawn. */
export const isBuilt = (name: string) => !(name in routes || name in dialogs);
