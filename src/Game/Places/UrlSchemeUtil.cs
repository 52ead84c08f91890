namespace Quorvin;

/// Links of the game's own scheme, such as quorvin://gacha/12.
public static class UrlSchemeUtil
{
    public static bool IsUrlScheme(string message) => message.Contains(GameDefine.customUrlScheme);

    /// Any other text is a command as a whole.
    public static void ParseUrl(string message, out string command, out List<string> parameters)
    {
        if (!IsUrlScheme(message) || !Uri.TryCreate(message, UriKind.Absolute, out var link)) (command, parameters) = (message, []);
        else (command, parameters) = (link.Host, [.. link.AbsolutePath.Split('/', StringSplitOptions.RemoveEmptyEntries)]);
    }
}
