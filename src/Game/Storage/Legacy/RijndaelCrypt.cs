/*
 * Encrypts and decrypts bytes or UTF-16 text with AES in CBC mode, with Base64 for the string
 * forms. Key and initialization vector both come from the password, so a reader needs only the
 * same password and no stored vector. The string overloads convert their input and end in the byte
 * methods, which create a new Aes for each call.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Storage;

/// The cipher of the older preferences: the password itself is the key.
public sealed class RijndaelCrypt
{
    const int KeyLength = 32, IvLength = 16;

    byte[]? m_Password, m_IV;

    public RijndaelCrypt(byte[] password)
    {
        if (password.Length < IvLength) throw new ArgumentException("Password must be at least 16 bytes long", nameof(password));
        Password = password;
    }

    public RijndaelCrypt(string password)
    {
        // Sixteen characters are 32 bytes in UTF-16, exactly the length of the key.
        if (password.Length < IvLength) throw new ArgumentException("Password must be at least 16 char long", nameof(password));
        Password = Encoding.Unicode.GetBytes(password);
    }

    public byte[] Password
    {
        set
        {
            // Longer passwords are accepted, but only their first 32 bytes count. The first 16 of
            // these also serve as the vector.
            if (value.Length < KeyLength) throw new ArgumentException("Password must be at least 32 byte in length");
            (m_Password, m_IV) = (value[..KeyLength], value[..IvLength]);
        }
    }

    /// <summary>
    /// Replaces the key, so this instance can no longer read what it encrypted before.
    /// </summary>
    public void GeneratePassword() => Password = Encoding.Unicode.GetBytes(Guid.NewGuid().ToString());

    public byte[] EncryptToBytes(byte[]? plaintext)
    {
        if (plaintext == null) throw new ArgumentNullException(nameof(plaintext), "Plaintext is null");
        using var aes = CreateAes();
        return aes.EncryptCbc(plaintext, m_IV!);
    }

    /// <summary>
    /// Empty text is turned into null and so rejected like null, whereas an empty byte array is
    /// encrypted to one block of padding.
    /// </summary>
    public byte[] EncryptToBytes(string? plaintext) => EncryptToBytes(string.IsNullOrEmpty(plaintext) ? null : Encoding.Unicode.GetBytes(plaintext));

    public string EncryptToString(byte[]? plaintext) => Convert.ToBase64String(EncryptToBytes(plaintext));
    public string EncryptToString(string? plaintext) => Convert.ToBase64String(EncryptToBytes(plaintext));

    public byte[] DecryptToBytes(byte[]? encdata)
    {
        if (encdata == null) throw new ArgumentNullException(nameof(encdata), "Plaintext is null");
        using var aes = CreateAes();
        return aes.DecryptCbc(encdata, m_IV!);
    }

    public byte[] DecryptToBytes(string? encdata) => string.IsNullOrEmpty(encdata)
        ? throw new ArgumentNullException(nameof(encdata), "Encrypted data is null") : DecryptToBytes(Convert.FromBase64String(encdata));

    public string DecryptToString(string? encdata) => Encoding.Unicode.GetString(DecryptToBytes(encdata));

    Aes CreateAes()
    {
        var aes = Aes.Create();
        aes.Key = m_Password!;
        return aes;
    }
}
