namespace Quorvin.Pack;

/// The game is packed once for each. The code names its folders, the column its texts in the tables of keys.
sealed record Language(string Code, string Column)
{
    public static readonly Language Japanese = new("ja", "Japanese"), English = new("en", "English");
    public static readonly Language[] All = [Japanese, English];

    /// For what has no words in it.
    public static readonly Language Shared = new("shared", "");

    /// Where a file for the server lies, below the output folder.
    public string Data(string path) => $"{Code}/data/{path}";

    /// Where a bundle lies that the server hands out.
    public string Asset(string path) => $"{Code}/assets/{path}";

    /// Where a file lies that has an address of its own.
    public string Web(string path) => $"{Code}/web/{path}";
}
