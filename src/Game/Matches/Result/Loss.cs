using Quorvin.Match.Data;

namespace Quorvin.Scene.MatchResult;

/// What tells why a match was not won.
public sealed record Loss
{
    const double Tired = 35;

    /// From how much stronger a rival on a loss is no wonder, and a victory is one.
    public const double Stronger = 0.1;

    // From how many on they have decided a match; what a card has to promise to be worth a word, in percent.
    const int ManyRuns = 2, WorthAWord = 8, Close = 2, SpareEnergy = 8, DearEnough = 4;

    // So many runs a good pitcher hardly allows; no more a team scores whose best bats are silent; and so often up without a hit is no bad luck.
    const int HitHard = 6, FewRuns = 2, ManyTurns = 3;

    public int Behind { get; init; }
    public int Energy { get; init; } // that nobody has used

    /// She had given orders, and none was left that she could pay when her team batted last.
    public bool HasRunDry { get; init; }

    /// Where it slipped away. Null where nobody has seen the match.
    public TurningHalf? Turn { get; init; }

    /// Every order that the skipper has called.
    public IReadOnlyCollection<int> Called { get; init; } = [];

    /// What the cards have promised when she let them play.
    public OrderPromises Promises { get; init; } = new();

    /// The group of the one that the opponent notes advise, if she knows it, or 0.
    public int Scouted { get; init; }

    /// The half that ended the match. Until then it was right to save energy.
    public (int Inning, bool IsOwn) Last { get; init; }

    /// By a pitcher who had nothing left. The first of them came in that inning.
    public int RunsOffTired { get; init; }
    public int TiredSince { get; init; }

    /// The standing orders leave a tired pitcher in.
    public bool RelievesLate { get; init; }

    public GivenRuns Given { get; init; }

    /// The most runs of the rival in one half.
    public int BigInning { get; init; }

    /// Whose errors these were.
    public Character? Fumbler { get; init; }

    /// Pitchers who weren't up to this rival, the runs that they have allowed, and all hits of the match.
    public IReadOnlyList<Character> WeakArms { get; init; } = [];
    public int RunsOffWeak { get; init; }
    public int HitsAllowed { get; init; }

    /// Who never hit where the best bats stand, and isn't one of them. Only where runs were missing.
    public (Character Girl, int Order)? WeakBat { get; init; }

    /// The rival's team beside the player's: 0.1 is a tenth more.
    public double Gap { get; init; }

    public bool HasScored { get; init; } = true;

    /// Points that the player's team lacks to what was recommended. Null where nothing is.
    public int? Short { get; init; }

    /// The team would have been good enough. What it did in the match was the reason, and not its training.
    public bool IsStrongEnough => Short <= 0 || Short == null && Gap <= 0;

    public bool IsClose => Behind <= Close;

    /// What the skipper does may be enough to win the next one.
    bool IsWithinReach => IsClose || IsStrongEnough;

    /// <param name="recommended">The strength for this match, or 0.</param>
    public static Loss Of(Game match, int recommended = 0)
    {
        var given = GivenRuns.In(match);
        var faced = match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats).ToArray();
        var tired = Array.FindAll(faced, atBat => atBat.Pitcher.Stamina < Tired);
        var weakArms = WeakLinks.OnMound(match.rivalTeam.teamGradeScore);
        return new()
        {
            Behind = match.rivalScore - match.playerScore,
            Energy = match.LogicCore.Simulator == null ? 0 : match.LogicCore.RemainCost,
            HasRunDry = match.LogicCore is { Simulator: not null, RemainCost: < DearEnough }
                && match.innings.LastOrDefault()?.isPlayerTurn == true && match.OrderTally.Calls.Count > 0
                && !match.OrderTally.Calls.Any(call => call.IsOwnTurn && Match.MatchCommon.IsDecidingInning(call.Inning)),
            Turn = TurningHalf.Of(match),
            Called = match.LogicCore.CalledOrders,
            Promises = match.Promises,
            Scouted = match.LogicCore.Simulator?.ScoutedOrder ?? 0,
            Last = match.innings.LastOrDefault() is { } last ? (last.number, last.isPlayerTurn) : default,
            RunsOffTired = tired.Sum(atBat => atBat.Point()), TiredSince = tired.FirstOrDefault(atBat => atBat.IsOffenceScored())?.InningNumber ?? 0,
            RelievesLate = Player.PolicyNote.Data?.policyNote is { autoSub: true, staminaBorder: < (int)(Tired * 100) },
            BigInning = match.innings.Where(half => !half.isPlayerTurn).Select(half => half.Runs).DefaultIfEmpty().Max(),
            Given = given, Fumbler = Player.Character.GetCharacterById(given.Fumbler.Id),
            WeakArms = [.. weakArms.Select(cell => cell.Character!)],
            RunsOffWeak = faced.Where(atBat => weakArms.Exists(cell => cell.id == atBat.Pitcher.memberId)).Sum(atBat => atBat.Point()),
            HitsAllowed = faced.Count(atBat => atBat.IsHit()),
            WeakBat = match.playerScore <= FewRuns && WeakLinks.InMiddleOfOrder.Find(cell => IsSilent(match, cell.id)) is { } silent
                ? (silent.Character!, silent.battingOrder) : null,
            HasScored = match.playerScore > 0,
            Short = recommended > 0 ? recommended - match.playerTeam.teamGradeScore : null,
            Gap = match.rivalTeam.teamGradeScore / (double)Math.Max(1, match.playerTeam.teamGradeScore) - 1,
        };
    }

    static bool IsSilent(Game match, ulong girl) => match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
        .Where(atBat => atBat.Batter.memberId == girl).ToArray() is { Length: >= ManyTurns } turns && !Array.Exists(turns, atBat => atBat.IsHit());

    enum Cause { Other, TiredArm, Errors, Walks, WeakArms, WeakBat }

    /// What her team has given away says more than who was too weak.
    Cause MainCause => GivenAway is not Cause.Other and var given ? given
        : HasScored && RunsOffWeak >= Math.Max(Behind, HitHard) ? Cause.WeakArms
        : WeakBat != null ? Cause.WeakBat : Cause.Other;

    /// Without it the match wouldn't have been lost, and no inning has cost more. A single error is enough for that, and remembered.
    Cause GivenAway
    {
        get
        {
            if (!HasScored) return Cause.Other;
            (Cause Cause, int Runs, int Least)[] all = [(Cause.TiredArm, RunsOffTired, ManyRuns), (Cause.Errors, Given.OnErrors, 1),
                (Cause.Walks, Given.OnWalks, ManyRuns)];
            return all.Where(one => one.Runs >= Math.Max(Math.Max(Behind, BigInning), one.Least)).DefaultIfEmpty().MaxBy(one => one.Runs).Cause;
        }
    }

    /// Where the errors were made that decided it.
    public Position.Index? WeakSpot => MainCause == Cause.Errors ? Given.Fumbler.Place : null;

    /// With whom the team has lost, and can get better. Empty where it was nobody.
    public IReadOnlyList<Character> WeakOnes => MainCause switch { Cause.WeakArms => WeakArms, Cause.WeakBat => [WeakBat!.Value.Girl], _ => [] };

    /// Other standing orders would have helped.
    public bool IsByLateRelief => RelievesLate && MainCause == Cause.TiredArm;

    /// The rival would most likely win again.
    public bool IsByStrength => !IsStrongEnough && !IsClose && Gap >= Stronger;

    /// What decided it, in a few words.
    public string Fact => MainCause switch
    {
        Cause.TiredArm => Localize.I.Format("MatchResultLostTired", TiredSince),
        Cause.Errors => IsFumblerMisplaced
            ? Localize.I.Format("MatchResultLostMisplaced", Fumbler!.ProfileMaster?.firstName,
                Position.GetPositionName(Given.Fumbler.Place).ToLowerInvariant(), Given.OnErrors)
            : Localize.I.Format("MatchResultLostErrors", Given.OnErrors),
        Cause.Walks => Localize.I.Format("MatchResultLostWalks", Given.OnWalks),
        Cause.WeakArms => Localize.I.Format("MatchResultLostWeakArms", HitsAllowed),
        Cause.WeakBat => Localize.I.Format("MatchResultLostWeakBat", WeakBat!.Value.Girl.ProfileMaster?.firstName, WeakBat.Value.Order),
        _ => IsByStrength || Turn == null ? Shortfall : Turn.Words,
    };

    string Shortfall => Short > 0 ? Localize.I.Format("MatchResultLostShort", Short)
        : Gap >= 0.01 ? Localize.I.Format("MatchResultLostStronger", (int)Math.Round(Gap * 100))
        : Localize.I.Get(IsClose ? "MatchResultLostClose" : "MatchResultLostEven");

    /// What the skipper can do better, by its name. Null where that couldn't have turned it.
    public string? Tip => MainCause switch
    {
        Cause.TiredArm when RelievesLate || Promises.HasAny(TacticGroup.Relief) => Next("Relief"),
        Cause.Other when IsWithinReach => InMatch,
        _ => null,
    };

    /// For who has left a match within reach to others. Null for everybody else.
    public string? Reminder => MainCause == Cause.Other && IsWithinReach && !WasLed ? Next("Lead") : null;

    /// Whom the team needs, in the words of the captain.
    public string Wanted => Next(MainCause switch
    {
        Cause.TiredArm or Cause.Walks or Cause.WeakArms => "ScoutPitchers",
        Cause.WeakBat => "ScoutHitters",
        Cause.Errors => "ScoutFielders",
        _ => IsByStrength || Turn == null ? "Scout" : HasScored && !Turn.IsOwn ? "ScoutPitchers" : "ScoutHitters",
    });

    /// The bench may have moved her there for somebody else.
    bool IsFumblerMisplaced => Given.Fumbler.Place != Position.Index.Pitcher && Fumbler?.FielderStatus is { } status
        && (PositionSuitabilityEnum)status.suitability[Given.Fumbler.Place] < PositionSuitabilityEnum.SingleCircle;

    string? InMatch
    {
        get
        {
            if (!WasLed) return Scouted != 0 ? Next("Scouted", TitleOf(Scouted)) : null;
            if (HasRunDry) return Next("Spare");
            if (Turn != null && Promises.BestIn(Turn.Inning, Turn.IsOwn, Called) is { Chance.Gain: >= WorthAWord } missed)
                return Next("Order", TitleOf(missed.Group));
            return Energy >= SpareEnergy && Promises.HasAnyIn(Last.Inning, Last.IsOwn) ? Next("Energy", Energy) : null;
        }
    }

    /// Somebody has watched the match and could call orders.
    bool WasLed => Called.Count > 0 || Promises.Any;

    static string Next(string way, params object[] figures) => Localize.I.Format($"MatchResultNext{way}", figures);

    static string TitleOf(int group) => Master.Tactic.First(order => order.groupId == group).title;
}
