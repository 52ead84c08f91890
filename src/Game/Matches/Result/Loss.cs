using Quorvin.Match.Data;
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Scene.MatchResult;

/// What tells why a match was not won.
public sealed record Loss
{
    const double Tired = 35;
    const string Superior = "Stronger", Slugger = "Slugger", Worn = "Tired", Spared = "Energy", Near = "Close";

    /// The orders that the captain speaks of, and to which of them she comes when the first was called.
    static readonly int[] ForHitters = [SwingForContact, SwingForPower, TakePitches], ForPitchers = [Corners, Overpower, DoublePlayDepth];

    /// From how much stronger a rival on a loss is no wonder, and a victory is one.
    public const double Stronger = 0.1;

    /// How many of each are enough to lose by.
    const double ManyRunsOffTired = 2, ManyStrikeouts = 9, ManyLeft = 8, ManyHits = 11, ManyByOne = 3, FewHits = 5;
    const int Close = 2, SpareEnergy = 8, OftenDeclined = 3;

    public int Behind { get; init; }
    public int Hits { get; init; }
    public int Strikeouts { get; init; }
    public int LeftOnBase { get; init; }
    public int Energy { get; init; } // that nobody has used
    public int HitsAllowed { get; init; }

    /// Who of the rivals hit most: her place in the order, and how often.
    public (int Place, int Hits) Best { get; init; }

    /// Every order that the skipper has called.
    public IReadOnlyCollection<int> Called { get; init; } = [];

    /// Orders that would have helped when she was asked.
    public IReadOnlyCollection<int> Promising { get; init; } = [];

    /// The group of the one that the scouting notes advise, if she knows it, or 0.
    public int Scouted { get; init; }

    /// How often she was offered one of them and gave none.
    public int Declined { get; init; }

    /// By a pitcher who had nothing left, from that inning on.
    public int RunsOffTired { get; init; }
    public int TiredSince { get; init; }

    /// The rival's team beside the player's: 0.1 is a tenth more.
    public double Gap { get; init; }

    /// The club has something with which one of the pitchers, the hitters or anybody gets better.
    public Func<bool?, bool> CanTrain { get; init; } = _ => true;

    /// Points that the player's team lacks to what was recommended. Null where nothing is.
    public int? Short { get; init; }

    /// The team would have been good enough. What it did in the match was the reason, and not its training.
    public bool IsStrongEnough => Short <= 0 || Short == null && Gap <= 0;

    bool IsDrawn => Behind == 0;

    /// Other orders would have won it.
    bool NeedsOrders => IsDrawn || IsStrongEnough;

    public bool IsClose => Behind <= Close;

    /// <param name="recommended">The strength for this match, or 0.</param>
    public static Loss Of(Game match, int recommended = 0)
    {
        var own = match.innings.Where(half => half.isPlayerTurn).ToList();
        IUsableAtBat[] batting = [.. own.SelectMany(half => half.atBats)],
            pitching = [.. match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats)];
        var tired = Array.FindAll(pitching, atBat => atBat.Pitcher.Stamina < Tired);
        return new()
        {
            Behind = match.rivalScore - match.playerScore,
            Hits = batting.Count(atBat => atBat.IsHit()), Strikeouts = batting.Count(atBat => atBat.IsStrikeOut()),
            LeftOnBase = own.Sum(half => half.EndSituation?.NumOfBaseRunner ?? 0),
            Energy = match.LogicCore.Simulator == null ? 0 : match.LogicCore.RemainCost,
            Called = match.LogicCore.CalledOrders,
            Promising = match.PromisingOrders,
            Scouted = match.LogicCore.Simulator?.ScoutedOrder ?? 0,
            Declined = match.DeclinedStops,
            HitsAllowed = pitching.Count(atBat => atBat.IsHit()),
            Best = pitching.Where(atBat => atBat.IsHit()).CountBy(atBat => atBat.BattingOrder).OrderByDescending(batter => batter.Value)
                .Select(batter => (batter.Key, batter.Value)).FirstOrDefault(),
            RunsOffTired = tired.Sum(atBat => atBat.Point()), TiredSince = tired.FirstOrDefault()?.InningNumber ?? 0,
            CanTrain = pitchers => Player.Character.NextToTrain(pitchers) != null,
            Short = recommended > 0 ? recommended - match.playerTeam.teamGradeScore : null,
            Gap = match.rivalTeam.teamGradeScore / (double)Math.Max(1, match.playerTeam.teamGradeScore) - 1,
        };
    }

    /// What weighed most, in a few words.
    public string Fact
    {
        get
        {
            var (_, reason, figures, _) = Heaviest;
            return reason == Superior ? Shortfall : Localize.I.Format($"MatchResultLost{reason}", figures);
        }
    }

    /// What the team lacks, whatever else weighed more.
    public string Shortfall => Short > 0 ? Localize.I.Format("MatchResultLostShort", Short) : Localize.I.Format("MatchResultLostStronger", (int)Math.Round(Gap * 100));

    /// What to do about it, in the words of the captain. She looks for somebody new where training can't help.
    public string Way
    {
        get
        {
            var (_, reason, _, trainsPitchers) = Heaviest;
            if ((NeedsOrders || reason == Near) && IsScoutedLeft) return Next("Scouted", TitleOf(Scouted));
            if (reason == Worn && Contains(Promising, Relief)) return Next("Relief");
            if (reason == Spared) return Next("Energy");
            if (reason == Slugger || IsStrongEnough || NeedsOrders && reason != Worn)
                return NextOrder(reason == Slugger ? [IntentionalWalk, .. ForPitchers] : trainsPitchers == true ? ForPitchers : ForHitters);
            if (reason == Near) return Next("Again");
            return Next($"{(CanTrain(trainsPitchers) ? "Train" : "Scout")}{trainsPitchers switch { true => "Pitchers", false => "Hitters", _ => "" }}");
        }
    }

    /// Somebody has watched the match and could call orders.
    bool WasLed => Called.Count + Promising.Count > 0;

    bool IsScoutedLeft => Scouted != 0 && !IsCalled(Scouted) && (!WasLed || Contains(Promising, Scouted));

    /// The first that would have helped and was never called: of those that fit the reason, else of all.
    string NextOrder(int[] fitting)
    {
        if (!WasLed) return Next("Lead");
        int left = fitting.Concat(Promising.Select(order => Master.Tactic.Get(order)?.groupId ?? 0)).FirstOrDefault(order => !IsCalled(order) && Contains(Promising, order));
        return left != 0 ? Next("Order", TitleOf(left)) : Next("Again");
    }

    static string Next(string way, params object[] order) => Localize.I.Format($"MatchResultNext{way}", order);

    bool IsCalled(int order) => Contains(Called, order);

    /// In any of its levels.
    static bool Contains(IEnumerable<int> orders, int group) => orders.Any(order => Master.Tactic.Get(order)?.groupId == group);

    static string TitleOf(int group) => Master.Tactic.First(order => order.groupId == group).title;

    /// Whom the captain wants to train: pitchers, hitters, or with null nobody in particular.
    public bool? TrainsPitchers => Heaviest.TrainsPitchers;

    (double Weight, string Reason, object[] Figures, bool? TrainsPitchers) Heaviest => Reasons().MaxBy(reason => reason.Weight);

    IEnumerable<(double Weight, string Reason, object[] Figures, bool? TrainsPitchers)> Reasons()
    {
        // The bench may have said that nobody would do better.
        yield return (RunsOffTired / ManyRunsOffTired, Worn, [TiredSince], Contains(Promising, Relief) ? null : true);
        if (!NeedsOrders) yield return (Gap / Stronger, Superior, [], null);
        yield return (Strikeouts / ManyStrikeouts, "Strikeouts", [Strikeouts], false);
        yield return Energy >= SpareEnergy && Declined >= OftenDeclined
            ? (LeftOnBase / ManyLeft, Spared, [LeftOnBase, Energy], null)
            : (LeftOnBase / ManyLeft, "LeftOnBase", [LeftOnBase], false);
        yield return (HitsAllowed / ManyHits, "Hits", [HitsAllowed], true);
        if (Best.Hits >= ManyByOne && Contains(Promising, IntentionalWalk)) yield return (Best.Hits / ManyByOne, Slugger, [Best.Place, Best.Hits], true);
        yield return (FewHits / Math.Max(1, Hits), "FewHits", [Hits], false);
        if (IsClose && !NeedsOrders) yield return (1, Near, [], null);
    }
}
