using System.Collections;

namespace Quorvin.GUI;

/// The component at the heart of every screen. Derive from one of its generic forms, and enter a screen only
/// through their static operations.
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

    /// A component in this screen's layout, for other features that show something here.
    public T Part<T>() where T : Component => Object.InChildren<T>(inactive: true)!;

    /// Called whenever the screen has been loaded, also when the player comes back to it.
    public virtual void Initialize(Intent? intent)
    {
        if (bgmId != "" && intent?.Option != SceneOption.SubAdditive) AudioManager.I.PlayBgm(bgmId, isLoop: true, fade: false);
        SceneStart();
    }

    protected virtual void SceneStart() { }

    public virtual void SceneBackKeyDelegate() => SceneManager.I.ChangePrevious();

    /// Called by a <see cref="Door"/> on the screen; <paramref name="go"/> opens the place that it leads to. A screen may show something first.
    public virtual void Leave(Action go) => go();

    /// A change away from this screen begins.
    public virtual void OnSceneChange() { }

    /// Remembers the music that is playing as this screen's own.
    public void SaveSceneBGM() => bgmId = AudioManager.I.IsPlayingBgm ? AudioManager.I.CurrentBgmName : "";

    /// Stops drawing while another screen lies above. Call <see cref="Unmask"/> as often.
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

    /// Call it when buttons appear where the player has just clicked: the second half of a double click must not hit them.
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

/// A screen that is told what to show.
public abstract class SceneBase<TScene, TArgument> : SceneBase where TScene : SceneBase<TScene, TArgument>
{
    public sealed override void Initialize(Intent? intent)
    {
        base.Initialize(intent);
        SceneStart(intent is Intent<TArgument> own ? own.Argument : default);
    }

    /// Called right after SceneStart(). The argument is missing when the history was cleared and the screen is reached by the way back.
    protected virtual void SceneStart(TArgument? argument) { }

    public static Intent CreateIntent(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        new Intent<TArgument?>(typeof(TScene), argument, option);

    public static void ChangeScene(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        SceneManager.I.ChangeScene(CreateIntent(argument, option));
}
