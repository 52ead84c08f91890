/*
 * Keeps the entries of the sections, marks the selected one and reports it through OnClickAction.
 * Init takes a list that is already sorted, adds missing entries and selects the first section to
 * show, which calls OnClickAction at once, so the handler must be set before. Init and the arrow
 * buttons also scroll to the entry, while a click on an entry leaves the list where it is.
 */
namespace Quorvin.Scene;

/// The list of sections in the exchange.
public sealed class ShopCategoriesSideBar : Component
{
    readonly List<ShopCategoryItemSmall> categoryItems = [];
    List<ShopCategory> sortedCategories = [];
    int selected;

    [Layout] readonly ShopCategoryItemSmall categoryItem = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Button upButton = null!, downButton = null!;

    public Action<ShopCategory>? OnClickAction { get; set; }

    protected override void OnCreated()
    {
        // Hidden until a selection shows the arrows that lead somewhere.
        upButton.Object.Active = downButton.Object.Active = false;
        upButton.OnOneClick(() => Move(-1));
        downButton.OnOneClick(() => Move(1));
    }

    /// A section that ends today comes first, if it still has anything to buy.
    public static List<ShopCategory> Sort(IEnumerable<ShopCategory> categories, Func<int, bool> canExchange) =>
        [.. categories.OrderByDescending(category => category.EndingSoon && canExchange(category.id)).ThenByDescending(category => category.priority)];

    /// Selects the first section when the id is unknown.
    public void Init(List<ShopCategory> sorted, int initialCategoryId)
    {
        sortedCategories = sorted;
        while (categoryItems.Count < sorted.Count)
        {
            // A new variable in each turn, so the click keeps this entry's own position. The entry
            // stands for a position and not for a section: after another Init it selects whatever
            // is there then.
            int index = categoryItems.Count;
            var item = categoryItem.Object.Copy<ShopCategoryItemSmall>(scrollRect.Content!.Object);
            item.OnClickAction = _ => Select(index);
            categoryItems.Add(item);
        }
        categoryItems.Fill(sorted, (item, category) => item.SetData(category));
        // The layout has to be current before SelectInSight scrolls to an entry's rectangle.
        World.Arranger.Rebuild(scrollRect.Content!.Object);
        // FindIndex gives -1 for an unknown id, which Max turns into 0. An empty list selects and
        // reports nothing.
        if (sorted.Count > 0) SelectInSight(Math.Max(0, sorted.FindIndex(category => category.id == initialCategoryId)));
    }

    void Move(int way)
    {
        AudioManager.I.PlaySe(Sound.Press);
        // At the first entry, a move by -1 is held at 0.
        SelectInSight(Math.Clamp(selected + way, 0, sortedCategories.Count - 1));
    }

    void SelectInSight(int index)
    {
        Select(index);
        scrollRect.BringIntoSight(categoryItems[index].Rect);
    }

    // Selecting a section doesn't move it or its neighbors.
    void Select(int index)
    {
        selected = index;
        for (int i = 0; i < categoryItems.Count; i++) categoryItems[i].OnSelected(i == index);
        (upButton.Object.Active, downButton.Object.Active) = (index > 0, index < sortedCategories.Count - 1);
        OnClickAction?.Invoke(sortedCategories[index]);
    }
}
