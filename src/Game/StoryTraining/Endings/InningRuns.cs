namespace Quorvin.Success;

/// Generates the runs of a match when only the winner and the margin are known. The opponents bat last.
public sealed record InningRuns(int[] Own, int[] Rival)
{
    public const int Innings = 9;

    const int MostOfLoser = 4, MostAtOnce = 3, HighestLead = 5, CloseLead = 2, Late = 5;

    /// The index of the inning in which the winner takes the lead for good.
    public int Deciding { get; } = 1 + Enumerable.Range(0, Innings - 1)
        .LastOrDefault(inning => Math.Sign(LeadAfter(Own, Rival, inning)) != Math.Sign(LeadAfter(Own, Rival, Innings - 1)), -1);

    /// <param name="share">How well the conditions of the match were met. Near 1, the match stays close until late.</param>
    public static InningRuns Of(bool win, float share, Random chance)
    {
        int lead = 1 + Math.Min(HighestLead, (int)(Math.Abs(share - 1) * (HighestLead + 1))) + chance.Next(2);
        while (true)
        {
            int lost = chance.Next(MostOfLoser + 1);
            int[] winner = Spread(lost + lead, chance), loser = Spread(lost, chance);
            InningRuns runs = win ? new(winner, loser) : new(loser, winner);
            // The last inning ends when the team at bat has won.
            bool batsOn = !win && runs.Rival[^1] > 0 && runs.Deciding < Innings - 1;
            if (!batsOn && (lead > CloseLead || runs.Deciding >= Late)) return runs;
        }
    }

    static int[] Spread(int runs, Random chance)
    {
        int[] innings = new int[Innings];
        while (runs > 0)
        {
            int scored = Math.Min(runs, 1 + chance.Next(MostAtOnce));
            innings[chance.Next(Innings)] += scored;
            runs -= scored;
        }
        return innings;
    }

    static int LeadAfter(int[] own, int[] rival, int inning) => own[..(inning + 1)].Sum() - rival[..(inning + 1)].Sum();
}
