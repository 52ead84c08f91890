using System.Net.Sockets;
using Quorvin.Storage;

namespace Quorvin.Asset;

/// Downloads single files from the asset server on worker threads.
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
        catch (Exception e) when (e is IOException or SocketException) { throw new HttpRequestException(e.Message, e); }        // connection lost
        finally { stop.Cancel(); }
    }

    /// A file that doesn't match the manifest is refused, and the old file remains.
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

    /// On the server, on-demand and encrypted files are named by a hash.
    public static string GetServerFileName(string category, string name) =>
        category != "sound" && GameDefine.IsOnDemandDownloadCategory(category) || GameDefine.IsEncryptAssetBundleFile(name)
            ? GetHashedFilename(Path.GetFileNameWithoutExtension(name)) + Path.GetExtension(name) : name;

    public static string GetHashedFilename(string filename) =>
        Sha256.GetHash(GameDefine.OnDemandDownloadFilenamePepper + filename + GameDefine.OnDemandDownloadFilenamePepper);
}
