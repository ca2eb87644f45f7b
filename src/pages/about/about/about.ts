/*
 * Shows the company's profiles sorted into categories, and leads on to a single profile or to the
 * contact page. `ngOnInit` starts the load, `profiles` keeps its outcome, and `companyProfiles` is
 * worked out again whenever that outcome changes. The load is tied to the page's life through
 * `run`.
 */
import { Component, OnInit, computed, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import arrowForward from 'icons/arrow-forward.svg';
import mailOutline from 'icons/mail-outline.svg';
import { TranslatePipe } from '../../../components/pipes/translate-pipe';
import { LoadFailureComponent } from '../../../components/qirana/load-failure/load-failure';
import { PageHeaderComponent } from '../../../components/qirana/page-header/page-header';
import { PersonComponent } from '../../../components/qirana/person/person';
import { QiranaIconComponent, addIcons } from '../../../components/qirana/icon/icon';
import { SectionComponent } from '../../../components/qirana/section/section';
import { SocialLinksComponent } from '../../../components/qirana/social-links/social-links';
import { DeployConfig } from '../../../environment/deploy-config';
import { settings } from '../../../environment/settings';
import type { CompanyProfile } from '../../../models/reference/company-profile';
import { LoadedRecord } from '../../../providers/lists/loaded-record';
import { runUntilDestroyed } from '../../../providers/lists/subscriber-provider';
import { ModalRegistry } from '../../../providers/navigation/modal-registry';
import { NavController } from '../../../providers/navigation/nav-controller';
import { Page } from '../../../providers/navigation/page';
import { CompanyProfileService } from '../../../providers/reference/company-profile-service';
import { groupedArray } from '../grouped-array';

/** Who runs the platform, under whose supervision, and how to reach them. */
@Component({
  selector: 'page-about',
  imports: [
    IonContent,
    LoadFailureComponent,
    PageHeaderComponent,
    PersonComponent,
    QiranaIconComponent,
    SectionComponent,
    SocialLinksComponent,
    TranslatePipe,
  ],
  templateUrl: './about.html',
  styleUrl: './about.css',
})
export default class AboutPage implements OnInit {
  private readonly companyProfileService = inject(CompanyProfileService);
  private readonly modalCtrl = inject(ModalRegistry);
  private readonly navCtrl = inject(NavController);
  private readonly run = runUntilDestroyed(this);

  protected readonly settings = settings;
  protected readonly version = DeployConfig.appVersion;
  /**
   * Taken once as the page is built; it doesn't move on while the page stays open.
   */
  protected readonly now = new Date();
  protected readonly profiles = new LoadedRecord(() => this.companyProfileService.getCompanyProfiles(), {
    aside: true,
  });
  /**
   * Grouped by category id, so two categories with the same name stay apart. Ids 1, 2, 1 give two
   * groups, the first with two profiles. Before anything is loaded the value is replaced by an
   * empty list, which gives no groups.
   */
  protected readonly companyProfiles = computed(() =>
    groupedArray(this.profiles.value() ?? [], 'profile_category_id', 'profile_category.name'),
  );

  constructor() {
    addIcons({ arrowForward, mailOutline });
  }

  ngOnInit(): void {
    this.load();
  }

  /**
   * Separate from `ngOnInit` so that the load can be started again.
   */
  protected load(): void {
    this.run(this.profiles.load());
  }

  /**
   * The record itself travels to the modal and needs no second request. The key `profile` has to
   * match the name of the modal's input.
   */
  protected showProfile(profile: CompanyProfile): void {
    void this.modalCtrl.open(Page.CompanyProfileModal, { profile });
  }

  protected showContactPage(): void {
    void this.navCtrl.push(Page.Contact);
  }
}
