using Quorvin.Match;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Match.Game.Ui;

namespace Quorvin.Scene.MatchSetting;

/// Sees when it is time to think of another pitcher, as after somebody has batted for her or when she gets tired. Tells it once of each, and
/// once more in a later inning if she goes on being hit or has nothing left.
public sealed class PitcherWatch
{
    const int Empty = 5, HitHard = 4, HitInHalf = 2, HitOn = 3, MostTimes = 2; // percent of stamina, runs

    readonly Dictionary<ulong, (int Times, int Runs, int Inning)> told = [];

    (ulong Pitcher, int Inning, int Runs, bool IsTired)? kept;
    (ulong Pitcher, ulong Batter, bool IsBest) judged;

    /// Who was named to follow when somebody came in for the pitcher at bat or on base.
    public ulong? Foretold { get; set; }

    /// The skipper has heard such an advice before, of her or another one.
    public bool IsRepeating => told.Values.Sum(pitcher => pitcher.Times) > 1;

    /// The skipper wants her to stay. Nobody asks again in this half unless another run comes in or she gets tired.
    public bool IsKept => kept == Now;

    public void Keep() => kept = Now;

    static (ulong, int, int, bool) Now => Context.LogicCore.CurrentInning() is var half && half.defenceTeam.order.Pitcher() is { } pitcher
        ? (pitcher.id, half.inningNumber.current, pitcher.runsAllowed, pitcher.LostControl > 0) : default;

    /// Null while she may pitch on, or nobody could follow her.
    public StopInformationHelper.CauseType? Look()
    {
        var half = Context.LogicCore.CurrentInning();
        var pitcher = half.defenceTeam.order.Pitcher()!;
        if (!pitcher.isPitcher)
            return LuaHelper.IsReliefDue(Context.LogicCore.Simulator!) && Relief != null ? StopInformationHelper.CauseType.NextPitcher : null;
        if (pitcher.LostControl <= 0 && half.inningNumber.current <= OrderMenu.FirstInnings) return null;
        var (times, runs, inning) = told.GetValueOrDefault(pitcher.id);
        if (times == MostTimes || inning == half.inningNumber.current) return null;
        int border = times > 0 ? runs + HitOn : pitcher.LostControl > 0 ? 1 : half.inningScore >= HitInHalf ? HitInHalf : HitHard;
        bool isHit = half.inningScore > 0 && pitcher.runsAllowed >= border;
        bool isDue = (times == 0 || pitcher.PercentageOfStamina() <= Empty) && LuaHelper.IsReliefDue(Context.LogicCore.Simulator!);
        bool isFirst = times == 0 && pitcher.LostControl > 0;
        if (!isHit && !isDue && !isFirst || !HasBetterRelief(isLittleEnough: isFirst && OrderMenu.IsTimeForChanges)) return null;
        told[pitcher.id] = (times + 1, pitcher.runsAllowed, half.inningNumber.current);
        return isHit ? StopInformationHelper.CauseType.HitHard
            : pitcher.LostControl > 0 ? StopInformationHelper.CauseType.Tired : StopInformationHelper.CauseType.NextPitcher; // for a closer
    }

    /// Nobody would do better than the pitcher who is there. Found out once for each batter, as it takes a while, and only while somebody
    /// may come in for her.
    public bool IsBest
    {
        get
        {
            var atBat = Context.LogicCore.CurrentInning().atBatInfo;
            if ((judged.Pitcher, judged.Batter) != (atBat.pitcher.id, atBat.hitter.id) && (Relief != null || SubstitutionCandidates.NextPitcher == null))
                judged = (atBat.pitcher.id, atBat.hitter.id, !HasBetterRelief(isLittleEnough: true));
            return judged.Pitcher == atBat.pitcher.id && judged.IsBest;
        }
    }

    /// Another pitcher, while one may still come in.
    public static Tactics? Relief => LogicCore.GetValidTactics().Find(tactic => tactic.Substitution && tactic.ToPitcher());

    /// Otherwise all advice would be to keep her, or two chances that look alike.
    /// <param name="isLittleEnough">So it is of a tired pitcher, but not in the first innings.</param>
    static bool HasBetterRelief(bool isLittleEnough) => Relief is { } relief
        && new OrderOffer(relief, new()) is var offer
        && (isLittleEnough ? offer.IsBetterOnMound : offer is { Brings.Main.Gain: >= OrderOffer.Least, IsClearlyBetterOnMound: true });
}
