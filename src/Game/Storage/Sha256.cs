/*
 * Gives the SHA-256 of the text's UTF-8 bytes as 64 lowercase hex digits.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Storage;

public static class Sha256
{
    public static string GetHash(string source) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(source)));
}
