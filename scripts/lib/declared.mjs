// Reads the interfaces that describe the host and a deployment, with their comments.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { root } from './console.mjs';

const HOST_TYPES = join(root, 'src/platform/hostTypes');
const files = [
  ...readdirSync(HOST_TYPES).map((name) => join(HOST_TYPES, name)),
  join(root, 'src/settings.ts'),
];

const interfaces = files
  .map((path) => ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true))
  .flatMap(({ statements }) => statements.filter(ts.isInterfaceDeclaration));

/** `platform` is that of a tag `@android` or `@ios`; a member without one is for both. */
export function membersOf(interfaceName) {
  return interfaces
    .find(({ name }) => name.text === interfaceName)
    .members.map((member) => {
      const [doc] = member.jsDoc ?? [];
      const name = member.name.getText();
      const type = member.type?.getText() ?? 'unknown';
      const parameters = member.parameters?.map((parameter) => parameter.getText());
      const tags = (doc?.tags ?? []).map(({ tagName }) => tagName.text);
      return {
        name,
        type,
        signature: parameters ? `${name}(${parameters.join(', ')})` : `${name}: ${type}`,
        comment: ts.getTextOfJSDocComment(doc?.comment) ?? '',
        platform: tags.find((tag) => tag === 'android' || tag === 'ios'),
      };
    });
}
