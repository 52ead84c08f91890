namespace Quorvin.Scene;

/// A page of <see cref="ModelChangeInputView"/>.
public interface IModelChangeInputComponent
{
    /// The text key for the header's title.
    string TitleKey { get; }
}
