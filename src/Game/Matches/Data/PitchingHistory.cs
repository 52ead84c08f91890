namespace Quorvin.Match.Data;

/// A player's results as a pitcher, by the numbers of the at-bats.
public sealed class PitchingHistory
{
    public readonly SortedList<int, IUsableAtBat> history = [];

    /// Runs of runners whom another pitcher had let on base: more for that pitcher, and less for the one on the mound.
    public readonly SortedList<int, int> inherited = [];

    public sealed class Result
    {
        public int numOfButter; // batters faced
        public int numOfOuts;
        public int numOfStrikeout;
        public int numOfHits;
        public int numOfScoresLost;
    }

    /// Her results before that at-bat.
    public Result GetResult(int serialNumber)
    {
        var result = new Result();
        foreach (var atBat in history.Values.TakeWhile(atBat => atBat.SerialNumber < serialNumber))
        {
            result.numOfOuts += atBat.AfterGameSituation.outCount - atBat.BeforeGameSituation!.outCount;
            if (atBat.IsStealBase() || atBat.IsCaughtLeaning()) continue;
            result.numOfButter++;
            if (atBat.IsStrikeOut()) result.numOfStrikeout++;
            if (atBat.IsHit()) result.numOfHits++;
            result.numOfScoresLost += atBat.Point();
        }
        result.numOfScoresLost += inherited.Where(runs => runs.Key < serialNumber).Sum(runs => runs.Value);
        return result;
    }
}
