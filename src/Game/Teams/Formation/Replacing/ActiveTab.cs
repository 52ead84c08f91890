namespace Quorvin.Scene.OrderFormation.ReplaceList;

/// One of the five tabs. While the player fills a position, they filter by suitability for it.
public sealed class ActiveTab : Component
{
    [Layout] readonly ActiveTabNormalCategory category;
    [Layout] readonly SceneObject onTab = null!, offTab = null!;
    [Layout] readonly Text label = null!;

    public Button Button => field ??= Get<Button>()!;
    public bool IsTabOn => onTab.Active;

    public void SetTab(bool on) => (onTab.Active, offTab.Active) = (on, !on);

    public void ChangeMode(ActiveTabMode mode)
    {
        bool isFit = mode == ActiveTabMode.Suitability && category != ActiveTabNormalCategory.All;
        label.Value = Localize.I.Get(isFit ? $"LineUpFit{(PositionSuitabilityEnum)category}" : $"OrderTabText{category}");
    }
}
