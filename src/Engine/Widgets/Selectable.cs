/*
 * Combines pointer state, focus and usability into one Look. The late frame passes it to the
 * IShowsLook components on the same object, but only if it differs from the last one passed.
 * Derived widgets that override the press handlers call the base ones, which keep Held right and
 * take the focus.
 */
namespace Quorvin.Engine;

/// Base class of all widgets for the pointer or the keyboard.
public abstract class Selectable : Component, IPointerPress, IPointerHover, IFocusable
{
    Look? shown;
    ChangeCheck changes;

    bool Over { get; set => SetSeen(ref field, value); }
    bool Held { get; set => SetSeen(ref field, value); }

    [Layout] public bool Interactable { get; set => SetSeen(ref field, value); } = true;

    /// Looks pressed until the requested result is there.
    public bool Pending { get; set => SetSeen(ref field, value); }

    /// True if it and all groups around it are interactable.
    public bool CanUse
    {
        get
        {
            // Walks from its own object to the root. A running group that isn't interactable ends
            // the walk with false; one that is, but ignores its parents, ends it with true, so
            // groups further up no longer count.
            if (!Interactable || !Running) return false;
            for (var up = Object; up != null; up = up.Parent)
                foreach (var component in up.ComponentsNow)
                    if (component is not Group { Running: true } group) continue;
                    else if (!group.Interactable) return false;
                    else if (group.IgnoreParents) return true;
            return true;
        }
    }

    /// <summary>
    /// The first match wins: pressed and then dragged off, it is Focused if the focus shows,
    /// otherwise Hover.
    /// </summary>
    public Look Look =>
        !CanUse ? Look.Disabled
        : Held && Over || Pending ? Look.Pressed
        : ShowsFocus && World.Focus.Current == this ? Look.Focused
        : Held || Over ? Look.Hover
        : Look.Normal;

    public virtual bool CanFocus => CanUse;

    /// Players who use the pointer don't need to see the keyboard focus.
    protected virtual bool ShowsFocus => World.Focus.ByKeyboard;

    /// <summary>
    /// Without a last look, the next one is passed on even if it is Normal.
    /// </summary>
    protected override void OnEnabled() => (Over, Held, shown) = (false, false, null);

    protected override void OnLateFrame()
    {
        if (!changes.IsDue) return;
        var look = Look;
        if (look == shown) return;
        shown = look;
        foreach (var component in Object.Components)
            if (component is IShowsLook shows) shows.Show(look);
    }

    public virtual void OnPressed(PointerEvent e)
    {
        Held = true;
        if (CanFocus) World.Focus.Set(this);
    }

    public virtual void OnReleased(PointerEvent e) => Held = false;
    public void OnEntered(PointerEvent e) => Over = true;
    public void OnLeft(PointerEvent e) => Over = false;
    public virtual void OnFocus(bool gained) { }
    public virtual void OnSubmit() { }
    public virtual bool Takes(Key key) => false;
}
