/*
 * Shows a macOS notification by running osascript with a small script.
 */
using System.Diagnostics;

namespace Quorvin.Manager.Notification;

/// Notifications on macOS. They disappear by themselves.
public sealed class MacNotifier : IDesktopNotifier
{
    /// <summary>
    /// Title and message arrive as argv items, so quotes in them aren't parsed as script.
    /// </summary>
    static readonly string[] Script =
        ["-e", "on run argv", "-e", "display notification (item 2 of argv) with title (item 1 of argv)", "-e", "end run"];

    public void Show(string title, string message) => Process.Start("/usr/bin/osascript", [.. Script, title, message]).Dispose();

    public void Clear() { }
}
