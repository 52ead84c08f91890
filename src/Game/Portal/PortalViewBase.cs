using System.Collections;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A view that replaces the menu on a girl's page. Its animator goes from "In" to "Idle" and, with the trigger "Out", to the state "Out".
public abstract class PortalViewBase : Component
{
    [Layout] readonly Animator uiAnimator = null!;

    [Layout] public CharacterPortalDetailScene.ViewMode ViewMode { get; private set; }

    protected CommonHeader CommonHeader { get; private set; } = null!;

    /// False while the view handles the back key itself, to close a part of its own.
    public virtual bool EnableSceneBackKeyDelegate => false;

    public virtual void SceneBackKeyDelegate() { }

    /// Called at every opening, with a different girl each time.
    public virtual void Show(int profileId) { }

    public void SetHeader(CommonHeader header) => CommonHeader = header;

    /// Runs the callback after the closing animation. Does nothing while the view is hidden.
    public void Close(Action? callback)
    {
        if (Object.ActiveInTree) Run(Leave(callback));
    }

    IEnumerator Leave(Action? callback)
    {
        uiAnimator.SetTrigger("Out");
        yield return uiAnimator.WaitFor("Out", 0.9f);
        callback?.Invoke();
    }
}
