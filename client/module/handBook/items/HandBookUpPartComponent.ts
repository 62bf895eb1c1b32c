/*
 * Writes four fractions, a progress bar and the colour of a button from the totals in
 * `HandBookModule`. It keeps no numbers of its own and doesn't listen to changes. The view that
 * owns it has to call `refresh` whenever the totals may have moved, and also handles the tap on
 * `btnGet`.
 */
import { BTN_COLOR } from '#client/core/constant/screen';
import { RefClass } from '#client/extension/basecore/RefDecorator';
import { GameLabel } from '#client/extension/display/GameLabel';
import { BaseComponent } from '#client/extension/prefab/BaseComponent';
import { child } from '#client/extension/prefab/child';
import { HandBookModule } from '#client/module/handBook/HandBookModule';
import { CommonButtonComponent } from '#client/pieces/button/CommonButtonComponent';
import { commonProgressBar } from '#client/pieces/progressBar/commonProgressBar';
import { EEntityType_Common_Enum as Kind } from '#client/proxy/proto/CommonProto';

/** The label on the first page: how far the collection has come. Its button collects whatever waits. */
@RefClass
export class HandBookUpPartComponent extends BaseComponent {
  @child(GameLabel) accessor haveWillNum!: GameLabel;
  @child(GameLabel) accessor allWillNum!: GameLabel;
  @child(GameLabel) accessor haveSpiritNum!: GameLabel;
  @child(GameLabel) accessor allSpiritNum!: GameLabel;
  @child(GameLabel) accessor haveStarNum!: GameLabel;
  @child(GameLabel) accessor allStarNum!: GameLabel;
  @child(GameLabel) accessor haveProgressNum!: GameLabel;
  @child(GameLabel) accessor allProgressNum!: GameLabel;
  @child(commonProgressBar) accessor progress!: commonProgressBar;
  @child(CommonButtonComponent) accessor btnGet!: CommonButtonComponent;

  refresh(): void {
    const book = HandBookModule.Ins;
    const { claimed, reached, all } = book.stars;
    fraction(this.haveWillNum, this.allWillNum, ...book.ownedOf(Kind.EEntityTypeHero));
    // Two kinds are counted together here, so both their owned and their total numbers go into one
    // fraction.
    fraction(this.haveSpiritNum, this.allSpiritNum, ...book.ownedOf(Kind.EEntityTypeHeroArtifact, Kind.EEntityTypeMagical));
    fraction(this.haveStarNum, this.allStarNum, reached, all);
    // This measures what is claimed against what is reached, not against the whole. With 20
    // claimed, 30 reached and 100 in all, the stars read 30/100 and the progress 20/30.
    fraction(this.haveProgressNum, this.allProgressNum, claimed, reached);
    this.progress.init(claimed, reached);
    // Green means that something reached is still unclaimed. Only the colour changes here; the
    // button isn't disabled.
    this.btnGet.color = claimed < reached ? BTN_COLOR.GREEN : BTN_COLOR.GRAY;
  }
}

/**
 * The slash belongs to the second label, so the two labels side by side read as one fraction.
 */
function fraction(have: GameLabel, all: GameLabel, owned: number, there: number): void {
  have.string = String(owned);
  all.string = `/${there}`;
}
