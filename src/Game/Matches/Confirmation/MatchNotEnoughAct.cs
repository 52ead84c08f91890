namespace Quorvin.Scene;

/// Tells the player that she hasn't enough stamina for a match, and how to get more.
public static class MatchNotEnoughAct
{
    /// Returns false when there is enough.
    public static bool NotEnoughAct(int requireAct)
    {
        if (Player.User.User is not { } user || user.actMax >= requireAct && user.CurrentAct >= requireAct) return false;
        // Even a full gauge isn't enough, so only a higher rank helps.
        if (user.actMax < requireAct) DialogUtil.ShowOkDialog(Localize.I.Get("MatchNotEnoughActTitle"), Localize.I.Get("MatchNotEnoughActBody"));
        else MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        return true;
    }
}
