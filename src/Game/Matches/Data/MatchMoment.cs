using System.Numerics;

namespace Quorvin.Match.Data;

/// The situation before an at-bat. The chance to win assumes two equal teams; the chance of runs in this half takes the next
/// batters into account.
/// <param name="Half">From 0.</param>
/// <param name="Lead">The lead of the side at bat.</param>
/// <param name="Runners">One bit for each base; first base is the lowest.</param>
public readonly record struct MatchMoment(int Half, int Lead, int Outs, int Runners)
{
    const int LastHalf = MatchCommon.InningMax * 2 - 1, LateHalf = LastHalf - 3;

    /// From this half on, each half begins with two runners. All these innings have the same chances.
    const int TieBreak = LastHalf + 1;

    /// The first halves of the fifth and the seventh inning.
    public const int FifthHalf = 8, SeventhHalf = 12;

    const int First = 1, Second = 2, Third = 4, Bases = 8, Full = Bases - 1;

    // In runs.
    const int Close = 2, MostInOneSwing = 4, MostAhead = 12;

    // How at-bats end between equal teams.
    const double Walks = 0.085, Singles = 0.155, Doubles = 0.045, HomeRuns = 0.025, AtBatsOut = 1 - Walks - Singles - Doubles - HomeRuns;

    const double Open = 0.99, Big = 0.06, Huge = 0.1, UsualReach = 0.29;

    // How often runners advance further than the hit alone takes them: on a single from first to third or from second home (with
    // another runner on third), and on a double from first home.
    const double FirstToThird = 0.3, SecondToHome = 0.8, FirstToHome = 0.5;

    // Cached chances of the side at bat: to win, and to score a number of runs. 0 means that the chance hasn't been calculated
    // yet.
    static readonly double[] Chances = new double[(TieBreak + 2) * (MostAhead * 2 + 1) * MatchCommon.OutCountMax * Bases],
        Rallies = new double[(MostAhead + 1) * MatchCommon.OutCountMax * Bases];

    // Measured in matches between equal teams: the chances of at least one, two and three runs. There is a block for each number
    // of outs, with a column for each set of runners.
    static readonly double[][] Measured =
    [
        [
            0.239, 0.369, 0.566, 0.560, 0.806, 0.822, 0.813, 0.869,
            0.142, 0.233, 0.375, 0.378, 0.628, 0.563, 0.634, 0.630,
            0.060, 0.113, 0.207, 0.218, 0.258, 0.262, 0.261, 0.310,
        ],
        [
            0.115, 0.207, 0.230, 0.355, 0.246, 0.363, 0.524, 0.533,
            0.051, 0.117, 0.126, 0.210, 0.127, 0.217, 0.355, 0.345,
            0.018, 0.054, 0.055, 0.101, 0.052, 0.105, 0.185, 0.203,
        ],
        [
            0.052, 0.097, 0.102, 0.203, 0.107, 0.199, 0.209, 0.312,
            0.020, 0.048, 0.052, 0.116, 0.049, 0.116, 0.116, 0.195,
            0.006, 0.018, 0.017, 0.056, 0.015, 0.054, 0.046, 0.101,
        ],
    ];

    // How strongly the next three batters' odds to get on base affect the odds of a run, as exponents: one row for each number of
    // outs. Measured over many matches.
    static readonly double[][] Weights = [[0.5, 0.48, 0.42], [0.52, 0.44, 0.27], [0.73, 0.29, 0.16]];

    // More than one run takes more batters, so the later ones count more.
    static readonly double[][] WeightsOfMore = [[0.49, 0.42, 0.52], [0.56, 0.57, 0.58], [0.83, 0.47, 0.23]];

    // How much better the odds of the next batters are than usual, as logarithms.
    readonly (double Next, double Second, double Third) edges;

    public MatchMoment(GameSituation now, int half) : this(half, now.OffenceScore - now.DefenseScore, now.outCount, now.baseSituation.Taken) { }

    /// How often each of the next batters gets on base against this pitcher. By default, the value between equal teams.
    public IReadOnlyList<double> Reach { init =>
        edges = value is [var next, var second, var third, ..] ? (EdgeOf(next), EdgeOf(second), EdgeOf(third)) : default; }

    static double EdgeOf(double reach) => Math.Log(reach / (1 - reach) * (1 - UsualReach) / UsualReach);

    double EdgeFor(int runs) => (runs > 1 ? WeightsOfMore : Weights)[Outs] is [var next, var second, var third]
        ? next * edges.Next + second * edges.Second + third * edges.Third : 0;

    int Index => (((Half < TieBreak ? Half : TieBreak + Half % 2) * (MostAhead * 2 + 1) + Lead + MostAhead) * MatchCommon.OutCountMax + Outs) * Bases + Runners;
    public bool IsHalfOver => Outs >= MatchCommon.OutCountMax || EndsWithLead && Lead > 0;
    bool IsDecided => Math.Abs(Lead) > MostAhead || IsHalfOver && EndsWithLead;

    (double Share, MatchMoment Next)[] Plays =>
        [(AtBatsOut, Out), (Walks, Walk), (Singles, After(Runners << 2 | First)), (Doubles, After(Runners << 2 | Second)), (HomeRuns, HomeRun)];

    public MatchMoment Out => this with { Outs = Outs + 1 };
    public MatchMoment Walk => After(Runners | Runners + 1);

    /// The runner on first has stolen second.
    public MatchMoment Stolen => this with { Runners = Runners + First };

    /// The runner on first was out.
    public MatchMoment PickedOff => Out with { Runners = Runners - First };
    MatchMoment HomeRun => After(Runners << 4 | Bases);

    /// All runners and the batter advance by one base.
    MatchMoment Dropped => After(Runners << 1 | First);

    /// The usual text of a record would list all following moments, and never end.
    public override string ToString() => $"half {Half}, lead {Lead}, {Outs} out, runners {Runners}";

    /// The batter and the runner from first are out. Unless that ends the half, all other runners advance by one base.
    MatchMoment DoublePlay => Outs == 0 ? (this with { Outs = 2 }).After(Runners >> 1 << 2) : this with { Outs = Outs + 2 };

    /// The chance of the side at bat to win.
    public double Chance
    {
        get
        {
            if (IsDecided) return Lead == 0 ? 0.5 : Lead > 0 ? 1 : 0;
            if (IsHalfOver) return 1 - new MatchMoment(Half + 1, -Lead, 0, Half >= TieBreak ? First | Second : 0).Chance;
            ref double known = ref Chances[Index];
            return known > 0 ? known : known = Plays.Sum(play => play.Share * play.Next.Chance);
        }
    }

    /// The chance of the likelier winner.
    public double Certainty => Math.Max(Chance, 1 - Chance);

    /// Either side may still win. Tired pitchers make matches more open than this chance says.
    public bool IsOpen => Certainty < Open;

    /// How important the at-bat is: by how much it changes the chance to win on average.
    public double Stakes
    {
        get
        {
            double chance = Chance;
            return IsDecided ? 0 : Plays.Sum(play => play.Share * Math.Abs(play.Next.Chance - chance));
        }
    }

    public bool IsBig => Stakes >= Big;

    public bool IsHuge => Stakes >= Huge;

    /// A hit may tie the match or take the lead; late in the match, so may a home run with runners on base; and in the last half, any
    /// swing that may save the match counts.
    public bool IsTurningPoint
    {
        get
        {
            if (MayEnd && Lead <= 0) return IsWithinOneSwing;
            if (IsInLastInning && Lead == 0 && Runners > 0 || IsLate && Lead < 0 && Runners > 0 && IsWithinOneSwing) return true;
            bool isHitEnough = Runners > First && Lead <= 1 && -Lead <= RunnerCount;
            return isHitEnough && (Outs + 1 < MatchCommon.OutCountMax || Runners >= (Second | Third) || Half >= FifthHalf && Lead <= 0);
        }
    }

    /// A home run would at least tie the match.
    public bool IsWithinOneSwing => -Lead <= RunnerCount + 1;

    /// A home run would at least bring the side at bat within one run.
    public bool IsWithinSight => -Lead <= RunnerCount + 2;

    /// A grand slam could at least tie the match.
    public bool IsInReach => Math.Abs(Lead) <= MostInOneSwing;

    int RunnerCount => BitOperations.PopCount((uint)Runners);

    public bool IsLate => Half >= LateHalf;

    /// The match ends after this half unless the side at bat catches up.
    public bool IsInLastHalf => IsInLastInning && Lead < 0;

    /// The match may end with this half, so nothing has to be saved for later.
    public bool MayEnd => IsInLastHalf || EndsWithLead;

    public bool IsInLastInning => Half >= LastHalf - 1;

    /// The match ends as soon as the side at bat takes the lead.
    public bool EndsWithLead => Half >= LastHalf && Half % 2 == LastHalf % 2;

    /// One out, or a double play, would end the match.
    public bool MayBeLast => IsInLastHalf && Outs + (HasFirst ? 2 : 1) >= MatchCommon.OutCountMax;

    /// Late in a close match: one swing may tie or take the lead, or the next out may be the last.
    public bool IsDeciding => IsLate && IsClose && (MayBeLast || Lead <= 0 && IsWithinOneSwing);

    /// The match may end with this batter, whoever wins it.
    public bool MayDecide => MayEnd && IsWithinOneSwing && (HasScorer || Outs + 1 >= MatchCommon.OutCountMax);

    /// A close match from the seventh inning on, with a runner in scoring position. The player wants to see this herself.
    public bool IsTense => Half >= SeventhHalf && IsClose && HasScorer;

    /// A few runs would turn the match.
    public bool IsClose => Math.Abs(Lead) <= Close;

    public bool HasFullBases => Runners == Full;

    /// A runner is on second or third.
    public bool HasScorer => Runners > First;

    public bool HasFirst => (Runners & First) != 0;
    public bool CanBunt => Runners > 0 && Outs + 1 < MatchCommon.OutCountMax;
    public bool CanSteal => (Runners & (First | Second)) == First;

    /// The chance that the side at bat scores this many runs before the half is over.
    public double ChanceOf(int runs)
    {
        if (runs <= 0) return 1;
        if (Outs >= MatchCommon.OutCountMax || runs > MostAhead) return 0;
        double chance = ChanceBetweenEquals(runs), odds = chance / (1 - chance) * Math.Exp(EdgeFor(runs));
        return odds / (1 + odds);
    }

    double ChanceBetweenEquals(int runs)
    {
        if (runs <= 0) return 1;
        if (Outs >= MatchCommon.OutCountMax) return 0;
        int place = Outs * Bases + Runners;
        if (runs <= Measured.Length) return Measured[runs - 1][place];
        ref double known = ref Rallies[runs * MatchCommon.OutCountMax * Bases + place];
        if (known > 0) return known;
        int lead = Lead;
        return known = Plays.Sum(play => play.Share * play.Next.ChanceBetweenEquals(runs - play.Next.Lead + lead));
    }

    /// The expected value of this at-bat.
    /// <param name="shares">The chances of: any hit, extra bases, home runs, walks, strikeouts, at-bats that bring a run, double
    /// plays, outs that advance the runners, and errors.</param>
    /// <param name="worth">The value of the situation after the at-bat.</param>
    public double Expect(IReadOnlyList<float> shares, Func<MatchMoment, double> worth)
    {
        if (shares is not [var hits, var longHits, var homeRuns, var walks, var strikeouts, var runs, var doublePlays, var moves, var errors, ..])
            return worth(this);
        double sum = homeRuns * worth(HomeRun) + walks * worth(Walk) + strikeouts * worth(Out)
            + doublePlays * worth(DoublePlay) + errors * worth(Dropped);
        int lead = Lead;
        double scoring = runs - homeRuns - (HasFullBases ? walks : 0) - (DoublePlay.Lead > lead ? doublePlays : 0) - (Dropped.Lead > lead ? errors : 0);
        // The remaining runs are assigned to the longest hits first.
        double doubles = longHits - homeRuns, clearing = Runners == First ? doubles : HasFirst ? doubles * FirstToHome : 0;
        Add(clearing, this with { Lead = Lead + RunnerCount, Runners = Second }, this with { Runners = Third | Second });
        Add(doubles - clearing, After(Runners << 2 | Second), this with { Runners = Third | Second });
        double singles = hits - longHits, near = Runners >= (Third | Second) ? singles * (1 - SecondToHome) : 0;
        Add(near, Dropped, Dropped);
        singles -= near;
        double far = HasFirst ? singles * FirstToThird : singles;
        Add(far, After(Runners << 2 | First), this with { Runners = (Runners << 1 | First) & Full });
        Add(singles - far, this with { Lead = Lead + BitOperations.PopCount((uint)Runners >> 1), Runners = Second | First },
            this with { Runners = (Runners << 1 | First) & Full });
        Add(moves, Out.After(Runners << 1), Out with { Runners = MovedBehindThird });
        Add(1 - hits - walks - strikeouts - doublePlays - errors - moves, Out with { Lead = Lead + 1, Runners = Runners & ~Third }, Out);
        return sum;

        void Add(double share, MatchMoment scored, MatchMoment held)
        {
            bool canScore = scored.Lead > lead;
            double part = canScore ? Math.Clamp(scoring, 0, share) : share;
            if (canScore) scoring -= part;
            sum += part * worth(scored) + (share - part) * worth(held);
        }
    }

    /// If the runner on third stays, nobody can pass her.
    int MovedBehindThird => (Runners & Third) == 0 ? Runners << 1 : (Runners & Second) != 0 ? Runners : Third | (Runners & First) << 1;

    /// If the bunt fails, a runner is out, and the batter or another runner takes her place. With a runner on third, she is out
    /// at home and all others advance.
    public double ExpectBunt(double success, Func<MatchMoment, double> worth) =>
        success * worth(Out.After(Runners << 1)) + (1 - success) * worth(Runners < Third ? Out : Out with { Runners = (Runners << 1 | First) & Full });

    /// Everybody who passes third base scores.
    MatchMoment After(int runners) => this with { Lead = Lead + BitOperations.PopCount((uint)runners >> 3), Runners = runners & Full };
}
