using System.Collections;
using Quorvin.Match;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Records;
using Quorvin.Model.Master;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Scene.MatchResult;

namespace Quorvin;

/// A kind of match: how one comes to it, what it brings, and where it leads. What a mode doesn't say is as in most of them.
/// It keeps nothing itself: what has to be remembered goes along in the arguments of the two screens, as its <see cref="MatchParts"/>.
public abstract class MatchMode(MatchCommon.MatchType type)
{
    /// What its plays are counted in.
    public enum Currency { None, Cheers, Score }

    public MatchCommon.MatchType Type => type;

    public virtual Currency Earns => Currency.None;
    public virtual bool BringsExperience => false;
    public virtual bool BringsYouthPoints => false;
    public virtual bool BringsTrust => false;

    /// The gauge of the school's rank stands below what was found. Otherwise the points alone are told beside the player of the game.
    public virtual bool ShowsYouthGauge => BringsYouthPoints && ShowsFinds;

    /// The result lists what was found. Otherwise the mode shows something of its own there.
    public virtual bool ShowsFinds => true;

    /// The school's own team plays, and what it finds belongs to the club.
    public virtual bool IsForClub => true;

    /// Who plays for the player's side.
    public virtual Model.Team PlayersTeam => Player.Team.Data!.order!;

    /// The server hears of the end. Otherwise nothing is won or lost.
    public virtual bool IsSettled => true;

    /// Before the match both schools tell how strong they are.
    public virtual bool ShowsRivalGrade => true;

    /// The player's plays and opponent make the score grow once more at the end.
    public virtual bool BringsBonuses => true;

    /// Under which switch the records of its matches are listed. Null for nowhere.
    /// <param name="eventId">0 outside events.</param>
    public virtual FilterSetting.MatchType? ListedAs(uint eventId) => null;

    // To the match, on the screen where both teams meet. A mode with a screen of its own for that needs none of these.

    public virtual string TitleOf(MatchConfirmationScene.Argument match) => Localize.I.Get($"MatchKind{type}");

    /// Stands beside the title.
    public virtual string Icon => "match";

    public virtual string MusicBefore(MatchConfirmationScene.Argument match) => "bgm_005";

    /// What the match lacks to be played. Null for nothing.
    public virtual string? Missing(MatchConfirmationScene.Argument match) => null;

    /// The other line-up. Null when nobody may see it.
    public virtual MatchDetailOrder? Opponent(MatchConfirmationScene.Argument match) => null;

    /// The place where the player's line-up shows what counts in this match.
    public virtual string LineUp(MatchConfirmationScene.Argument match) => "order";

    /// The rules that were chosen for it.
    public virtual List<CompetitionChallengeTag> TagsOf(MatchConfirmationScene.Argument match) => [];

    /// A kind of play that is counted for everybody to see.
    public virtual EvaluateDisplayPartType Counts(MatchConfirmationScene.Argument match) => EvaluateDisplayPartType.None;

    /// How strong a school should be for it.
    public virtual TeamEvaluateEnum RecommendedGrade(MatchConfirmationScene.Argument match) => TeamEvaluateEnum.none;

    /// Nobody knows yet how strong the other school is.
    public virtual bool IsRivalSecret(MatchConfirmationScene.Argument match) => false;

    /// What is to be had by winning for the first time.
    public virtual IEnumerable<GiftableReward> FirstWinRewards(MatchConfirmationScene.Argument match) => [];

    /// By how much each of the player's team raises the score, by their ids and in tenths of a percent.
    public virtual Dictionary<ulong, int>? BonusesOf(MatchConfirmationScene.Argument match, MatchConfirmationUser own) => null;

    /// Shows what else counts in this match, below both schools.
    /// <returns>How many lines of words that takes.</returns>
    public virtual int ShowTerms(MatchConfirmationScene screen, MatchConfirmationScene.Argument match, MatchConfirmationUser own) => 0;

    public virtual void ShowPrice(MatchConfirmationScene.Argument match, MatchVsButton button) =>
        button.SetConsumptionResource(match.orivelleStairsGameStageRequireResourceId, match.resourceAmount);

    /// The button was pressed. There may be something to ask first, or no match any more.
    public virtual void Confirm(MatchConfirmationScene.Argument match, Action start) => start();

    /// The request that begins the match. Its answer is what the scripts begin with.
    public virtual ApiTask PlayBall(MatchConfirmationScene.Argument match) => throw new NotSupportedException($"{type} matches don't begin here");

    /// The match is paid. Only now the server may have told who comes.
    public virtual void Begin(MatchConfirmationScene.Argument match, ApiTask playBall) { }

    public virtual void GoBack(MatchConfirmationScene.Argument match) => OrivelleStairTopSceneProxy.ChangeScene();

    /// It was a match of this kind that was broken off.
    public virtual bool HasStored(MatchRestoreInformation stored) => stored.Argument?.matchType == type;

    /// Writes the name that the other school has today into what is stored.
    public virtual void CallOpponent(MatchRestoreInformation stored, string schoolName) => stored.Argument?.opponent?.schoolName = schoolName;

    /// Leads back into a match that was broken off. The player's cards and team are known by then; what else is needed, the mode asks for here.
    public virtual void Resume(MatchRestoreInformation stored) => MatchConfirmationScene.ChangeSceneWithRestoreMatch();

    // During the match

    public virtual string Music => "bgm_011";

    /// Skills that somebody has only in this mode.
    /// <param name="isRival">She plays for the other school.</param>
    public virtual IEnumerable<int> SkillsOf(ICharacter member, bool isRival) => [];

    /// What the scripts have counted for this mode alone. The server checks it.
    public virtual int? Score => null;

    /// What a victory brings beside itself, such as a title, as the key of what the winners read. With "Stakes" behind it, it is what both
    /// schools read before. Null for most.
    public virtual string? TriumphKey(MatchResultScene.Argument result) => null;

    // And its result

    /// Writes down what the result needs from before the match.
    public virtual void Remember(MatchConfirmationScene.Argument match, MatchResultScene.Argument result) { }

    /// Takes its part of what the server says of the end.
    public virtual void Take(MatchGameSetContent answer, MatchResultScene.Argument result) { }

    /// Keeps who has done what.
    public virtual void Record(MatchResultScene.Argument result) => Context.RecordStore();

    public virtual string MusicAfter(MatchResultScene.Argument result) => result.IsVictory ? "bgm_009" : "bgm_010";

    /// Comes first, before anybody is praised.
    public virtual IEnumerator ShowScore(MatchResultScene screen, MatchResultScene.Argument result)
    {
        yield break;
    }

    /// Comes after the players, before what was found.
    public virtual IEnumerator ShowResult(MatchResultScene screen, MatchResultScene.Argument result)
    {
        yield break;
    }

    /// How strong a team should have been for it. 0 where that isn't told.
    public virtual int RecommendedStrength(MatchResultScene.Argument result) => 0;

    /// A draw costs nothing.
    public virtual bool GivesBackDraws => false;

    /// What a draw gives back, where the player knows of stamina.
    public virtual int StaminaBack(MatchResultScene.Argument result) => 0;

    /// After a draw the same school is met again before anything goes on.
    public virtual bool ReplaysDraws(MatchResultScene.Argument result) => TriumphKey(result) != null;

    /// What comes after a draw, where the match was about more than itself: it is played again.
    public virtual string AfterDraw => "";

    /// What the school's own team adds to the score, in tenths of a percent.
    public virtual int ScoreBonus(MatchResultScene.Argument result) => 0;

    /// The same for a strong opponent.
    public virtual int RivalBonus(MatchResultScene.Argument result) => 0;

    /// Whatever is more than that is lost. 0 for no limit.
    public virtual int HighestScore(MatchResultScene.Argument result) => 0;

    /// What the cheers or the score are made of.
    public virtual IEnumerable<MatchGetPtBreakdownListDialog.Line> Breakdown(MatchResultScene.Argument result) => ButtonYellDetail.PlaysOf(result);

    /// How far it is to the next thing that there is for cheers. Null when they lead to nothing.
    public virtual Scene.Stair.ChapterPointRewardInformation.Argument? PointRewards(MatchResultScene.Argument result) => null;

    /// What was won as well and is handed over after the result. It is shown where there is nothing else.
    public virtual List<GiftableReward> Coming(MatchResultScene.Argument result) => [];

    /// What the next wins bring, for a match that has brought nothing.
    public virtual List<GiftableReward> Ahead(MatchResultScene.Argument result) => [];

    /// What the things on the last page are for. Nothing where it goes without saying.
    public virtual string Occasion(MatchResultScene.Argument result) => "";

    /// What it still takes for the rewards ahead.
    public virtual string Headway(MatchResultScene.Argument result) => "";

    public virtual string NothingFound(MatchResultScene.Argument result) => Localize.I.Get("MatchResultNoReward");

    public virtual string Next => Localize.I.Get("MatchResultDropRewardButtonNextMatch");

    /// Back to where the match came from. One that was broken off has forgotten that and leads home.
    public virtual void GoOn(MatchResultScene.Argument result) => MyPageScene.ChangeScene();

    /// Back from whatever has made the team stronger after a defeat.
    public virtual void ReturnStronger(MatchResultScene.Argument result) => GoOn(result);

    public virtual bool OffersRematch(MatchResultScene.Argument result) => false;

    /// The rematch is a match against others.
    public virtual bool MeetsOthers => false;

    public virtual void Rematch(MatchResultScene.Argument result) { }
}
