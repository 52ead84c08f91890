using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Looks after a tired pitcher where nobody asks the skipper about her. Somebody comes in for whom the cards would speak, too: first whom the line-up names for it, so that the closer is kept for the last outs.
public static class TeamRelief
{
    /// Before an at-bat. Null if the one on the mound stays.
    public static PlayerBase? Send()
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        if (Context.AtBat.IsPlayerTurn || !OrderOffer.IsPitcherTired || Context.GameData!.stopSetting.Pitchers.IsKept || PitcherWatch.Relief is not { } relief) return null;
        var now = new AtBatOutlook();
        if (new[] { SubstitutionCandidates.NextPitcher, null }.Select(next => new OrderOffer(relief, now, next)).FirstOrDefault(offer => offer.IsBetterOnMound) is not { Coming: { } coming }) return null;
        Context.LogicCore.SendReliever(relief, coming.memberId);
        AtBatFromSimulator.ClearCache(keepBefore: true);
        return coming;
    }
}
