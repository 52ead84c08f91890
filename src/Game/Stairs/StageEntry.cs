namespace Quorvin.Scene;

/// What has to be there before a match on the steps can begin.
public static class StageEntry
{
    /// Otherwise a dialog tells what is missing, and how to get it.
    /// <param name="again">Goes on when the player has made room. Without it she presses once more, as where the match is paid for at once.</param>
    /// <param name="bringsMembers">One may join the team there, so the roster needs room.</param>
    /// <param name="earn">Leads to a match that brings what is missing.</param>
    public static bool IsOpen(int orivelleStairsGameStageRequireResourceId, int resourceAmount, Action? again, bool bringsMembers = true, Action? earn = null)
    {
        if (Player.User.User is not { } user) return false;
        var price = Master.OrivelleStairsGameStageRequireResource.Get(orivelleStairsGameStageRequireResourceId) ?? new();
        if (bringsMembers && !Player.Character.CanGetCharacter(user.characterCapacity)) CharacterCapacityWarningDialog.Open(new() { Again = again });
        else if (price.IsEnoughAmount(resourceAmount)) return true;
        else if (price.IsAct()) MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        else NotEnoughItemDialog.Open(new(orivelleStairsGameStageRequireResourceId, resourceAmount, earn));
        return false;
    }
}
