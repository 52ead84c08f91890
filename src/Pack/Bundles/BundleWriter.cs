using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Quorvin.Pack;

/// Writes bundles as the asset server hands them out.
static class BundleWriter
{
    static readonly DateTimeOffset SameTime = new(2026, 4, 1, 0, 0, 0, TimeSpan.Zero);

    /// The file name in the address. The game works out the hidden ones from the name in the manifest.
    public static string ServedName(Bundle bundle)
    {
        bool hidden = bundle.Category != "sound" && GameDefine.IsOnDemandDownloadCategory(bundle.Category) || GameDefine.IsEncryptAssetBundleFile(bundle.Name);
        if (!hidden) return bundle.Name;
        string salt = GameDefine.OnDemandDownloadFilenamePepper, name = Path.GetFileNameWithoutExtension(bundle.Name);
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(salt + name + salt))) + Path.GetExtension(bundle.Name);
    }

    /// The same assets always give the same bytes, so that only what changed is downloaded again.
    public static byte[] Write(Bundle bundle, Func<Asset, byte[]> read)
    {
        var memory = new MemoryStream();
        using (var zip = new ZipArchive(memory, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var asset in bundle.Assets)
            {
                var entry = zip.CreateEntry(asset.File, IsPacked(asset.File) ? CompressionLevel.NoCompression : CompressionLevel.Fastest);
                entry.LastWriteTime = SameTime;
                using var stream = entry.Open();
                stream.Write(read(asset));
            }
        byte[] bytes = memory.ToArray();
        return GameDefine.IsEncryptAssetBundleFile(bundle.Name) ? Encrypt(bytes) : bytes;
    }

    static bool IsPacked(string file) => Path.GetExtension(file) is ".ogg" or ".png" or ".jpg";

    static byte[] Encrypt(byte[] bytes)
    {
        using var aes = Aes.Create();
        aes.Key = GameDefine.AssetBundleFileAesKey;
        byte[] vector = MD5.HashData(bytes);
        return [.. vector, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(Convert.ToBase64String(bytes)), vector)];
    }
}
