/*
 * Leads the player back to the adventure scene, asking first only if AdventureSetting.CheckQuit is
 * on.
 */
namespace Quorvin.Adventure;

/// Leaves the map. The journey can be continued later.
public static class QuitMapHelper
{
    public static void QuitMap()
    {
        // The dialog answers through the callback, so QuitMap may return before the player
        // decides; the scene changes only when the answer is true.
        if (AdventureSetting.CheckQuit) OpenQuitMapDialog(quits =>
        {
            if (quits) QuitMapProcess();
        });
        else QuitMapProcess();
    }

    public static void QuitMapProcess() => OrivelleAdventureScene.ChangeScene();

    public static void OpenQuitMapDialog(Action<bool>? onComplete) => OkCancelDialog.Ask(new()
    {
        title = Localize.I.Get("OrivelleAdventureMapQuitConfirmDialogTitle"),
        description = Localize.I.Get("OrivelleAdventureMapQuitConfirmDialogDescription"),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("OrivelleAdventureMapQuitConfirmDialogQuit")),
    }, onComplete);
}
