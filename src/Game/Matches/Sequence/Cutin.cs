namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;
using Quorvin.Scene.MatchSetting;
using static Quorvin.Match.Game.Ui.Directing;

/// Decides which moments get a scene of their own. Null when this one doesn't.
public sealed class Cutin : Component
{
    const int FirstTurningInning = 5, LateInning = 7, LastInning = MatchCommon.InningMax - 1; // from 0
    const int MostBehindForTurning = 2, DecidedLead = 5, HopelessLead = 10;

    Sequence sequence = null!;
    readonly HashSet<string> told = [];
    int lastHalfInningIndexForTurning;

    /// Once in a match.
    public bool ClimaxShown { get; private set; }

    static IUsableAtBat Live => Context.AtBat;
    IUsableAtBat AtBat => sequence.Data.GetCurrentAtBat()!;

    /// The player's side bats.
    bool IsOwnHalf => sequence.Data.GetCurrentHalfInning()!.IsPlayerTurn;

    protected override void OnCreated() => sequence = Get<Sequence>()!;

    /// The last chance: the runners can still bring it home.
    public Libretto? GetClimaxOffense(SceneObject parent, Frequently frequency) =>
        GetClimax(parent, frequency, offense: true);

    /// One more out and it is won, if the runners don't get home.
    public Libretto? GetClimaxDefense(SceneObject parent, Frequently frequency) =>
        Live.AfterGameSituation.IsPlayerWinning ? GetClimax(parent, frequency, offense: false) : null;

    Libretto? GetClimax(SceneObject parent, Frequently frequency, bool offense)
    {
        if (ClimaxShown || frequency >= Frequently.Light && !Speed.IsStop) return null;
        if (sequence.InningIndex < LastInning || sequence.HalfIndex == 0 || Live.IsPlayerTurn != offense) return null;
        var now = Live.AfterGameSituation;
        if (now.outCount != MatchCommon.OutCountMax - 1 || !IsWithin(Behind(now), now.NumOfBaseRunner)) return null;
        ClimaxShown = true;
        return StageDirector.GetLibrettoClimax(Live, parent);
    }

    /// The side at bat can catch up with one hit, and the player may do something about it. Once in a half.
    public Libretto? GetTurning(SceneObject parent, Frequently frequency)
    {
        if (frequency != Frequently.Full && !Speed.IsStop || !sequence.DramaViewEnable && (!Speed.IsSkip || MatchStopSetting.IsAboutRelief)) return null;
        if (sequence.InningIndex < FirstTurningInning || lastHalfInningIndexForTurning == sequence.HalfInningIndex) return null;
        var now = Live.AfterGameSituation;
        int behind = Behind(now);
        if (!IsWithin(behind, MostBehindForTurning) || now.baseSituation.ScoringRunnerCount < Math.Max(1, behind)) return null;
        lastHalfInningIndexForTurning = sequence.HalfInningIndex;
        return StageDirector.GetLibrettoTurning(Live, parent);
    }

    /// Short when the same has been said before.
    /// <param name="isBrief">It is short in any case.</param>
    public Libretto GetStopInfomationCutIn(SceneObject parent, bool isBrief = false)
    {
        var cause = StopInfomationHelper.GetCauseType(Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);
        return StageDirector.GetLibrettoStopInfomation(parent, Live, cause, isKnown: !told.Add(TitleOf(cause)) || isBrief);
    }

    /// Only what hasn't been said before.
    public Libretto? GetDuelInformation(SceneObject parent, AtBatDrama.DramaPlayTimingType timing)
    {
        var cause = StopInfomationHelper.GetDramaCauseType(Live.AfterGameSituation, timing, Live.InningNumber, Live.TopFlag);
        return told.Add(TitleOf(cause)) ? StageDirector.GetLibrettoStopInfomation(parent, Live, cause) : null;
    }

    static string TitleOf(StopInfomationHelper.CauseType cause) =>
        StopInfomationHelper.TitleKeyOf(cause, Live.AfterGameSituation, Live.InningNumber, Live.TopFlag);

    public Libretto[] GetTideBreaks(SceneObject parent) =>
        [.. LuaHelper.GetTideBreakLog().Select(turn => StageDirector.GetLibrettoTideBreak(turn.characterId, parent, turn.isPlayer))];

    public Libretto? GetAutoTacticsArt(SceneObject parent)
    {
        var setting = new MatchEffectSetting();
        return StageDirector.GetLibrettoTacticArts(LuaHelper.GetAutoTacticsArtLog().Select(id =>
        {
            var (anime, bgm) = setting.GetPlayTacticArtAnimeAndBgm(id, true);
            return (id, anime, bgm);
        }), parent);
    }

    /// A hit that brings runs home. Who wants to see less sees those that turn the game.
    public Libretto? GetAllyTimelyHit(SceneObject parent, Frequently frequency)
    {
        if (sequence.DramaViewEnable || !IsOwnHalf || !AtBat.IsHit() || !AtBat.IsOffenceScored()) return null;
        var (before, after) = (AtBat.BeforeGameSituation!, AtBat.AfterGameSituation);
        bool shown = frequency == Frequently.Full && DirectingVolume < (int)Frequently.SuperLight && (Speed.IsSlow || !StaysApart(DecidedLead))
            || frequency <= Frequently.Middle && AtBat.TidalHomerun && (!before.IsPlayerWinning || before.PointDiff < DecidedLead)
            || !before.IsPlayerWinning && !after.IsPlayerLosing
                && (frequency <= Frequently.Middle || frequency == Frequently.Light && sequence.InningIndex >= LateInning);
        return shown ? StageDirector.GetLibrettoFull(AtBat, parent) : null;
    }

    /// The out that ends a threat: with runners near home, one swing could have brought the rival level. Late in a match any runner counts.
    public Libretto? GetDefensePreventAllyPinch(SceneObject parent, Frequently frequency)
    {
        if (frequency >= Frequently.Light || frequency == Frequently.Middle && sequence.InningIndex < LastInning || sequence.DramaViewEnable) return null;
        if (IsOwnHalf || !AtBat.IsOut() || AtBat.AfterGameSituation.outCount < MatchCommon.OutCountMax) return null;
        var bases = AtBat.BeforeGameSituation!.baseSituation;
        int runners = sequence.InningIndex < LateInning ? bases.ScoringRunnerCount : bases.NumOfPerson;
        return runners > 0 ? FullWhenBehind(runners + 1, parent) : null;
    }

    /// What has become of the skipper's order, when much hung on it. Runs have scenes of their own.
    public Libretto? GetOrderResult(SceneObject parent) => !sequence.DramaViewEnable && !AtBat.IsStealBase() && !AtBat.IsOffenceScored()
        && (AtBat.IsOut() || IsOwnHalf && AtBat.IsHit())
        && sequence.Data.GivenOrders.Exists(order => AtBat.HasHelped(order) != null) && sequence.WasBigMoment(AtBat) ? StageDirector.GetLibrettoOnlyResult(AtBat, parent) : null;

    /// A stolen base from which a run would tie or win.
    public Libretto? GetStealMakeAllyChance(SceneObject parent, Frequently frequency)
    {
        if (frequency >= Frequently.Light || sequence.DramaViewEnable || !IsOwnHalf || !AtBat.IsSuccessStealBase()) return null;
        return FullWhenBehind(ScoringRunners - 1, parent);
    }

    public Libretto? GetCatcherThrowingPreventAllyPinch(SceneObject parent, Frequently frequency)
    {
        if (frequency >= Frequently.Light || sequence.DramaViewEnable || IsOwnHalf || !AtBat.IsFailureStealBase()) return null;
        return FullWhenBehind(ScoringRunners, parent);
    }

    /// A rival's home run hurts, so whoever hit it is seen as well.
    public Libretto? GetScore(SceneObject parent, bool isAlly, Frequently frequency)
    {
        if (sequence.DramaViewEnable || isAlly != IsOwnHalf || !AtBat.IsOffenceScored() || StaysApart(HopelessLead)) return null;
        if (!isAlly && AtBat.IsHomeRun() && frequency <= Frequently.Middle) return StageDirector.GetLibrettoRivalHomeRun(AtBat, parent);
        return frequency == Frequently.Full ? StageDirector.GetLibrettoOnlyScore(AtBat, parent) : null;
    }

    /// The longer a match is decided, the less is made of another run.
    bool StaysApart(int lead) => AtBat.BeforeGameSituation!.PointDiff >= lead && AtBat.AfterGameSituation.PointDiff >= lead;

    int ScoringRunners => AtBat.AfterGameSituation.baseSituation.ScoringRunnerCount;

    /// Only if the side at bat was level or trailed by no more than that.
    Libretto? FullWhenBehind(int most, SceneObject parent) =>
        IsWithin(Behind(AtBat.BeforeGameSituation!), most) ? StageDirector.GetLibrettoFull(AtBat, parent) : null;

    /// By how many runs the side at bat trails.
    static int Behind(GameSituation situation) => situation.DefenseScore - situation.OffenceScore;

    static bool IsWithin(int behind, int most) => behind >= 0 && behind <= most;
}
