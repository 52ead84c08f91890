namespace Quorvin.Match.AtBatDrama;

using Quorvin.Match.NeoLogic.LuaData;

/// Why a batter gets on base more or less often than the ranks of both players tell.
static class ChanceReason
{
    const float Least = 0.04f; // what changes less nobody asks about

    /// The strongest one, in a few words. Null where the ranks say enough.
    public static string? KeyOf(AtBatInfo atBat, bool isPlayerTurn)
    {
        if (LuaHelper.GetSway(atBat) is not [var tired, var momentum, var orders] sway || Math.Abs(sway.Sum()) < Least) return null;
        int way = Math.Sign(sway.Sum());
        float strongest = sway.Max(part => part * way) * way;
        return strongest == tired ? isPlayerTurn ? "MatchDuelTheirPitcherTired" : "MatchDuelOurPitcherTired"
            : strongest == momentum ? isPlayerTurn == momentum > 0 ? "MatchDuelOurMomentum" : "MatchDuelTheirMomentum"
            : "MatchDuelTheirCall";
    }
}
