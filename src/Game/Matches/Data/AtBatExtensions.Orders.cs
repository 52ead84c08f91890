namespace Quorvin.Match.Data;

public static partial class AtBatExtensions
{
    const int SwingForPower = 2120, TakePitches = 2130, DoublePlayDepth = 2410, Steal = 2210, WatchRunners = 2440, IntentionalWalk = 2350, PickOffThrow = 2360;

    /// Whether the order has brought what the skipper wanted. Null when this play doesn't tell.
    public static bool? HasHelped(this IUsableAtBat self, Model.Master.Tactic order)
    {
        bool isForRunners = order.groupId is Steal or WatchRunners;
        if (self.IsStealBase()) return isForRunners ? self.IsSuccessStealBase() == self.IsPlayerTurn : null;
        if (self.IsError()) return null;
        if (isForRunners || order.groupId is IntentionalWalk or PickOffThrow) return null;
        // A walk answers only to patience, and a bunt that gives the out away to nobody on the mound.
        if (self.IsPlayerTurn ? self.IsWalk() && order.groupId != TakePitches : self.IsSacrificeBunt()) return null;
        // A hit isn't what she waited for, nor a single what she swung for.
        if (order.groupId == TakePitches && self.IsPlayerTurn && !self.IsWalk() && (self.IsHit() || self.IsOffenceScored())) return null;
        if (order.groupId == SwingForPower && self.IsSingle()) return null;
        // These two are given for more than an out.
        if (order.groupId == SwingForPower && self.IsOut() && self.IsOffenceScored()) return null;
        if (order.groupId == DoublePlayDepth && self.IsOut() && !self.IsDoublePlay() && !self.IsOffenceScored()) return null;
        return self.IsPlayerTurn ? !self.IsOut() || self.IsSacrificeBunt() || self.IsOffenceScored() : self.IsOut() && !self.IsOffenceScored();
    }
}
