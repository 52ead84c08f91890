/*
 * Splits the given chapters between two tabs and shows one part at a time. Show picks the first
 * tab, and each change of tab rebuilds the list through SetContents. A chosen chapter goes to the
 * caller before the dialog closes.
 */
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;

namespace Quorvin.Dialog;

/// The chapters with a current bonus: new ones, and older ones in turn.
public sealed class StairMatchChapterBonusListDialog : DialogBase<StairMatchChapterBonusListDialog, StairMatchChapterBonusListDialog.Argument, bool>
{
    public sealed record Argument(List<Chapter> Chapters, Dictionary<uint, ChapterDetail> ChapterDetails, Action<uint> OnItemClicked);

    Argument argument = null!;

    [Layout] readonly BonusListTab bonusListTab = null!;
    [Layout] readonly ChapterList chapterList = null!;
    [Layout] readonly SceneObject emptyAlertText = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(() => Close(true));

    public override void Show(Argument argument)
    {
        this.argument = argument;
        // Starts with the older chapters only if there are no new arrivals, so the first tab isn't
        // empty without need.
        var first = argument.Chapters.Exists(chapter => chapter.IsNewArrival) ? BonusListTabMode.NewArrival : BonusListTabMode.Revival;
        bonusListTab.Init(first, SetContents);
        SetContents(first);
    }

    void SetContents(BonusListTabMode mode)
    {
        chapterList.Clear();
        // Each chapter belongs to exactly one tab: the comparison keeps new arrivals on theirs and
        // the rest on the other.
        foreach (var chapter in argument.Chapters.Where(chapter => chapter.IsNewArrival == (mode == BonusListTabMode.NewArrival)))
            chapterList.Add(chapter, argument.ChapterDetails.GetValueOrDefault(chapter.chapterId), Choose);
        // Asked of the finished list, so chapters left out for want of details don't count.
        emptyAlertText.Active = chapterList.IsEmpty;
    }

    void Choose(uint chapterId)
    {
        argument.OnItemClicked(chapterId);
        Close(true);
    }
}
