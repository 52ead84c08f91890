/*
 * Shows a section as an entry in the side bar. A click hands the section set last to OnClickAction
 * and does nothing before SetData has run. The entry doesn't mark itself: ShopCategoriesSideBar
 * takes the click and calls OnSelected on its entries.
 */
namespace Quorvin.Scene;

/// A section of the exchange in the side bar.
public sealed class ShopCategoryItemSmall : Component
{
    [Layout] readonly ShopCategoryIcon picture = null!;
    [Layout] readonly Text label = null!;
    [Layout] readonly SceneObject endingSoonLabel = null!, onTab = null!;

    public Action<ShopCategory>? OnClickAction { get; set; }

    public ShopCategory? Category { get; private set; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() =>
    {
        if (Category != null) OnClickAction?.Invoke(Category);
    });

    public void SetData(ShopCategory category)
    {
        Category = category;
        picture.Set(category.spriteName);
        label.Value = category.title;
        endingSoonLabel.Active = category.EndingSoon;
    }

    public void OnSelected(bool selected) => onTab.Active = selected;
}
