namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;
using Position = Quorvin.Model.Position;

/// Chooses the announcer's lines and remembers which were used. <see cref="UIAnnouncer"/> decides when there is time for them.
sealed class Commentary
{
    // These are still true after the first pitches. They don't come too often, and only once in a match.
    static readonly string[] Introductions =
        ["MatchFieldAtBat", "MatchFieldAtBatPitcher", "MatchFieldAtBatGrip", "MatchFieldAtBatPlate", "MatchFieldAtBatFeet", "MatchFieldAtBatBreath"];

    const string ChanceKey = "OrderChanceExplained";
    const int MatchesToKnowChance = 2;

    // In percent.
    const int GoodChance = 65;

    const string NotesKey = "ReliefByNotesExplained";
    const int TimesToKnowNotes = 2;

    const int CloseGame = 1, BigResult = 2, BehindHit = 2, Lately = 12, EveryNth = 6, OutsBeforeLast = 2;

    static readonly HeardLines Heard = new("MatchCommentsHeard", remembered: 300);      // about six matches

    /// Lines that were used in this match.
    readonly List<MatchLiveComment> said = [];

    /// For each kind of story, the last batter it was told about, and when.
    readonly Dictionary<string, (ulong Batter, int At)> stories = [];

    /// The last known pitcher of each side.
    readonly ulong[] pitchers = new ulong[2];

    bool knowsNobodyFollows, knowsChance;

    static Data.Game Game => Context.GameData!;

    static bool KnowsNotes => Preferences.GetInt(NotesKey) >= TimesToKnowNotes;

    /// The number of batters so far.
    public int Batters { get; set; }

    /// Prefers lines that were never used, or not for the longest time.
    public string? Choose(List<MatchLiveComment> lines, IUsableAtBat? atBat, string orderName)
    {
        if (Heard.Freshest([.. lines.Except(said)], line => $"{line.id}").Sample() is not { } line) return null;
        said.Add(line);
        Heard.Add($"{line.id}");
        return CommentNames.Fill(line.comment, atBat, orderName);
    }

    /// New lines that can be read in this time.
    public List<MatchLiveComment> Within(float seconds, List<MatchLiveComment> lines, IUsableAtBat atBat, string orderName = "") =>
        lines.FindAll(line => !said.Contains(line) && ReadingTime.AtAGlance(CommentNames.Fill(line.comment, atBat, orderName)) <= seconds);

    public static List<MatchLiveComment> OfStart() =>
        LinesFor(MasterMatchLiveCommentController.ConditionTypeStart, Master.MatchLiveConditionStart.SelectConditionId(promotionFlag: 0));

    public static List<MatchLiveComment> OfEnd()
    {
        var result = Game.IsWin ? MasterMatchLiveConditionEndController.Result.Win
            : Game.IsLose ? MasterMatchLiveConditionEndController.Result.Lose : MasterMatchLiveConditionEndController.Result.Draw;
        return LinesFor(MasterMatchLiveCommentController.ConditionTypeEnd,
            Master.MatchLiveConditionEnd.SelectConditionId((int)result, Game.playerScore - Game.rivalScore));
    }

    /// Lines about the importance of the at-bat.
    public static List<MatchLiveComment> Before(IUsableAtBat next)
    {
        var now = next.AfterGameSituation;
        return [.. Master.MatchLiveConditionAtbat.SelectConditionIds(next.InningNumber, now.outCount, now.baseSituation.NumOfPerson, now.PointDiff)
            .SelectMany(id => LinesFor(MasterMatchLiveCommentController.ConditionTypeAtbat, id))];
    }

    public static List<MatchLiveComment> After(IUsableAtBat atBat)
    {
        int side = atBat.IsPlayerTurn ? 1 : 0;
        if (atBat.HoldsAtThird()) return LinesFor(MasterMatchLiveCommentController.ConditionTypeHeld, side + (atBat.IsHit() ? BehindHit : 0));
        bool hasScored = atBat.IsOffenceScored();
        string? special =
            atBat.EndsMatch() ? MasterMatchLiveCommentController.ConditionTypeWalkOff
            : atBat.IsWalk() && hasScored ? MasterMatchLiveCommentController.ConditionTypeScoringWalk
            : atBat.IsWalk() && atBat.IsIntentionalWalk() ? MasterMatchLiveCommentController.ConditionTypeIntentionalWalk
            : atBat.IsHit() && hasScored && !atBat.IsHomeRun() ? MasterMatchLiveCommentController.ConditionTypeScoringHit
            : atBat.IsSacrificeBunt() && hasScored ? MasterMatchLiveCommentController.ConditionTypeSqueeze
            // The fielders aren't praised if the other side has scored.
            : atBat.IsOut() && hasScored && !atBat.IsSacrificefly() ? MasterMatchLiveCommentController.ConditionTypeScoringOut : null;
        return special != null ? LinesFor(special, side)
            : LinesFor(MasterMatchLiveCommentController.ConditionTypeAtbatResult,
                Master.MatchLiveConditionAtbatResult.SelectConditionId(side, atBat.Result), [.. WordsOf(atBat)]);
    }

    /// The announcer only comments on the success of an order once its chance is settled, because the end of the half might prove
    /// her wrong.
    public static List<MatchLiveComment> AfterOrder(IUsableAtBat atBat, Tactic order, bool hasHelped, bool isBig)
    {
        bool isAboutOrder = !atBat.HoldsAtThird() && !atBat.HasSurpassed(order) && Game.OrderTally.HasComeTrue(order) == hasHelped
            && (hasHelped || isBig || atBat.IsStealBase() || atBat.HasCostMuch());
        return isAboutOrder ? LinesFor(MasterMatchLiveCommentController.ConditionTypeOrderResult, (hasHelped ? 1 : 0) + (isBig ? BigResult : 0))
            : After(atBat);
    }

    /// After a failed play, explains that the chance on the card can still come true.
    public string? ExplainChance()
    {
        if (knowsChance || Preferences.GetInt(ChanceKey) >= MatchesToKnowChance
            || Game.OrderTally.Calls is not [.., { OpenChance: { } chance }]) return null;
        knowsChance = true;
        Preferences.SetInt(ChanceKey, Preferences.GetInt(ChanceKey) + 1);
        return Localize.I.Format("MatchFieldChanceGoesOn", chance);
    }

    /// An order whose chance was good and is gone now wasn't the player's mistake. Null if the order never came into play.
    public static string? Comfort() =>
        Game.OrderTally.Calls is [.., { WasSpared: false, HasComeTrue: false, Promise.After: >= GoodChance and var chance } call]
        ? Localize.I.Format("MatchFieldBadLuck", chance, call.Order.title) : null;

    /// Lines that match the way of the ball.
    static IEnumerable<string> WordsOf(IUsableAtBat atBat)
    {
        if (atBat.Ballistic is not { } ball) yield break;
        bool isGrounder = ball.Angle == Ballistic.AngleEnum.Grounder;
        yield return isGrounder ? "ground" : "air";
        if (isGrounder && atBat.DefensePlayer != Position.Index.First) yield return "thrown";
        if (ball.Angle == Ballistic.AngleEnum.Fly) yield return "high";
        if (ball.Area == Ballistic.AreaEnum.Outfield) yield return "far";
        if (!atBat.IsFinePlay()) yield return "easy";
    }

    static List<MatchLiveComment> LinesFor(string conditionType, int conditionId, params string[] ball) =>
        Master.MatchLiveComment.SelectCommentList(conditionType, conditionId, ball);

    /// Most batters have no introduction.
    public string Introduce(IUsableAtBat next) => Batters % EveryNth == 0 && Introductions.ElementAtOrDefault(Batters / EveryNth - 1) is { } key
        ? Localize.I.Format(key, next.Batter.LastName) : "";

    /// The same kind of story isn't repeated within an inning or two.
    public string? StoryOf(IUsableAtBat next)
    {
        if ((LastOutOf(next) ?? BatterStory.Of(next)) is not { } key) return null;
        ulong batter = next.Batter.memberId;
        if (stories.TryGetValue(key, out var last) && last.Batter != batter && Batters - last.At < Lately) return null;
        stories[key] = (batter, Batters);
        return Localize.I.Format(key, next.Batter.LastName);
    }

    /// The match may end with this batter.
    static string? LastOutOf(IUsableAtBat next) =>
        next.Moment() is { IsInLastHalf: true, Outs: OutsBeforeLast, Lead: >= -CloseGame } ? "MatchFieldLastOut" : null;

    /// Announces a new pitcher. If she came in without the player's order, it would otherwise only look like another way of
    /// throwing. Pitchers who have already pitched without being shown aren't announced, except for a surprising one on the
    /// player's side.
    public string? NewsOfPitcher(IUsableAtBat next)
    {
        ulong known = pitchers[next.IsPlayerTurn ? 1 : 0], now = next.Pitcher.memberId;
        return known == 0 || known == now || Game.OrderTally.Calls.Any(call => call.Reliever == now) ? null
            : Localize.I.Format(next.IsPlayerTurn ? "MatchFieldNewRivalPitcher"
                : ExplainsNotes(now) ? "MatchFieldNewPitcherByNotes" : "MatchFieldNewPitcher", next.Pitcher.LastName);
    }

    /// <param name="isSeen">The match is slow enough to notice her.</param>
    public void SeePitcher(IUsableAtBat atBat, bool isSeen)
    {
        if (atBat.IsPlayerTurn || isSeen || KnowsNotes) pitchers[atBat.IsPlayerTurn ? 1 : 0] = atBat.Pitcher.memberId;
    }

    /// Players who have never opened the bench notes would wonder who sent her in. After a pinch hitter for the pitcher, the
    /// change explains itself.
    static bool ExplainsNotes(ulong pitcher)
    {
        if (KnowsNotes || Game.stopSetting.Pitchers.Foretold == pitcher) return false;
        Preferences.SetInt(NotesKey, Preferences.GetInt(NotesKey) + 1);
        return true;
    }

    /// The player's pitcher is exhausted, and the bench has no other. Only told once in a match.
    public string? NewsOfEmptyBench(IUsableAtBat next)
    {
        bool isSpent = !next.IsPlayerTurn && next.Pitcher.LuaModel?.PercentageOfStamina() <= Pitcher.Spent;
        if (knowsNobodyFollows || !isSpent || NeoUi.SubstitutionCandidates.NextPitcher != null) return null;
        knowsNobodyFollows = true;
        return Localize.I.Format("MatchFieldNobodyFollows", next.Pitcher.LastName);
    }
}
