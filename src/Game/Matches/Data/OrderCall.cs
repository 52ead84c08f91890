using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Master;

namespace Quorvin.Match.Data;

/// An order of the skipper, and what has come of it. The at-bat it was given for decides: what later batters do is neither its merit nor its fault.
public sealed class OrderCall(Tactic order, IUsableAtBat now, AimChance promise)
{
    readonly ulong batter = now.Batter.memberId;

    int runs;
    bool isPromiseKept;

    public Tactic Order => order;
    public int Inning { get; } = now.InningNumber;
    public bool IsTop { get; } = now.TopFlag;
    public bool IsOwnTurn { get; } = now.IsPlayerTurn;
    public AimChance Promise => promise;

    /// Null until it is decided.
    public bool? HasWorked { get; private set; }

    /// What has come of it, in a few words.
    public string Outcome { get; private set; } = "";

    public bool IsFor(IUsableAtBat play) => (Inning, IsTop, batter) == (play.InningNumber, play.TopFlag, play.Batter.memberId);

    /// <returns>Null unless this play has decided it.</returns>
    public OrderNews? See(IUsableAtBat play)
    {
        runs += play.Point();
        if (HasWorked is { } hasWorked)
        {
            if (isPromiseKept || !HasKeptPromise(play)) return null;
            isPromiseKept = true;
            Outcome = !hasWorked ? Localize.I.Format(LaterKey(play), Outcome) : IsOwnTurn ? Localize.I.Get("MatchCallHelpedToScore") : Kept(play);
            return null;
        }
        if (!play.Decides(order)) return null;
        HasWorked = play.HasGoneWell(order);
        isPromiseKept = HasKeptPromise(play);
        Outcome = HasWorked == true && isPromiseKept ? Kept(play) : Localize.I.Get(play.OutcomeOf(order));
        // A stolen base has its own scene and its own words.
        return order.groupId == TacticGroup.Steal && HasWorked == true ? null : new(order, Outcome, HasWorked == true);
    }

    bool HasKeptPromise(IUsableAtBat play) => IsOwnTurn ? runs >= promise.Aim.Runs : play.IsEndOffense() && runs < promise.Aim.Runs;

    /// More than was asked for counts, too.
    string AimAfter(GameSituation after) => promise.Aim.Key == "MatchOutlookCatchUp" && after.OffenceScore > after.DefenseScore ? "MatchOutlookLead" : promise.Aim.Key;

    /// Others have done it without her.
    string LaterKey(IUsableAtBat play) => !IsOwnTurn ? "MatchCallHeldLater" : AimAfter(play.AfterGameSituation) switch
    {
        "MatchOutlookCatchUp" => "MatchCallTiedLater",
        "MatchOutlookLead" => "MatchCallLedLater",
        "MatchOutlookWin" => "MatchCallWonLater",
        _ => "MatchCallScoredLater",
    };

    string Kept(IUsableAtBat play)
    {
        string aim = AimAfter(play.AfterGameSituation);
        return aim == "MatchOutlookOwn" && play.Point() > 1 ? Localize.I.Format("MatchOutlookOwnRuns", play.Point()) : Localize.I.Get($"{aim}Kept");
    }
}
