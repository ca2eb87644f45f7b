/*
 * Turns a partner into groups of facts for contact, profile and legal papers, and leaves the
 * drawing to the shared group component. The groups are computed from the partner input, so they
 * follow it without further calls. Rows with a missing value are mostly kept and shown blank; only
 * the start date and the whole legal group are left out when there is nothing to tell.
 */
import { Component, computed, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { Enumerator } from '../../../models/base/enumerator';
import type { Partner } from '../../../models/partners/partner';
import { PartnerType } from '../../../models/partners/partner-type';
import { TranslateProvider } from '../../../providers/feedback/translate-provider';
import { type FactGroup, FactGroupsComponent } from '../fact-groups/fact-groups';

/**
 * Made once for the module and shared by all instances of the page; it serves to find the name of
 * a type from its value.
 */
const types = new Enumerator(PartnerType);

/** How a partner is reached, its figures and its legal papers. */
@Component({
  selector: 'page-partner-detail-information',
  imports: [FactGroupsComponent, IonContent, PageHeaderComponent],
  template: `
    <qirana-page-header leave="close" [title]="partner()?.user?.name" />
    <ion-content class="cards"><partner-fact-groups [groups]="groups()" /></ion-content>
  `,
})
export default class PartnerDetailInformationPage {
  private readonly translator = inject(TranslateProvider);

  readonly partner = input<Partner>();

  /**
   * The labels use the same translation keys as the other partner page: text('phone') reads
   * catalog-partner-about.phone.
   */
  protected readonly groups = computed(() => {
    const partner = this.partner();
    // No partner means no groups at all, so that the lines below can rely on the partner being
    // there.
    if (!partner) return [];
    const text = (key: string) => this.translator.instant(`catalog-partner-about.${key}`);
    const { user, license, deed, tax_number: taxNumber } = partner;
    // Two values have a fallback: the phone number of the partner gives way to the mobile number
    // of its user if it is empty, and a missing number of branches is shown as 0. The row for the
    // start date is spread in from an array of one or none, so it does not appear at all without a
    // date.
    const groups: FactGroup[] = [
      {
        heading: text('contact'),
        note: 'Website, nomor telepon, dan alamat email.',
        facts: [
          { label: text('website'), link: partner.website },
          { label: text('phone'), text: partner.phone || user.mobile },
          { label: 'Email', text: user.email },
        ],
      },
      {
        heading: text('profile'),
        note: 'Entitas, total aset, CAR, NPF, ROA, PIC, dan total cabang.',
        facts: [
          {
            label: text('kind'),
            text: this.translator.instant(`partner.${types.getName(partner.type)?.toLowerCase()}`),
          },
          { label: text('total-assets'), text: partner.total_assets },
          { label: text('capital-ration'), money: partner.capital },
          { label: 'NPF', money: partner.npf },
          { label: 'ROA', money: partner.roa },
          { label: 'PIC', text: partner.pic },
          { label: text('total-branches'), text: partner.total_branches || 0 },
          ...(partner.operated_since ? [{ label: text('operated-since'), date: partner.operated_since }] : []),
        ],
      },
    ];
    // One of the three papers is enough for the group to appear, and then all three rows are
    // shown. With only a deed, the rows for licence and tax number stay blank.
    if (license || deed || taxNumber) {
      groups.push({
        heading: text('legality'),
        note: 'Lisensi, akta, dan NPWP.',
        facts: [
          { label: text('license'), text: license },
          { label: text('deed'), text: deed },
          { label: text('tax-number'), text: taxNumber },
        ],
      });
    }
    return groups;
  });
}
