using System.Text;
using Quorvin.Storage;

namespace Quorvin;

/// Stores the account's identifier in the data folder. It can only be read with the secret it was
/// written with. There are two copies, because losing it means losing the account.
sealed class IdentifierImpl
{
    /// Empty when there is none, or when the secret is different.
    public string GetIdentifier(string path, string secretKey)
    {
        string[] copies = Copies(path);
        if (Open(copies[0], secretKey) is { Length: > 0 } first) return first;
        string second = Open(copies[1], secretKey);
        if (second != "") SetIdentifier(path, second, secretKey);       // restores the missing copy
        return second;
    }

    /// False when it could not be written; the old identifier then stays.
    public bool SetIdentifier(string path, string identifier, string secretKey)
    {
        byte[] sealedText = Seal.Close(Encoding.UTF8.GetBytes(identifier), secretKey);
        try
        {
            // The first copy has priority, so it is written last.
            foreach (string file in Copies(path).AsEnumerable().Reverse()) WholeFile.Write(file, sealedText);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"'{path}' could not be written: {e.Message}");
            return false;
        }
    }

    public bool DeleteIdentifier(string path)
    {
        foreach (string file in Copies(path)) File.Delete(file);
        return true;
    }

    static string[] Copies(string path) => [DataFolder.Of(path), DataFolder.Of($"{path}.copy")];

    static string Open(string file, string secret)
    {
        if (!File.Exists(file)) return "";
        try
        {
            if (Seal.Open(File.ReadAllBytes(file), secret) is { } text) return Encoding.UTF8.GetString(text);
            Log.Error($"'{Path.GetFileName(file)}' is damaged, or belongs to another secret");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Error($"'{Path.GetFileName(file)}' can't be read: {e.Message}"); }
        return "";
    }
}
