using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// The roster is full, and here are the ways to make room. Whoever brings new members opens it.
public sealed class CharacterCapacityWarningDialog : DialogBase<CharacterCapacityWarningDialog, CharacterCapacityWarningDialog.Argument?>
{
    /// How the ways out of the dialog open their screens.
    public sealed record Argument(SceneOption WareHouseSceneOption = SceneOption.None, SceneOption CharacterListSceneOption = SceneOption.Additive)
    {
        /// Instead of the usual words.
        public string? Words { get; init; }
    }

    Argument arg = new();

    [Layout] readonly Text words = null!;
    [Layout] readonly Button extendButton = null!, warehousesButton = null!, farewellButton = null!, closeButton = null!;

    public override void Load()
    {
        extendButton.OnOneClick(() =>
        {
            if (AddCharacterCapacityButton.OpenExtension()) Close();
        });
        warehousesButton.OnOneClick(() =>
        {
            WarehousesTopScene.ChangeScene(arg.WareHouseSceneOption);
            Close();
        });
        farewellButton.OnOneClick(() => CharacterListScene.ChangeScene(CharacterListViewMode.Sell, 0, arg.CharacterListSceneOption));
        closeButton.OnOneClick(Close);
    }

    public override void Show() => Show(null);

    public override void Show(Argument? argument)
    {
        arg = argument ?? new();
        words.Value = arg.Words ?? Localize.I.Get("CapacityWarningBody");
    }
}
