/*
 * Shows the view's LastUpdatedText, read afresh on each mode entry so that a change in between
 * appears.
 */
namespace Quorvin.Scene;

/// Everything is ready for the move.
public sealed class ModelChangeIssueViewComplete : Component, IModelChangeIssueComponent
{
    [Layout] readonly ModelChangeIssueView view = null!;
    [Layout] readonly Text lastUpdatedText = null!;

    public void OnModeEnter() => lastUpdatedText.Value = view.LastUpdatedText;
}
