using System.Buffers;
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Storage;

/// AES encryption for texts and files. The initialization vector can be stored in front of the ciphertext.
public static class AesOnMemory
{
    public const int IvSize = 16;

    public static byte[] EncryptStringToBytes(string plainText, byte[] key, byte[] iv, bool embedIv)
    {
        ArgumentException.ThrowIfNullOrEmpty(plainText);
        Require(key, nameof(key));
        Require(iv, nameof(iv));
        using var aes = Aes.Create();
        aes.Key = key;
        byte[] cipher = aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), iv);
        return embedIv ? [.. iv, .. cipher] : cipher;
    }

    /// The file contains Base64. Bundles are large, so the file isn't converted to a string first.
    public static byte[] DecryptFile(string encryptedFilePath, byte[] key, byte[]? iv, bool embedIv)
    {
        var text = Decrypt(File.ReadAllBytes(encryptedFilePath), key, iv, embedIv);
        return Base64.DecodeFromUtf8InPlace(text, out int length) == OperationStatus.Done ? text[..length]
            : throw new FormatException($"{encryptedFilePath} holds no Base64");
    }

    static byte[] Decrypt(byte[] cipherText, byte[] key, byte[]? iv, bool embedIv)
    {
        Require(cipherText, nameof(cipherText));
        Require(key, nameof(key));
        if (!embedIv) Require(iv, nameof(iv));
        using var aes = Aes.Create();
        aes.Key = key;
        return embedIv ? aes.DecryptCbc(cipherText.AsSpan(IvSize), cipherText.AsSpan(0, IvSize)) : aes.DecryptCbc(cipherText, iv!);
    }

    static void Require(byte[]? bytes, string name)
    {
        if (bytes is not { Length: > 0 }) throw new ArgumentNullException(name);
    }
}
