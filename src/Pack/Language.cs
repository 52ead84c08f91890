namespace Quorvin.Pack;

/// A language of the game, which is packed once for each. Code is the name of its folders, and Column is the column of its texts
/// in the tables of keys.
sealed record Language(string Code, string Column)
{
    public static readonly Language Japanese = new("ja", "Japanese"), English = new("en", "English");
    public static readonly Language[] All = [Japanese, English];

    /// For files without text.
    public static readonly Language Shared = new("shared", "");

    /// The path of a file for the server, below the output folder.
    public string Data(string path) => $"{Code}/data/{path}";

    /// The path of a bundle that the server delivers.
    public string Asset(string path) => $"{Code}/assets/{path}";

    /// The path of a file with its own web address.
    public string Web(string path) => $"{Code}/web/{path}";
}
