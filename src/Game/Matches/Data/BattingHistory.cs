namespace Quorvin.Match.Data;

/// What a player has done at the plate and on the bases, by the numbers of the at-bats.
public sealed class BattingHistory
{
    public readonly SortedList<int, IUsableAtBat> history = [];

    public sealed class Result
    {
        public int numOfAtBat;
        public int numOfAtBatCountable;
        public int numOfHits;
        public int rbi;
        public int numOfStealBase;
    }

    public Result GetResult() => GetResult(int.MaxValue);

    /// Her results before that at-bat.
    public Result GetResult(int serialNumber)
    {
        var result = new Result();
        foreach (var atBat in Before(serialNumber))
            if (atBat.IsSuccessStealBase()) result.numOfStealBase++;
        foreach (var atBat in GetAtBatWithoutStealBase(serialNumber))
        {
            result.numOfAtBat++;
            if (atBat.IsAtBatCountable()) result.numOfAtBatCountable++;
            if (atBat.IsHit()) result.numOfHits++;
            result.rbi += atBat.Rbi();
        }
        return result;
    }

    // If a runner is picked off, the batter's turn isn't over and doesn't count.
    public List<IUsableAtBat> GetAtBatWithoutStealBase(int serialNumber) =>
        [.. Before(serialNumber).Where(atBat => !atBat.IsStealBase() && !atBat.IsCaughtLeaning())];

    IEnumerable<IUsableAtBat> Before(int serialNumber) => history.Values.TakeWhile(atBat => atBat.SerialNumber < serialNumber);
}
