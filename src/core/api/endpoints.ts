declare global {
  /**
   * What each endpoint takes and answers, declared beside the code that asks it:
   * `interface Endpoints { [apiPaths.API_X]: { body: { id: string }; data: { list?: Row[] } } }`.
   * `others` is what a request gives along. Each of the three is left out where there is none.
   *
   * A path that ends in "/" or "=" waits for a value. One that does several jobs, told apart by the body,
   * has a line for each: "/path#job".
   */
  interface Endpoints {}
}

export type Endpoint = keyof Endpoints;

type Nothing = Record<string, never>;
type Declared<Name extends Endpoint, Field extends string, Otherwise> = Name extends unknown
  ? Field extends keyof Endpoints[Name]
    ? Endpoints[Name][Field]
    : Otherwise
  : never;

export type BodyOf<Name extends Endpoint> = Declared<Name, 'body', Nothing>;
export type DataOf<Name extends Endpoint> = Declared<Name, 'data', unknown>;
export type OthersOf<Name extends Endpoint> = Declared<Name, 'others', Nothing>;

/** What a request to it names as its `api`. */
export type PathOf<Name extends Endpoint> = Name extends `${infer Path}#${string}`
  ? Path
  : Name extends `${string}${'/' | '='}`
    ? `${Name}${string}`
    : Name;

type WithQuery<Path extends string> = Path | `${Path}?${string}`;

/** Any endpoint's path, with or without a query. */
export type Address = WithQuery<PathOf<Endpoint>>;

/** The endpoint that an address leads to. */
export type EndpointAt<Given extends Address> = {
  [Name in Endpoint]: [Given] extends [WithQuery<PathOf<Name>>] ? Name : never;
}[Endpoint];
