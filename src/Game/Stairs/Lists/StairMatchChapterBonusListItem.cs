using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// A chapter in a list: where it is played, what is still to be won, and how strong the others are.
public sealed class StairMatchChapterBonusListItem : Component
{
    uint chapterId;
    Action<uint>? onClicked;

    [Layout] readonly Button button = null!;
    [Layout] readonly Image place = null!, chapterImage = null!;
    [Layout] readonly SceneObject newIcon = null!, lockedObject = null!;
    [Layout] readonly RemainingTimeComponent bonusLimit = null!;
    [Layout] readonly ClearStars clearStars = null!;
    [Layout] readonly Text textTitle = null!, ranks = null!;
    [Layout] readonly TeamEvaluation enemyEvaluationMin = null!, enemyEvaluationMax = null!;

    protected override void OnCreated() => button.OnOneClick(() => onClicked?.Invoke(chapterId));

    public void Set(Chapter chapter, ChapterDetail detail, OrivelleStairsChapter master, Action<uint> onClicked, UnlockCondition? opensBy)
    {
        (chapterId, this.onClicked) = (chapter.chapterId, onClicked);
        (place.Picture, chapterImage.Picture, textTitle.Value) = (master.Place, master.Sign, master.title);
        newIcon.Active = chapter.IsNew;
        clearStars.Set(chapter);
        ChapterUtility.ShowRanks(detail, ranks, enemyEvaluationMin, enemyEvaluationMax);
        ranks.Object.Parent!.Active = opensBy == null;        // who waits there is settled when it opens
        // Too far away, the clock hides itself.
        bonusLimit.ShowUntil(chapter.BonusEndAt);
        lockedObject.Active = opensBy != null;
        button.Interactable = opensBy == null;
        button.Object.GetOrAdd<Hint>().WhyNot = opensBy?.Message;
    }

    public void ShowNewIcon(bool show) => newIcon.Active = show;
}
