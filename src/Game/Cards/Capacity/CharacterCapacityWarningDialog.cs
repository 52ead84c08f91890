using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// Shown when the roster is full, with the ways to make room. Every feature that adds members opens it.
public sealed class CharacterCapacityWarningDialog : DialogBase<CharacterCapacityWarningDialog, CharacterCapacityWarningDialog.Argument?>
{
    /// How the screens that make room are opened.
    public sealed record Argument(SceneOption WareHouseSceneOption = SceneOption.None, SceneOption CharacterListSceneOption = SceneOption.Additive)
    {
        /// Replaces the default text.
        public string? Words { get; init; }

        /// Continues what the player was doing once there is room. Actions that cost stamina wait for another press instead.
        public Action? Again { get; init; }
    }

    Argument arg = new();
    List<Character> spares = [];

    [Layout] readonly Text words = null!;
    [Layout] readonly Button extendButton = null!, warehousesButton = null!, farewellButton = null!, closeButton = null!;
    [Layout] readonly Button storeSparesButton = null!, sellSparesButton = null!;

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
        storeSparesButton.OnOneClick(StoreSpares);
        sellSparesButton.OnOneClick(SellSpares);
    }

    public override void Show() => Show(null);

    public override void Show(Argument? argument)
    {
        arg = argument ?? new();
        OfferSpares([]);
        // Members who take part in a story can't leave.
        NetworkManager.I.Connect(new(new SuccessOrderTask()) { OnSuccess = () => OfferSpares(Player.Character.SparesAmong(Player.Character.Characters)) });
    }

    /// Spare cards can be moved to the reserve. When that is full, common ones can leave the school.
    void OfferSpares(List<Character> all)
    {
        var (user, count) = (Player.User.User!, Player.Character.Characters.Count);
        int places = user.warehouseCapacity - Player.Warehouses.Count, tooMany = count - user.characterCapacity + 1;
        bool store = places > 0 && places >= Math.Min(tooMany, all.Count);
        spares = store ? [.. all.Take(places)] : all.FindAll(card => card.Rarity <= RarityEnum.R);
        words.Value = arg.Words ?? Localize.I.Format("CapacityWarningBody", count, user.characterCapacity);
        if (spares.Count > 0) words.Value += "\n" + Localize.I.Format(store ? "CapacityWarningSparesStay" : "CapacityWarningSparesLeave", spares.Count);
        storeSparesButton.Object.Active = spares.Count > 0 && store;
        sellSparesButton.Object.Active = spares.Count > 0 && !store;
    }

    void StoreSpares() => NetworkManager.I.Connect(new(new WarehousesPutInTask(spares.Select(card => card.id)))
    {
        OnSuccess = () =>
        {
            Close();
            PassingNote.Show(Localize.I.Get("CharaDepositResultBody"));
            arg.Again?.Invoke();
        },
    });

    void SellSpares()
    {
        Close();
        CharacterSellConfirmDialog.Open(new() { selectedItems = [.. spares.Select(card => card.id)], OnComplete = arg.Again });
    }
}
