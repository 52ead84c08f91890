/*
 * Shows a category's title over a colored fill; calling Init again simply replaces both.
 */
namespace Quorvin.Scene.TacticsTree;

/// The heading of a category.
public sealed class TacticsListHeaderElement : Component
{
    public sealed record Argument(string Title, Fill Color);

    [Layout] readonly Text titleText = null!;
    [Layout] readonly Shape whiteBackImage = null!;

    public void Init(Argument argument)
    {
        titleText.Value = argument.Title;
        whiteBackImage.Fill = argument.Color;
    }
}
