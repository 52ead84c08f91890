namespace Quorvin.Success;

/// The runs of a match that only its end decides: it is even until one inning.
public sealed record InningRuns(int[] Own, int[] Rival)
{
    public const int Innings = 9, Deciding = 6; // counted from 0

    const int MostBefore = 3, HighestLead = 3;

    public static InningRuns Of(bool win, Random chance)
    {
        int[] winner = new int[Innings], loser = new int[Innings];
        for (int runs = 1 + chance.Next(MostBefore); runs > 0; runs--)
        {
            winner[chance.Next(Deciding)]++;
            loser[chance.Next(Deciding)]++;
        }
        winner[Deciding] = 1 + chance.Next(HighestLead);
        return win ? new(winner, loser) : new(loser, winner);
    }
}
