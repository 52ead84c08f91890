using Quorvin.Match.Data;
using Quorvin.Match.VictoryCondition;

namespace Quorvin.Scene.MatchResult;

/// Finds out why a match was not won.
public sealed record Loss
{
    const double Exhausted = 35;     // stamina in percent

    /// If the rival is this much stronger, a defeat is no surprise, and a win is one.
    public const double Stronger = 0.1;

    // The smallest number of runs that decides a match; the smallest gain on a card that is worth mentioning, in percent; and the
    // limits for a close match and for energy.
    const int ManyRuns = 2, WorthAWord = 8, Close = 2, SpareEnergy = 8, DearEnough = 4;

    // A good pitcher rarely allows this many runs, but the stage's goal may be stricter. A team with silent hitters scores no more
    // than the second value. The third is how many turns without a hit are more than bad luck.
    const int HitHard = 6, FewRuns = 2, ManyTurns = 3;

    public int Behind { get; init; }
    public int Energy { get; init; } // energy that was left over

    /// The player had given orders, and couldn't pay for any when her team batted last.
    public bool HasRunDry { get; init; }

    /// The half that decided the match. Null if nobody watched it.
    public TurningHalf? Turn { get; init; }

    /// All orders that the player gave.
    public IReadOnlyCollection<int> Called { get; init; } = [];

    /// The chances on the cards when she gave no order.
    public OrderPromises Promises { get; init; } = new();

    /// The group of the order that the opponent notes recommend, if the player knows it, or 0.
    public int Scouted { get; init; }

    /// The half that ended the match. Until then it made sense to save energy.
    public (int Inning, bool IsOwn) Last { get; init; }

    /// Runs allowed by an exhausted pitcher, and the inning of the first one.
    public int RunsOffTired { get; init; }
    public int TiredSince { get; init; }

    /// The standing orders keep tired pitchers in the match.
    public bool RelievesLate { get; init; }

    public GivenRuns Given { get; init; }

    /// The highest number of the rival's runs in one half.
    public int BigInning { get; init; }

    /// The player who made the errors.
    public Character? Fumbler { get; init; }

    /// Pitchers who are too weak for this rival, the runs they allowed, and all hits of the match.
    public IReadOnlyList<Character> WeakArms { get; init; } = [];
    public int RunsOffWeak { get; init; }
    public int HitsAllowed { get; init; }

    /// A weak batter in the middle of the order who never got a hit. Null if the team scored enough runs.
    public (Character Girl, int Order)? WeakBat { get; init; }

    /// How much stronger the rival's team is: 0.1 means ten percent.
    public double Gap { get; init; }

    public bool HasScored { get; init; } = true;

    /// The rival has scored more runs than the stage's goal allows.
    public bool IsGoalMissed { get; init; }

    /// How many points the player's team is below the recommended strength. Null if there is no recommendation.
    public int? Short { get; init; }

    /// The team was good enough, so the reason was how it played, and not its training.
    public bool IsStrongEnough => Short <= 0 || Short == null && Gap <= 0;

    public bool IsClose => Behind <= Close;

    /// Better decisions by the player may be enough to win the next match.
    bool IsWithinReach => IsClose || IsStrongEnough;

    /// <param name="recommended">The recommended strength, or 0.</param>
    public static Loss Of(Game match, int recommended = 0)
    {
        var given = GivenRuns.In(match);
        var faced = match.innings.Where(half => !half.isPlayerTurn).SelectMany(half => half.atBats).ToArray();
        var tired = Array.FindAll(faced, atBat => atBat.Pitcher.Stamina < Exhausted);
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
            RelievesLate = Player.PolicyNote.Data?.policyNote is { autoSub: true, staminaBorder: < (int)(Exhausted * 100) },
            BigInning = match.innings.Where(half => !half.isPlayerTurn).Select(half => half.Runs).DefaultIfEmpty().Max(),
            Given = given, Fumbler = Player.Character.GetCharacterById(given.Fumbler.Id),
            WeakArms = [.. weakArms.Select(cell => cell.Character!)],
            RunsOffWeak = faced.Where(atBat => weakArms.Exists(cell => cell.id == atBat.Pitcher.memberId)).Sum(atBat => atBat.Point()),
            HitsAllowed = faced.Count(atBat => atBat.IsHit()),
            WeakBat = match.playerScore <= FewRuns && WeakLinks.InMiddleOfOrder.Find(cell => IsSilent(match, cell.id)) is { } silent
                ? (silent.Character!, silent.battingOrder) : null,
            HasScored = match.playerScore > 0,
            IsGoalMissed = StageGoal.Current?.IsMissed(match.rivalScore) == true,
            Short = recommended > 0 ? recommended - match.playerTeam.teamGradeScore : null,
            Gap = match.rivalTeam.teamGradeScore / (double)Math.Max(1, match.playerTeam.teamGradeScore) - 1,
        };
    }

    static bool IsSilent(Game match, ulong girl) => match.innings.Where(half => half.isPlayerTurn).SelectMany(half => half.atBats)
        .Where(atBat => atBat.Batter.memberId == girl).ToArray() is { Length: >= ManyTurns } turns && !Array.Exists(turns, atBat => atBat.IsHit());

    enum Cause { Other, TiredArm, Errors, Walks, WeakArms, WeakBat }

    /// Mistakes of the team are more important than weak players.
    Cause MainCause => GivenAway is not Cause.Other and var given ? given
        : IsGoalMissed && RunsOffWeak >= ManyRuns || HasScored && RunsOffWeak >= Math.Max(Behind, HitHard) ? Cause.WeakArms
        : WeakBat != null ? Cause.WeakBat : Cause.Other;

    /// Without these runs the match wouldn't have been lost, and no single inning cost more. Even one error is enough, because
    /// everybody remembers it.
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

    /// The position where the deciding errors were made.
    public Position.Index? WeakSpot => MainCause == Cause.Errors ? Given.Fumbler.Place : null;

    /// The players who were too weak and could improve. Empty if that wasn't the reason.
    public IReadOnlyList<Character> WeakOnes => MainCause switch { Cause.WeakArms => WeakArms, Cause.WeakBat => [WeakBat!.Value.Girl], _ => [] };

    /// Different standing orders would have helped.
    public bool IsByLateRelief => RelievesLate && MainCause == Cause.TiredArm;

    /// The rival is so strong that she would probably win again.
    public bool IsByStrength => !IsStrongEnough && !IsClose && Gap >= Stronger;

    /// The reason in a few words.
    public string Fact => MainCause switch
    {
        Cause.TiredArm => Localize.I.Format("MatchResultLostTired", TiredSince),
        Cause.Errors => IsFumblerMisplaced
            ? Localize.I.Format("MatchResultLostMisplaced", Fumbler!.ProfileMaster?.lastName,
                Position.GetPositionName(Given.Fumbler.Place).ToLowerInvariant(), Given.OnErrors)
            : Localize.I.Format("MatchResultLostErrors", Given.OnErrors),
        Cause.Walks => Localize.I.Format("MatchResultLostWalks", Given.OnWalks),
        Cause.WeakArms => Localize.I.Format("MatchResultLostWeakArms", HitsAllowed),
        Cause.WeakBat => Localize.I.Format("MatchResultLostWeakBat", WeakBat!.Value.Girl.ProfileMaster?.lastName, WeakBat.Value.Order),
        _ => IsByStrength || Turn == null ? Shortfall : Turn.Words,
    };

    string Shortfall => Short > 0 ? Localize.I.Format("MatchResultLostShort", Short)
        : Gap >= 0.01 ? Localize.I.Format("MatchResultLostStronger", (int)Math.Round(Gap * 100))
        : Localize.I.Get(IsClose ? "MatchResultLostClose" : "MatchResultLostEven");

    /// Advice on what the player can do better. Null if nothing would have turned the match.
    public string? Tip => MainCause switch
    {
        Cause.TiredArm when CouldRelieve => Next("Relief"),
        Cause.Other when IsWithinReach => InMatch,
        _ => null,
    };

    bool CouldRelieve => RelievesLate || Promises.HasAny(TacticGroup.Relief);

    /// Reminds the player that she can lead a match herself, if it was close enough. Null otherwise.
    public string? Reminder => MainCause == Cause.Other && IsWithinReach && !WasLed ? Next("Lead") : null;

    /// The kind of player that the team needs, in the captain's words.
    public string Wanted => Next(MainCause switch
    {
        Cause.TiredArm or Cause.Walks or Cause.WeakArms => "ScoutPitchers",
        Cause.WeakBat => "ScoutHitters",
        Cause.Errors => "ScoutFielders",
        _ => IsByStrength || Turn == null ? "Scout" : HasScored && !Turn.IsOwn ? "ScoutPitchers" : "ScoutHitters",
    });

    /// She may have been moved to this position because of a substitution.
    bool IsFumblerMisplaced => Given.Fumbler.Place != Position.Index.Pitcher && Fumbler?.FielderStatus is { } status
        && (PositionSuitabilityEnum)status.suitability[Given.Fumbler.Place] < PositionSuitabilityEnum.SingleCircle;

    string? InMatch
    {
        get
        {
            if (!WasLed) return Scouted != 0 ? Next("Scouted", TitleOf(Scouted)) : null;
            if (Turn is { IsOwn: false } && Turn.Inning == TiredSince && CouldRelieve) return Next("Relief");
            if (HasRunDry) return Next("Spare");
            if (Turn != null && Promises.BestIn(Turn.Inning, Turn.IsOwn, Called) is { Chance.Gain: >= WorthAWord } missed)
                return Next("Order", TitleOf(missed.Group));
            return Energy >= SpareEnergy && Promises.HasAnyIn(Last.Inning, Last.IsOwn) ? Next("Energy", Energy) : null;
        }
    }

    /// The player watched the match and was able to give orders.
    bool WasLed => Called.Count > 0 || Promises.Any;

    static string Next(string way, params object[] figures) => Localize.I.Format($"MatchResultNext{way}", figures);

    static string TitleOf(int group) => Master.Tactic.First(order => order.groupId == group).title;
}
