namespace Quorvin.Scene.OrderFormation.UI;

/// A combination of views that are shown together.
public sealed class ViewInformation(params List<ViewType> activeViewList)
{
    /// In the order in which they are redrawn.
    public List<ViewType> ActiveViewList => activeViewList;
    public bool WithTab { get; init; }
    public bool WithFooter { get; init; }

    /// Empty uses the title of the screen.
    public string HeaderTitleKey { get; init; } = "";

    /// Whether there are unsaved changes.
    public Func<bool>? Modified { get; init; }

    public bool IsSame(ViewInformation other) => ActiveViewList.SequenceEqual(other.ActiveViewList)
        && (WithTab, WithFooter, HeaderTitleKey) == (other.WithTab, other.WithFooter, other.HeaderTitleKey);
}
