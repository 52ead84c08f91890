/*
 * Opens the line-up scene on top of the current one if the order holds at least one character, and
 * otherwise only a dialog that says it is empty; other code can call the static method directly.
 */
using Quorvin.Adventure;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// Leads to the company's line-up, once there are companions.
public sealed class AdventureOrderButton : Component
{
    protected override void OnCreated() => Get<Button>()!.OnOneClick(OpenAdventureOrderScene);

    public static void OpenAdventureOrderScene()
    {
        if (AdventureManager.I.AdventureOrder.OrderCharacters.Count > 0) OrivelleAdventureOrderScene.ChangeScene(new(), SceneOption.Additive);
        else OkCancelDialog.OpenSimpleDialog(Localize.I.Get("OrivelleAdventureOrder"), Localize.I.Get("OrivelleAdventureEmptyOrder"));
    }
}
