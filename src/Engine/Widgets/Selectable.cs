namespace Quorvin.Engine;

/// Base of all widgets that the pointer or the keyboard can use.
public abstract class Selectable : Component, IPointerPress, IPointerHover, IFocusable
{
    bool over, held;
    Look? shown;

    [Layout] public bool Interactable { get; set; } = true;

    /// Looks pressed although nobody presses it: what it asks for is still to come.
    public bool Pending { get; set; }

    /// Interactable, and so are the groups around it.
    public bool CanUse
    {
        get
        {
            if (!Interactable || !Running) return false;
            for (var up = Object; up != null; up = up.Parent)
                foreach (var component in up.ComponentsNow)
                    if (component is not Group { Running: true } group) continue;
                    else if (!group.Interactable) return false;
                    else if (group.IgnoreParents) return true;
            return true;
        }
    }

    public Look Look =>
        !CanUse ? Look.Disabled
        : held && over || Pending ? Look.Pressed
        : ShowsFocus && World.Focus.Current == this ? Look.Focused
        : held || over ? Look.Hover
        : Look.Normal;

    public virtual bool CanFocus => CanUse;

    /// A player who uses the pointer need not be shown whom the keys would reach.
    protected virtual bool ShowsFocus => World.Focus.ByKeyboard;

    protected override void OnEnabled() => (over, held, shown) = (false, false, null);

    protected override void OnLateFrame()
    {
        var look = Look;
        if (look == shown) return;
        shown = look;
        foreach (var component in Object.Components)
            if (component is IShowsLook shows) shows.Show(look);
    }

    public virtual void OnPressed(PointerEvent e)
    {
        held = true;
        if (CanFocus) World.Focus.Set(this);
    }

    public virtual void OnReleased(PointerEvent e) => held = false;
    public void OnEntered(PointerEvent e) => over = true;
    public void OnLeft(PointerEvent e) => over = false;
    public virtual void OnFocus(bool gained) { }
    public virtual void OnSubmit() { }
    public virtual bool Takes(Key key) => false;
}
