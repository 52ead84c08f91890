namespace Quorvin.Match.Game.Sequence;

using Quorvin.Match.Data;

/// Balls and strikes. The scripts only know how an at-bat ends, so the pitches before that are random.
public sealed class PitchCount
{
    public int Balls { get; private set; }
    public int Strikes { get; private set; }

    /// The count after each pitch since the last one that was shown.
    public IReadOnlyList<(int Balls, int Strikes)> Earlier { get; private set; } = [];

    /// Set for the next at-bat.
    public bool IsWalkOrdered { get; set; }

    /// Throws the first pitches, which mustn't depend on how the at-bat ends.
    /// <param name="isShort">There is no time for them.</param>
    /// <param name="isAnnounced">At least one pitch is thrown.</param>
    public void Begin(bool isShort, bool isAnnounced = false)
    {
        Earlier = [];
        if (isShort) return;
        var before = (Balls, Strikes);
        Balls = Math.Max(Balls, World.Current.Random.Next(isAnnounced ? 1 : 0, MatchCommon.BallCountMax - 1));
        if (!IsWalkOrdered) Strikes = Math.Max(Strikes, World.Current.Random.Next(MatchCommon.StrikeCountMax - 1));
        Earlier = [.. PitchesBetween(before, (Balls, Strikes))];
    }

    /// Sets the count at the end of the at-bat. It never goes back for the same batter.
    /// <param name="bunts">She bunts at once, because nobody would with two strikes or three balls.</param>
    /// <param name="most">How many pitches can be shown before the last one. Only a walk or a strikeout may need more.</param>
    public void Decide(IUsableAtBat atBat, bool bunts, int most)
    {
        Earlier = [];
        if (Sequence.BatterStays(atBat)) return; // her chances assume a fresh count
        var before = (Balls, Strikes);
        if (atBat.IsStrikeOut()) Strikes = MatchCommon.StrikeCountMax - 1;
        if (atBat.IsWalk()) Balls = MatchCommon.BallCountMax - 1;
        else if (!bunts) Balls = Draw(Balls, MatchCommon.BallCountMax);
        if (!bunts && !atBat.IsStrikeOut()) Strikes = Draw(Strikes, MatchCommon.StrikeCountMax);
        if (IsWalkOrdered) (Strikes, IsWalkOrdered) = (before.Strikes, false);
        Earlier = [.. PitchesBetween(before, (Balls, Strikes))];

        int Draw(int now, int end) =>
            World.Current.Random.Next(now, Math.Min(end, now + Math.Max(0, most - (Balls - before.Balls) - (Strikes - before.Strikes)) + 1));
    }

    /// Balls and strikes rise at a similar pace.
    static IEnumerable<(int Balls, int Strikes)> PitchesBetween((int Balls, int Strikes) now, (int Balls, int Strikes) end)
    {
        while (now.Balls < end.Balls || now.Strikes < end.Strikes)
        {
            if (end.Balls - now.Balls > end.Strikes - now.Strikes) now.Balls++;
            else now.Strikes++;
            yield return now;
        }
    }

    /// For a pitch on which a runner went. The third ball only comes after two strikes: the player may still give orders for this
    /// batter, and they would be wasted if a walk was almost certain.
    public void AddPitch()
    {
        if (Balls < MatchCommon.BallCountMax - 2) Balls++;
        else if (Strikes < MatchCommon.StrikeCountMax - 1) Strikes++;
        else Balls = MatchCommon.BallCountMax - 1;
    }

    public void Clear() => (Balls, Strikes) = (0, 0);
}
