using System.IO.Compression;
using System.Security.Cryptography;
using Quorvin.Storage;

namespace Quorvin.Pack;

/// Writes bundles in the format of the asset server.
static class BundleWriter
{
    static readonly DateTimeOffset SameTime = new(2026, 4, 1, 0, 0, 0, TimeSpan.Zero);

    /// The same assets always give the same bytes, so that only changed bundles are downloaded again.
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

    // The vector is calculated from the content for the same reason.
    static byte[] Encrypt(byte[] bytes) =>
        AesOnMemory.EncryptStringToBytes(Convert.ToBase64String(bytes), GameDefine.AssetBundleFileAesKey, MD5.HashData(bytes), embedIv: true);
}
