using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// A chapter in a list: its place, the rewards still to win, and the strength of its opponents.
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
        ranks.Object.Parent!.Active = opensBy == null;        // the opponents are unknown until it unlocks
        // The clock hides itself when the end is too far away.
        bonusLimit.ShowUntil(chapter.BonusEndAt);
        lockedObject.Active = opensBy != null;
        button.Interactable = opensBy == null;
        button.Object.GetOrAdd<Hint>().WhyNot = opensBy?.Message;
    }

    public void ShowNewIcon(bool show) => newIcon.Active = show;
}
