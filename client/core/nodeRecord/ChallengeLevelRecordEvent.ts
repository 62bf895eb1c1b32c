/*
 * Turns a step forward in the campaign into platform reports and into requests to the player.
 * `init` hooks `doRecord` onto the hub; the milestone carries no values, so the section is read
 * from `HangUpModule` at that moment. From it follow the tool, the `level_` steps and, last, the
 * prompts, which also depend on zone and client type.
 */
import { AgentConfig } from '#client/core/agent/AgentConfig';
import { sdkMgr } from '#client/core/byName';
import { CLIENT_TYPE } from '#client/core/constant/platform';
import { NodeRecordEventType } from '#client/core/nodeRecord/NodeRecordEventType';
import { reportIfKnown, type MilestoneHub } from '#client/core/nodeRecord/recordEvent';
import { UserCacheMgr } from '#client/core/userCache/UserCacheMgr';
import { ReportType } from '#client/core/utils/enum/ReportTypeEnum';
import { ZoneType } from '#client/core/zone/ZoneConfig';
import { ZoneUtils } from '#client/core/zone/ZoneUtils';
import { named } from '#client/extension/basecore/RefDecorator';
import { INSTALL } from '#client/rules/community';

const SECTION_WITH_TOOL = 100;

/** The player fights another section of the campaign. */
export class ChallengeLevelRecordEvent {
  /** The platform shows its tool once a run. */
  isOpenShowTool = false;

  init(hub: MilestoneHub): void {
    hub.addListener(NodeRecordEventType.ChallengeLevel, this.doRecord, this);
  }

  doRecord(): void {
    const section = named('HangUpModule')?.challengeInfo?.sectionId ?? 0;
    if (section > SECTION_WITH_TOOL && !this.isOpenShowTool) {
      sdkMgr().sdk.showTool({ openFlag: '1' });
      this.isOpenShowTool = true;
    }
    sdkMgr().nodeRecord(ReportType.level_any);
    // The player stands in `section`, so the one before it is the one passed: 21 gives `level_20`,
    // while 20 gives `level_19`, which has no step.
    reportIfKnown(`level_${section - 1}`);
    this.#askFor(section);
  }

  /** Players who have come so far are asked what they think of the game, or whether they want it on their device. */
  #askFor(section: number): void {
    const { clientType } = AgentConfig.Ins;
    const zone = ZoneUtils.Ins.area;
    const isKorean = zone === ZoneType.KR;
    const ratingSections = isKorean && clientType === CLIENT_TYPE.Android ? [50, 100] : zone === ZoneType.GAT || zone === ZoneType.JA ? [100] : [];
    if (ratingSections.includes(section)) named('SettingModule')?.goGoogleAppraisalDone();
    const mayInstall = isKorean && clientType === CLIENT_TYPE.H5 && section === INSTALL.sections[0];
    // The stored flag keeps the prompt away from players who have it, should this section be
    // recorded again.
    if (mayInstall && !UserCacheMgr.Ins.getData<boolean>(INSTALL.done)) named('CommonModule')?.H5CallInstall();
  }
}
