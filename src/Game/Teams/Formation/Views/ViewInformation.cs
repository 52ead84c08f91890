namespace Quorvin.Scene.OrderFormation.UI;

/// Which views are shown together.
public sealed class ViewInformation(params List<ViewType> activeViewList)
{
    /// In the order in which they are redrawn.
    public List<ViewType> ActiveViewList => activeViewList;
    public bool WithTab { get; init; }
    public bool WithFooter { get; init; }

    /// Empty for that of the screen.
    public string HeaderTitleKey { get; init; } = "";

    /// Whether leaving would lose something.
    public Func<bool>? Modified { get; init; }

    public bool IsSame(ViewInformation other) => ActiveViewList.SequenceEqual(other.ActiveViewList)
        && (WithTab, WithFooter, HeaderTitleKey) == (other.WithTab, other.WithFooter, other.HeaderTitleKey);
}
