using Quorvin.Match;
using Quorvin.Match.Animation.NeoStage;

namespace Quorvin.Scene.MatchSetting;

/// Sees when it is time to think of another pitcher, as after somebody has batted for her. Tells it once of each, and once more in a later inning if she
/// goes on being hit or has nothing left.
public sealed class PitcherWatch
{
    const int Empty = 5, HitHard = 4, HitOn = 3, MostTimes = 2; // percent of stamina, runs

    readonly Dictionary<ulong, (int Times, int Runs, int Inning)> told = [];

    /// Null while she may pitch on, or nobody could follow her.
    public StopInformationHelper.CauseType? Look()
    {
        var half = Context.LogicCore.CurrentInning();
        var pitcher = half.defenceTeam.order.Pitcher()!;
        if (!pitcher.isPitcher)
            return LuaHelper.GetRelief(Context.LogicCore.Simulator!) != null && HasRelief() ? StopInformationHelper.CauseType.NextPitcher : null;
        var (times, runs, inning) = told.GetValueOrDefault(pitcher.id);
        bool isHit = half.inningScore > 0 && pitcher.runsAllowed >= (times == 0 ? HitHard : runs + HitOn)
            && LuaHelper.IsRelieverBetter(Context.LogicCore.Simulator!);
        bool isTired = (times == 0 || pitcher.PercentageOfStamina() <= Empty) && LuaHelper.GetRelief(Context.LogicCore.Simulator!) != null;
        if (times == MostTimes || inning == half.inningNumber.current || !isHit && !isTired || !HasRelief()) return null;
        told[pitcher.id] = (times + 1, pitcher.runsAllowed, half.inningNumber.current);
        return isHit ? StopInformationHelper.CauseType.HitHard : StopInformationHelper.CauseType.Tired;
    }

    static bool HasRelief() => LogicCore.GetValidTactics().Exists(tactic => tactic is { Substitution: true, EnoughCost: true } && tactic.ToPitcher());
}
