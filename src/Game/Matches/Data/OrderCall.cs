using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper: what its card has promised for the half, and what has come of it. In the field the promise alone decides: of two orders for the same lead both have held it, or neither.
/// At bat one that goes wrong for its own batter has failed, however the half ends; else it has worked if she did what it was for, or if it brings what it promised; a run of hers or of those on base is always enough.
public sealed class OrderCall(Tactic order, IUsableAtBat now, AimChance promise)
{
    readonly HashSet<ulong> people = [now.Batter.memberId, .. now.AfterGameSituation.baseSituation.Runners];
    readonly ulong batter = now.Batter.memberId;

    int scored;
    bool hasGoneWell;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;
    public AimChance Promise => promise;

    /// Null until it is decided.
    public bool? HasWorked { get; private set; }

    /// How it ended, in a few words.
    public string Outcome { get; private set; } = "";

    /// That of the batter it was for. Null as long as she is at bat.
    public IUsableAtBat? OwnPlay { get; private set; }

    /// On which the runs came in that it is praised for.
    public IUsableAtBat? ScoringPlay { get; private set; }

    /// A later order is praised for the same runs: nobody shall count them twice.
    public void ShareRuns() => Outcome = Localize.I.Get("MatchOutlookOwnShared");

    public bool IsFor(IUsableAtBat play) => (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <returns>Null as long as it isn't decided what she has asked for, unless something went wrong with it. The play itself stands on the field.</returns>
    public OrderNews? See(IUsableAtBat play)
    {
        bool isAttempt = play.IsStealBase() || play.IsCaughtLeaning();
        bool? helped = OwnPlay != null ? null : play.IsCaughtLeaning() ? order.groupId == TacticGroup.PickOffThrow ? true : null : play.HasHelped(order);
        bool isOwnPlay = OwnPlay == null && (!isAttempt || helped != null);
        bool hasPart = isOwnPlay || !play.IsSacrificeBunt() && play.Scorers().Any(people.Contains);      // a squeeze is an order of its own
        scored += play.Point();
        if (isOwnPlay) (OwnPlay, hasGoneWell) = (play, helped ?? (play.HasGoneWell() || IsOwnTurn && play.HasMovedRunners()));
        if (HasWorked != null) return null;

        if (isAttempt && helped is { } success)
        {
            var end = End(success, WordsFor(play));
            return play.IsStealBase() && play.MishapOf(order) == null ? null : end;       // it is written above the play
        }
        if (isOwnPlay && order.groupId == TacticGroup.PickOffThrow)
        {
            End(false, Localize.I.Get("MatchFieldRunnerSafe"));      // she has been seen to come back
            return null;
        }
        if (IsOwnTurn && hasPart && play.IsOffenceScored()) ScoringPlay = play;
        if (scored >= promise.Aim.Runs && (hasPart || !IsOwnTurn)) return End(IsOwnTurn, Answer(play, hasScored: true));
        if (ScoringPlay != null) return End(true, RunsOf(play));
        bool isOver = play.IsEndOffense();
        if (IsOwnTurn && (scored >= promise.Aim.Runs || isOver && scored > 0))
        {
            End(hasGoneWell, OwnPlay == null ? "" : WordsFor(OwnPlay));       // others have decided it, and nobody asks for this order any more
            return null;
        }
        bool isInVain = helped != true && !play.HasGoneWell() && !play.HasMovedRunners();
        if (IsOwnTurn && isOwnPlay && (isInVain || isOver))
        {
            var end = End(false, WordsFor(play));
            return play.MishapOf(order) != null ? end : isOver ? end with { Words = Answer(play, hasScored: false) } : null;
        }
        if (isOver && IsOwnTurn && hasGoneWell)
        {
            End(true, WordsFor(OwnPlay!));        // it has done its part, and been told so
            return null;
        }
        if (isOver) return End(!IsOwnTurn, Answer(play, hasScored: false));
        return isOwnPlay && play.MishapOf(order) is { } mishap ? new(order, Localize.I.Get(mishap), IsGood: false) : null;
    }

    OrderNews End(bool hasWorked, string outcome)
    {
        (HasWorked, Outcome) = (hasWorked, outcome);
        return new(order, outcome, hasWorked);
    }

    string WordsFor(IUsableAtBat play) => play.IsCaughtLeaning() ? Localize.I.Get("MatchFieldPickedOff")
        : play.MishapOf(order) is { } mishap ? Localize.I.Get(mishap)
        : IsOwnTurn && play.HasMovedRunners() ? Localize.I.Get("MatchFieldRunnersMovedUp") : ResultPlate.WordsFor(play);

    static string RunsOf(IUsableAtBat play) => play.Point() > 1 ? Localize.I.Format("MatchOutlookOwnRuns", play.Point()) : Localize.I.Get("MatchOutlookOwnKept");

    string Answer(IUsableAtBat play, bool hasScored)
    {
        var after = play.AfterGameSituation;
        string aim = (promise.Aim.Key, after.OffenceScore > after.DefenseScore) switch
        {
            ("MatchOutlookCatchUp", true) => "MatchOutlookLead",        // more than was asked for
            ("MatchOutlookKeepLead", true) => "MatchOutlookStayLevel",
            var (key, _) => key,
        };
        if (hasScored && aim == "MatchOutlookOwn") return RunsOf(play);
        return Localize.I.Get($"{aim}{(hasScored == IsOwnTurn ? "Kept" : hasScored ? "Lost" : "Missed")}");
    }
}
