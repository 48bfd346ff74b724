export { stories } from './ExampleAtom.stories';
