namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

/// Why a batter gets on base more or less often than the ranks of both players tell.
static class ChanceReason
{
    const float Least = 0.04f; // what changes less nobody asks about

    /// The strongest one, in a few words. Null where the ranks say enough.
    public static string? For(AtBatInfo atBat, bool isPlayerTurn)
    {
        if (LuaHelper.GetSway(atBat) is not [var tired, var momentum, var orders] sway || Math.Abs(sway.Sum()) < Least) return null;
        int way = Math.Sign(sway.Sum());
        float strongest = sway.Max(part => part * way) * way;
        if (strongest == tired) return Localize.I.Get(isPlayerTurn ? "MatchDuelTheirPitcherTired" : "MatchDuelOurPitcherTired");
        if (strongest == momentum) return Localize.I.Get(isPlayerTurn == momentum > 0 ? "MatchDuelOurMomentum" : "MatchDuelTheirMomentum");
        return Master.Tactic.Get(LuaHelper.GetRivalOrder()) is { title: var call } ? Localize.I.Format("MatchDuelTheirCall", call) : null;
    }
}
