namespace Quorvin.Match.Records;

/// The columns in the tables of records.
public enum ResultLogColumnType
{
    InningsPitched, TotalBattersFaced, HitsAllowed, HomeRunsAllowed, Strikeouts, BasesOnBalls, EarnedRuns, RunsAllowed, Era,
    BattingOrder, PlateAppearances, TotalBases, Hits, HomeRun, Rbi, Ops, BattingAverage, FourBall, Rc, BaseSteal, Character,
}
