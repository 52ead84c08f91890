/*
 * Encrypts and decrypts byte arrays with AES in CBC mode, and converts text to the bytes that are
 * encrypted. The overloads without a key take the current pass phrase and salt from PublicKey2Str
 * and PublicKey, which fall back to the build setting and the installation's salt until they are
 * set. BuildAESKeys turns both into a key and keeps the last result in a static field. Reading a
 * value needs the same pass phrase and salt as writing it.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Storage;

/// The encryption of the preferences. The key is derived from the pass phrase of the build and a salt of the installation.
public static class ZCryptoExtensions
{
    /// <summary>
    /// These lengths, like the iteration count and hash in BuildAESKeys, determine the key, so
    /// changing one makes values that are already stored unreadable.
    /// </summary>
    const int PublicKeyLength = 1024, KeyLength = 32, IvLength = 16;
    const string InstallationSalt = "installation.salt";

    static readonly byte[] ByteOrderMark = [0xEF, 0xBB, 0xBF];
    static string? publicKey2Str;
    static byte[]? publicKey;
    /// <summary>
    /// The last derived key with its inputs. The salt is compared by content, because
    /// DefaultPublicKey returns a new array at each read.
    /// </summary>
    static (string PassPhrase, byte[] Salt, byte[] Key) derived = ("", [], []);

    public static string DefaultPublicKey2Str => BuildSettings.Get("PreferencePassPhrase");

    /// Stored together with the encrypted values, so that one can't be lost without the other.
    public static byte[] DefaultPublicKey
    {
        get
        {
            var salt = new byte[PublicKeyLength];
            // A stored salt counts only if it decodes to exactly 1024 bytes. Otherwise a new one
            // replaces it, and values encrypted with the old salt can't be decrypted any more.
            if (Convert.TryFromBase64String(Preferences.GetString(InstallationSalt), salt, out int length) && length == PublicKeyLength) return salt;
            RandomNumberGenerator.Fill(salt);
            Preferences.SetString(InstallationSalt, Convert.ToBase64String(salt));
            return salt;
        }
    }

    /// The current pass phrase.
    public static string PublicKey2Str
    {
        get => publicKey2Str ?? DefaultPublicKey2Str;
        set => publicKey2Str = string.IsNullOrEmpty(value) ? null : value;
    }

    /// The current salt.
    public static byte[] PublicKey
    {
        get => publicKey ?? DefaultPublicKey;
        set
        {
            // Null or an empty array brings back the installation's salt; any other length than
            // 1024 is refused before the field changes.
            if (value is { Length: > 0 and not PublicKeyLength }) throw new ArgumentOutOfRangeException(nameof(value), "PublicKey must be 1024 bytes");
            publicKey = value is { Length: > 0 } ? value : null;
        }
    }

    public static void BuildAESKeys(Aes aes, string keyStr, byte[] key)
    {
        // Cached, because deriving the key takes half a millisecond, and every value needs it.
        if (derived.PassPhrase != keyStr || !derived.Salt.AsSpan().SequenceEqual(key))
            derived = (keyStr, key, Rfc2898DeriveBytes.Pbkdf2(keyStr, key, 1000, HashAlgorithmName.SHA1, KeyLength));
        aes.Key = derived.Key;
        aes.IV = derived.Key[..IvLength];
    }

    public static byte[]? EncryptWithAES(this byte[]? source) => source.EncryptWithAES(PublicKey2Str, PublicKey);

    public static byte[]? EncryptWithAES(this byte[]? source, string keyStr, byte[] key)
    {
        // Null and empty input both give null, so callers must handle null before they store the
        // result.
        if (source is not { Length: > 0 }) return null;
        using var aes = Aes.Create();
        BuildAESKeys(aes, keyStr, key);
        return aes.EncryptCbc(source, aes.IV);
    }

    public static byte[]? DecryptWithAES(this byte[]? source) => source.DecryptWithAES(PublicKey2Str, PublicKey);

    public static byte[]? DecryptWithAES(this byte[]? source, string keyStr, byte[] key)
    {
        if (source is not { Length: > 0 }) return null;
        using var aes = Aes.Create();
        BuildAESKeys(aes, keyStr, key);
        return aes.DecryptCbc(source, aes.IV);
    }

    /// <summary>
    /// The byte order mark goes in front of the text, so "5" becomes EF BB BF 35. BytesToString
    /// removes it again.
    /// </summary>
    public static byte[]? StringToBytes(this string? text) => string.IsNullOrEmpty(text) ? null : [.. ByteOrderMark, .. Encoding.UTF8.GetBytes(text)];

    public static string BytesToString(this byte[]? bytes)
    {
        // A null array becomes an empty span here, so a missing value ends up as an empty string
        // and not as an exception.
        var text = bytes.AsSpan();
        return Encoding.UTF8.GetString(text.StartsWith(ByteOrderMark) ? text[ByteOrderMark.Length..] : text);
    }
}
