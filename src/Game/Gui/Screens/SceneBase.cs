using Quorvin.Manager;

namespace Quorvin.GUI;

/// The component at the heart of every screen. Derive from one of its generic forms, and enter a screen only
/// through their static operations.
public abstract class SceneBase : Component
{
    /// Called whenever the screen has been loaded, also when the player comes back to it.
    public virtual void Initialize(Intent? intent) => SceneStart();

    protected virtual void SceneStart() { }

    public virtual void SceneBackKeyDelegate() => SceneManager.I.ChangePrevious();

    /// A change away from this screen begins.
    public virtual void OnSceneChange() { }

    /// Stops drawing while another screen lies above.
    public virtual void Mask() { }

    public virtual void Unmask() { }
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

    /// Comes right after SceneStart(). The argument is missing when the screen is reached on the way back to the start.
    protected virtual void SceneStart(TArgument? argument) { }

    public static Intent CreateIntent(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        new Intent<TArgument?>(typeof(TScene), argument, option);

    public static void ChangeScene(TArgument? argument = default, SceneOption option = SceneOption.None) =>
        SceneManager.I.ChangeScene(CreateIntent(argument, option));
}
