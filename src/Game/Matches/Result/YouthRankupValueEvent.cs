namespace Quorvin.Scene.MatchResult;

/// Hears from an animation when the new rank takes the place of the old one.
public sealed class YouthRankupValueEvent : Component
{
    [Layout] readonly SceneObject root = null!;
    [Layout] readonly SceneObject? formerAnimation;

    public Action? ChangeValueAction { get; set; }
    public Action? ShowDialogAction { get; set; }

    public void OnStart() => formerAnimation?.Active = false;

    public void OnChangeValue()
    {
        var change = ChangeValueAction;
        ChangeValueAction = null;
        change?.Invoke();
    }

    public void OnFinish()
    {
        var show = ShowDialogAction;
        ShowDialogAction = null;
        show?.Invoke();
        root.Active = false;
    }
}
