using System.Security.Cryptography;

namespace Quorvin.LocalServer;

/// The salted hash of a password or code: it can be checked, but not read.
public sealed class SaltedHash
{
    const int Rounds = 50_000, Length = 32;

    public string salt = "", hash = "";

    public static SaltedHash Of(string text)
    {
        string salt = RandomNumberGenerator.GetHexString(32, lowercase: true);
        return new() { salt = salt, hash = Convert.ToHexStringLower(Derive(text, salt)) };
    }

    public bool Matches(string text) => hash != "" && CryptographicOperations.FixedTimeEquals(Convert.FromHexString(hash), Derive(text, salt));

    static byte[] Derive(string text, string salt) => Rfc2898DeriveBytes.Pbkdf2(text, Convert.FromHexString(salt), Rounds, HashAlgorithmName.SHA256, Length);
}
