using Quorvin.Model.Master;

namespace Quorvin.Scene;

/// The conditions for starting a match on the steps.
public static class StageEntry
{
    /// If anything is missing, a dialog explains it and how to get it.
    /// <param name="again">Continues when the player has made room. Without it she has to press
    /// again, for example where the match is paid for at once.</param>
    /// <param name="bringsMembers">A new member may join in the match, so the roster needs room.</param>
    /// <param name="earn">Leads to a match that brings what is missing.</param>
    public static bool IsOpen(int orivelleStairsGameStageRequireResourceId, int resourceAmount, Action? again, bool bringsMembers = true, Action? earn = null)
    {
        if (Player.User.User is not { } user) return false;
        var price = PriceOf(orivelleStairsGameStageRequireResourceId);
        if (bringsMembers && !Player.Character.CanGetCharacter(user.characterCapacity)) CharacterCapacityWarningDialog.Open(new() { Again = again });
        else if (price.IsEnoughAmount(resourceAmount)) return true;
        else if (price.IsAct()) MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        else NotEnoughItemDialog.Open(new(orivelleStairsGameStageRequireResourceId, resourceAmount, earn));
        return false;
    }

    public static bool IsPayable(int orivelleStairsGameStageRequireResourceId, int resourceAmount) =>
        PriceOf(orivelleStairsGameStageRequireResourceId).IsEnoughAmount(resourceAmount);

    // Without a row it is stamina.
    static OrivelleStairsGameStageRequireResource PriceOf(int id) => Master.OrivelleStairsGameStageRequireResource.Get(id) ?? new();
}
