/*
 * Checks when the web image cache reuses a saved picture and when it downloads a new one. The fake
 * server builds each answer from the fields tag, picture and status, which the tests change
 * between fetches. Fetch runs Show as a game sequence and returns the methods the server saw:
 * "HEAD" means the cache was used, "HEAD GET" that the picture was downloaded.
 */
using System.Collections;
using System.Net;

namespace Quorvin.Assets;

public class WebImageTests
{
    const string Path = "notices/summer.svg", Address = "http://127.0.0.1/notices/summer.svg";

    readonly TestHost host = new();
    readonly FakeServer server;
    string tag = "\"abc\"";
    byte[] picture = ContentFiles.Read("art/ui/icons/home.svg")!;
    int status = 200;

    public WebImageTests()
    {
        WebImageCacheHelper.LoadStoreFile();
        server = new(request =>
        {
            var answer = new HttpResponseMessage((HttpStatusCode)status) { Content = new ByteArrayContent(request.Method == "HEAD" ? [] : picture) };
            // A HEAD answer has no body, so the length is set by hand to that of the picture a GET
            // would bring.
            if (request.Method == "HEAD") answer.Content.Headers.ContentLength = picture.Length;
            answer.Content.Headers.LastModified = FakeServer.Date;
            // The header type accepts only quoted tags, hence the quotes inside the strings; an
            // empty tag sends no header.
            if (tag != "") answer.Headers.ETag = new(tag);
            return answer;
        });
    }

    /// Like screens: uses the cached picture, or a new one.
    IEnumerator Show(string path, Action<Picture?> shown)
    {
        using var request = new WebImageRequestWithCache(Address, path);
        yield return request.SendCheckRequest();
        // Ends without calling shown, which Fetch reports as ", nothing".
        if (!request.IsCheckRequestSuccess) yield break;
        if (request.HasCache()) shown(request.GetLocalCacheContent());
        else
        {
            yield return request.SendContentRequest();
            request.SaveCache();
            shown(request.GetContent());
        }
    }

    /// Returns the methods of its requests.
    string Fetch(string path = Path)
    {
        server.Requests.Clear();
        Picture? picture = null;
        var run = host.World.Sequences.Run(Show(path, shown => picture = shown));
        host.Until(() => run.Done);
        return string.Join(' ', server.Requests.Select(request => request.Method)) + (picture == null ? ", nothing" : "");
    }

    [Fact]
    public void A_picture_is_fetched_again_only_when_it_changed_expired_or_vanished()
    {
        Assert.Equal("HEAD GET", Fetch());
        Assert.Equal("HEAD", Fetch());
        WebImageCacheHelper.LoadStoreFile();        // as after a restart
        Assert.Equal("HEAD", Fetch());
        // Only the tag changes, not the picture; that is enough for a new download.
        tag = "\"def\"";
        Assert.Equal("HEAD GET", Fetch());
        File.Delete($"{DataFolder.Root}/webimagescache/{Path}");
        Assert.Equal("HEAD GET", Fetch());
        host.World.Clock.Start += TimeSpan.FromDays(8);
        Assert.Equal("HEAD GET", Fetch());
        host.World.Clock.Start += TimeSpan.FromDays(8);
        // No fetch comes before this, so the expired file must be deleted by the clean-up alone.
        WebImageCacheHelper.ClearExpiredWebImageCaches();
        Assert.False(File.Exists($"{DataFolder.Root}/webimagescache/{Path}"));
    }

    [Fact]
    public void Odd_answers_and_paths_are_not_kept()
    {
        // Without a tag the second fetch downloads again, as nothing was kept from the first.
        tag = "";
        Assert.Equal("HEAD GET", Fetch());
        Assert.Equal("HEAD GET", Fetch());
        tag = "\"abc\"";
        // The picture is still shown, but a path that leads out of the cache folder is not saved.
        Assert.Equal("HEAD GET", Fetch("../../evil.svg"));
        Assert.False(WebImageCacheHelper.HasCacheFile("../../evil.svg"));
        picture = [];
        Assert.Equal("HEAD GET", Fetch("empty.png"));
        status = 404;
        Assert.Equal("HEAD, nothing", Fetch());
    }
}
