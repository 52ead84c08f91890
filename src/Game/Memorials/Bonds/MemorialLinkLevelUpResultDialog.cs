/*
 * Shows the level a link has just reached and the effect of that level, until the player confirms.
 */
using static Quorvin.Model.Master.MemorialLinkExtensions;

namespace Quorvin.Dialog;

/// Announces that a link has a higher level.
public sealed class MemorialLinkLevelUpResultDialog : DialogBase<MemorialLinkLevelUpResultDialog, MemorialLink, bool>
{
    [Layout] readonly Text titleText = null!;
    [Layout] readonly LinkEffectDetailView resultDetail = null!;
    [Layout] readonly Button okButton = null!;

    /// <summary>
    /// The answer carries no meaning; the board only waits for the dialog to close.
    /// </summary>
    protected override void OnCreated() => okButton.OnOneClick(() => Close(false));

    public override void Show(MemorialLink link)
    {
        titleText.Value = link.LinkType.TypeText() + Localize.I.Get("MemorialLinkRaised");
        resultDetail.Set(link.LinkType, link.level);
    }
}
