/*
 * Looks up a help page by its link and builds it with QKLBase as for a logged-in player; an
 * unknown link changes nothing.
 */
using Quorvin.QKL;

namespace Quorvin.GUI;

/// A page of help with its title.
public sealed class GuideView : QKLBase
{
    [Layout] readonly Text titleText = null!;

    public void InitContent(string link)
    {
        if (GetHelpData(link) is not { } page) return;
        titleText.Value = page.title;
        InitContent(page.content, showAfterAuthContent: true);
        CrashService.LogEvent("HelpDialog", "Path", link);
    }
}
