namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;
using Quorvin.Model.Master;
using Position = Quorvin.Model.Position;

/// What there is to say of a match, and what has been said of it. When there is time for it <see cref="UIAnnouncer"/> knows.
sealed class Commentary
{
    // Each still holds when the first pitches have been thrown. One suffices for a while, and none comes again in the same match.
    static readonly string[] Introductions =
        ["MatchFieldAtBat", "MatchFieldAtBatPitcher", "MatchFieldAtBatGrip", "MatchFieldAtBatPlate", "MatchFieldAtBatFeet", "MatchFieldAtBatBreath"];

    const string ChanceKey = "OrderChanceExplained";
    const int MatchesToKnowChance = 2;

    const string NotesKey = "ReliefByNotesExplained";
    const int TimesToKnowNotes = 2;

    const int CloseGame = 1, BigResult = 2, BehindHit = 2, Lately = 12, EveryNth = 6, OutsBeforeLast = 2;

    static readonly HeardLines Heard = new("MatchCommentsHeard", remembered: 300);      // about six matches

    /// Nothing is said twice in a match.
    readonly List<MatchLiveComment> said = [];

    /// Of whom each story was told last, and how many batters ago.
    readonly Dictionary<string, (ulong Batter, int At)> stories = [];

    /// Who has pitched last, of either side.
    readonly ulong[] pitchers = new ulong[2];

    bool knowsNobodyFollows, knowsChance;

    static Data.Game Game => Context.GameData!;

    static bool KnowsNotes => Preferences.GetInt(NotesKey) >= TimesToKnowNotes;

    /// So many have come to bat.
    public int Batters { get; set; }

    /// One that was never heard, or longest ago.
    public string? Choose(List<MatchLiveComment> lines, IUsableAtBat? atBat, string orderName)
    {
        if (Heard.Freshest([.. lines.Except(said)], line => $"{line.id}").Sample() is not { } line) return null;
        said.Add(line);
        Heard.Add($"{line.id}");
        return CommentNames.Fill(line.comment, atBat, orderName);
    }

    /// New ones that can be read in that time.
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

    /// What hangs on her at-bat.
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
            // Nobody praises the fielders while the others score.
            : atBat.IsOut() && hasScored && !atBat.IsSacrificefly() ? MasterMatchLiveCommentController.ConditionTypeScoringOut : null;
        return special != null ? LinesFor(special, side)
            : LinesFor(MasterMatchLiveCommentController.ConditionTypeAtbatResult,
                Master.MatchLiveConditionAtbatResult.SelectConditionId(side, atBat.Result), [.. WordsOf(atBat)]);
    }

    /// She only praises or pities an order once its chance is settled, or the end of the half would prove her wrong.
    public static List<MatchLiveComment> AfterOrder(IUsableAtBat atBat, Tactic order, bool hasHelped, bool isBig)
    {
        bool isAboutOrder = !atBat.HoldsAtThird() && !atBat.HasSurpassed(order) && Game.OrderTally.HasComeTrue(order) == hasHelped
            && (hasHelped || isBig || atBat.IsStealBase() || atBat.HasCostMuch());
        return isAboutOrder ? LinesFor(MasterMatchLiveCommentController.ConditionTypeOrderResult, (hasHelped ? 1 : 0) + (isBig ? BigResult : 0))
            : After(atBat);
    }

    /// After a play that has failed the batter's out would seem to settle the order.
    public string? ExplainChance()
    {
        if (knowsChance || Preferences.GetInt(ChanceKey) >= MatchesToKnowChance
            || Game.OrderTally.Calls is not [.., { OpenChance: { } chance }]) return null;
        knowsChance = true;
        Preferences.SetInt(ChanceKey, Preferences.GetInt(ChanceKey) + 1);
        return Localize.I.Format("MatchFieldChanceGoesOn", chance);
    }

    /// What is true of the ball.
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

    /// Most do without.
    public string Introduce(IUsableAtBat next) => Batters % EveryNth == 0 && Introductions.ElementAtOrDefault(Batters / EveryNth - 1) is { } key
        ? Localize.I.Format(key, next.Batter.LastName) : "";

    /// Nobody else has the same one within an inning or two.
    public string? StoryOf(IUsableAtBat next)
    {
        if ((LastOutOf(next) ?? BatterStory.Of(next)) is not { } key) return null;
        ulong batter = next.Batter.memberId;
        if (stories.TryGetValue(key, out var last) && last.Batter != batter && Batters - last.At < Lately) return null;
        stories[key] = (batter, Batters);
        return Localize.I.Format(key, next.Batter.LastName);
    }

    /// The match may end with her.
    static string? LastOutOf(IUsableAtBat next) =>
        next.Moment() is { IsInLastHalf: true, Outs: OutsBeforeLast, Lead: >= -CloseGame } ? "MatchFieldLastOut" : null;

    /// One who has come without the skipper's call would only seem to throw in another way. Who has pitched already, in a duel or while the
    /// match ran, is no news, but for one of her own whom she may not expect yet.
    public string? NewsOfPitcher(IUsableAtBat next)
    {
        ulong known = pitchers[next.IsPlayerTurn ? 1 : 0], now = next.Pitcher.memberId;
        return known == 0 || known == now || Game.OrderTally.Calls.Any(call => call.Reliever == now) ? null
            : Localize.I.Format(next.IsPlayerTurn ? "MatchFieldNewRivalPitcher"
                : ExplainsNotes(now) ? "MatchFieldNewPitcherByNotes" : "MatchFieldNewPitcher", next.Pitcher.LastName);
    }

    /// <param name="isSeen">The match isn't too fast for that.</param>
    public void SeePitcher(IUsableAtBat atBat, bool isSeen)
    {
        if (atBat.IsPlayerTurn || isSeen || KnowsNotes) pitchers[atBat.IsPlayerTurn ? 1 : 0] = atBat.Pitcher.memberId;
    }

    /// Who has never opened the bench notes would wonder who has sent her. Who batted for a pitcher knows why another one follows.
    static bool ExplainsNotes(ulong pitcher)
    {
        if (KnowsNotes || Game.stopSetting.Pitchers.Foretold == pitcher) return false;
        Preferences.SetInt(NotesKey, Preferences.GetInt(NotesKey) + 1);
        return true;
    }

    /// Her pitcher is spent, and the bench is empty. Once in a match.
    public string? NewsOfEmptyBench(IUsableAtBat next)
    {
        bool isSpent = !next.IsPlayerTurn && next.Pitcher.LuaModel?.PercentageOfStamina() <= StatusRealTimeDisplay.Spent;
        if (knowsNobodyFollows || !isSpent || NeoUi.SubstitutionCandidates.NextPitcher != null) return null;
        knowsNobodyFollows = true;
        return Localize.I.Format("MatchFieldNobodyFollows", next.Pitcher.LastName);
    }
}
