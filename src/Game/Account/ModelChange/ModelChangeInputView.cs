/*
 * Switches between the three pages of the transfer, which call SetViewMode to get from one to
 * another. Each change also raises OnTitleChange, so that the header follows the page.
 */
namespace Quorvin.Scene;

/// Shows one page of the transfer at a time.
public sealed class ModelChangeInputView : Component
{
    public enum ViewMode { Input, CodeReissue, PassChange }

    [Layout] readonly ModelChangeInputViewInput inputView = null!;
    [Layout] readonly ModelChangeInputViewCodeReissue codeReissueView = null!;
    [Layout] readonly ModelChangeInputViewPassChange passChangeView = null!;

    public ViewMode CurrentViewMode { get; private set; }

    /// Passes the text key of the new title.
    public event Action<string>? OnTitleChange;

    protected override void OnStarted() => SetViewMode(ViewMode.Input);

    public void SetViewMode(ViewMode next)
    {
        CurrentViewMode = next;
        Component page = next switch
        {
            ViewMode.PassChange => passChangeView,
            ViewMode.CodeReissue => codeReissueView,
            _ => inputView,
        };
        foreach (Component view in (Component[])[inputView, codeReissueView, passChangeView]) view.Object.Active = view == page;
        // The cast needs each page to implement IModelChangeInputComponent; a page without it
        // would throw here, after it had been activated.
        OnTitleChange?.Invoke(((IModelChangeInputComponent)page).TitleKey);
    }
}
