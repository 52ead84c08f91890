/*
 * Runs the game's asset downloads against AssetServer and checks what can then be read, what is
 * saved and which errors are reported. A test lists bundles, calls Update to announce a version
 * and fetch its manifest, then starts a download and turns the game host until a callback has set
 * completed or error. These two fields are shared by the helpers and are not cleared between runs.
 * xUnit creates a new instance for each test, so they start empty there.
 */
using System.Net;
using System.Text;
using Quorvin.Asset;

namespace Quorvin.Assets;

public sealed class DownloadTests : IDisposable
{
    readonly ScreenGame game = new();
    readonly AssetServer server = new();
    /// <summary>
    /// A count instead of a flag, so that a callback called twice would fail the comparisons with
    /// 1.
    /// </summary>
    int completed;
    Exception? error;

    public void Dispose() => game.Dispose();

    static string? Read(string resource) => ResourceManager.I.LoadObject<string>(resource);

    /// The server announces a version, and the game downloads it.
    void Update(string version)
    {
        GameDefine.AnnounceAssetBundleVersion(version);
        bool ended = false;
        // Failure sets ended too, or the wait below would go on after an error. Success leaves an
        // older error in place.
        AssetBundleManager.DownloadManifest(() => ended = true, e => (error, ended) = (e, true));
        game.Host.Until(() => ended);
    }

    void Bulk() => AssetBundleManager.BulkDownloadAssets(() => completed++, e => error = e, LoadingScreen.ScreenType.AssetDownload);

    /// <summary>
    /// Returns at once if an earlier run has left completed or error set, so a test that downloads
    /// twice must reset them first.
    /// </summary>
    void UntilEnded() => game.Host.Until(() => completed != 0 || error != null);

    string Message => game.Host.Find("descriptionText").Get<Text>()!.Value;

    [Fact]
    public void New_files_win_over_the_old_and_those_that_nobody_lists_go()
    {
        server.Add("pages", "pages_a.bndl", "data/Greeting.txt", "first", "Greeting");
        server.Add("pages", "pages_b.bndl", "data/Farewell.txt", "bye", "Farewell");
        server.Add("card", "card_0000001.bndl", "data/Card.txt", "on demand", "Card");
        // Bulk saves this bundle along with the pages, as the list of saved files below shows,
        // while the card bundle waits until it is asked for.
        server.Add("master", "master_all.bndl", "data/Secret.txt", "hidden", "Secret");
        Update("1");
        Bulk();
        UntilEnded();
        Assert.Equal((1, null), (completed, error));
        Assert.Equal(("first", "bye", null), (Read("Greeting"), Read("Farewell"), Read("Card")));

        // The same category and name replace the manifest entry, and the new content gives it
        // another hash, which marks the saved file as outdated.
        server.Add("pages", "pages_a.bndl", "data/Greeting.txt", "second", "Greeting");
        server.Remove("pages/pages_b.bndl");
        GameDefine.AnnounceAssetBundleVersion("2");
        int events = 0;
        // Subscribed after the first download, so that only the second update is counted.
        AssetBundleManager.OnAssetBundleUpdated += () => events++;
        bool updated = false;
        // One call fetches the new manifest and the changed files, and removes the file of
        // pages_b, which is no longer listed.
        AssetBundleUpdateHelper.CheckAndUpdate(() => updated = true, null);
        game.Host.Until(() => updated);
        Assert.Equal(("second", null, 1), (Read("Greeting"), Read("Farewell"), events));
        Assert.Equal(["master/master_all.bndl", "pages/pages_a.bndl"], AssetFileUtil.GetSavedAssetFiles().Order());

        string? card = null;
        AssetBundleManager.DownloadAssetBundlesByResourcePaths(["Card"], () => card = Read("Card"));
        game.Host.Until(() => card != null);
        Assert.Equal("on demand", card);
    }

    [Fact]
    public void A_failure_is_told_and_another_try_fetches_only_what_is_left()
    {
        // The broken file is the first of the second half. With 4 processors, 8 files are listed
        // and number 04 is broken; the retry must then fetch 4 files, not all 8.
        int batch = Environment.ProcessorCount;
        for (int i = 0; i < 2 * batch; i++) server.Add("pages", $"pages_{i:d2}.bndl", $"data/{i}.txt", $"{i}");
        Update("1");
        // The reply has status 200 but wrong bytes, so the failure shows only when the content is
        // checked, and the message is the one for broken downloads.
        server.Fault = path => path == $"pages/pages_{batch:d2}.bndl" ? new() { Content = new ByteArrayContent([1, 2, 3]) } : null;
        Bulk();
        game.Host.Until(() => game.Host.World.Scenes.Find<OkCancelDialog>() != null);
        game.Host.Seconds(1);
        Assert.Equal(Localize.I.Get("DownloadBroken"), Message);
        // The loading screen stays up behind the question and is given up only when the retry has
        // finished.
        Assert.True(AssetBundleManager.Foreground.loadingHandler!.Shown);

        server.Fault = null;
        // Cleared so that the count below covers the retry alone.
        server.Fetched.Clear();
        game.Host.Tap("okButton");
        UntilEnded();
        Assert.Equal((1, null), (completed, error));
        Assert.Equal(batch, server.Fetched.Count);
        Assert.Equal(2 * batch, AssetFileUtil.GetSavedAssetFiles().Count);
        Assert.Null(AssetBundleManager.Foreground.loadingHandler);
    }

    [Fact]
    public void Where_nothing_can_be_written_the_player_hears_the_place()
    {
        server.Add("pages", "pages_a.bndl", "data/a.txt", "a");
        Update("1");
        // An ordinary file now occupies the path where the bundle folder belongs, so nothing can
        // be created below it. It must be written before Bulk, while no such folder exists.
        File.WriteAllText(DataFolder.Of("assetBundle"), "");
        Bulk();
        UntilEnded();
        Assert.Contains(DataFolder.Root, AssetDownloadError.GetResult(error!).dialogArgument.description);
    }

    [Fact]
    public void Who_has_enough_of_trying_hears_the_error_and_the_next_run_begins()
    {
        server.Add("pages", "pages_a.bndl", "data/a.txt", "a");
        server.Add("card", "card_0000001.bndl", "data/b.txt", "b");
        Update("1");
        server.Fault = path => path.StartsWith("pages") ? new(HttpStatusCode.BadGateway) : null;
        Bulk();
        bool next = false;
        // This run needs only the card bundle, which the server delivers, yet it has to wait while
        // the first run's question is open.
        AssetBundleManager.DownloadAssetBundlesByBundleNames(["card/card_0000001.bndl"], () => next = true);
        game.Host.Until(() => game.Host.World.Scenes.Find<OkCancelDialog>() != null);
        game.Host.Seconds(1);
        Assert.False(next);
        // Refusing the retry ends the first run with its HTTP error and lets the waiting run
        // start.
        game.Host.Tap("cancelButton");
        game.Host.Until(() => next);
        Assert.IsType<HttpRequestException>(error);
    }

    [Fact]
    public void A_question_that_a_new_screen_has_swept_away_holds_up_nobody()
    {
        server.Add("pages", "pages_a.bndl", "data/a.txt", "a");
        server.Add("card", "card_0000001.bndl", "data/b.txt", "b");
        Update("1");
        server.Fault = path => path.StartsWith("pages") ? new(HttpStatusCode.BadGateway) : null;
        Bulk();
        game.Host.Until(() => game.Host.World.Scenes.Find<OkCancelDialog>() != null);
        game.Go(() => FieldScene.ChangeScene("f"));
        // Leaving the screen removes the dialog unanswered. The run must then end as failed, with
        // an error and no completion, or the next one would wait forever.
        Assert.Equal((0, false), (completed, error == null));
        bool next = false;
        AssetBundleManager.DownloadAssetBundlesByBundleNames(["card/card_0000001.bndl"], () => next = true);
        game.Host.Until(() => next);
    }

    [Fact]
    public void A_bad_manifest_leaves_the_former_version_in_use()
    {
        server.Add("pages", "pages_a.bndl", "data/Greeting.txt", "first", "Greeting");
        Update("1");
        Bulk();
        UntilEnded();
        // Three kinds of damage: bytes that are not compressed text, valid JSON without any
        // manifest content, and compressed text that is not JSON.
        foreach (byte[] bad in new[] { [1, 2, 3], TextCompressionUtil.Compress("{}"), TextCompressionUtil.Compress("no JSON") })
        {
            server.Manifest = bad;
            Update("2");
            Assert.IsType<ManifestDeserializeException>(error);
            // After each failure the announced version is back at 1 and the old bundle can still
            // be read.
            Assert.Equal(("1", "first"), (GameDefine.AssetBundleVersion, Read("Greeting")));
        }
        server.Manifest = null;
        Update("2");
        Assert.Equal("2", GameDefine.AssetBundleVersion);

        // A file that is damaged on disk is downloaded again.
        File.WriteAllText(AssetFileUtil.GetManifestFilePath(), "damaged");
        // Still holds the exception of the last bad manifest, because a successful Update does not
        // clear it.
        error = null;
        Update("2");
        Assert.Null(error);
    }

    [Fact]
    public void Damaged_and_half_written_files_are_fetched_again()
    {
        var info = server.Add("pages", "pages_a.bndl", "data/texts.csv", "new", "Greeting");
        Update("1");
        Bulk();
        UntilEnded();
        byte[] whole = File.ReadAllBytes(info.FilePath);
        // The first is cut off after 50 bytes; the second keeps the full length with wrong
        // content, so comparing sizes would not find it.
        foreach (byte[] bad in new[] { whole[..50], [.. Enumerable.Repeat((byte)7, whole.Length)] })
        {
            // Unloads the bundle so that the next Read opens the damaged file instead of a copy
            // already loaded.
            AssetFileUtil.UnloadAllUnusedAssetBundles();
            File.WriteAllBytes(info.FilePath, bad);
            // This failed read is what reveals the damage: the file's entry then disappears from
            // the saved hashes, and an update is reported as due.
            Assert.Null(Read("Greeting"));
            game.Host.Step();
            // The next run also knows it.
            Assert.DoesNotContain("pages_a",
                Encoding.UTF8.GetString(AssetFileUtil.LoadPersistentData($"{AssetBundleRuntimeSettings.ManifestSavePath}/filehashes.json")!));
            Assert.True(AssetBundleManager.HasUpdateAsset());
            // Without this, UntilEnded would return at once on the count of the previous run.
            completed = 0;
            Bulk();
            UntilEnded();
            Assert.Equal("new", Read("Greeting"));
        }
    }

    [Fact]
    public void Names_cannot_lead_out_of_the_asset_folder()
    {
        // One bundle climbs out through its category, the next through its name. The third is
        // harmless and shows that such entries do not stop the rest of the run.
        server.Add("..", "preferences", "data/a.txt", "evil", "a");
        server.Add("pages", "../../preferences", "data/b.txt", "evil", "b");
        server.Add("pages", "pages_a.bndl", "data/c.txt", "good", "c");
        Update("1");
        Bulk();
        UntilEnded();
        Assert.Equal((null, "good"), (Read("a"), Read("c")));
        Assert.False(AudioManager.I.AddCueSheet("../../preferences", true));
    }

    [Fact]
    public void What_nobody_lists_holds_up_nobody()
    {
        server.Add("pages", "pages_a.bndl", "data/a.txt", "a");
        Update("1");
        AssetBundleManager.DownloadAssetBundlesByResourcePaths(["no/such/path"], () => completed++, e => error = e);
        // The host is not turned in between, so completion must be reported within the call
        // itself.
        Assert.Equal((1, null), (completed, error));
    }

    [Fact]
    public void A_background_run_tries_again_until_it_is_cancelled()
    {
        server.Add("pages", "pages_a.bndl", "data/a.txt", "a");
        Update("1");
        server.Fault = _ => new(HttpStatusCode.BadGateway);
        // Both starts use the name "bulk", by which the run is later cancelled and looked up.
        void Start() => AssetBundleManager.BackgroundDownloadAssets(["pages/pages_a.bndl"], "bulk", () => completed++, e => error = e);
        Start();
        game.Host.Seconds(40);
        // Three attempts fit into 40 seconds. The same count 20 seconds after the cancellation
        // proves that no further attempt follows.
        Assert.Equal(3, server.Fetched.Count(path => path.StartsWith("pages")));
        AssetBundleManager.CancelBackgroundDownload("bulk");
        game.Host.Seconds(20);
        Assert.Equal(3, server.Fetched.Count(path => path.StartsWith("pages")));

        Start();
        game.Host.Seconds(1);
        // The first attempt has failed by now, so success within the next 16 seconds can come only
        // from a retry.
        server.Fault = null;
        game.Host.Seconds(16);
        // Neither the failed attempts nor the cancellation called a callback; only the final
        // success did.
        Assert.Equal((1, null), (completed, error));
        Assert.Null(AssetBundleManager.GetBackgroundDownloadInfo("bulk"));
    }
}
