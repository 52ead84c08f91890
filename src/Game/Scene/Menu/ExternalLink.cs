using System.Diagnostics;

namespace Quorvin.GUI.ExternalLink;

public static class ExternalLink
{
    static readonly PerWorld<Action<string>> Browser = new(() => Start);

    /// Opens a page in the system's browser. The address may come from a server, and other kinds of address start programs.
    public static void OpenURL(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttp || address.Scheme == Uri.UriSchemeHttps))
            Browser.Value(address.AbsoluteUri);
        else
            Log.Error("A link that is no web address was not opened");
    }

    /// For tests, which have no browser.
    public static void Use(Action<string> browser) => Browser.Value = browser;

    static void Start(string url)
    {
        try { Process.Start(new ProcessStartInfo(url) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e) { Log.Error($"The browser could not be opened: {e.Message}"); }
    }
}
