/*
 * Runs the exchange, with its sections in a side bar and the products of the selected one in a
 * list. SceneStart fetches everything, InitContent stores the products by section and fills the
 * side bar, and the side bar's selection leads to SetContent, which fills the header and the list.
 * A click on a product opens the confirm dialog; a success redraws the cards, and certain refusals
 * fetch everything again. The static methods open the scene from other modes, to which the back
 * button then returns.
 */
using R3;

namespace Quorvin.Scene;

/// The exchange, where the player spends what she has earned.
[TipsTag("common")]
[SceneManifest("ShopExchangeItem", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class ShopExchangeItemScene : SceneBase<ShopExchangeItemScene, ShopExchangeItemScene.Argument>
{
    /// <param name="isChangeSceneDirectly">Another mode has opened the exchange, and the back button returns there.</param>
    public sealed record Argument(int shopCategoryId, bool isChangeSceneDirectly = false, Action? onReturn = null);

    const int PossessionUpperLimit = 99_999_999;

    readonly Dictionary<int, List<ShopItemInfo>> products = [];
    ShopCategory? current;
    Argument? argument;

    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly ShopCategoriesSideBar sideBar = null!;
    [Layout] readonly ShopCategoryIcon categoryIcon = null!, categoryIconMini = null!;
    [Layout] readonly Text description = null!, itemCount = null!;

    /// Explains how the player can earn the currency.
    [Layout] readonly Text source = null!;
    [Layout] readonly ExchangeItemsList itemList = null!;

    /// <summary>
    /// Without loaded constants the id becomes 0. If no section has that id, the side bar selects
    /// its first one.
    /// </summary>
    public static void ChangeSceneDirectly(ConstantShopCategories.ConstantShopCategoryKey key, Action? action) =>
        ChangeSceneDirectly(ConstantShopCategories.I?.GetId(key) ?? 0, action);

    public static void ChangeSceneDirectly(int categoryId, Action? action) => ChangeScene(new(categoryId, true, action), SceneOption.Additive);

    /// Shows a message when the section no longer exists.
    public static void ChangeSceneDirectlyWithExpiredCheck(int categoryId, Action? action)
    {
        var open = new ShopCategoriesTask();
        NetworkManager.I.Connect(new(open)
        {
            CheckAssetUpdate = true,
            OnSuccess = () =>
            {
                // A missing answer counts as expired too, because null is not true.
                if (open.Answer?.shopCategories.Exists(category => category.id == categoryId) == true)
                {
                    ChangeSceneDirectly(categoryId, action);
                    return;
                }
                DialogUtil.ShowRefusal(Localize.I.Get("Error"), Localize.I.Get("ShopExchangeItemExpired"));
            },
        });
    }

    protected override void OnCreated()
    {
        // Both handlers must be set before the fetch, as the side bar selects a section as soon as
        // it is filled.
        sideBar.OnClickAction = SetContent;
        itemList.OnClickItem = OpenExchangeMultipleItemDialog;
        HideContentHeader();
        // The owned currency is read from the section's first product, so a section without
        // products shows an empty text. Watching the value lets the header follow an exchange
        // without a call from the dialog.
        Watch(() => current == null ? null : products[current.id].FirstOrDefault()?.GetPossessionFirstRequirement,
            held => itemCount.Value = held?.UpTo(PossessionUpperLimit) ?? "");
    }

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument;
        commonHeader.StarCoinWithCharacterCapacity.HideStarButton();
        Fetch();
    }

    void Fetch()
    {
        var all = new ShopCategoriesWithProductsTask();
        NetworkManager.I.Connect(new(all) { CheckAssetUpdate = true, OnSuccess = () => InitContent(all.Answer?.shopCategoriesWithProducts ?? []) });
    }

    void HideContentHeader()
    {
        categoryIcon.Object.Active = categoryIconMini.Object.Active = false;
        description.Value = source.Value = "";
    }

    void InitContent(List<ShopCategoriesWithProducts> all)
    {
        // Stored first, because the test passed to Sort and the SetContent that Init triggers both
        // look products up by section id.
        foreach (var category in all) products[category.categoryId] = category.shopProducts;
        var sorted = ShopCategoriesSideBar.Sort(all.Select(category => category.GetShopCategory()), id => products[id].Exists(product => product.CanExchange));
        // The current section goes before the one the scene was opened with. If the player came
        // for section 3 and has moved to 5, a new fetch keeps her at 5.
        sideBar.Init(sorted, current?.id ?? argument?.shopCategoryId ?? 0);
        // With no section nothing is selected and SetContent doesn't run, so the list has to be
        // emptied here.
        if (sorted.Count == 0) itemList.SetProducts([], "");
    }

    void SetContent(ShopCategory category)
    {
        current = category;
        categoryIcon.Set(category.spriteName);
        categoryIconMini.Set(category.spriteName);
        (description.Value, source.Value) = (category.title, category.description);
        itemList.SetProducts(products[category.id], category.spriteName);
    }

    /// <summary>
    /// Cards appear once SetContent has run, so current is set by the time one is clicked. Fetch
    /// goes along as the action for a refusal by the server.
    /// </summary>
    void OpenExchangeMultipleItemDialog(ShopItemInfo item) =>
        ExchangeMultipleItemConfirmDialog.OpenAsObservable(new(current!, item, Fetch)).Where(exchanged => exchanged).Subscribe(_ => itemList.Refresh());

    public override void SceneBackKeyDelegate()
    {
        // Runs before the scene changes, whichever way back is taken.
        argument?.onReturn?.Invoke();
        if (argument?.isChangeSceneDirectly == true) SceneManager.I.ChangePrevious();
        else ShopTopScene.ChangeScene();
    }
}
