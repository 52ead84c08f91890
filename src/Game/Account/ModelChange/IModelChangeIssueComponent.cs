namespace Quorvin.Scene;

/// A page of <see cref="ModelChangeIssueView"/>.
public interface IModelChangeIssueComponent
{
    void OnModeEnter() { }
}
