/*
 * Shows one category with its picture, name and mark for new products, and passes its id on when
 * clicked.
 */
namespace Quorvin.Dialog;

/// A section of the keepsake corner to select.
public sealed class PurchaseCategoryIcon : Component
{
    [Layout] readonly Image picture = null!;
    [Layout] readonly Text label = null!;
    [Layout] readonly SceneObject newMark = null!, onTab = null!;

    public Action<int>? OnClicked { get; set; }
    public int CategoryId { get; private set; }

    /// <summary>
    /// The id is read at the time of the click, so the icon can be given another category by Init.
    /// </summary>
    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnClicked?.Invoke(CategoryId));

    public void Init(int categoryId, bool isNew)
    {
        CategoryId = categoryId;
        // Category 5 uses the picture ending in 005, but the text key ending in plain 5.
        picture.Picture = IconAtlasManager.I.GetPurchaseStarIcon($"sce_shop_category_{categoryId:D3}");
        label.Value = Localize.I.Get($"KeepsakeCategory{categoryId}");
        newMark.Active = isNew;
    }

    public void SetSelected(bool selected) => onTab.Active = selected;
}
