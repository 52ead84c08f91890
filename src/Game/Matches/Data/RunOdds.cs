namespace Quorvin.Match.Data;

/// The chance that the side at bat scores before the half is over.
/// <param name="Outs">Those in this half so far.</param>
/// <param name="Runners">A bit for each base, the first the lowest.</param>
public readonly record struct RunOdds(int Outs, int Runners)
{
    const int First = 1, Third = 4, Full = 7;

    // As often as it came in a thousand matches, by outs and runners.
    static readonly double[][] Usual =
    [
        [0.28, 0.44, 0.63, 0.65, 0.81, 0.87, 0.85, 0.91],
        [0.17, 0.29, 0.44, 0.47, 0.67, 0.67, 0.68, 0.73],
        [0.08, 0.15, 0.26, 0.28, 0.29, 0.35, 0.33, 0.43],
    ];

    public RunOdds(GameSituation now) : this(now.outCount, now.baseSituation.Taken) { }

    /// With batters like all others.
    public double Chance => Outs < Usual.Length ? Usual[Outs][Runners] : 0;

    /// What lies between a walk and an out.
    public double Swing => (Runners == Full ? 1 : AfterWalk.Chance) - AfterOut.Chance;

    public bool HasFirst => (Runners & First) != 0;
    public bool CanSteal => (Runners & 3) == First;
    public RunOdds AfterWalk => this with { Runners = Runners | Runners + 1 & Full };
    RunOdds AfterOut => this with { Outs = Outs + 1 };

    /// What this at-bat brings and what may follow it.
    /// <param name="shares">Any hit, extra bases, home runs, walks, strikeouts, at-bats that bring a run, and double plays.</param>
    public double Of(IReadOnlyList<float> shares)
    {
        if (shares is not [var hits, var longHits, var homeRuns, var walks, var strikeouts, var runs, var doublePlays, ..]) return Chance;
        double scoring = runs, chance = runs + strikeouts * AfterOut.Chance;
        // Runs come with the best of them.
        Add(homeRuns, default);
        Add(walks, AfterWalk, Runners == Full);
        Add(longHits - homeRuns, this with { Runners = (Runners << 2 | 2) & Full });
        Add(hits - longHits, this with { Runners = (Runners << 1 | 1) & Full });
        Add(1 - hits - walks - strikeouts - doublePlays, AfterOut);
        Add(doublePlays, new(Outs + 2, Runners >> 1 << 2 & Full));
        return chance;

        void Add(double share, RunOdds next, bool scores = true)
        {
            double without = scores ? Math.Max(0, share - scoring) : share;
            scoring -= share - without;
            chance += without * next.Chance;
        }
    }

    public double OfBunt(double success) =>
        success * (Runners >= Third ? 1 : (AfterOut with { Runners = Runners << 1 }).Chance) + (1 - success) * AfterOut.Chance;

    /// The runner on first goes before the pitch.
    /// <param name="chance">What this batter would bring if she stayed.</param>
    public double OfSteal(double success, double chance) =>
        success * Like(chance, this with { Runners = Runners + First }) + (1 - success) * OfPickOff(1, chance);

    public double OfPickOff(double success, double chance) =>
        success * Like(chance, AfterOut with { Runners = Runners - First }) + (1 - success) * chance;

    /// The same batter in another moment.
    double Like(double chance, RunOdds other)
    {
        double factor = chance / (1 - chance) * (1 - Chance) / Chance;
        return other.Chance * factor / (1 - other.Chance + other.Chance * factor);
    }
}
