/*
 * Shows one chapter as a row and leads to the stage view of a chapter. Set stores the episode that
 * both button callbacks read, and activates one button: the challenge button for an unlocked
 * chapter, the open button for a locked one. The first changes the scene directly, while the
 * second goes through AskForWay, which picks a destination and asks the player. Both end in
 * ChangeSceneToOrivelleStairTop.
 */
using Quorvin.Model.OrivelleStairs;
using Quorvin.Scene.Stair;
using R3;

namespace Quorvin.Scene.CharacterPortalDetail;

/// A chapter with a button that leads there, or to the stage that has to be won first.
public sealed class RecommendChapterItem : Component
{
    [Layout] readonly Text title = null!;
    [Layout] readonly Image place = null!, logo = null!;
    [Layout] readonly SceneObject lockObject = null!, bonusObject = null!;
    [Layout] readonly Button challengeButton = null!, openButton = null!;
    [Layout] readonly RemainingTimeComponent remainingTimeComponent = null!;

    CharacterRecommendEpisode recommendEpisode = null!;

    protected override void OnCreated()
    {
        challengeButton.OnOneClick(() => ChangeSceneToOrivelleStairTop((uint)recommendEpisode.chapterId));
        openButton.OnOneClick(AskForWay);
    }

    public void Set(CharacterRecommendEpisode episode)
    {
        recommendEpisode = episode;
        var master = Master.OrivelleStairsChapter.Get(episode.chapterId)!;
        (place.Picture, logo.Picture) = (master.Place, master.Sign);
        title.Value = episode.unlocked ? master.title : episode.unlockCondition?.Message ?? "";
        lockObject.Active = openButton.Object.Active = !episode.unlocked;
        challengeButton.Object.Active = episode.unlocked;
        // An expiry of 0 or less counts as no bonus: with -1 the bonus object is hidden and the
        // timer gets 0.
        bonusObject.Active = episode.bonusExpireAt > 0;
        remainingTimeComponent.SetFinishTime(Math.Max(0, episode.bonusExpireAt));
    }

    void AskForWay()
    {
        bool onlyChapter = recommendEpisode.unlockCondition?.ConditionType == UnlockCondition.UnlockConditionType.OnlyChapterStage;
        // With OnlyChapterStage the way leads to the chapter that the condition names. In the
        // other cases, including a missing condition, it leads to this chapter and the dialog uses
        // the youth rank texts.
        uint target = onlyChapter ? recommendEpisode.unlockCondition!.chapterId : (uint)recommendEpisode.chapterId;
        var (heading, question) = onlyChapter
            ? ("PortalToRecommendChapterDialogTitle", "PortalToRecommendChapterDialogMessageOnlyChapter")
            : ("PortalToRecommendChapterDialogTitleLessYouthRank", "PortalToRecommendChapterDialogMessageLessYouthRank");
        // Only a true answer passes the filter, so any other leaves the player here.
        OkCancelDialog.OpenAsObservable(new() { title = Localize.I.Get(heading), description = Localize.I.Get(question) }).Where(yes => yes)
            .Subscribe(_ => ChangeSceneToOrivelleStairTop(target));
    }

    public static void ChangeSceneToOrivelleStairTop(uint chapterId) =>
        OrivelleStairTopSceneProxy.ChangeScene(new()
        {
            rootViewMode = OrivelleStairTopScene.RootViewMode.Stage, stairArgument = new() { chapterId = chapterId },
        });
}
