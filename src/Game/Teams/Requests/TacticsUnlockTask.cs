/*
 * Posts the unlocking of one node, then takes both the full list of unlocked nodes and the
 * remaining pieces of wisdom from the answer.
 */
using Quorvin.Model;

namespace Quorvin.Network;

/// Opens a tactic, for pieces of wisdom.
public class TacticsUnlockTask(int nodeId) : ApiTask<UnlockTacticResponse>(Post, $"/tactics/{nodeId}/unlock")
{
    public UnlockTacticResponse? UnlockTacticResponse => Answer;

    protected override void UpdateModel()
    {
        // Without an answer, neither the player's data nor the tracking is touched.
        if (Answer is not { } opened) return;
        Player.UnlockTactics.Set(new() { unlockTacticNodeIds = opened.unlockTacticNodeIds });
        if (Player.User.Data?.user is { } user) user.pieceOfWisdom = opened.pieceOfWisdom;
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.ExecuteUnlockTactic);
    }
}
