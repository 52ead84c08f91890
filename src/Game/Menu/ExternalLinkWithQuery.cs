using Quorvin.GUI.ExternalLink.WithQuery.Target;

namespace Quorvin.GUI.ExternalLink.WithQuery;

/// Opens websites that need parameters in their address.
public static class ExternalLinkWithQuery
{
    static readonly TargetInterface[] Targets = [new Vessik()];

    public static bool Contain(string text) => Array.Exists(Targets, target => target.Contain(text));

    /// Opens a page after a confirmation, with the parameters that the website needs.
    public static void Follow(string url) => ExternalLink.OpenURLConfirmation(yes =>
    {
        if (yes && !OpenWhenMatched(url)) ExternalLink.OpenURL(url);
    });

    /// False for an ordinary address, which is not opened.
    public static bool OpenWhenMatched(string url)
    {
        if (Array.Find(Targets, target => target.Match(url)) is not { } found) return false;
        found.Open(url);
        return true;
    }
}
