/*
 * Runs a game against its own server and checks what arrives over HTTP: the bundles fetched
 * through AssetBundleManager, and the status and headers of single web files.
 */
using Quorvin.Asset;

namespace Quorvin;

public class AssetServerTests
{
    /// The packed files reach the game through the asset server, in the server's language.
    [Fact]
    public void The_packed_tables_arrive()
    {
        using var game = TestGame.Ready();
        bool done = false;
        // The master data is asked for only in the manifest's success callback, which fixes the
        // order; a failure of either throws its exception.
        AssetBundleManager.DownloadManifest(() => AssetBundleManager.DownloadMasterData(() => done = true, Fail), Fail);
        game.Until(() => done);
        Assert.Contains("master/master_all.bndl", AssetFileUtil.GetSavedAssetFiles());
        Assert.Equal("Opposite-Field Hit", Master.Skill.Get(10011)!.title);
        Assert.Equal(game.Server.Server.Content.Version, GameDefine.AssetBundleVersion);

        static void Fail(Exception e) => throw e;
    }

    /// <summary>
    /// %2e is an encoded dot and %2f an encoded slash: once decoded, the last two paths climb out
    /// of their folder, and they must not be answered with success.
    /// </summary>
    [Theory]
    [InlineData("/assets/static/privacy_policy.txt", true)]
    [InlineData("/broadcast_pictures/01-full-stamina.png", true)]
    [InlineData("/assets/static/nothing.txt", false)]
    [InlineData("/assets/static/%2e%2e/%2e%2e/%2e%2e/data/version", false)]
    [InlineData("/assets/1/AssetBundles/Linux/..%2f..%2fdata/version", false)]
    public void Web_pages_come_with_the_marks_by_which_a_change_shows(string path, bool exists)
    {
        using var game = TestGame.New();
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        // HEAD brings the headers without a body, so the length checked below is the one the
        // server states.
        using var answer = http.Send(new(HttpMethod.Head, game.Server.Address + path));
        Assert.Equal(exists, answer.IsSuccessStatusCode);
        if (!exists) return;
        Assert.NotNull(answer.Headers.ETag);
        Assert.NotNull(answer.Content.Headers.LastModified);
        Assert.True(answer.Content.Headers.ContentLength > 0);
    }
}
