using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper: what its card has promised for the half, and what has come of it. One that goes wrong for its own batter has failed, however the half ends.
/// Else the promise decides, as far as those have a part in it who were at bat or on base.
public sealed class OrderCall(Tactic order, IUsableAtBat now, AimChance promise)
{
    readonly HashSet<ulong> people = [now.Batter.memberId, .. now.AfterGameSituation.baseSituation.Runners];
    readonly ulong batter = now.Batter.memberId;

    int scored;
    bool hasGoneWell;

    /// That of the batter it was for.
    IUsableAtBat? ownPlay;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;
    public AimChance Promise => promise;

    /// Null until it is decided.
    public bool? HasWorked { get; private set; }

    /// How it ended, in a few words.
    public string Outcome { get; private set; } = "";

    /// Of those who were at bat or on base when it was given.
    public int Runs { get; private set; }

    public bool IsFor(IUsableAtBat play) => (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <param name="runs">Those of the play that no later order has brought. What this one has is taken from them.</param>
    /// <returns>Null if it says nothing new of the order.</returns>
    public OrderNews? See(IUsableAtBat play, ref int runs)
    {
        bool isAttempt = play.IsStealBase() || play.IsCaughtLeaning();
        bool? helped = ownPlay != null ? null : play.IsCaughtLeaning() ? order.groupId == TacticGroup.PickOffThrow ? true : null : play.HasHelped(order);
        bool isOwnPlay = ownPlay == null && (!isAttempt || helped != null);
        int part = Math.Min(runs, isOwnPlay ? play.Point() : play.GetReturnedPlayers().Count(people.Contains));
        scored += play.Point();
        if (IsOwnTurn && HasWorked != false)
        {
            Runs += part;
            runs -= part;
        }
        if (isOwnPlay) (ownPlay, hasGoneWell) = (play, helped ?? (play.HasGoneWell() || IsOwnTurn && play.HasMovedRunners()));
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
        if (scored >= promise.Aim.Runs && (part > 0 || isOwnPlay)) return End(IsOwnTurn, Answer(play, hasScored: true));
        if (scored >= promise.Aim.Runs)
        {
            End(hasGoneWell, ownPlay == null ? "" : WordsFor(ownPlay));       // others have decided it, and nobody asks for this order any more
            return null;
        }
        if (Runs > 0) return End(true, Localize.I.Get("MatchOutlookOwnKept"));
        bool isOver = play.IsEndOffense(), isInVain = IsOwnTurn ? helped != true && !play.HasGoneWell() && !play.HasMovedRunners() : helped == false;
        if (isOwnPlay && (isInVain || isOver && IsOwnTurn)) return End(false, WordsFor(play)) with { IsPlain = play.MishapOf(order) == null };
        if (isOver) return End(!IsOwnTurn, Answer(play, hasScored: false));
        return helped == null && !(isOwnPlay && IsOwnTurn && play.HasMovedRunners()) ? null
            : new(order, WordsFor(play), helped == true || IsOwnTurn, IsPlain: play.MishapOf(order) == null);
    }

    OrderNews End(bool hasWorked, string outcome)
    {
        (HasWorked, Outcome) = (hasWorked, outcome);
        return new(order, outcome, hasWorked);
    }

    string WordsFor(IUsableAtBat play) => play.IsCaughtLeaning() ? Localize.I.Get("MatchFieldPickedOff")
        : play.MishapOf(order) is { } mishap ? Localize.I.Get(mishap)
        : IsOwnTurn && play.HasMovedRunners() ? Localize.I.Get("MatchFieldRunnersMovedUp") : ResultPlate.WordsFor(play);

    string Answer(IUsableAtBat play, bool hasScored)
    {
        var after = play.AfterGameSituation;
        string aim = (promise.Aim.Key, after.OffenceScore > after.DefenseScore) switch
        {
            ("MatchOutlookCatchUp", true) => "MatchOutlookLead",        // more than was asked for
            ("MatchOutlookKeepLead", true) => "MatchOutlookStayLevel",
            var (key, _) => key,
        };
        return Localize.I.Get($"{aim}{(hasScored == IsOwnTurn ? "Kept" : hasScored ? "Lost" : "Missed")}");
    }
}
