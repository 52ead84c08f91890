namespace Quorvin.GUI.ExternalLink.WithQuery.Target;

/// A website that needs parameters in its address.
public interface TargetInterface
{
    bool Contain(string text);
    bool Match(string url);
    void Open(string url);
}
