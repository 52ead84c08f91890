namespace Quorvin.Engine;

/// A component that receives text while it has the focus.
public interface ITyping : IFocusable
{
    void OnTyped(string text);

    /// Text that an input method is still composing. Each call replaces the last text.
    void OnComposing(string text);
}
