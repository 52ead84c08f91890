/*
 * Fills in a player's batting and pitching sums and a row of her latest turns at bat. RecordRoot
 * picks the layout and calls Set with the serial number up to which results may be seen, and that
 * same limit goes into both sums and the list of turns.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.Match.Data;

/// Her sums for the match, and her last turns at bat. A layout may leave out any of them.
public sealed class Record : Component
{
    [Layout] readonly Text? numberOfAtBatCountable, numberOfHit, numberOfRbi, numberOfStealBase;
    [Layout] readonly Text? numberOfBatter, numberOfTakeHit, numberOfTakeStrikeOut, numberOfLostPoint;
    [Layout] readonly RecordResult[] results = [];

    /// <param name="atBatSerialNumber">Only counts what happened before that at-bat.</param>
    public void Set(Member member, int atBatSerialNumber)
    {
        var batting = member.battingHistory.GetResult(atBatSerialNumber);
        numberOfAtBatCountable?.Value = $"{batting.numOfAtBatCountable}";
        numberOfHit?.Value = $"{batting.numOfHits}";
        numberOfRbi?.Value = $"{batting.rbi}";
        numberOfStealBase?.Value = $"{batting.numOfStealBase}";
        var pitching = member.pitchingHistory.GetResult(atBatSerialNumber);
        numberOfBatter?.Value = $"{pitching.numOfButter}";
        numberOfTakeHit?.Value = $"{pitching.numOfHits}";
        numberOfTakeStrikeOut?.Value = $"{pitching.numOfStrikeout}";
        numberOfLostPoint?.Value = $"{pitching.numOfScoresLost}";

        var atBats = member.battingHistory.GetAtBatWithoutStealBase(atBatSerialNumber);
        // With 7 turns and 5 places, first is 2, so the places show turns 3 to 7. With 3 turns it
        // stays 0, and places 4 and 5 get their number but a null turn, which ResultMark shows as
        // blank.
        int first = Math.Max(0, atBats.Count - results.Length);
        for (int i = 0; i < results.Length; i++) results[i].Set(first + i + 1, atBats.ElementAtOrDefault(first + i));
    }
}
