using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// Announces newly unlocked chapters. True when the player has chosen one.
public sealed class StairChapterUnlockNotificationDialog : DialogBase<StairChapterUnlockNotificationDialog, StairMatchChapterBonusListDialog.Argument, bool>
{
    [Layout] readonly ChapterList chapterList = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(StairMatchChapterBonusListDialog.Argument argument) => chapterList.ShowNew(argument, () => Close(true));
}
