using System.Security.Cryptography;
using SkiaSharp;

namespace Quorvin;

public static class CommonUtil
{
    /// The name of this platform's folder on the asset server; null for an unsupported platform.
    public static string? GetPlatformName() =>
        OperatingSystem.IsAndroid() ? "Android"
        : OperatingSystem.IsIOS() ? "iOS"
        : OperatingSystem.IsMacOS() ? "OSX"
        : OperatingSystem.IsWindows() ? "Windows"
        : OperatingSystem.IsLinux() ? "Linux"
        : null;

    public static string CreateHash(string path)
    {
        using var file = File.OpenRead(path);
        return CreateHash(file);
    }

    public static string CreateHash(Stream input) => BytesToHex(MD5.HashData(input));

    /// The format of hashes in the asset manifest: the low digit of each byte first.
    public static string BytesToHex(byte[] bytes) => Convert.ToHexStringLower([.. bytes.Select(b => (byte)(b << 4 | b >> 4))]);

    public static string ConvertToColorCode(SKColor color) => $"#{color.Red:X2}{color.Green:X2}{color.Blue:X2}";
}
