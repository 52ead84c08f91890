/*
 * Shows a mastery's title and description, or empty texts when the argument is null.
 */
namespace Quorvin.GUI;

/// Explains a pitcher's mastery.
public sealed class PitcherMasteryDialog : DialogBase<PitcherMasteryDialog, Model.Master.Skill?>
{
    [Layout] readonly Text titleText = null!, descriptionText = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(Model.Master.Skill? argument) => (titleText.Value, descriptionText.Value) = (argument?.title ?? "", argument?.description ?? "");
}
