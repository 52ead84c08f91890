/*
 * Fills a panel with a chapter's details and moves it in and out. Set fills it without showing it;
 * Show and Close play the same animation forward and in reverse, and Reset hides the panel at
 * once. Set also keeps the detail, which the start button hands to OnChapterStartClicked.
 */
using Quorvin.Characters;
using Quorvin.Model.Master;
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The panel with a chapter's details, which slides in beside the map.
public sealed class ChapterDetailOverlay : Component
{
    ChapterDetail? detail;

    [Layout] readonly AnimMovement animMovement = null!;
    [Layout] readonly Image place = null!;
    [Layout] readonly List<SmallFigure> visitors = [];
    [Layout] readonly Text chapterName = null!, chapterNumber = null!, ranks = null!, nextStar = null!;
    [Layout] readonly ClearStars clearStars = null!;
    [Layout] readonly TeamEvaluation enemyEvaluationMin = null!, enemyEvaluationMax = null!;
    [Layout] readonly List<SceneObject> dropRewardLocators = [];
    [Layout] readonly GiftableObjectIcon giftableIcon = null!;
    [Layout] readonly Button chapterStartButton = null!, closeButton = null!;

    public bool IsShown { get; private set; }
    public Action<ChapterDetail>? OnChapterStartClicked { get; set; }

    protected override void OnCreated()
    {
        animMovement.SuppressionPlayOnStart();
        chapterStartButton.OnOneClick(() =>
        {
            // Before the first Set there is no chapter to start, and a click does nothing.
            if (detail != null) OnChapterStartClicked?.Invoke(detail);
        });
        closeButton.OnOneClick(Close);
    }

    public void Reset()
    {
        IsShown = Object.Active = false;
        animMovement.Reset();
    }

    public void Show()
    {
        IsShown = Object.Active = true;
        animMovement.Play(isReverse: false);
    }

    public void Close()
    {
        // Object stays active so that the reverse animation can be seen. IsShown is therefore the
        // flag to ask, not Object.Active.
        IsShown = false;
        animMovement.Play(isReverse: true);
    }

    public void Set(Chapter chapter, ChapterDetail chapterDetail, OrivelleStairsChapter chapterMaster)
    {
        detail = chapterDetail;
        chapterName.Value = chapterMaster.title;
        chapterNumber.Value = ChapterUtility.GetCaption(chapterDetail);
        place.Picture = chapterMaster.Place;
        // Zip stops at the shorter list, so a missing team or one with more members than figures
        // is accepted. OfType skips empty cells.
        foreach (var (figure, member) in visitors.Zip(Player.Team.Data?.order?.Characters.Select(cell => cell.Character).OfType<Model.Character>() ?? []))
            figure.Person = PersonIds.Of(member.CharacterProfileId);
        clearStars.Set(chapter);
        nextStar.Value = ChapterUtility.WayToNextStar(chapter, chapterDetail.point);
        ChapterUtility.ShowRanks(chapterDetail, ranks, enemyEvaluationMin, enemyEvaluationMax);
        ShowRewards(chapterDetail.attentionRewards);
    }

    void ShowRewards(List<Reward> rewards)
    {
        // Duplicates count once: two rewards of one type with id 5 and another with id 7 make two
        // kinds. With three places, the third is then emptied and hidden; kinds beyond the last
        // place aren't shown.
        Reward[] kinds = [.. rewards.DistinctBy(reward => (reward.giftableType, reward.giftableId))];
        foreach (var (i, place) in dropRewardLocators.Index())
        {
            place.DestroyChildren();
            place.Active = i < kinds.Length;
            if (place.Active) giftableIcon.Add(place, kinds[i].giftableType, kinds[i].giftableId, 0);
        }
        ItemDetailPopupGiftableObjectIconExtension.LevelNames(dropRewardLocators);
    }
}
