namespace Quorvin.GUI.ExternalLink.WithQuery.Target;

/// A site whose address takes something along.
public interface TargetInterface
{
    bool Contain(string text);
    bool Match(string url);
    void Open(string url);
}
