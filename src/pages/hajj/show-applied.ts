import type { ApplicantFinancing } from '../../models/hajj/applicant-financing';
import type { NavController } from '../../providers/navigation/nav-controller';
import { Page, type PageName } from '../../providers/navigation/page';

const WAY: PageName[] = [
  Page.Umroh.HajjBeforeCreateSubmission,
  Page.Umroh.HajjCreateSubmission,
  Page.Umroh.HajjSubmissionDetail,
  Page.Umroh.HajjPreviewSubmission,
];

/** Shows a submission that was just made or sent, in place of the pages that led there: the way back would send it again. */
export function showApplied(navCtrl: NavController, submission: Pick<ApplicantFinancing, 'id'>) {
  void navCtrl.push(Page.Umroh.HajjSubmissionDetail, { submission });
  void navCtrl.drop((page) => WAY.includes(page));
}
