using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// The tab of another mode. Its layout is "Stairs/League" or another one with the name of the view, and is created on first use.
sealed class ModeViewState(RootViewMode mode, SceneObject root) : BaseViewState(root)
{
    SceneObject? view;

    public override void OnEnter()
    {
        AudioManager.I.PlayBgm(HubBgm, isLoop: true, fade: false);
        base.OnEnter();
        view ??= Layouts.Get($"Stairs/{mode}").Copy(Root);
        view.Active = true;
        view.Get<IModeView>()?.Show(Context);
    }

    public override void OnExit()
    {
        view?.Active = false;
        base.OnExit();
    }
}
