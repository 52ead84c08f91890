namespace Quorvin.Scene;

/// Tells that an event isn't on, and leads home.
static class EventNotice
{
    public static void Show(string? words = null)
    {
        AudioManager.I.PlaySe("se_005");
        OkCancelDialog.Ask(new() { title = Localize.I.Get("Error"), description = words ?? Localize.I.Get("RankingOutsideEventDate"), cancelButton = null }, _ =>
        {
            DialogManager.Clear();
            MyPageScene.ChangeScene();
        });
    }
}
