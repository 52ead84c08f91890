using Quorvin.Match;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Notices when the player should think about another pitcher, for example after a pinch hitter or when the pitcher gets tired.
/// It tells this once for each reason, and again in a later inning if she still allows runs or is exhausted.
public sealed class PitcherWatch
{
    // In runs: allowed in the match, in this half, and since the last advice.
    const int HitHard = 4, HitInHalf = 2, HitOn = 3;

    const int MostTimes = 2;

    readonly Dictionary<ulong, (int Times, int Runs, int Inning)> told = [];

    (ulong Pitcher, int Inning, int Runs, bool IsTired)? kept;
    (ulong Pitcher, ulong Batter, string? ReasonToStay) judged;

    /// The announced next pitcher, if a pinch hitter or runner came in for the last one.
    public ulong? Foretold { get; set; }

    /// The player has had such advice before, about this or another pitcher.
    public bool IsRepeating => told.Values.Sum(pitcher => pitcher.Times) > 1;

    static Match.NeoLogic.LuaData.Character? Current => Context.LogicCore.CurrentInning().defenceTeam.order.Pitcher();

    /// Late in the match, the starter hasn't allowed a run yet.
    public static bool HasShutout => Current is { isPitcher: true, isReliever: false }
        && Context.AtBat.AfterGameSituation.rivalScore == 0 && Context.AtBat.Moment().IsLate;

    /// The game is clear enough for her to complete it.
    public static bool MayFinishShutout => HasShutout && Context.AtBat.Moment() is { IsClose: false, IsWithinOneSwing: false };

    /// The player wants to keep the pitcher. She isn't asked again in this half unless another run scores or the pitcher gets
    /// tired.
    public bool IsKept => kept == Now;

    public void Keep() => kept = Now;

    static (ulong, int, int, bool) Now => Context.LogicCore.CurrentInning() is var half && half.defenceTeam.order.Pitcher() is { } pitcher
        ? (pitcher.id, half.inningNumber.current, pitcher.runsAllowed, Context.LogicCore.IsPitcherTired) : default;

    /// The player's pitcher is tired or has allowed many runs, and another one is available. The player may then replace her without
    /// being asked.
    public static bool MayRelieve => !Match.Game.Sequence.Sequence.IsTutorial && !Context.AtBat.IsPlayerTurn
        && (Context.LogicCore.IsPitcherTired || Current!.runsAllowed >= HitHard) && SubstitutionCandidates.NextPitcher != null;

    /// Why the player is asked about the pitcher. Null if she can go on, or if nobody would do better.
    public StopInformationHelper.CauseType? Look()
    {
        var half = Context.LogicCore.CurrentInning();
        var pitcher = Current!;
        if (!pitcher.isPitcher) return IsReliefDue && Relief != null ? StopInformationHelper.CauseType.NextPitcher : null;
        bool isTired = Context.LogicCore.IsPitcherTired;
        if (MayFinishShutout || !isTired && !OrderMenu.IsTimeForChanges) return null;
        var (times, runs, inning) = told.GetValueOrDefault(pitcher.id);
        if (times == MostTimes || inning == half.inningNumber.current) return null;
        bool isFirst = times == 0;
        int limit = !isFirst ? runs + HitOn : isTired ? 1 : half.inningScore >= HitInHalf ? HitInHalf : HitHard;
        bool isHit = half.inningScore > 0 && pitcher.runsAllowed >= limit;
        bool isDue = (isFirst || pitcher.PercentageOfStamina() <= Pitcher.Spent) && IsReliefDue;
        if (!isHit && !isDue && !(isFirst && isTired)) return null;
        if (!HasBetterRelief(isLittleEnough: isFirst && isTired && OrderMenu.IsTimeForChanges)) return null;
        told[pitcher.id] = (times + 1, pitcher.runsAllowed, half.inningNumber.current);
        return isHit ? StopInformationHelper.CauseType.HitHard
            : isTired ? StopInformationHelper.CauseType.Tired : StopInformationHelper.CauseType.NextPitcher; // for a closer
    }

    /// The bench would replace her now.
    static bool IsReliefDue => LuaHelper.IsReliefDue(Context.LogicCore.Simulator!);

    /// Why the tired pitcher should stay, as the key of a text. Null if another one would do better. This is decided once for each
    /// batter, because it takes a while, and only while a change is possible.
    public string? ReasonToStay
    {
        get
        {
            var atBat = Context.LogicCore.CurrentInning().atBatInfo;
            if ((judged.Pitcher, judged.Batter) != (atBat.pitcher.id, atBat.hitter.id) && (Relief != null || SubstitutionCandidates.NextPitcher == null))
                judged = (atBat.pitcher.id, atBat.hitter.id, FindReasonToStay());
            return judged.Pitcher == atBat.pitcher.id ? judged.ReasonToStay : null;
        }
    }

    static string? FindReasonToStay() => Match.Game.Sequence.Sequence.IsTutorial || SubstitutionCandidates.NextPitcher == null ? "MatchBenchNoOtherPitcher"
        : MayFinishShutout ? "MatchBenchShutout"
        : ReliefOutlook.OfBest() switch { { IsBetter: true } => null, { IsAlike: true } => "MatchBenchAlike", _ => "MatchBenchNobodyBetter" };

    /// The order for a change of pitchers, if one is still possible.
    public static Tactics? Relief => LogicCore.GetValidTactics().Find(tactic => tactic.Substitution && tactic.ToPitcher());

    /// Without this check, the advice would often be to keep her, or the chances of both would look the same.
    /// <param name="isLittleEnough">A small improvement is enough for a tired pitcher, except in the first innings.</param>
    static bool HasBetterRelief(bool isLittleEnough) =>
        ReliefOutlook.OfBest() is { IsBetter: true, Gain: >= OrderOffer.Least } relief && (isLittleEnough || relief.IsClearlyBetter);
}
