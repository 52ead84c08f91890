/*
 * Keeps bundles in memory and answers the game's requests for them. Add stores a bundle's bytes
 * and its manifest entry, and the manifest is built from the entries at the moment it is
 * requested, so a later Add or Remove shows at the next manifest fetch. Answer logs each path
 * before Fault may replace the reply.
 */
using System.IO.Compression;
using System.Net;
using Quorvin.Asset;

namespace Quorvin.Assets;

/// Delivers bundles like the real asset server, or fails as a test requires.
sealed class AssetServer
{
    readonly Dictionary<string, AssetInformation> infos = [];
    readonly Dictionary<string, byte[]> files = [];

    public AssetServer() => new FakeServer(Answer);

    /// Replaces the server's answer, by the path below its root.
    public Func<string, HttpResponseMessage?>? Fault { get; set; }
    public List<string> Fetched { get; } = [];
    public byte[]? Manifest { get; set; }

    /// Creates a bundle with one file of content.
    public AssetInformation Add(string category, string name, string file, string content, string resource = "")
    {
        var zip = new MemoryStream();
        // The bytes are complete only after both usings end: disposing the writer flushes the
        // text, and disposing the archive writes the zip's directory.
        using (var archive = new ZipArchive(zip, ZipArchiveMode.Create, leaveOpen: true))
        using (var text = new StreamWriter(archive.CreateEntry(file).Open())) text.Write(content);
        return Add(category, name, zip.ToArray(), file, resource == "" ? file : resource);
    }

    public AssetInformation Add(string category, string name, byte[] bytes, string file, string resource)
    {
        var info = new AssetInformation
        {
            category = category, name = name, hash = CommonUtil.CreateHash(new MemoryStream(bytes)), fileSize = bytes.Length,
            originalPaths = [file], resourcePaths = [resource],
        };
        infos[info.AssetBundlePath] = info;
        files[$"{category}/{info.ServerFileName}"] = bytes;
        return info;
    }

    /// <summary>
    /// Only the manifest entry goes; the bytes can still be fetched by path.
    /// </summary>
    public void Remove(string bundle) => infos.Remove(bundle);

    public byte[] WriteManifest() =>
        TextCompressionUtil.Compress(GameJson.Write(new UnifiedManifest { categoryManifests = [new() { infoList = [.. infos.Values] }] }));

    HttpResponseMessage? Answer(FakeServer.Request request)
    {
        // Keeps the last two segments, so "/x/y/pages/a.bndl" becomes "pages/a.bndl", the form of
        // the keys in files.
        string path = string.Join('/', request.Path.Split('/')[^2..]);
        lock (Fetched) Fetched.Add(path);
        if (Fault?.Invoke(path) is { } fault) return fault;
        byte[]? bytes = path == "manifest/UnifiedManifest" ? Manifest ?? WriteManifest() : files.GetValueOrDefault(path);
        return bytes == null ? new(HttpStatusCode.NotFound) : new() { Content = new ByteArrayContent(bytes) };
    }
}
