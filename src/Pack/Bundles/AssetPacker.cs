using System.Globalization;
using System.Security.Cryptography;

namespace Quorvin.Pack;

/// Writes the downloads of one language with their manifest and their version.
sealed class AssetPacker(SourceFiles sources, string output, Language language)
{
    readonly Bundle[] bundles = [.. BundleList.All(sources, language)];

    public IEnumerable<Job> Jobs() => bundles.Select(bundle => new Job(ResultOf(bundle), [], _ => Write(bundle))
    {
        Variant = string.Join(' ', bundle.Assets.Select(asset => $"{asset.File} {File.GetLastWriteTimeUtc(Find(asset)).Ticks}")),
        Results = [ResultOf(bundle)],
    });

    /// Sounds are the same in every language.
    string ResultOf(Bundle bundle) => (bundle.Category == "sound" ? Language.Shared : language).Asset($"{bundle.Category}/{BundleWriter.ServedName(bundle)}");

    string Find(Asset asset) => Path.Combine(output, language.Data(asset.File)) is var own && File.Exists(own) ? own : Path.Combine(sources.Folder, asset.File);

    void Write(Bundle bundle) => File.WriteAllBytes(Path.Combine(output, ResultOf(bundle)), BundleWriter.Write(bundle, asset => File.ReadAllBytes(Find(asset))));

    /// The version follows from what the assets hold.
    public void Finish()
    {
        var served = bundles.Select(bundle => (Bundle: bundle, File: new FileInfo(Path.Combine(output, ResultOf(bundle))))).ToArray();
        byte[] manifest = ManifestWriter.Write(served);
        ulong digest = BitConverter.ToUInt64(MD5.HashData(manifest));
        Directory.CreateDirectory(Path.Combine(output, language.Asset("manifest")));
        File.WriteAllBytes(Path.Combine(output, language.Asset("manifest/UnifiedManifest")), manifest);
        File.WriteAllText(Path.Combine(output, language.Data("version")), (digest % 100_000_000_000_000).ToString("D14", CultureInfo.InvariantCulture));
    }
}
