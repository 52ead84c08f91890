/*
 * Writes the text of a mark into its label.
 */
namespace Quorvin.GUI;

public sealed class ProgressBarPopupStoryItem : Component
{
    [Layout] readonly Text episodeLabel = null!;

    public void SetData(string setText) => episodeLabel.Value = setText;
}
