namespace Quorvin.Manager.Notification;

/// How one kind of desktop shows a notice. No text goes through a shell.
public interface IDesktopNotifier
{
    void Show(string title, string message);

    /// Takes away what is still on show, where the desktop can.
    void Clear();
}
