namespace Quorvin.Manager.Notification;

/// Shows notifications on one kind of desktop. No text is passed through a shell.
public interface IDesktopNotifier
{
    void Show(string title, string message);

    /// Removes visible notifications, where the desktop supports it.
    void Clear();
}
