using System.Collections;

namespace Quorvin.Scene.CharacterPortalDetail;

/// One of the views that open in place of the menu on a girl's page. Its animator goes from "In" to "Idle", and by the trigger "Out" to the state "Out".
public abstract class PortalViewBase : Component
{
    [Layout] readonly Animator uiAnimator = null!;

    [Layout] public CharacterPortalDetailScene.ViewMode ViewMode { get; private set; }

    protected CommonHeader CommonHeader { get; private set; } = null!;

    /// The view takes the back key itself, as long as it has something of its own to close.
    public virtual bool EnableSceneBackKeyDelegate => false;

    public virtual void SceneBackKeyDelegate() { }

    /// At every opening, and for another girl each time.
    public virtual void Show(int profileId) { }

    public void SetHeader(CommonHeader header) => CommonHeader = header;

    /// Goes away before it calls back. A view that isn't seen does nothing.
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
