using System.Collections;

namespace Quorvin.GUI;

/// The main component of every screen. Derive from one of its generic forms, and open a screen only through their static methods.
public abstract class SceneBase : Component
{
    const float SecondClickTime = 0.4f, LongestRest = 3;

    readonly List<Component> switchedOff = [];
    int masks;

    [Layout] readonly Canvas canvas = null!;
    [Layout] readonly Camera mainCamera = null!;

    /// The screen's music; empty for silence.
    [Layout] string bgmId = "";

    public Canvas Canvas => canvas;
    public Camera MainCamera => mainCamera;

    /// Finds a component in this screen's layout, for features that add something to the screen.
    public T Part<T>() where T : Component => Object.InChildren<T>(inactive: true)!;

    /// Called each time the screen has been loaded, also when the player comes back to it.
    public virtual void Initialize(Intent? intent)
    {
        if (bgmId != "" && intent?.Option != SceneOption.SubAdditive) AudioManager.I.PlayBgm(bgmId, isLoop: true, fade: false);
        SceneStart();
    }

    protected virtual void SceneStart() { }

    public virtual void SceneBackKeyDelegate() => SceneManager.I.ChangePrevious();

    /// Called by a <see cref="Door"/> on the screen; <paramref name="go"/> opens the place that it leads to. A screen may show something first.
    public virtual void Leave(Action go) => go();

    /// Runs when a change to another screen begins.
    public virtual void OnSceneChange() { }

    /// Saves the current music as the music of this screen.
    public void SaveSceneBGM() => bgmId = AudioManager.I.IsPlayingBgm ? AudioManager.I.CurrentBgmName : "";

    /// Stops drawing while another screen covers this one. <see cref="Unmask"/> has to be called as often.
    public virtual void Mask()
    {
        if (masks++ > 0) return;
        SwitchOff(mainCamera);
        canvas.Object.AllInChildren<Canvas>(inactive: true).ForEach(SwitchOff);
    }

    public virtual void Unmask()
    {
        if (masks > 0 && --masks > 0) return;
        if (bgmId == "") AudioManager.I.StopBgm();
        else AudioManager.I.PlayBgm(bgmId, isLoop: true, fade: false);
        foreach (var component in switchedOff)
            if (component.Alive()) component.Enabled = true;
        switchedOff.Clear();
    }

    /// Call it when buttons appear where the player has just clicked, so that the second half of a double click doesn't hit them.
    protected void IgnoreSecondClick() => Run(SecondClick());

    /// Blocks all input until the player has stopped clicking.
    protected IEnumerator SecondClick()
    {
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None);
        for (float calm = 0, all = 0; all < LongestRest && calm < SecondClickTime; all += World.Delta)
        {
            yield return null;
            calm = World.Pointer.Down ? 0 : calm + World.Delta;
        }
        World.Pointer.Surprise();
        ButtonExtensions.LookAnew();
    }

    void SwitchOff(Component component)
    {
        if (!component.Enabled) return;
        component.Enabled = false;
        switchedOff.Add(component);
    }
}

/// A screen without an argument.
public abstract class SceneBase<TScene> : SceneBase where TScene : SceneBase<TScene>
{
    public static Intent CreateIntent(SceneOption option = SceneOption.None) => new(typeof(TScene), option);
    public static void ChangeScene(SceneOption option = SceneOption.None) => SceneManager.I.ChangeScene(CreateIntent(option));
}

/// A screen with an argument.
public abstract class SceneBase<TScene, TArgument> : SceneBase where TScene : SceneBase<TScene, TArgument>
{
    public sealed override void Initialize(Intent? intent)
    {
        base.Initialize(intent);
        SceneStart(intent is Intent<TArgument> own ? own.Argument : default);
    }

    /// Called right after SceneStart(). The argument is null when the player returns to the screen after the history was cleared.
    protected virtual void SceneStart(TArgument? argument) { }

    public static Intent CreateIntent(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        new Intent<TArgument?>(typeof(TScene), argument, option);

    public static void ChangeScene(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        SceneManager.I.ChangeScene(CreateIntent(argument, option));
}
