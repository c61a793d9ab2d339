export { registerCardWithSandbox as registerCard } from './sandbox';
