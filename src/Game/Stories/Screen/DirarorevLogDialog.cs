/*
 * Fills a scrollable list with the backlog by copying one laid-out text for each line, and shows a
 * notice instead if there are none.
 */
using Quorvin.Dirarorev.Data;

namespace Quorvin.Dialog;

/// The lines so far, the newest at the bottom. Those with a voice can be played again.
public sealed class DirarorevLogDialog : DialogBase<DirarorevLogDialog, EpisodeLog, int>
{
    [Layout] readonly Button buttonClose = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Text textLog = null!;
    [Layout] readonly Button buttonVoice = null!;
    [Layout] readonly SceneObject emptyNotice = null!;

    protected override void OnCreated() => buttonClose.OnOneClick(() => Close(0));

    protected override void OnBackEvent() => Close(0);

    public override void Show(EpisodeLog argument)
    {
        foreach (var line in argument.Lines)
        {
            // The template is filled before it is copied, so that the copy starts with this line's
            // text and voice button.
            textLog.Value = line.Text;
            buttonVoice.Object.Active = line.Voice != null;
            var shown = textLog.Object.Copy(textLog.Object.Parent);
            shown.Active = true;
            // The handler belongs to the button inside the copy, not to that of the template.
            if (line.Voice is { } voice) shown.InChildren<Button>()!.OnOneClick(voice.Play);
        }
        emptyNotice.Active = !argument.Lines.Any();
        // The content needs its new height first; otherwise the jump to the bottom would use the
        // old one.
        World.Arranger.Rebuild(scrollRect.Content!.Object);
        scrollRect.NormalizedPosition = scrollRect.NormalizedPosition with { Y = 0 };
    }
}
