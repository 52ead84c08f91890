namespace Quorvin.Scene;

/// Tells the player that there is too little stamina for a match, and what helps.
public static class MatchNotEnoughAct
{
    /// False when there is enough.
    public static bool NotEnoughAct(int requireAct)
    {
        if (Player.User.User is not { } user || user.actMax >= requireAct && user.CurrentAct >= requireAct) return false;
        // A full gauge wouldn't do either: only a higher rank helps.
        if (user.actMax < requireAct) DialogUtil.ShowOkDialog(Localize.I.Get("MatchNotEnoughActTitle"), Localize.I.Get("MatchNotEnoughActBody"));
        else MainStoryActRecoveryConfirmDialog.Open(new(IsShortageMode: true));
        return true;
    }
}
