using Quorvin.GUI.ExternalLink.WithQuery.Target;

namespace Quorvin.GUI.ExternalLink.WithQuery;

/// Web sites that want to know who comes.
public static class ExternalLinkWithQuery
{
    static readonly TargetInterface[] Targets = [new Vessik()];

    public static bool Contain(string text) => Array.Exists(Targets, target => target.Contain(text));

    /// Opens a page once the player agrees to leave, as its site wants it.
    public static void Follow(string url) => ExternalLink.OpenURLConfirmation(yes =>
    {
        if (yes && !OpenWhenMatched(url)) ExternalLink.OpenURL(url);
    });

    /// False when the address is like any other, and nothing has been opened.
    public static bool OpenWhenMatched(string url)
    {
        if (Array.Find(Targets, target => target.Match(url)) is not { } found) return false;
        found.Open(url);
        return true;
    }
}
