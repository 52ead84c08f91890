namespace Quorvin.Scene;

/// A page of <see cref="ModelChangeInputView"/>.
public interface IModelChangeInputComponent
{
    void OnModeEnter();
    void OnModeExit();

    /// Of the header's title.
    string TitleKey { get; }
}
