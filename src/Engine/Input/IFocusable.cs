namespace Quorvin.Engine;

/// A component that the keyboard can reach.
public interface IFocusable
{
    bool CanFocus { get; }
    void OnFocus(bool gained);

    /// Enter or the space bar.
    void OnSubmit();

    /// True keeps a key from everybody else: a slider takes the arrows, an open list takes Escape.
    bool Takes(Key key) => false;
}
