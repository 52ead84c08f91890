using Quorvin.Model.Enum;

namespace Quorvin.Match.Data;

/// The box score of one side. It has to be given all at-bats and steals of both sides, in order.
public sealed partial class RecordCalculator(bool playerFlag)
{
    const int ShutoutBases = 4;

    // The additional runs for a hit that decided the match, early and late. A late one matters most to everybody.
    const int Turned = 1, TurnedLate = 3;

    public List<Record> Records { get; } = [];
    public List<BatRecord> BatRecords { get; } = [];

    /// Only counts home runs and stolen bases.
    public Record TeamTotalRecordForEvaluateDisplay { get; } = new();

    /// The record of the player's side.
    public bool IsPlayerRecord => playerFlag;

    Record? winner;
    int turn;

    public int OpponentError { get; private set; }
    public int Hits { get; private set; }

    // Read only once: later changes of the line-up don't concern this match.
    Model.Team BaseTeam => field ??= Context.GameData!.Mode.PlayersTeam;

    public void CalculateRecordData(IUsableAtBat atBat)
    {
        if (!Player.Team.IsValid()) return;
        if (IsPlayerRecord) CalculatePitcherCredit(atBat);
        bool batting = atBat.IsPlayerTurn == IsPlayerRecord;
        if (!batting && atBat.IsOffenceScored() && !atBat.AfterGameSituation.IsOffenceLosing) (winner, turn) = (null, 0);      // the lead is gone
        if (atBat.BaseStealRunner is { } runner)
        {
            if (batting && IsPlayerRecord && Find(runner.memberId) is { } thief) CalculateRunnerRecordData(thief, atBat);
            if (!batting && atBat.IsFailureStealBase() && Find(atBat.Pitcher.memberId) is { } thrower) CalculatePitcherRecordData(thrower, atBat);
            return;
        }
        if (batting && Find(atBat.Batter.memberId) is { } batter) CalculateBatterRecordData(batter, atBat);
        if (!batting && Find(atBat.Pitcher.memberId) is { } pitcher) CalculatePitcherRecordData(pitcher, atBat);
    }

    /// Best player first: a pitcher who dominated the match, then the others by their value at the plate and on the mound.
    /// - Each hit after the first counts twice, so that several hits are worth more than one good moment.
    /// - The hit that decided the match counts as additional runs, more so late.
    /// - Runs that were walked in, or batted in without a hit, count less.
    /// - A shutout counts as much as a home run more, and a complete game with few runs almost as much.
    /// - If two are equal, the one who decided the match comes first, then the one with more hits.
    public List<Record> GetHeroineList() => [.. Records.OrderByDescending(record => record.RulesFromMound)
        .ThenByDescending(record => record.TotalBases + Math.Max(0, record.Hits - 1) + (record.Hits > 0 ? 2 : 1) * (record.Rbi + (record == winner ? turn : 0))
            - record.WalkedIn + record.WorthOnMound + WorthAlone(record))
        .ThenByDescending(record => record == winner).ThenByDescending(record => record.Hits)];

    int WorthAlone(Record record) => record.IsLongOnMound && IsOnlyPitcher(record) ? Math.Max(0, ShutoutBases - record.RunsAllowed) : 0;

    /// She pitched the whole match and allowed no hits and no runs.
    public bool IsNoHitter(Record record) => record is { RulesFromMound: true, HitsAllowed: 0 } && IsOnlyPitcher(record);

    /// She pitched the whole match and allowed no runs.
    public bool IsShutout(Record record) => record is { IsLongOnMound: true, RunsAllowed: 0 } && IsOnlyPitcher(record);

    public bool IsOnlyPitcher(Record record) => Records.TrueForAll(other => other == record || other.TotalBattersFaced == 0);

    public bool IsHeroine(TeamCharacter character) => GetHeroineList() is [var best, ..] && best.TeamCharacter!.id == character.id;

    /// Her first position in the match. If the match isn't loaded, her position in the line-up.
    public Position.Index PlaceOf(TeamCharacter character) => MemberFor(character)?.firstPlace ?? character.Position;

    /// Her condition in the match, which may have its own rules for it.
    public Condition FormOf(TeamCharacter character) => (Condition)(MemberFor(character)?.condition ?? (int)Condition.Normal);

    Member? MemberFor(TeamCharacter character) => (IsPlayerRecord ? Context.GameData?.playerTeam : Context.GameData?.rivalTeam)?.GetMember(character.id);

    TeamCharacter? Find(ulong memberId) => IsPlayerRecord ? BaseTeam.Characters.Find(member => member.id == memberId)
        : Context.GameData!.rivalTeam.GetMember(memberId) is { } rival ? rival.InTeam() : null;

    Record RecordOf(TeamCharacter character)
    {
        if (FindRecord(character.id) is { } known) return known;
        var record = new Record { TeamCharacter = character };
        Records.Add(record);
        return record;
    }

    Record? FindRecord(ulong id) => Records.Find(record => record.TeamCharacter!.id == id);

    void CalculateRunnerRecordData(TeamCharacter runner, IUsableAtBat atBat)
    {
        var record = RecordOf(runner);
        if (atBat.IsSuccessStealBase())
        {
            record.BaseSteal++;
            TeamTotalRecordForEvaluateDisplay.BaseSteal++;
        }
        else record.CaughtStealing++;
    }

    void CalculatePitcherRecordData(TeamCharacter pitcher, IUsableAtBat atBat)
    {
        var record = RecordOf(pitcher);
        if (!record.InningsPitched.Contains(atBat.InningNumber)) record.InningsPitched.Add(atBat.InningNumber);
        bool runnerOut = atBat.IsFailureStealBase() || atBat.IsCaughtLeaning();
        while (record.GetOutInInnings.Count < atBat.InningNumber) record.GetOutInInnings.Add(0);
        if (runnerOut || atBat.IsOut()) record.GetOutInInnings[atBat.InningNumber - 1] += atBat.IsDoublePlay() ? 2 : 1;
        if (!runnerOut) record.TotalBattersFaced++;
        if (atBat.IsHit()) record.HitsAllowed++;
        if (atBat.IsHomeRun()) record.HomeRunsAllowed++;
        if (atBat.IsStrikeOut()) record.Strikeouts++;
        if (atBat.IsWalk())
        {
            record.BasesOnBalls++;
            if (atBat.IsIntentionalWalk()) record.IntentionalWalks++;
        }
        if (IsPlayerRecord) CalculateEarnedRun(atBat);
    }

    void CalculateBatterRecordData(TeamCharacter batter, IUsableAtBat atBat)
    {
        if (atBat.IsCaughtLeaning()) return;
        var record = RecordOf(batter);
        record.PlateAppearances++;
        if (atBat.IsHit())
        {
            record.Hits++;
            Hits++;
            record.TotalBases += atBat.IsSingle() ? 1 : atBat.IsDouble() ? 2 : atBat.IsTriple() ? 3 : 4;
        }
        if (atBat.IsHomeRun())
        {
            record.HomeRun++;
            TeamTotalRecordForEvaluateDisplay.HomeRun++;
        }
        if (atBat.IsStrikeOut()) record.StruckOut++;
        if (atBat.IsWalk()) record.FourBall++;
        if (atBat.IsSacrificeBunt()) record.SacrificeBunt++;
        if (atBat.IsSacrificefly()) record.SacrificeFly++;
        if (atBat.IsDoublePlay()) record.DoublePlay++;
        if (atBat.IsError()) OpponentError++;
        record.Rbi += atBat.Rbi();
        if (atBat.IsWalk()) record.WalkedIn += atBat.Rbi();
        bool isLate = atBat.InningNumber >= MatchCommon.LateInning;
        // A walk doesn't count as the deciding hit. But it takes the lead, so the earlier hit didn't decide the match either.
        if ((atBat.IsTakeLead() || atBat.IsOffenceReversed()) && (isLate || atBat.AfterGameSituation.DefenseScore > 0))
            (winner, turn) = atBat.IsWalk() ? (null, 0) : (record, isLate ? TurnedLate : Turned);
        ResultsOf(batter, atBat).AddBatResult(atBat);
    }

    BatRecord ResultsOf(TeamCharacter batter, IUsableAtBat atBat)
    {
        if (BatRecords.Find(record => record.TeamCharacter.id == batter.id) is { } known) return known;
        var row = new BatRecord(batter);
        // A pinch hitter's results are listed below those of the players who batted in her place before.
        int before = atBat.IsPinchHitBat() ? BatRecords.Sum(record => record.CountOfPlace(atBat.BattingOrder)) : 0;
        for (int n = 0; n < before; n++) row.AddEmptyResult();
        BatRecords.Add(row);
        return row;
    }
}
