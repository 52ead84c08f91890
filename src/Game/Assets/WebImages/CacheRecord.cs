namespace Quorvin.Manager.Network;

public static partial class WebImageCacheHelper
{
    /// A cached picture from the web, with the data by which the server identifies it.
    public sealed class CacheRecord
    {
        public string uri = "", tag = "", lastModified = "";
        public long length;

        /// Its path below the web server, and below the cache folder.
        public string localPath = "";

        /// In unix seconds.
        public long expiredAt;

        /// Null when the response has no data by which the picture can be identified.
        internal static CacheRecord? Of(HttpResponseMessage response, string uri, string localPath)
        {
            if (response.Content.Headers is not { ContentLength: { } length } headers) return null;
            if (!headers.TryGetValues("Last-Modified", out var modified) || !response.Headers.TryGetValues("ETag", out var tag)) return null;
            return new()
            {
                uri = uri,
                tag = string.Concat(tag).Replace("\"", ""),
                lastModified = string.Concat(modified),
                length = length,
                localPath = localPath,
            };
        }
    }

    sealed class CacheStore
    {
        public List<CacheRecord> records = [];
    }

    public enum FileState { NotModified, Modified, Error }
}
