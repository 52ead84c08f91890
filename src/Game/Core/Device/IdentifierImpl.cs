using System.Security.Cryptography;
using System.Text;

namespace Quorvin;

/// Keeps the account's identifier in the data folder, readable only with the secret it was written with. There are
/// two copies: whoever loses it has lost the account.
sealed class IdentifierImpl
{
    const int NonceLength = 12, TagLength = 16;

    /// Empty when there is none, or when the secret is another.
    public string GetIdentifier(string path, string secretKey) => Copies(path).Select(file => Open(file, secretKey)).FirstOrDefault(text => text != "", "");

    /// False when it could not be written; the old text stays then.
    public bool SetIdentifier(string path, string identifier, string secretKey)
    {
        byte[] sealedText = Seal(identifier, secretKey);
        try
        {
            // The first is the one that counts, so it changes last.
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

    public bool HasIdentifier(string path) => Copies(path).Any(File.Exists);

    static string[] Copies(string path) => [DataFolder.Of(path), DataFolder.Of($"{path}.copy")];

    static byte[] Seal(string text, string secret)
    {
        byte[] nonce = RandomNumberGenerator.GetBytes(NonceLength), tag = new byte[TagLength];
        byte[] plain = Encoding.UTF8.GetBytes(text), cipher = new byte[plain.Length];
        using var aes = new AesGcm(Key(secret), TagLength);
        aes.Encrypt(nonce, plain, cipher, tag);
        return [.. nonce, .. tag, .. cipher];
    }

    static string Open(string file, string secret)
    {
        if (!File.Exists(file)) return "";
        try
        {
            byte[] all = File.ReadAllBytes(file);
            if (all.Length < NonceLength + TagLength) throw new CryptographicException("it is cut short");
            byte[] plain = new byte[all.Length - NonceLength - TagLength];
            using var aes = new AesGcm(Key(secret), TagLength);
            aes.Decrypt(all.AsSpan(0, NonceLength), all.AsSpan(NonceLength + TagLength), all.AsSpan(NonceLength, TagLength), plain);
            return Encoding.UTF8.GetString(plain);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or CryptographicException)
        {
            Log.Error($"'{Path.GetFileName(file)}' can't be read: {e.Message}");
            return "";
        }
    }

    static byte[] Key(string secret) => SHA256.HashData(Encoding.UTF8.GetBytes(secret));
}
