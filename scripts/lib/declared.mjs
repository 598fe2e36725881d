// Reads the interfaces that describe the host and a deployment, with their comments.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { root } from './console.mjs';

const HOST_TYPES = join(root, 'src/core/platform/hostTypes');
const files = [
  ...readdirSync(HOST_TYPES).map((name) => join(HOST_TYPES, name)),
  join(root, 'src/constants/settings.ts'),
];

const declarations = files
  .map((path) => ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true))
  .flatMap(({ statements }) => statements)
  .filter((statement) => ts.isInterfaceDeclaration(statement) || ts.isTypeAliasDeclaration(statement));

const declarationOf = (typeName) => declarations.find(({ name }) => name.text === typeName);
const commentOf = (node) => ts.getTextOfJSDocComment(node.jsDoc?.at(-1)?.comment) ?? '';

/** `platform` is that of a tag `@android` or `@ios`; a member without one is for both. */
export function membersOf(interfaceName) {
  return declarationOf(interfaceName).members.map((member) => {
    const name = member.name.getText();
    const type = member.type?.getText() ?? 'unknown';
    const parameters = member.parameters?.map((parameter) => parameter.getText());
    const tags = ts.getJSDocTags(member).map(({ tagName }) => tagName.text);
    return {
      name,
      type,
      signature: parameters
        ? `${name}(${parameters.join(', ')})`
        : `${name}${member.questionToken ? '?' : ''}: ${type}`,
      comment: commentOf(member),
      platform: tags.find((tag) => tag === 'android' || tag === 'ios'),
    };
  });
}

/** Nothing for a type that is declared elsewhere. `definition` is that of an alias; an interface has members. */
export function describeType(typeName) {
  const declaration = declarationOf(typeName);
  if (!declaration) return undefined;
  const parameters = declaration.typeParameters?.map((parameter) => parameter.getText());
  return {
    title: parameters ? `${typeName}<${parameters.join(', ')}>` : typeName,
    comment: commentOf(declaration),
    definition: declaration.type?.getText(),
  };
}

/** The types that a declaration names: any in its code, and those declared here in its comments. */
export function typesNamedBy(typeName) {
  const declaration = declarationOf(typeName);
  const quoted = [...declaration.getFullText().matchAll(/`(\w+)`/g)].map(([, name]) => name);
  const names = quoted.filter(declarationOf);
  const visit = (node) => {
    if (ts.isTypeReferenceNode(node)) names.push(node.typeName.getText());
    if (ts.isExpressionWithTypeArguments(node)) names.push(node.expression.getText());
    ts.forEachChild(node, visit);
  };
  visit(declaration);
  const known = [
    'Partial',
    'Promise',
    'Readonly',
    'ReadonlyArray',
    'Record',
    ...(declaration.typeParameters ?? []).map(({ name }) => name.text),
  ];
  return names.filter((name) => !known.includes(name));
}
