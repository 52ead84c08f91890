/*
 * Shows one glossary entry; the dialog reuses it, so Show overwrites both texts.
 */
namespace Quorvin.GUI;

public sealed class TextGuideDialogElement : Component
{
    [Layout] readonly Text wordText = null!, descriptionText = null!;

    public void Show(Model.Master.TextGuide data) => (wordText.Value, descriptionText.Value) = (data.word, data.description);
}
