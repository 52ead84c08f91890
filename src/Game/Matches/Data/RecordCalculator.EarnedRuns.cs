namespace Quorvin.Match.Data;

// Decides which pitcher is charged with each run, and which runs are unearned.
public sealed partial class RecordCalculator
{
    readonly record struct ResponsibilityPitcher(ulong PitcherId, bool ErrorRunner);

    readonly Dictionary<ulong, ResponsibilityPitcher> responsible = []; // by runner
    readonly Dictionary<ulong, int> errorsBehind = []; // by pitcher, for the errors since she came in during this half-inning
    readonly HashSet<ulong> excused = []; // pitchers who would have ended the half-inning if there had been no errors

    /// Called when a pinch runner comes in.
    public void RefreshRunnerCache(ulong before, ulong after)
    {
        if (before != after && responsible.Remove(before, out var entry)) responsible[after] = entry;
    }

    void CalculateEarnedRun(IUsableAtBat atBat)
    {
        ulong pitcher = atBat.Pitcher.memberId, batter = atBat.Batter.memberId;
        var (before, after) = (atBat.BeforeGameSituation!.baseSituation, atBat.AfterGameSituation.baseSituation);
        errorsBehind.TryAdd(pitcher, 0);
        // In a tie-break, the first runners aren't charged to any pitcher.
        if (atBat.FirstBatOfInning)
            foreach (ulong runner in before.Runners) responsible[runner] = new(pitcher, ErrorRunner: true);
        if (atBat.IsDoublePlay()) ForgetVanished(atBat);
        if (after.Runners.Contains(batter))
        {
            if (!atBat.IsForceOut()) responsible[batter] = new(pitcher, atBat.IsError());
            else if (responsible.TryGetValue(before.IsFirst ? before.firstMemberId : before.thirdMemberId, out var replaced))
            {
                // The batter replaces the runner who was put out.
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
