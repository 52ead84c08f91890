/*
 * Shows the whole log as one text, without the line breaks at its ends. The close button and the
 * back event both answer 0.
 */
using Quorvin.Dirarorev.Data;

namespace Quorvin.Dialog;

/// What has been said so far, from its newest line up.
public sealed class DirarorevLogDialog : DialogBase<DirarorevLogDialog, EpisodeLog, int>
{
    [Layout] readonly Button buttonClose = null!;
    [Layout] readonly ScrollView scrollRect = null!;
    [Layout] readonly Text textLog = null!;

    protected override void OnCreated() => buttonClose.OnOneClick(() => Close(0));

    protected override void OnBackEvent() => Close(0);

    public override void Show(EpisodeLog argument)
    {
        textLog.Value = argument.GetAll().Trim('\n');
        // `with` replaces only Y, so the horizontal position stays as it was.
        scrollRect.NormalizedPosition = scrollRect.NormalizedPosition with { Y = 0 };
    }
}
