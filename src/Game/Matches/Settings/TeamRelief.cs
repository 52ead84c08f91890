using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Looks after a tired pitcher where nobody asks the skipper about her. Whom the line-up and the bench notes name for it comes in, if the
/// cards would speak for her, too.
public static class TeamRelief
{
    /// Before an at-bat. Null if the one on the mound stays.
    public static PlayerBase? Send()
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        if (Context.AtBat.IsPlayerTurn || !OrderOffer.IsPitcherTired || Context.GameData!.stopSetting.Pitchers.IsKept || PitcherWatch.Relief is not { } relief
            || IsShutout || SubstitutionCandidates.NextPitcher is not { LuaModel: { } pitcher } coming
            || !Context.LogicCore.Simulator!.PlayerTeam().MayRelieveBy(pitcher) || !new OrderOffer(relief, new(), coming).IsWorthHerPlace) return null;
        Context.LogicCore.SendReliever(relief, coming.memberId);
        AtBatFromSimulator.ClearCache(keepBefore: true);
        return coming;
    }

    /// Late in a clear game she finishes what she has begun.
    static bool IsShutout => Context.AtBat.AfterGameSituation.rivalScore == 0 && Context.AtBat.Moment() is { IsLate: true, IsClose: false };
}
