using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The result of a match for the player's side.
/// <param name="Behind">Before the last inning.</param>
/// <param name="Cheered">The number of events that earn cheers, by MatchGradeEvaluate.playType.</param>
public readonly record struct MatchOutcome(int Runs, int RunsAllowed, bool Behind, Dictionary<int, int> Cheered)
{
    const int OutsAnInning = 3;

    /// The outs of each pitcher.
    public Dictionary<ulong, int> Outs =>
        Lines.characterPitcherResults.ToDictionary(line => line.id, line => line.inningsPitched * OutsAnInning + line.outInInning);

    /// The statistics of each player.
    public Match.NeoLogic.LuaData.MatchDetail Lines { get; init; } = new();

    /// The winning run ended the match.
    public bool IsWalkOff { get; init; }

    public bool Won => Runs > RunsAllowed;
    public bool Drawn => Runs == RunsAllowed;

    /// Achievements that count for titles.
    public IEnumerable<MissionType> Feats
    {
        get
        {
            if (Won && Runs == RunsAllowed + 1) yield return MissionType.WinByOne;
            if (Won && Behind) yield return MissionType.ComebackWin;
            if (RunsAllowed == 0) yield return MissionType.Shutout;
            if (Runs >= 10) yield return MissionType.TenRuns;
        }
    }

    /// <param name="evaluation">The group of events that earn cheers in a mode.</param>
    public Cheers CheersOf(int evaluation)
    {
        var cheered = Cheered;
        return new([.. from row in Master.MatchGradeEvaluate where row.groupId == evaluation let count = cheered.GetValueOrDefault(row.playType)
            where count > 0 select (row, count)]);
    }

    public static MatchOutcome Of(MatchReport report)
    {
        var (runs, allowed) = (report.PlayerScore, report.RivalScore);
        var detail = report.Match.PlayerTeam().ToMatchDetailData()!;
        return new(runs, allowed, IsBehind(report), CheeredPlays.Of(detail, runs, allowed, report.InningScore))
        {
            Lines = detail,
            IsWalkOff = runs > allowed && MatchCommon.GetMatchGameSetStatus(report.InningScore) == MatchCommon.MatchGameSetStatus.WalkOff,
        };
    }

    /// A walk-off victory ends the match, so it meets any condition for the number of runs.
    public bool Meets(MatchWinCondition condition, int cheers) => condition.conditionType switch
    {
        0 => cheers >= condition.value1,
        1 => RunsAllowed <= condition.value1,
        2 => IsWalkOff || Runs >= condition.value1,
        _ => IsWalkOff || Runs - RunsAllowed >= condition.value1,
    };

    static bool IsBehind(MatchReport report)
    {
        var (own, theirs) = (report.InningScore.top ?? [], report.InningScore.bottom ?? []);
        if (!report.Match.batFirst) (own, theirs) = (theirs, own);
        return own.Take(MatchCommon.InningMax - 1).Sum() < theirs.Take(MatchCommon.InningMax - 1).Sum();
    }
}
