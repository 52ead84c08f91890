using System.Net.Sockets;
using Quorvin.Storage;

namespace Quorvin.Asset;

/// Fetches single files from the asset server, away from the frame loop.
public static class AssetDownloader
{
    const double TimeoutSecond = 600;

    public static async Task<byte[]> GetBinaryAssetAsync(string url, CancellationToken end = default)
    {
        var client = WebRequestHelper.Client;
        using var stop = CancellationTokenSource.CreateLinkedTokenSource(end);
        try
        {
            return await Task.Run(() => client.GetByteArrayAsync(url, stop.Token), end)
                .WaitAsync(TimeSpan.FromSeconds(TimeoutSecond), World.Current.Clock, end);
        }
        catch (Exception e) when (e is IOException or SocketException) { throw new HttpRequestException(e.Message, e); }        // cut off in the middle
        finally { stop.Cancel(); }
    }

    /// A file that is not the one of the manifest is refused, and what was there before stays.
    public static async Task DownloadAndSaveAssetBundle(AssetInformation info, CancellationToken end)
    {
        string path = info.FilePath;
        byte[] bytes = await GetBinaryAssetAsync(info.ServerPath, end).ConfigureAwait(false);
        if (CommonUtil.CreateHash(new MemoryStream(bytes)) != info.hash) throw new HashNotMatchException();
        end.ThrowIfCancellationRequested();
        try { WholeFile.Write(path, bytes); }
        catch (IOException e) when (WholeFile.IsDiskFull(e)) { throw new StorageCapacityException(); }
        Log.Info($"{info.AssetBundlePath} has come");
    }

    /// On-demand and encrypted files hide behind a hash on the server.
    public static string GetServerFileName(string category, string name) =>
        category != "sound" && GameDefine.IsOnDemandDownloadCategory(category) || GameDefine.IsEncryptAssetBundleFile(name)
            ? GetHashedFilename(Path.GetFileNameWithoutExtension(name)) + Path.GetExtension(name) : name;

    public static string GetHashedFilename(string filename) =>
        Sha256.GetHash(GameDefine.OnDemandDownloadFilenamePepper + filename + GameDefine.OnDemandDownloadFilenamePepper);
}
