namespace Quorvin.Match.Data;

public static partial class AtBatExtensions
{
    const int Patience = 2130, Steal = 2210, WatchRunners = 2440, IntentionalWalk = 2350, PickOffThrow = 2360;

    /// Whether the order has brought what the skipper wanted. Null when this play doesn't tell.
    public static bool? HasHelped(this IUsableAtBat self, Model.Master.Tactic order)
    {
        bool isForRunners = order.groupId is Steal or WatchRunners;
        if (self.IsStealBase()) return isForRunners ? self.IsSuccessStealBase() == self.IsPlayerTurn : null;
        if (isForRunners || order.groupId is IntentionalWalk or PickOffThrow) return null;
        if (self.IsPlayerTurn && self.IsWalk() && order.groupId != Patience) return null;      // nobody has swung
        return self.IsPlayerTurn ? !self.IsOut() || self.IsSacrificeBunt() || self.IsOffenceScored() : self.IsOut() && !self.IsOffenceScored();
    }
}
