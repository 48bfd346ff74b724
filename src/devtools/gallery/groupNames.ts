import { ownValue } from '@/core/ownValue';

/** Group names that differ from the name of their file. */
const TITLES = {
  BankInfoEditTemplate: 'Bank Account Edit Template',
  BankInfoViewTemplate: 'Bank Account View Template',
  ExampleAtom: 'Example Atom',
  ExampleMolecule: 'Example Molecule',
  ExampleOrganism: 'Example Organism',
  ExampleTemplate: 'Example Template',
  IncrementInput: 'Increment input',
  ScannableDigitalVoucher: 'Voucher Digital scannable card',
  TmwRegistration: 'TmwRegistration Module',
  TovakDigitalCardModal: 'Tovak Digital Card',
};

export function groupNameOf(file: string) {
  const name = file.replace(/^.*\/|\.stories\.tsx$/g, '');
  return ownValue(TITLES, name) ?? name;
}
