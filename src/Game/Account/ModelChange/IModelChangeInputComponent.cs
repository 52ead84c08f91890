namespace Quorvin.Scene;

/// A page of <see cref="ModelChangeInputView"/>.
public interface IModelChangeInputComponent
{
    /// Of the header's title.
    string TitleKey { get; }
}
