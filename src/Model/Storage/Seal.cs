using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Storage;

/// Encrypts bytes so that they can only be read with the key.
public static class Seal
{
    public static byte[] Close(byte[] bytes, string key)
    {
        byte[] nonce = RandomNumberGenerator.GetBytes(AesGcm.NonceByteSizes.MaxSize), tag = new byte[AesGcm.TagByteSizes.MaxSize],
            hidden = new byte[bytes.Length];
        using var aes = Cipher(key);
        aes.Encrypt(nonce, bytes, hidden, tag);
        return [.. nonce, .. tag, .. hidden];
    }

    /// Null with a wrong key, or when the bytes are damaged.
    public static byte[]? Open(byte[] bytes, string key)
    {
        var (nonce, tag) = (AesGcm.NonceByteSizes.MaxSize, AesGcm.TagByteSizes.MaxSize);
        if (bytes.Length < nonce + tag) return null;
        byte[] shown = new byte[bytes.Length - nonce - tag];
        using var aes = Cipher(key);
        try { aes.Decrypt(bytes.AsSpan(0, nonce), bytes.AsSpan(nonce + tag), bytes.AsSpan(nonce, tag), shown); }
        catch (AuthenticationTagMismatchException) { return null; }
        return shown;
    }

    static AesGcm Cipher(string key) => new(SHA256.HashData(Encoding.UTF8.GetBytes(key)), AesGcm.TagByteSizes.MaxSize);
}
