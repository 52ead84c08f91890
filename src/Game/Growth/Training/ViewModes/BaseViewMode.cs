using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene.CharacterTraining;

/// One view of the training screen at work.
public abstract class BaseViewMode : StateMachineBaseState<BaseViewMode, Context>
{
    bool initialized;

    public override void OnEnter()
    {
        if (initialized) return;
        initialized = true;
        Initialize();
    }

    /// Runs before the view is entered for the first time.
    protected virtual void Initialize() { }

    public virtual void OnClickBackButton() { }

    /// The lists in which girls or materials are selected must not become the screen that the back button leads to.
    protected void Leave(params string[] listScreens)
    {
        if (listScreens.Contains(SceneManager.I.History.ElementAtOrDefault(1)?.SceneName))
            CharacterListScene.ChangeScene(CharacterListViewMode.Default, Context.targetPlayerCharacterId, SceneOption.None);
        else SceneManager.I.ChangePrevious();
    }
}
