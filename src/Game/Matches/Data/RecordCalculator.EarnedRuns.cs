namespace Quorvin.Match.Data;

// Which pitcher answers for which run, and which runs were not her fault.
public sealed partial class RecordCalculator
{
    readonly record struct ResponsibilityPitcher(ulong PitcherId, bool ErrorRunner);

    readonly Dictionary<ulong, ResponsibilityPitcher> responsible = []; // by the runner on base
    readonly Dictionary<ulong, int> errorsBehind = []; // by the pitcher, since she came in this half-inning
    readonly HashSet<ulong> excused = []; // pitchers who without errors would have ended the half-inning

    /// Somebody runs for somebody else.
    public void RefreshRunnerCache(ulong before, ulong after)
    {
        if (before != after && responsible.Remove(before, out var entry)) responsible[after] = entry;
    }

    void CalculateEarnedRun(IUsableAtBat atBat)
    {
        ulong pitcher = atBat.Pitcher.memberId, batter = atBat.Batter.memberId;
        var (before, after) = (atBat.BeforeGameSituation!.baseSituation, atBat.AfterGameSituation.baseSituation);
        errorsBehind.TryAdd(pitcher, 0);
        // Only a tie-break begins with runners, and nobody has let them on.
        if (atBat.FirstBatOfInning)
            foreach (ulong runner in before.Runners) responsible[runner] = new(pitcher, ErrorRunner: true);
        if (atBat.IsDoublePlay()) ForgetVanished(atBat);
        if (after.Runners.Contains(batter))
        {
            if (!atBat.IsForceOut()) responsible[batter] = new(pitcher, atBat.IsError());
            else if (responsible.TryGetValue(before.IsFirst ? before.firstMemberId : before.thirdMemberId, out var replaced))
            {
                // She stands there in place of the one who was put out.
                responsible[batter] = replaced;
                ForgetVanished(atBat);
            }
        }
        if (atBat.IsFailureStealBaseSecond() || atBat.IsCaughtLeaning()) responsible.Remove(before.firstMemberId);
        if (atBat.Point() > 0) ChargeRuns(atBat);
        if (atBat.IsError())
            foreach (ulong id in errorsBehind.Keys) errorsBehind[id]++;
        int outs = atBat.AfterGameSituation.outCount;
        if (atBat.IsError() || atBat.IsOut())
            excused.UnionWith(errorsBehind.Where(entry => entry.Value + outs >= MatchCommon.OutCountMax).Select(entry => entry.Key));
        if (!atBat.IsEndOffense()) return;
        responsible.Clear();
        errorsBehind.Clear();
        excused.Clear();
    }

    void ForgetVanished(IUsableAtBat atBat)
    {
        var left = atBat.AfterGameSituation.baseSituation.Runners.Concat(atBat.GetReturnedPlayers());
        foreach (ulong id in atBat.BeforeGameSituation!.baseSituation.Runners.Except(left)) responsible.Remove(id);
    }

    void ChargeRuns(IUsableAtBat atBat)
    {
        foreach (ulong scorer in atBat.GetReturnedPlayers().Take(atBat.Point()))
        {
            if (!responsible.Remove(scorer, out var entry)) continue;
            Charge(entry.PitcherId, earned: !atBat.IsError() && !entry.ErrorRunner);
        }
        if (atBat.IsHomeRun()) Charge(atBat.Pitcher.memberId, earned: true);
    }

    void Charge(ulong pitcher, bool earned)
    {
        if (FindRecord(pitcher) is not { } record) return;
        record.RunsAllowed++;
        if (earned && !excused.Contains(pitcher)) record.EarnedRun++;
    }
}
