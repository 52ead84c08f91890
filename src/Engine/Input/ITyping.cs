namespace Quorvin.Engine;

/// A component that takes text while it has the focus.
public interface ITyping : IFocusable
{
    void OnTyped(string text);

    /// Text that an input method is still putting together; it replaces the last such text.
    void OnComposing(string text);
}
