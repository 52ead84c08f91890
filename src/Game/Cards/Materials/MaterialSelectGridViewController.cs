/*
 * Spreads material items over four grids by their use, and keeps one flat list across the grids.
 * AddNode files an item, RearrangeList changes the order, and RefreshTitles has to run after items
 * are added, shown or hidden, to match the sections to them.
 */
namespace Quorvin.Scene;

/// Materials in sections, by their use.
public sealed class MaterialSelectGridViewController : Component
{
    [Layout] readonly SceneObject forSaleGrid = null!, levelupGrid = null!, potentialGrid = null!, limitBreakGrid = null!;
    [Layout] readonly SceneObject forSaleTitle = null!, levelupTitle = null!, potentialTitle = null!, limitBreakTitle = null!;

    readonly List<MaterialListItem> items = [];

    public IReadOnlyList<MaterialListItem> Items => items;

    public void AddNode(MaterialListItem node)
    {
        items.Add(node);
        node.Object.MoveTo(SectionOf(node));
    }

    /// <summary>
    /// Level-up materials take the default case, as does an item without master data.
    /// </summary>
    SceneObject SectionOf(MaterialListItem node) => node.MaterialData.CharacterMaster?.SupplyKind switch
    {
        SupplyKind.None => forSaleGrid,
        SupplyKind.Potentials or SupplyKind.ExtraPotentials => potentialGrid,
        SupplyKind.Limits => limitBreakGrid,
        _ => levelupGrid,
    };

    public void DeleteAllNode()
    {
        foreach (var item in items) item.Object.DestroyNow();
        items.Clear();
        Get<ScrollView>()!.NormalizedPosition = System.Numerics.Vector2.One;
    }

    public void RearrangeList(List<MaterialListItem> allNodes)
    {
        items.Clear();
        items.AddRange(allNodes);
        // Moving each item to the end in turn leaves every grid in the order of the list. An item
        // missing from the list would be unknown to DeleteAllNode afterwards.
        foreach (var item in allNodes) item.Object.SiblingIndex = int.MaxValue;
    }

    /// Hides the titles of empty sections. Returns whether any section is left.
    public bool RefreshTitles()
    {
        foreach (var (title, grid) in new[]
            { (forSaleTitle, forSaleGrid), (levelupTitle, levelupGrid), (potentialTitle, potentialGrid), (limitBreakTitle, limitBreakGrid) })
            title.Active = grid.Active = grid.Children.Any(item => item.Active);
        return items.Exists(item => item.Object.Active);
    }
}
