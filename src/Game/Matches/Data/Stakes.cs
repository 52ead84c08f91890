using System.Numerics;

namespace Quorvin.Match.Data;

/// What hangs on an at-bat: by how much it moves the chance to win, between two sides that play alike.
public static class Stakes
{
    const int LastHalf = MatchCommon.InningMax * 2 - 1, MostAhead = 12, Bases = 8, FullBases = Bases - 1;
    const double Walks = 0.085, Singles = 0.155, Doubles = 0.045, HomeRuns = 0.025, AtBatsOut = 1 - Walks - Singles - Doubles - HomeRuns;

    // For the side at bat. Those that are 0 aren't known yet.
    static readonly double[] Chances = new double[(LastHalf + 1) * (MostAhead * 2 + 1) * MatchCommon.OutCountMax * Bases];

    /// <param name="half">From 0.</param>
    public static double Of(GameSituation now, int half) => new Moment(now, half).Weight;

    /// <param name="Lead">Of the side at bat.</param>
    /// <param name="Runners">A bit for each base.</param>
    readonly record struct Moment(int Half, int Lead, int Outs, int Runners)
    {
        public Moment(GameSituation now, int half) : this(Math.Min(half, LastHalf), now.OffenceScore - now.DefenseScore, now.outCount, now.baseSituation.Taken) { }

        int Index => ((Half * (MostAhead * 2 + 1) + Lead + MostAhead) * MatchCommon.OutCountMax + Outs) * Bases + Runners;
        bool IsHalfOver => Outs == MatchCommon.OutCountMax || Half == LastHalf && Lead > 0;
        bool IsDecided => Math.Abs(Lead) > MostAhead || IsHalfOver && Half == LastHalf;

        (double Share, Moment Next)[] Plays =>
        [
            (AtBatsOut, this with { Outs = Outs + 1 }), (Walks, After(Runners | Runners + 1)), (Singles, After(Runners << 2 | 1)),
            (Doubles, After(Runners << 2 | 2)), (HomeRuns, After(Runners << 4 | 8)),
        ];

        double Chance
        {
            get
            {
                if (IsDecided) return Lead == 0 ? 0.5 : Lead > 0 ? 1 : 0;
                if (IsHalfOver) return 1 - new Moment(Half + 1, -Lead, 0, 0).Chance;
                ref double known = ref Chances[Index];
                return known > 0 ? known : known = Plays.Sum(play => play.Share * play.Next.Chance);
            }
        }

        public double Weight
        {
            get
            {
                double chance = Chance;
                return IsDecided ? 0 : Plays.Sum(play => play.Share * Math.Abs(play.Next.Chance - chance));
            }
        }

        /// Whoever is past third base is home.
        Moment After(int runners) => this with { Lead = Lead + BitOperations.PopCount((uint)runners >> 3), Runners = runners & FullBases };
    }
}
