// Each enum of the schemas is a type and an object of its values, in the schema's order: `Gender.NonBinary`.
export * from './generated/enums';
