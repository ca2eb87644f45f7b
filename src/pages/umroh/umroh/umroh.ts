/*
 * Hosts four tabs, each with its own page, and guards the financing tab. On opening with a token
 * it refreshes the user and the customer, and then either registers a new customer or fetches the
 * plan of a known one. The guard in `select` works on the stored user: it lets the tab open first
 * and then, if a check fails, goes back to the first tab and opens the modal for that check.
 */
import { Component, OnInit, inject, input } from '@angular/core';
import albums from 'icons/albums.svg';
import cash from 'icons/cash.svg';
import clipboard from 'icons/clipboard.svg';
import compass from 'icons/compass.svg';
import { type Observable, forkJoin, mergeMap } from 'rxjs';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { TabStacks } from '../../../components/qirana/tab-stacks/tab-stacks';
import { hasProvenProfile, hasSigned, isVerified } from '../../../models/people/lender-checks';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { IN_TAB } from '../../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../../providers/navigation/page';
import type { ParamsOf } from '../../../providers/navigation/page-params';
import { Stack } from '../../../providers/navigation/stack';
import { UserService } from '../../../providers/people/user-service';
import { MyStorage } from '../../../providers/storage/my-storage';
import { UmrohService } from '../../../providers/umroh/umroh-service';

/**
 * The position of 'Pembiayaan' in `menus`, counted from 0; it has to move along if the order of
 * the tabs changes.
 */
const FINANCING = 1;

/** Hajj and umroh: their home, financing, saving and journeys. */
@Component({
  selector: 'app-umroh-page',
  imports: [QiranaIconComponent, Stack],
  providers: [{ provide: IN_TAB, useValue: false }],
  templateUrl: '../../../components/qirana/tab-stacks/tab-stacks.html',
  styleUrl: '../../../components/qirana/tab-stacks/tab-stacks.css',
})
export default class UmrohPage extends TabStacks implements OnInit {
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly myStorage = inject(MyStorage);
  private readonly run = runUntilDestroyed(this);
  private readonly umrohService = inject(UmrohService);
  private readonly userService = inject(UserService);

  readonly index = input<number>();
  /**
   * The same signal under a second name, not a copy, so both follow the input.
   */
  readonly selectedIndex = this.index;

  /**
   * The order carries meaning: `FINANCING` points at the second entry and `sendBack` returns to
   * the first. The icon names are the ones registered in the constructor.
   */
  protected readonly menus = [
    { title: 'Beranda', component: Page.Umroh.HajjHome, icon: 'compass' },
    { title: 'Pembiayaan', component: Page.Umroh.HajjSubmissionList, icon: 'cash' },
    { title: 'Perencanaan', component: Page.Umroh.UmrohSaving, icon: 'clipboard' },
    { title: 'Umroh', component: Page.Umroh.UmrohPackage, icon: 'albums' },
  ];

  constructor() {
    super();
    addIcons({ albums, cash, clipboard, compass });
  }

  ngOnInit(): void {
    if (!this.myStorage.token) return;
    this.run(this.userService.userMe(true));
    // Runs beside the request above without waiting for it. Only the customer's own steps are
    // chained, since `bindCustomer` needs the id from `authMe`.
    this.run(this.umrohService.authMe(true).pipe(mergeMap((customer) => this.bindCustomer(customer?.id))));
  }

  /** Financing is for lenders who are known and have signed. */
  override async select(index: number): Promise<void> {
    await super.select(index);
    const { user } = this.myStorage;
    // Without a stored user there is nothing to check, and the tab stays open.
    if (index !== FINANCING || !user) return;
    const { investor } = user;
    // The first check that fails decides, so a lender who lacks both a proven profile and a
    // signature is asked for the profile only.
    if (!hasProvenProfile(investor)) await this.sendBack(Page.RegisterCompletionModal, { payload: 1 });
    else if (!hasSigned(investor)) await this.sendBack(Page.DigisignContractSignLanding, { payload: 1 });
    else if (!isVerified(investor)) await this.sendBack(Page.Dropship.User.Modal.Unverified);
  }

  private async sendBack<N extends PageName>(prompt: N, params?: ParamsOf<N>): Promise<void> {
    // Awaited, so that the prompt opens over the first tab and not over financing.
    await super.select(0);
    // Not awaited, so `select` is done without waiting for the prompt.
    void this.modalCtrl.open(prompt, params);
  }

  private bindCustomer(id?: number): Observable<unknown> {
    // Compared with undefined, so an id of 0 would still count as a known customer.
    if (id === undefined) return this.umrohService.umrohRegister();
    // Both requests run side by side, and the result comes when both are complete; an error in one
    // ends the pair.
    return forkJoin([this.umrohService.findFinancialPlannerByCustomer(id, true), this.umrohService.updateCustomer(id)]);
  }
}
