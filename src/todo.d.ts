// biome-ignore lint/suspicious/noExplicitAny: stands in until every action and endpoint has its type
type Todo = any;
