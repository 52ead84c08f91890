namespace Quorvin.Match.Data;

public sealed partial class RecordCalculator
{
    /// A batter's row in the box score.
    public sealed class BatRecord(TeamCharacter teamCharacter)
    {
        public TeamCharacter TeamCharacter => teamCharacter;
        public List<BatResult> BatResults { get; } = [];

        public void AddBatResult(IUsableAtBat atBat) => BatResults.Add(new(atBat));

        public void AddEmptyResult() => BatResults.Add(new(null));

        /// The number of her results at this place in the batting order.
        public int CountOfPlace(int battingOrder)
        {
            var own = BatResults.FindAll(result => result.AtBat != null);
            return own.Exists(result => result.AtBat!.BattingOrder == battingOrder) ? own.Count : 0;
        }
    }

    public sealed record BatResult(IUsableAtBat? AtBat);
}
