namespace Quorvin.Engine;

/// A component that the keyboard can reach.
public interface IFocusable
{
    bool CanFocus { get; }
    void OnFocus(bool gained);

    /// Enter or the space bar.
    void OnSubmit();

    /// Return true to keep a key from all others: a slider uses the arrows, an open list uses Escape.
    bool Takes(Key key) => false;
}
