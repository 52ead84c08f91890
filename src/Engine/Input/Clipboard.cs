namespace Quorvin.Engine;

/// The clipboard of the system. Without a window, it is a text in memory.
public static class Clipboard
{
    static string text = "";

    public static Func<string> Read { get; set; } = () => text;
    public static Action<string> Write { get; set; } = value => text = value;
}
