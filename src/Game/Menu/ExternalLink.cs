namespace Quorvin.GUI.ExternalLink;

/// Web pages of the game. It has them all with it, so nothing leaves this machine.
public static class ExternalLink
{
    /// Others would ask before they leave the game.
    public static void OpenURLConfirmation(Action<bool> action) => action(true);

    /// <param name="closed">Runs when the player has read enough.</param>
    public static void OpenURL(string url, Action? closed = null) => WebPageDialog.Open(new(url, closed));
}
