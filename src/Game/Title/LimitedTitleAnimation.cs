using System.Collections;

namespace Quorvin.Scene;

/// Title animations for certain times of the year. Otherwise the normal one plays.
public sealed class LimitedTitleAnimation
{
    public sealed class TitleAnimationDetail
    {
        public bool enableMovieRoom;
        public string title = "", thumbnailPath = "";

        /// The name of a layout below "TitleAnimationPrefabs/".
        public string animationName = "";
        public string bgmId = "";

        /// Dates without a time zone: they are the same everywhere.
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

    /// A new school starts in spring, so its first title shows that season.
    public TitleAnimationDetail? GetCurrentAnimationDetail() => titleAnimationDetails.Find(detail => TutorialData.GetTutorialFinishedInLocal()
        ? detail.GetStartAtDateTime() < TimeManager.Now && TimeManager.Now < detail.GetEndAtDateTime() : detail.animationName == First);

    public static string GetCurrentAnimationPath() =>
        I?.GetCurrentAnimationDetail() is { } detail ? PathOf(detail) : DefaultAnimationPath;

    public static string PathOf(TitleAnimationDetail detail) => string.Format(LimitedPathFormat, detail.animationName);

    public static string[] SoundsOf(string bgm) => bgm == "" ? [] : [$"sound/{bgm}.acb", $"sound/{bgm}.awb"];

    /// Lets worker threads load and draw the current animation in advance.
    public static IEnumerator ReadAhead()
    {
        if (!World.Current.Drawn) yield break;
        var resources = ResourceManager.I;
        yield return Wait.For(Task.Run(() => resources.LoadObject<LimitedTitleAnimation>(DataPath)));
        yield return Wait.For(HeadStart.Read(GetCurrentAnimationPath()));
    }

    /// The current animation, or the normal one while it isn't downloaded.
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

    /// The callback receives whether there is a new one.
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

    /// The layout and its music; empty for the normal animation, which is included in the game.
    public static IEnumerable<string> GetDownloadList()
    {
        string path = GetCurrentAnimationPath();
        if (path == DefaultAnimationPath) yield break;
        yield return path;
        foreach (string sound in SoundsOf(GetBgmName())) yield return sound;
    }

    /// The animations that can be watched in the film room.
    public static List<TitleAnimationDetail> GetMovieLineup() =>
        I?.titleAnimationDetails.FindAll(detail => detail.enableMovieRoom && detail.GetStartAtDateTime() < TimeManager.Now) ?? [];
}
