/*
 * Shows a section of the exchange as a banner and opens the exchange at that section when clicked.
 * SetData may be called again with another section, as ShopCategoriesList does when it fills its
 * rows. The click uses the section set last and does nothing before there is one.
 */
namespace Quorvin.Scene;

/// A banner that leads to a part of the exchange.
public sealed class ShopCategoryItem : Component
{
    const string DefaultBanner = "normal";

    ShopCategory? category;

    [Layout] readonly Text shopTitle = null!;
    [Layout] readonly SceneObject saleIcon = null!;
    [Layout] readonly ShopCategoryIcon icon = null!;
    [Layout] readonly EndAtTimeParts endAt = null!;
    [Layout] readonly ResourceImage baseImage = null!;

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (category != null) ShopExchangeItemScene.ChangeScene(new(category.id));
    });

    public void SetData(ShopCategory shown)
    {
        category = shown;
        shopTitle.Value = shown.title;
        icon.Set(shown.spriteName);
        // An empty path means that the section has no banner of its own.
        baseImage.Set(shown.bannerImagePath == "" ? DefaultBanner : shown.bannerImagePath);
        endAt.SetTimeLimit(shown.EndAt, false);
        saleIcon.Active = shown.isOnSale;
    }
}
