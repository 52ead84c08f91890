using System.Collections;

namespace Quorvin.Scene;

/// Title animations for certain days of the year. The rest of the time the usual one plays.
public sealed class LimitedTitleAnimation
{
    public sealed class TitleAnimationDetail
    {
        public bool enableMovieRoom;
        public string title = "", thumbnailPath = "";

        /// A layout below "TitleAnimationPrefabs/".
        public string animationName = "";
        public string bgmId = "";

        /// Dates without an offset: they are the same everywhere.
        public string startAt = "", endAt = "";

        public DateTime GetStartAtDateTime() => WallPeriod.Read(startAt) ?? DateTime.MinValue;
        public DateTime GetEndAtDateTime() => WallPeriod.End(endAt);
    }

    const string
        DataPath = "Title/LimitedTitleAnimation",
        First = "Spring",
        DefaultAnimationPath = "Title/Pre_TitleAnimation_Normal",
        DefaultBgmId = "bgm_024",
        LimitedPathFormat = "TitleAnimationPrefabs/{0}";

    public List<TitleAnimationDetail> titleAnimationDetails = [];

    static LimitedTitleAnimation? I => ResourceManager.I.LoadObject<LimitedTitleAnimation>(DataPath);

    /// Every school begins in spring, and its first title, too.
    public TitleAnimationDetail? GetCurrentAnimationDetail() => titleAnimationDetails.Find(detail => TutorialData.GetTutorialFinishedInLocal()
        ? detail.GetStartAtDateTime() < TimeManager.Now && TimeManager.Now < detail.GetEndAtDateTime() : detail.animationName == First);

    public static string GetCurrentAnimationPath() =>
        I?.GetCurrentAnimationDetail() is { } detail ? PathOf(detail) : DefaultAnimationPath;

    public static string PathOf(TitleAnimationDetail detail) => string.Format(LimitedPathFormat, detail.animationName);

    public static string[] SoundsOf(string bgm) => bgm == "" ? [] : [$"sound/{bgm}.acb", $"sound/{bgm}.awb"];

    /// Has workers read and draw the current one, while there is something else to see.
    public static IEnumerator ReadAhead()
    {
        if (!World.Current.Drawn) yield break;
        var resources = ResourceManager.I;
        yield return Wait.For(Task.Run(() => resources.LoadObject<LimitedTitleAnimation>(DataPath)));
        yield return Wait.For(HeadStart.Read(GetCurrentAnimationPath()));
    }

    /// The current one, or the usual one while that is not here yet.
    public static string GetPlayableAnimationPath() => GetCurrentAnimationPath() is var path && Layouts.Find(path) != null ? path : DefaultAnimationPath;

    public static SceneObject GetAnimationObject() => Layouts.Get(GetPlayableAnimationPath());

    public static string GetBgmName() => I?.GetCurrentAnimationDetail()?.bgmId ?? DefaultBgmId;

    public static string GetPlayBgmName() => GetPlayableAnimationPath() == DefaultAnimationPath ? DefaultBgmId : GetBgmName();

    public static bool ShouldDownloadNewAnimation()
    {
        string path = GetCurrentAnimationPath();
        return path != DefaultAnimationPath && AssetBundleManager.Manifest?.GetAssetBundlePath([path]) is { } bundles
            && bundles.Any(bundle => AssetBundleManager.Manifest.BundlePathToAssetInfoTable[bundle] is { IsCurrent: false });
    }

    /// The callback hears whether there is a new one.
    public static IEnumerator DownloadNewAnimation(Action<bool> callback)
    {
        string[] paths = [.. GetDownloadList()];
        bool success = paths.Length > 0;
        if (success)
            yield return Wait.For(done => AssetBundleManager.DownloadAssetBundlesByResourcePaths(paths, done, e =>
            {
                Log.Error($"The title film didn't come: {e.Message}");
                success = false;
                done();
            }, LoadingScreen.ScreenType.AssetDownload));
        callback(success);
    }

    /// The layout and its music; nothing for the usual animation, which comes with the game.
    public static IEnumerable<string> GetDownloadList()
    {
        string path = GetCurrentAnimationPath();
        if (path == DefaultAnimationPath) yield break;
        yield return path;
        foreach (string sound in SoundsOf(GetBgmName())) yield return sound;
    }

    /// What the film room has to offer.
    public static List<TitleAnimationDetail> GetMovieLineup() =>
        I?.titleAnimationDetails.FindAll(detail => detail.enableMovieRoom && detail.GetStartAtDateTime() < TimeManager.Now) ?? [];
}
