/*
 * Serves as the first and the last step of placing limit breaks again; Submitted tells which. At
 * first, the next button passes the same argument on to RedoExcessDialog. After a successful
 * request that dialog opens this one again with the new placement, and only the confirm button is
 * left, which just closes it.
 */
namespace Quorvin.GUI;

/// Compares a girl's limit breaks before and after they are placed again.
public sealed class RedoExcessConfirmDialog : DialogBase<RedoExcessConfirmDialog, RedoExcessConfirmDialog.Argument>
{
    /// <param name="BaseCharacter">The girl without any limit breaks.</param>
    public sealed record Argument(Character BaseCharacter, Excesses Excesses)
    {
        public bool Submitted { get; init; }
        /// <summary>
        /// RedoExcessDialog calls this after the request succeeds, before it opens the final
        /// report.
        /// </summary>
        public Action? OnSubmittedCallback { get; init; }

        /// The girl with these limit breaks.
        public Character With(Excesses excesses)
        {
            var changed = BaseCharacter.DeepCopy();
            (changed.id, changed.excesses) = (BaseCharacter.id, excesses);
            changed.RefreshStatus();
            return changed;
        }
    }

    [Layout] readonly Text titleText = null!, informationText = null!;
    [Layout] readonly StatusChanges statuses = null!;
    [Layout] readonly Button nextButton = null!, confirmButton = null!, cancelButton = null!;

    Argument arg = null!;

    public override void Load()
    {
        cancelButton.OnOneClick(Close);
        confirmButton.OnOneClick(Close);
        nextButton.OnOneClick(() =>
        {
            Close();
            RedoExcessDialog.Open(arg);
        });
    }

    public override void Show(Argument argument)
    {
        arg = argument;
        // Compares with the girl without limit breaks, so the player sees what the whole placement
        // gives, not how it differs from the earlier one.
        statuses.Show(argument.BaseCharacter, argument.With(argument.Excesses));
        nextButton.Object.Active = cancelButton.Object.Active = !argument.Submitted;
        confirmButton.Object.Active = argument.Submitted;
        titleText.Value = argument.Submitted ? Localize.I.Get("RedoExcessFinishTitle") : Localize.I.Get("RedoExcessConfirmTitle");
        informationText.Value = argument.Submitted ? Localize.I.Get("RedoExcessSubmitted") : Localize.I.Get("RedoExcessConfirm");
    }
}
