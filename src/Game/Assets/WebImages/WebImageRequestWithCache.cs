namespace Quorvin.Manager.Network;

/// Downloads one picture from the web: first a check request, then either the cached picture if it is unchanged, or the content, which is saved.
public sealed class WebImageRequestWithCache(string uri, string localPath) : IDisposable
{
    readonly CancellationTokenSource end = new(TimeSpan.FromSeconds(ApiTask.TimeoutSecondDefault), World.Current.Clock);
    Task<HttpResponseMessage>? checkRequest;
    Task<(HttpResponseMessage Response, byte[] Bytes)>? contentRequest;
    volatile bool unwanted;     // the player has left the screen

    public bool IsCheckRequestSuccess => checkRequest is { IsCompletedSuccessfully: true };
    public bool IsContentRequestSuccess => contentRequest is { IsCompletedSuccessfully: true };
    public string? CheckRequestError => checkRequest?.Exception?.InnerException?.Message;
    public string? ContentRequestError => contentRequest?.Exception?.InnerException?.Message;

    /// The picture on the server; null when the request failed or the response doesn't identify it.
    public WebImageCacheHelper.CacheRecord? Served => IsCheckRequestSuccess ? WebImageCacheHelper.CacheRecord.Of(checkRequest!.Result, uri, localPath) : null;

    public Wait SendCheckRequest()
    {
        var client = WebRequestHelper.Client;
        checkRequest = Task.Run(async () => (await client.SendAsync(new(HttpMethod.Head, uri), end.Token)).EnsureSuccessStatusCode());
        return WaitFor(checkRequest);
    }

    public Wait SendContentRequest()
    {
        var client = WebRequestHelper.Client;
        contentRequest = Task.Run(async () =>
        {
            var response = (await client.GetAsync(uri, end.Token)).EnsureSuccessStatusCode();
            return (response, await response.Content.ReadAsByteArrayAsync(end.Token));
        });
        return WaitFor(contentRequest);
    }

    Wait WaitFor(Task request)
    {
        request.ContinueWith(failed =>
        {
            if (!unwanted) Log.Warning($"{uri}: {failed.Exception?.InnerException?.Message ?? "no answer in time"}");
        }, TaskContinuationOptions.NotOnRanToCompletion);
        return Wait.For(request);
    }

    /// Valid after the check request: whether the cached picture is still up to date.
    public bool HasCache() => WebImageCacheHelper.HasCacheFile(localPath) && Served is { } served && !WebImageCacheHelper.IsModified(served);

    /// Call it after the content request.
    public void SaveCache()
    {
        if (!IsContentRequestSuccess || WebImageCacheHelper.CacheRecord.Of(contentRequest!.Result.Response, uri, localPath) is not { } record) return;
        if (!WebImageCacheHelper.SaveCacheFile(localPath, contentRequest.Result.Bytes)) return;
        record.expiredAt = WebImageCacheHelper.ExpireDateFromNowAsUnixTime;
        WebImageCacheHelper.SetRecord(record);
        WebImageCacheHelper.SaveStoreFile();
    }

    public Picture? GetLocalCacheContent() => WebImageCacheHelper.LoadCacheTexture(localPath);
    public Picture? GetContent() => IsContentRequestSuccess ? Picture.From(localPath, contentRequest!.Result.Bytes) : null;

    public void Dispose()
    {
        unwanted = true;
        end.Cancel();
    }
}
