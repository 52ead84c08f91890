using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Records;
using Quorvin.Model.Master;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchResult;

namespace Quorvin;

/// A kind of match: how it is reached, what it brings, and where it leads. The defaults here suit most modes. A mode has no
/// state: what must be remembered goes into the arguments of the two screens, as its <see cref="MatchParts"/>.
public abstract class MatchMode(MatchCommon.MatchType type)
{
    /// What the mode's points are called.
    public enum Currency { None, Cheers, Score }

    public MatchCommon.MatchType Type => type;

    public virtual Currency Earns => Currency.None;
    public virtual bool BringsExperience => false;
    public virtual bool BringsYouthPoints => false;
    public virtual bool BringsTrust => false;

    /// The school's rank gauge is shown below the finds. Otherwise only the points are shown, beside the player of the game.
    public virtual bool ShowsYouthGauge => BringsYouthPoints && ShowsFinds;

    /// The result lists what was found. Otherwise the mode shows its own view there.
    public virtual bool ShowsFinds => true;

    /// The club's own team plays, and the club keeps what it finds.
    public virtual bool IsForClub => true;

    public virtual Model.Team PlayersTeam => Player.Team.Data!.order!;

    /// The result is sent to the server. Otherwise nothing is won or lost.
    public virtual bool IsSettled => true;

    /// The strength of both schools is shown before the match.
    public virtual bool ShowsRivalGrade => true;

    /// The score grows once more at the end, by bonuses for the player's plays and for the opponent.
    public virtual bool BringsBonuses => true;

    /// The filter under which the records of these matches are listed, or null for none.
    /// <param name="eventId">0 outside events.</param>
    public virtual FilterSetting.MatchType? ListedAs(uint eventId) => null;

    // Before the match, on the screen where both teams meet. A mode with its own screen for that needs none of these.

    public virtual string TitleOf(MatchConfirmationScene.Argument match) => Localize.I.Get($"MatchKind{type}");

    /// The icon beside the title.
    public virtual string Icon => "match";

    public virtual string MusicBefore(MatchConfirmationScene.Argument match) => "bgm_005";

    /// Why the match can't be played yet, or null if it can.
    public virtual string? Missing(MatchConfirmationScene.Argument match) => null;

    /// The opponent's line-up, or null if it is secret.
    public virtual MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) => null;

    /// The screen on which the player arranges her team for this match.
    public virtual string LineUp(MatchConfirmationScene.Argument match) => "order";

    /// The special rules that were chosen for the match.
    public virtual List<CompetitionChallengeTag> TagsOf(MatchConfirmationScene.Argument match) => [];

    /// A kind of play that is counted on the screen.
    public virtual EvaluateDisplayPartType Counts(MatchConfirmationScene.Argument match) => EvaluateDisplayPartType.None;

    /// The recommended strength of the player's team.
    public virtual TeamEvaluateEnum RecommendedGrade(MatchConfirmationScene.Argument match) => TeamEvaluateEnum.none;

    /// The strength of the other school isn't known yet.
    public virtual bool IsRivalSecret(MatchConfirmationScene.Argument match) => false;

    /// The rewards for the first win.
    public virtual IEnumerable<GiftableReward> FirstWinRewards(MatchConfirmationScene.Argument match) => [];

    /// By how much each of the player's team raises the score, by member id and in tenths of a percent.
    public virtual Dictionary<ulong, int>? BonusesOf(MatchConfirmationScene.Argument match, MatchConfirmationUser own) => null;

    /// Shows what else counts in this match, below both schools.
    /// <returns>How many lines of words that takes.</returns>
    public virtual int ShowTerms(MatchConfirmationScene screen, MatchConfirmationScene.Argument match, MatchConfirmationUser own) => 0;

    public virtual void ShowPrice(MatchConfirmationScene.Argument match, MatchVsButton button) =>
        button.SetConsumptionResource(match.orivelleStairsGameStageRequireResourceId, match.resourceAmount);

    /// Called when the button is pressed. The mode may have to ask something first, or the match may be gone.
    public virtual void Confirm(MatchConfirmationScene.Argument match, Action start) => start();

    /// The request that begins the match. Its answer is the start data for the scripts.
    public virtual ApiTask PlayBall(MatchConfirmationScene.Argument match) => throw new NotSupportedException($"{type} matches don't begin here");

    /// Called once the match is paid for. Only now may the server have told who the opponent is.
    public virtual void Begin(MatchConfirmationScene.Argument match, ApiTask playBall) { }

    public virtual void GoBack(MatchConfirmationScene.Argument match) => OrivelleStairTopSceneProxy.ChangeScene();

    /// Whether the match that was broken off is of this kind.
    public virtual bool HasStored(MatchRestoreInformation stored) => stored.Argument?.matchType == type;

    /// Writes the current name of the other school into the stored match.
    public virtual void CallOpponent(MatchRestoreInformation stored, string schoolName) => stored.Argument?.opponent?.schoolName = schoolName;

    /// Resumes a match that was broken off. The player's cards and team are loaded by then; the mode has to load everything else.
    public virtual void Resume(MatchRestoreInformation stored) => MatchConfirmationScene.ChangeSceneWithRestoreMatch();

    // During the match.

    public virtual string Music => "bgm_011";

    /// Skills that somebody has only in this mode.
    /// <param name="isRival">Whether she plays for the other school.</param>
    public virtual IEnumerable<int> SkillsOf(ICharacter member, bool isRival) => [];

    /// The score that the scripts have counted for this mode. The server checks it.
    public virtual int? Score => null;

    /// The text key of what a victory brings besides the win, such as a title. With "Stakes" added, it is the key of the text
    /// before the match. Null for most matches.
    public virtual string? TriumphKey(MatchResultScene.Argument result) => null;

    // After the match.

    /// Stores what the result needs to know from before the match.
    public virtual void Remember(MatchConfirmationScene.Argument match, MatchResultScene.Argument result) { }

    /// Stores the mode's part of the server's answer.
    public virtual void Take(MatchGameSetContent answer, MatchResultScene.Argument result) { }

    /// Stores the records of the players.
    public virtual void Record(MatchResultScene.Argument result) => Context.RecordStore();

    public virtual string MusicAfter(MatchResultScene.Argument result) => result.IsVictory ? "bgm_009" : "bgm_010";

    /// Shown first, before anybody is praised.
    public virtual IEnumerator ShowScore(MatchResultScene screen, MatchResultScene.Argument result)
    {
        yield break;
    }

    /// Shown after the players and before what was found.
    public virtual IEnumerator ShowResult(MatchResultScene screen, MatchResultScene.Argument result)
    {
        yield break;
    }

    /// The recommended strength, or 0 to show none.
    public virtual int RecommendedStrength(MatchResultScene.Argument result) => 0;

    /// Whether the price of a match is paid back after a draw.
    public virtual bool GivesBackDraws => false;

    /// The stamina that is paid back after a draw, once the player knows about stamina.
    public virtual int StaminaBack(MatchResultScene.Argument result) => 0;

    /// After a draw, the match against the same school must be repeated before anything else.
    public virtual bool ReplaysDraws(MatchResultScene.Argument result) => TriumphKey(result) != null;

    /// The text about the repetition of a drawn match that decided more than itself.
    public virtual string AfterDraw => "";

    /// The bonus of the player's team, in tenths of a percent.
    public virtual int ScoreBonus(MatchResultScene.Argument result) => 0;

    /// The bonus for a strong opponent.
    public virtual int RivalBonus(MatchResultScene.Argument result) => 0;

    /// The highest score that counts. 0 for no limit.
    public virtual int HighestScore(MatchResultScene.Argument result) => 0;

    /// The parts that make up the cheers or the score.
    public virtual IEnumerable<MatchGetPtBreakdownListDialog.Line> Breakdown(MatchResultScene.Argument result) => ButtonYellDetail.PlaysOf(result);

    /// The next reward for collected cheers, or null when there is none.
    public virtual Scene.Stair.ChapterPointRewardInformation.Argument? PointRewards(MatchResultScene.Argument result) => null;

    /// Rewards that are handed over after the result. They are shown if there are no others.
    public virtual List<GiftableReward> Coming(MatchResultScene.Argument result) => [];

    /// Rewards of the next wins, shown when a match has brought nothing.
    public virtual List<GiftableReward> Ahead(MatchResultScene.Argument result) => [];

    /// The reason for the rewards on the last page. Empty when it is obvious.
    public virtual string Occasion(MatchResultScene.Argument result) => "";

    /// What is still missing for the rewards ahead.
    public virtual string Headway(MatchResultScene.Argument result) => "";

    public virtual string NothingFound(MatchResultScene.Argument result) => Localize.I.Get("MatchResultNoReward");

    public virtual string Next => Localize.I.Get("MatchResultDropRewardButtonNextMatch");

    /// Returns to where the match was started. A resumed match no longer knows that and returns home.
    public virtual void GoOn(MatchResultScene.Argument result) => MyPageScene.ChangeScene();

    /// Returns here after the player has made her team stronger following a defeat.
    public virtual void ReturnStronger(MatchResultScene.Argument result) => GoOn(result);

    public virtual bool OffersRematch(MatchResultScene.Argument result) => false;

    /// The next match is against another opponent.
    public virtual bool MeetsOthers => false;

    public virtual void Rematch(MatchResultScene.Argument result) { }
}
