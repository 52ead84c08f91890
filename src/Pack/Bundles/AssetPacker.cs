/*
 * Packs the bundles of one language in two steps. Jobs writes a file for each bundle; Finish then
 * reads these files back to calculate the version, packs the match scripts again with it and lists
 * the finished files in the manifest. Finish must therefore run after the jobs, and the manifest
 * comes last because it records the size and hash of what was written.
 */
using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Quorvin.Asset;

namespace Quorvin.Pack;

/// Writes the downloads of one language with their manifest and version.
sealed class AssetPacker(SourceFiles sources, string output, Language language)
{
    const string VersionMark = "ASSET_VERSION", Manifest = "manifest/UnifiedManifest";

    readonly Bundle[] bundles = [.. BundleList.All(sources, language)];

    public IEnumerable<string> Results => [.. bundles.Select(ResultOf), language.Data("version"), language.Asset(Manifest)];

    public IEnumerable<Job> Jobs() => bundles.Select(bundle => new Job(ResultOf(bundle), [], _ => ResultFile.Write(FileOf(bundle), Pack(bundle)))
    {
        // Names and write times stand for the content here, so a changed asset is noticed without
        // reading it.
        Variant = string.Join(' ', bundle.Assets.Select(asset => $"{asset.File} {File.GetLastWriteTimeUtc(Find(asset)).Ticks}")),
        Results = [ResultOf(bundle)],
    });

    /// <summary>
    /// A bundle without language gets the shared path, so the packers of different languages name
    /// the same file for it.
    /// </summary>
    string ResultOf(Bundle bundle) =>
        (bundle.HasLanguage ? language : Language.Shared).Asset($"{bundle.Category}/{AssetDownloader.GetServerFileName(bundle.Category, bundle.Name)}");

    /// <summary>
    /// A file made for this language wins over the source of the same name. This is how the
    /// birthdays written by BirthdayPacker get into the bundle.
    /// </summary>
    string Find(Asset asset) => Path.Combine(output, language.Data(asset.File)) is var own && File.Exists(own) ? own : Path.Combine(sources.Folder, asset.File);

    /// The version depends on the content of the assets. The match scripts contain it, so they are written last.
    public void Finish()
    {
        var scripts = Array.Find(bundles, bundle => bundle.Path == BundleList.MatchScripts);
        var others = bundles.Where(bundle => bundle != scripts).Select(bundle => File.ReadAllBytes(FileOf(bundle)));
        // The scripts are hashed with the mark still in them, because their final bytes depend on
        // this very result.
        byte[] digest = MD5.HashData([.. others.Append(scripts == null ? [] : Pack(scripts)).SelectMany(MD5.HashData)]);
        // The remainder has at most 14 digits and is padded to that length: 42 would become
        // 00000000000042.
        string version = (BitConverter.ToUInt64(digest) % 100_000_000_000_000).ToString("D14", CultureInfo.InvariantCulture);
        ResultFile.Write(Path.Combine(output, language.Data("version")), version);
        if (scripts != null) ResultFile.Write(FileOf(scripts), Pack(scripts, version));
        string manifest = Path.Combine(output, language.Asset(Manifest));
        Directory.CreateDirectory(Path.GetDirectoryName(manifest)!);
        ResultFile.Write(manifest, ManifestWriter.Write(bundles.Select(bundle => (bundle, new FileInfo(FileOf(bundle))))));
    }

    byte[] Pack(Bundle bundle) => BundleWriter.Write(bundle, asset => File.ReadAllBytes(Find(asset)));

    byte[] Pack(Bundle scripts, string version) =>
        BundleWriter.Write(scripts, asset => Encoding.UTF8.GetBytes(File.ReadAllText(Find(asset)).Replace(VersionMark, version)));

    string FileOf(Bundle bundle) => Path.Combine(output, ResultOf(bundle));
}
