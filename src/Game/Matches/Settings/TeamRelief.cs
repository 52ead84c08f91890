using Quorvin.Match;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;

namespace Quorvin.Scene.MatchSetting;

/// Replaces a tired pitcher when the player isn't asked. The reliever is the one named by the line-up and the bench notes, if she
/// would do better.
public static class TeamRelief
{
    /// Call this before an at-bat. Null if the pitcher stays.
    public static PlayerBase? Send()
    {
        AtBatFromSimulator.ClearCache(keepBefore: true);
        if (Context.AtBat.IsPlayerTurn || !Context.LogicCore.IsPitcherTired || Context.GameData!.stopSetting.Pitchers.IsKept
            || PitcherWatch.Relief is not { } relief
            || SubstitutionCandidates.NextPitcher is not { LuaModel: { } pitcher } coming
            || !Context.LogicCore.Simulator!.PlayerTeam().MayRelieveBy(pitcher) || !new ReliefOutlook(relief, coming, new()).IsWorthIt) return null;
        Context.LogicCore.SendReliever(relief, coming.memberId);
        AtBatFromSimulator.ClearCache(keepBefore: true);
        return coming;
    }
}
