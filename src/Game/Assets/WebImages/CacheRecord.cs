namespace Quorvin.Manager.Network;

public static partial class WebImageCacheHelper
{
    /// A picture from the web, and by what the server knows it.
    public sealed class CacheRecord
    {
        public string uri = "", tag = "", lastModified = "";
        public long length;

        /// Its path below the web server, and below the cache folder.
        public string localPath = "";

        /// In unix seconds.
        public long expiredAt;

        /// Null when the server does not say enough to recognise the picture by.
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
