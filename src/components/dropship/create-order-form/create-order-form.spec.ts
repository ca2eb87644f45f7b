/*
 * Checks the quantity from two sides: first the rules on a form without a view, then the two
 * buttons of the rendered component, which write into the same kind of form.
 */
import { TestBed } from '@angular/core/testing';
import { DropshipProduct } from '../../../models/dropship/dropship-product';
import { createForm } from '../../form/form-base';
import { QiranaDropshipCreateOrderFormComponent } from './create-order-form';
import { CreateOrderFormRules, qtyRules } from './create-order-form-rules';

it.each([
  [{ stock: 2 }, 0, 'Isian jumlah minimal 1'],
  [{ stock: 2 }, 2, null],
  [{ stock: 2 }, 3, 'Isian jumlah maksimal 2'],
  [{}, 1, 'Isian jumlah maksimal 0'],
  [{ stock: 0, preorder: true }, 50, null],
])('of a product with %o one takes %s: %s', (product, qty, message) => {
  const { formGroup, rules } = createForm(new CreateOrderFormRules());
  const control = formGroup.controls.qty;
  control.setValidators(qtyRules(new DropshipProduct(product)));
  // This has to follow `setValidators`, which does not check the present value; setting the
  // quantity runs the new rules.
  control.setValue(qty);
  // Without errors the left side is null, which is what the table expects for a quantity that
  // passes.
  expect(control.errors && rules[0]!.getError(control)).toBe(message);
});

it('counts up and down, from whatever was typed, and not below 0', async () => {
  const fixture = TestBed.createComponent(QiranaDropshipCreateOrderFormComponent);
  const form = createForm(new CreateOrderFormRules());
  fixture.componentRef.setInput('form', form);
  await fixture.whenStable();
  const [minus, plus] = (fixture.nativeElement as HTMLElement).querySelectorAll('ion-button');
  // Each call sets its own start value, so no case builds on the one before; minus is clicked
  // unless another button is given.
  const after = (typed: number | string, button = minus!) => {
    form.formGroup.controls.qty.setValue(typed);
    button.click();
    return form.formGroup.controls.qty.value;
  };
  // Minus takes 1 to 0, leaves 0 there and makes 4 of the text "5"; plus counts an empty field as
  // 0 and gives 1.
  expect([after(1), after(0), after('5'), after('', plus), after(9, plus)]).toEqual([0, 0, 4, 1, 10]);
});
