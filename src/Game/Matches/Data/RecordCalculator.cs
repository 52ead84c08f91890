using Quorvin.Model.Enum;

namespace Quorvin.Match.Data;

/// The box score of one side, fed with every at-bat and every steal of both sides in their order.
public sealed partial class RecordCalculator(bool playerFlag)
{
    const int ShutoutBases = 4;

    // So many runs more the hit counts that has turned the match for good. Late nobody talks of anything else.
    const int Turned = 1, TurnedLate = 3;

    public List<Record> Records { get; } = [];
    public List<BatRecord> BatRecords { get; } = [];

    /// Counts home runs and stolen bases only.
    public Record TeamTotalRecordForEvaluateDisplay { get; } = new();

    /// Of the player's side, not of the rival's.
    public bool IsPlayerRecord => playerFlag;

    Record? winner;
    int turn;

    public int OpponentError { get; private set; }
    public int Hits { get; private set; }

    // Fixed at the first look: changes of the line-up after that don't concern this match.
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

    /// A pitcher who ruled the match, then the others by what they did at the plate and on the mound. Each hit after the first counts twice:
    /// a day of hits is more than one good moment. The hit that turned the match for good counts as more runs, the more so late; runs count
    /// less if they were walked in or their batter had no hit.
    /// A shutout is worth a home run more, and pitching alone with few runs nearly that. Of two who did as much the one who turned the
    /// match is better, then the one with more hits.
    public List<Record> GetHeroineList() => [.. Records.OrderByDescending(record => record.RulesFromMound)
        .ThenByDescending(record => record.TotalBases + Math.Max(0, record.Hits - 1) + (record.Hits > 0 ? 2 : 1) * (record.Rbi + (record == winner ? turn : 0))
            - record.WalkedIn + record.WorthOnMound + WorthAlone(record))
        .ThenByDescending(record => record == winner).ThenByDescending(record => record.Hits)];

    int WorthAlone(Record record) => record.IsLongOnMound && IsOnlyPitcher(record) ? Math.Max(0, ShutoutBases - record.RunsAllowed) : 0;

    /// She alone has pitched, and nobody has hit or scored.
    public bool IsNoHitter(Record record) => record is { RulesFromMound: true, HitsAllowed: 0 } && IsOnlyPitcher(record);

    /// She alone has pitched, and nobody has scored.
    public bool IsShutout(Record record) => record is { IsLongOnMound: true, RunsAllowed: 0 } && IsOnlyPitcher(record);

    public bool IsOnlyPitcher(Record record) => Records.TrueForAll(other => other == record || other.TotalBattersFaced == 0);

    public bool IsHeroine(TeamCharacter character) => GetHeroineList() is [var best, ..] && best.TeamCharacter!.id == character.id;

    /// Where she first played. Without a match that is remembered, her place in the line-up.
    public Position.Index PlaceOf(TeamCharacter character) => MemberFor(character)?.firstPlace ?? character.Position;

    /// As it was in the match, which may have rules of its own for it.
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
        // A walk is no hit, but the hit before it hasn't turned the match for good either.
        if ((atBat.IsTakeLead() || atBat.IsOffenceReversed()) && (isLate || atBat.AfterGameSituation.DefenseScore > 0))
            (winner, turn) = atBat.IsWalk() ? (null, 0) : (record, isLate ? TurnedLate : Turned);
        ResultsOf(batter, atBat).AddBatResult(atBat);
    }

    BatRecord ResultsOf(TeamCharacter batter, IUsableAtBat atBat)
    {
        if (BatRecords.Find(record => record.TeamCharacter.id == batter.id) is { } known) return known;
        var row = new BatRecord(batter);
        // A pinch hitter's results stand below those that her place in the order already has.
        int before = atBat.IsPinchHitBat() ? BatRecords.Sum(record => record.CountOfPlace(atBat.BattingOrder)) : 0;
        for (int n = 0; n < before; n++) row.AddEmptyResult();
        BatRecords.Add(row);
        return row;
    }
}
