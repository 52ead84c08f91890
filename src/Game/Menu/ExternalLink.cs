namespace Quorvin.GUI.ExternalLink;

/// Opens the game's web pages. They are included in the game, so no data leaves this machine.
public static class ExternalLink
{
    /// A web browser would need a confirmation here.
    public static void OpenURLConfirmation(Action<bool> action) => action(true);

    /// <param name="closed">Runs when the player closes the page.</param>
    public static void OpenURL(string url, Action? closed = null) => WebPageDialog.Open(new(url, closed));
}
