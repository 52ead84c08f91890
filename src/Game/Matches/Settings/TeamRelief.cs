using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Looks after a tired pitcher where nobody asks the skipper about her. Somebody comes in for whom the cards would speak, too.
public static class TeamRelief
{
    /// Before an at-bat. Null if the one on the mound stays.
    public static PlayerBase? Send()
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        if (Context.AtBat.IsPlayerTurn || !OrderOffer.IsPitcherTired || Context.GameData!.stopSetting.Pitchers.IsKept || PitcherWatch.Relief is not { } relief
            || new OrderOffer(relief, new()) is not { IsBetterOnMound: true, Coming: { } coming }) return null;
        Context.LogicCore.SendReliever(relief, coming.memberId);
        AtBatFromSimulator.ClearCache(keepBefore: true);
        return coming;
    }
}
