/*
 * Chooses the text key for a play by its result. OutcomeOf asks HindranceOf first, and only a null
 * from it leads on to one of four methods, picked by whether the order went well and whose turn it
 * is. In each of these the first matching check wins, so moving a line changes the text.
 */
using static Quorvin.Match.Data.TacticGroup;

namespace Quorvin.Match.Data;

// The words that are called out after an order.
public static partial class AtBatExtensions
{
    /// The text key for what really happened, not for what the order was meant for. It may have a placeholder for the runs.
    public static string OutcomeOf(this IUsableAtBat self, Model.Master.Tactic order) =>
        self.HindranceOf(order) ?? (self.HasGoneWell(order), self.IsPlayerTurn) switch
        {
            (true, true) => self.GainedBy(order),
            (true, false) => self.PreventedBy(order),
            (false, true) => self.MishapOf(order) ?? self.LostAtBat(),
            (false, false) => self.LostInField(order),
        };

    static string GainedBy(this IUsableAtBat self, Model.Master.Tactic order)
    {
        // If a run came in, the call goes on to MatchCallScored instead.
        if (order.groupId == ScratchNose && (self.IsHit() || self.IsWalk()) && !self.IsOffenceScored()) return "MatchCallFooledPitcher";
        // Stands before the check for runs, so a home run after SwingForContact gives
        // MatchCallBetter and not MatchCallScored.
        if (self.HasSurpassed(order)) return "MatchCallBetter";
        if (self.IsStealBase()) return "MatchCallStole";
        if (self.IsOffenceScored()) return "MatchCallScored";
        if (self.IsError()) return "MatchCallTheirError";
        // With RunHard, a single that takes the runner from first to third gives MatchCallMovedUp,
        // not MatchCallHit.
        return self.IsOut() || order.groupId == RunHard ? "MatchCallMovedUp" : self.IsWalk() ? "MatchCallWalked" : "MatchCallHit";
    }

    static string PreventedBy(this IUsableAtBat self, Model.Master.Tactic order)
    {
        // Double plays and force-outs are left to their own keys below.
        if (order.groupId == ScratchNose && !self.IsDoublePlay() && !self.IsForceOut())
            return self.IsStealBase() ? "MatchCallFooledRunner" : "MatchCallFooledBatter";
        if (self.IsStealBase() || self.IsCaughtLeaning()) return "MatchCallCaughtRunner";
        if (self.IsDoublePlay()) return "MatchCallDoublePlay";
        if (self.IsForceOut()) return self.IsPlayAtHome() ? "MatchCallOutAtHome" : "MatchCallCaughtRunner";       // the batter is safe
        // PitchToContact wanted her to hit the ball weakly.
        if (self.IsStrikeOut()) return order.groupId == PitchToContact ? "MatchCallEvenStruckOut" : "MatchCallStruckOut";
        return order.groupId == WatchRunners ? "MatchCallHeldHer" : "MatchCallGotHer";      // the batter, not the runner
    }

    /// <summary>
    /// Only reached when MishapOf has no key for the order. The last line needs a batted ball, so
    /// strikeouts must return before it.
    /// </summary>
    static string LostAtBat(this IUsableAtBat self)
    {
        if (self.IsDoublePlay()) return "MatchCallIntoDoublePlay";
        if (self.IsForceOut()) return "MatchCallRunnerOut";
        if (self.IsStrikeOut()) return "MatchFieldResultstrikeout";
        return self.IsPopUp() ? "MatchCallOutPopUp" : $"MatchCallOut{Flight(self.Ballistic!)}";
    }

    static string LostInField(this IUsableAtBat self, Model.Master.Tactic order)
    {
        if (self.IsError()) return self.IsOffenceScored() ? "MatchCallOurErrorScored" : "MatchCallOurError";
        // With InfieldIn, a double play that lets a run in still counts as failed, but the two
        // outs are named.
        if (self.IsOffenceScored()) return order.groupId == InfieldIn && self.IsDoublePlay() ? "MatchCallTwoOuts" : "MatchCallTheyScored";
        // Errors and runs come before the mishap here, while at bat the mishap comes first. A walk
        // after Overpower gives MatchFieldMishapWild only if nobody scored.
        if (self.MishapOf(order) is { } mishap) return mishap;
        return self.IsStealBase() ? "MatchCallRunnerSafe" : self.IsWalk() ? "MatchFieldResultwalk" : "MatchCallTheirHit";
    }
}
