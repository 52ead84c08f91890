using System.Collections;
using Quorvin.Characters;
using R3;

namespace Quorvin.Manager;

/// Changes screens, one at a time, and keeps the history for the back button.
public sealed class SceneManager : PersistentSingleton<SceneManager>
{
    const string MeasurementName = "SceneLoadTime";

    // The maximum time in seconds that the last picture stays while the new screen loads, while it starts, and while its pictures are being drawn.
    const float LongestLoad = 2, LongestStart = 0.5f, LongestWaitForPictures = 0.12f;

    /// Where the back button of the next screen leads: home, to the current screen, or to the given action.
    record struct WayBack(bool IsHome, bool IsHere, Action? By);

    readonly List<Intent> subSceneList = [];
    bool loading;
    WayBack wanted;

    /// The current screen is on top. The others are shown again when it closes.
    public ScreenHistory History { get; } = new();

    /// A change was accepted, and the new screen has not started yet.
    public bool Requesting { get; private set; }

    /// The name of the previous screen; empty at the start.
    public string PreviousSceneName { get; set; } = "";

    public SceneBase? CurrentScene => World.Scenes.Active.Find<SceneBase>(inactive: true);

    public bool PreviousSceneIs(string name) => PreviousSceneName != "" && PreviousSceneName == name;

    [StartUp(StartUp.AfterFirstScene)]
    static void SceneManagerInitialize()
    {
        if (Intent.CreateCurrentSceneIntent() is not { } first) return;
        I.History.Push(first);
        I.Own(Observable.NextFrame().Subscribe(_ => first.InitializeScene()));
    }

    [StartUp(StartUp.AfterFirstScene)]
    static void TouchEffectInitialize()
    {
        const string name = "TouchEffect";
        if (World.Current.Scenes.Active.Name != name) World.Current.Scenes.Load(name);
    }

    public void ChangeScene(Intent intent)
    {
        if (Busy()) return;
        Requesting = true;
        if (intent.Option == SceneOption.SubAdditive)
        {
            Run(LoadSubScene(intent));
            return;
        }
        SetWayBack(intent);
        OnSceneChange();
        Run(ChangeSceneInternal(intent));
    }

    void SetWayBack(Intent intent)
    {
        intent.IsFromHome = wanted.IsHome || History.BeginsAtHome;
        if (wanted.IsHome && History.TryPeek(out var top) && top.SceneType != typeof(MyPageScene)) intent.ForgetWay();
        if (wanted.IsHere) intent.MakeDetour();
        intent.Return = wanted.By;
        wanted = default;
    }

    /// Makes the back button of the next screen lead home, no matter which code opens it.
    public void ForgetWay() => wanted.IsHome = true;

    /// Makes the back button of the next screen lead to the current one, no matter which code opens it.
    public void ComeBackHere() => wanted.IsHere = true;

    /// Makes the back button of the next screen run this action, for example after a match.
    public void ReturnBy(Action way)
    {
        ForgetWay();
        wanted.By = way;
    }

    public void ChangePrevious()
    {
        if (Busy()) return;
        if (History.Count <= 1)
        {
            Log.Warning("There is no screen to go back to");
            return;
        }
        if (History.Peek().Return is { } way)
        {
            Return(way);
            return;
        }
        wanted = default;       // it applies only to new screens
        OnSceneChange();
        Requesting = true;
        Run(ChangePreviousInternal());
    }

    /// For the back key of a subordinate screen: leads to its main screen, unless the player has come straight from home.
    public void GoBack(Action toItsPlace)
    {
        if (History.TryPeek(out var top) && top.IsFromHome) ChangePrevious();
        else toItsPlace();
    }

    /// For the back key of screens that lead to each other: goes home, or runs the action from <see cref="ReturnBy"/>.
    public void LeaveRooms() => Return(History.Select(screen => screen.Return).FirstOrDefault(way => way != null) ?? (() => MyPageScene.ChangeScene()));

    // Clears the way back first, or the next back button would lead here again.
    void Return(Action way)
    {
        ForgetWay();
        way();
    }

    bool Busy()
    {
        if (Requesting) Log.Warning("The screen is changing already");
        return Requesting;
    }

    void OnSceneChange()
    {
        if (!History.TryPeek(out var top)) PreviousSceneName = "";
        else if (CurrentScene is { } screen)
        {
            PreviousSceneName = top.SceneName;
            Try(screen.OnSceneChange);
        }
    }

    IEnumerator LoadSubScene(Intent intent)
    {
        try
        {
            if (History.TryPeek(out var top) && top.Option == SceneOption.Additive)
            {
                Log.Error("A screen on top of another can't open a third");
                yield break;
            }
            subSceneList.Add(intent);
            yield return intent.LoadScene();
            Try(intent.InitializeScene);
        }
        finally { Requesting = false; }
    }

    IEnumerator ChangeSceneInternal(Intent intent)
    {
        while (loading) yield return null;
        var before = History.ToArray();
        List<SceneBase> covered = intent.IsAdditive ? ShownBelow(History.FirstOrDefault()) : [];
        List<Intent> leaving = intent.IsAdditive ? [] : History.MakeWayFor(intent);
        History.Push(intent);
        covered.ForEach(screen => screen.SaveSceneBGM());
        try { yield return LoadScene(intent, leaving, isWayBack: Array.Exists(before, known => known.SceneType == intent.SceneType)); }
        finally { if (!intent.IsLoaded) History.Restore(before); }
        if (intent.IsLoaded) covered.ForEach(screen => screen.Mask());
    }

    IEnumerator ChangePreviousInternal()
    {
        while (loading) yield return null;
        var before = History.ToArray();
        var leaving = History.Pop();
        var top = History.Peek();
        if (leaving.IsAdditive)
        {
            ShownBelow(top).ForEach(screen => screen.Unmask());
            if (leaving.Scene?.Find<SceneBase>() is { } screen) screen.Canvas.TakesInput = false;
        }
        try { yield return LoadScene(leaving.IsAdditive ? null : top, [leaving], isWayBack: true); }
        finally { if (!top.IsLoaded) History.Restore(before); }
    }

    // Only screens below an additive one stay loaded.
    List<SceneBase> ShownBelow(Intent? top) =>
        top == null ? [] : [.. subSceneList.Append(top).Select(intent => intent.Scene?.Find<SceneBase>()).OfType<SceneBase>()];

    /// <param name="intent">Null when the screen below is still loaded.</param>
    IEnumerator LoadScene(Intent? intent, List<Intent> leaving, bool isWayBack = false)
    {
        if (History.TryPeek(out var top)) CrashService.SetCustomKey("CurrentScene", top.SceneName);
        MeasurementManager.I.StartMeasurement(MeasurementName, intent?.SceneName ?? "");
        if (leaving.Count > 0) AssetFileUtil.MarkAssetBundlesForUnloading();
        loading = true;
        bool arrived = false, isStill = false, isClicked = World.RealTime == World.Pointer.LastClickTime;
        try
        {
            Try(DialogManager.Clear);
            using var cover = ModalScreenManager.I.GetLoadingHandler();
            if (intent != null)
            {
                // The back button shows no loading page with a tip.
                cover.Show(isWayBack && intent.LoadingScreenType == LoadingScreen.ScreenType.OpaqueWithTips ? LoadingScreen.ScreenType.Transparent
                    : intent.LoadingScreenType);
                isStill = HoldPicture(cover, LongestLoad);
                yield return cover.WaitForShown();
                yield return intent.LoadScene();
                if (!intent.IsLoaded) yield break;
                yield return cover.WaitForReader();
                isStill = HoldPicture(cover, LongestStart);
            }
            yield return TakeOver((intent ?? top)!.Scene!, intent, leaving);

            // From here on the new screen may request the next change, which waits until this one is complete.
            Requesting = false;
            arrived = true;
            Log.Info($"Screen {top?.SceneName}");
            if (intent == null) yield break;
            Try(intent.InitializeScene);
            yield return null;
            if (isStill && World.Drawn) yield return WaitForPictures(intent);
        }
        finally
        {
            if (isStill) World.StillUntil = 0;
            if (!arrived) Requesting = false;
            loading = false;
            ButtonExtensions.LookAnew();
            // The home screen has other buttons in the place of the back button: the second half of a double click must not hit them.
            if (isClicked && top?.SceneType == typeof(MyPageScene)) World.Pointer.Surprise();
            MeasurementManager.I.StopMeasurement(MeasurementName);
        }
    }

    /// The next screen is loaded, and the previous ones are unloaded.
    IEnumerator TakeOver(Engine.Scene next, Intent? intent, List<Intent> leaving)
    {
        Try(() => DialogManager.MoveTo(next));
        if (intent == null || !intent.Fades && World.StillUntil > World.RealTime)
            Try(leaving.Exists(old => old.Fades) ? ModalScreenManager.I.FadeToNextScreen : ModalScreenManager.I.WipeToNextScreen);
        World.Scenes.Active = next;
        if (intent is { IsAdditive: false }) UnloadSubSceneAll();
        if (leaving.Count > 0) yield return Unload(leaving);
        Try(Tidy);
        if (World.Drawn) CollectLeavings();
    }

    /// A long frame isn't noticeable between two screens, so this is the time for a full garbage collection.
    static void CollectLeavings()
    {
        if (!MemoryWatch.CloseHoles()) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    static IEnumerator Unload(List<Intent> leaving)
    {
        foreach (var old in leaving)
            if (old.UnloadScene() is { } unloading) yield return unloading;
        yield return null;
        AssetFileUtil.UnloadMarkedAssetBundles();
    }

    // Keeps the last picture until the girls on the new screen are drawn. Waiting later would cut off the screen's first animation.
    IEnumerator WaitForPictures(Intent intent)
    {
        for (double end = World.RealTime + LongestWaitForPictures; World.RealTime < end;)
        {
            if (World.DrawList.IsReady && intent.Scene?.Roots.SelectMany(root => root.AllInChildren<LiveFigure>())
                .All(figure => figure.IsThere) != false) break;
            yield return null;
        }
    }

    /// Without a cover, the window keeps its last picture, so that the player doesn't see one screen close and the other one being set up.
    bool HoldPicture(LoadingScreen.Handler cover, float longest)
    {
        if (cover.CurrentScreenType is not (LoadingScreen.ScreenType.None or LoadingScreen.ScreenType.Transparent)) return false;
        World.StillUntil = World.RealTime + longest;
        return true;
    }

    static void Tidy()
    {
        Layouts.Tidy();
        Picture.Tidy();
        Cache.TidyAll();
    }

    // An exception must not stop the change: otherwise there would be two screens, or no way back.
    void Try(Action step)
    {
        try { step(); }
        catch (Exception e) { World.Report(e); }
    }

    void UnloadSubSceneAll()
    {
        foreach (var intent in subSceneList) intent.UnloadScene();
        subSceneList.Clear();
    }
}
