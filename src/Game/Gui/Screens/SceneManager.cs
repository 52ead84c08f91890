using System.Collections;
using Quorvin.Characters;
using R3;

namespace Quorvin.Manager;

/// Changes screens, one at a time, and knows the way back.
public sealed class SceneManager : PersistentSingleton<SceneManager>
{
    const string MeasurementName = "SceneLoadTime";

    // The most seconds that the last picture stays while the new screen loads, while it starts, and while its pictures are still being drawn.
    const float LongestLoad = 2, LongestStart = 0.5f, LongestWaitForPictures = 0.12f;

    /// Where the way back from the next screen shall lead: home, to the current screen, or wherever this action goes.
    record struct WayBack(bool IsHome, bool IsHere, Action? By);

    readonly List<Intent> subSceneList = [];
    bool loading;
    WayBack wanted;

    /// The screen being shown is on top; those below come back when it is left.
    public Stack<Intent> History { get; } = new();

    /// A change was accepted and the new screen has not started yet.
    public bool Requesting { get; private set; }

    /// The screen that was left last; empty at the start.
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
        intent.IsFromHome = wanted.IsHome
            || History.FirstOrDefault(screen => !screen.IgnoreHistory && !screen.ComesBack)?.SceneType == typeof(MyPageScene);
        if (wanted.IsHome && History.TryPeek(out var top) && top.SceneType != typeof(MyPageScene)) intent.ForgetWay();
        if (wanted.IsHere) intent.MakeDetour();
        intent.Return = wanted.By;
        wanted = default;
    }

    /// The way back from the next screen leads home, whoever opens it.
    public void ForgetWay() => wanted.IsHome = true;

    /// The way back from the next screen leads to the current one, whoever opens it.
    public void ComeBackHere() => wanted.IsHere = true;

    /// The way back from the next screen runs this action, as after a match that is over.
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
        wanted = default;       // it was meant for a new screen
        OnSceneChange();
        Requesting = true;
        Run(ChangePreviousInternal());
    }

    /// For the back key of a screen that belongs to another one: leads there, unless the player has come straight from home.
    public void GoBack(Action toItsPlace)
    {
        if (History.TryPeek(out var top) && top.IsFromHome) ChangePrevious();
        else toItsPlace();
    }

    /// For the back key of screens between which the player goes to and fro: home, or where <see cref="ReturnBy"/> has asked for.
    public void LeaveRooms() => Return(History.Select(screen => screen.Return).FirstOrDefault(way => way != null) ?? (() => MyPageScene.ChangeScene()));

    // Without forgetting the way, the next way back would lead here again.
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
        var leaving = new List<Intent>();
        List<SceneBase> covered = [];
        if (intent.IsAdditive) covered = ShownBelow(History.FirstOrDefault());
        else MakeWay(intent, leaving);
        History.Push(intent);
        covered.ForEach(screen => screen.SaveSceneBGM());
        try { yield return LoadScene(intent, leaving, isWayBack: Array.Exists(before, known => known.SceneType == intent.SceneType)); }
        finally { if (!intent.IsLoaded) Restore(before); }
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
        finally { if (!top.IsLoaded) Restore(before); }
    }

    // A screen that could not be loaded leaves the player where she was.
    void Restore(Intent[] history)
    {
        History.Clear();
        foreach (var intent in history.Reverse()) History.Push(intent);
    }

    // Only what lies under an additive screen stays loaded.
    List<SceneBase> ShownBelow(Intent? top) =>
        top == null ? [] : [.. subSceneList.Append(top).Select(intent => intent.Scene?.Find<SceneBase>()).OfType<SceneBase>()];

    /// Takes out of the history what the new screen replaces, and lists what has to be unloaded.
    void MakeWay(Intent intent, List<Intent> leaving)
    {
        while (History.TryPeek(out var top))
        {
            leaving.Add(top);
            if (!top.IgnoreHistory) break;
            History.Pop();
        }
        if (leaving is [{ ComesBack: true, IsAdditive: true } above, ..]) History.Push(above.Alone());
        if (!intent.IsDetour && History.Any(known => known.SceneType == intent.SceneType))
        {
            Intent known;
            do known = History.Pop();
            while (known.SceneType != intent.SceneType);
            intent.IsFromHome = known.IsFromHome;
            if (!intent.ClearHistory) intent.Return = known.Return;
        }
        if (!intent.ClearHistory) return;
        var left = History.TryPeek(out var last) && last.ComesBack ? last : null;
        History.Clear();
        if (intent.SceneType == typeof(TitleScene)) return;
        History.Push(TitleScene.CreateIntent());
        if (intent.SceneType == typeof(MyPageScene)) return;
        History.Push(MyPageScene.CreateIntent());
        if (left != null) History.Push(left);
    }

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
                // On the way back there is no page with a tip.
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

            // From here on the new screen may ask for the next change; it waits until this one is over.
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
            // Home has other buttons where the back button was: the second half of a double click must not hit them.
            if (isClicked && top?.SceneType == typeof(MyPageScene)) World.Pointer.Surprise();
            MeasurementManager.I.StopMeasurement(MeasurementName);
        }
    }

    /// The next screen is there, and the former ones go.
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

    /// Between two screens nobody notices a long frame, so this is the moment for a full collection.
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

    // Keeps the last picture until the girls on the new screen are drawn. Waiting for them later would cut its first animation short.
    IEnumerator WaitForPictures(Intent intent)
    {
        for (double end = World.RealTime + LongestWaitForPictures; World.RealTime < end;)
        {
            if (World.DrawList.IsReady && intent.Scene?.Roots.SelectMany(root => root.AllInChildren<LiveFigure>())
                .All(figure => figure.IsThere) != false) break;
            yield return null;
        }
    }

    /// Without a cover in front of it the window keeps its last picture, so that nobody sees the old screen go and the new one being set up.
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

    // Whatever fails on the way, the change goes on: halfway there would be two screens, or no way back.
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
