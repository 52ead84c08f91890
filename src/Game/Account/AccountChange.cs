using Quorvin.Model.Auth;
using Quorvin.Scene.MatchConfirmation;
using Quorvin.Utility;

namespace Quorvin.Scene;

/// Switches this device to another school.
static class AccountChange
{
    const string TrainingBackup = "Success";

    /// The next request logs in with the new identifier. Nothing of the old school may remain.
    public static void To(TransfersResponse school)
    {
        string identifier = school.identifier;
        bool another = $"{school.userId}" != AuthUtil.GetUserId();
        AuthUtil.SetIdentifier(identifier);
        if (DeviceInfo.Instance.GetIdentifier() != identifier) throw new IOException("The identifier could not be stored");
        Player.Clear();
        MatchRestoreManager.DeletedAllBackup();
        CryptedStoryStore.DeleteBackup(TrainingBackup);
        if (another) Match.Context.ForgetRecords();
        AuthUtil.SetUserId($"{school.userId}");
    }

    /// Tells the player how it went, then returns to the title.
    public static void End(string title, string message, bool clear) => DialogUtil.ShowOkDialog(Localize.I.Get(title), Localize.I.Get(message), () =>
    {
        if (clear) TitleScene.ChangeTitleWithClearPlayerModel();
        else TitleScene.ChangeScene();
    });
}
