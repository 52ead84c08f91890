/*
 * Shows the result of a journey that has reached an ending. Enter fills in the score, shop points
 * and reward icons, then opens the story in a dialog, whose callback reveals the ending's words,
 * starts the jingle and shows the guide. The confirm button ends the play and changes the scene.
 */
using Quorvin.Adventure;
using Quorvin.Dialog.AdventureSkitEventDialog;
using Quorvin.Scene.OrivelleAdventure.Logic;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// An ending: its story, then the rewards of the journey.
public sealed class GameClearView : Component, IOrivelleAdventureView
{
    const int GuidePages = 2;
    const float JingleTime = 7.5f;

    [Layout] readonly ClearRewardIcon clearRewardIconObj = null!;
    [Layout] readonly SceneObject rewards = null!, shopPointItem = null!, words = null!;
    [Layout] readonly Button confirmResultButton = null!;
    [Layout] readonly Text labelText = null!, titleText = null!, descriptionText = null!, gradeScoreText = null!, shopPointText = null!;
    [Layout] readonly RankMark rankImage = null!;

    protected override void OnCreated() => confirmResultButton.OnOneClick(BackToTopScene);

    /// <summary>
    /// The jingle may still be playing when the view goes. The reset stops it and puts the music
    /// back to the volume in the settings.
    /// </summary>
    protected override void OnDestroyed() => JingleHelper.ForceResetFader();

    public void Enter()
    {
        Object.Active = true;
        // Hidden until the story's callback reaches ShowEnding.
        words.Active = false;
        if (AdventureManager.I.Ending is not { } ending)
        {
            Log.Error("The journey has no ending");
            return;
        }
        // An empty result stands in for a missing one, so the story still plays.
        var result = ending.endingResultInfo ?? new();
        rankImage.Rank = $"{Manager.Master.AdventureGradeScore.CalculateRankByGradeScore(result.gradeScore)}";
        gradeScoreText.Value = $"{result.gradeScore:N0}";
        shopPointItem.Active = result.gainedShopPoint != 0;
        shopPointText.Value = $"+{result.gainedShopPoint:N0}";
        ShowReward(result.endingRewards, isFirstTime: true);
        ShowReward(result.clearRewards, isFirstTime: false);
        ShowReward(result.takeOutRewards, isFirstTime: false);
        AdventureSkitEventDialog.Ask(new(ending.endingId), _ =>
        {
            // The scene may have been left while the story ran, and the rest would then work on
            // destroyed objects.
            if (Destroyed) return;
            ShowEnding(ending.endingId);
            AdventureGuide.Show(TutorialTipsType.AdventureFirstClear, "adventureFirstClear", GuidePages);
        });
        // Requests the items and the user in the background, without waiting for the story's
        // callback.
        NetworkManager.I.ConnectBackGround(new(new ItemsTask(), new UserTask()));
    }

    public void Exit() => Object.Active = false;

    void ShowReward(List<AdventureItemInfo>? items, bool isFirstTime)
    {
        // A null list adds no icons. Each item gets its own copy of the template, placed under
        // rewards.
        foreach (var item in items ?? []) clearRewardIconObj.Object.Copy<ClearRewardIcon>(rewards).Init(new(item), isFirstTime);
    }

    void ShowEnding(int endingId)
    {
        if (Manager.Master.AdventureEnding.Get(endingId) is not { } ending)
        {
            Log.Error($"There is no ending {endingId}");
            return;
        }
        words.Active = true;
        (labelText.Value, titleText.Value, descriptionText.Value) = (ending.Label, ending.title, ending.description);
        // Rarity 0 takes the plain tune, any other value the rare one.
        Run(JingleHelper.PlayJingleWithFade(ending.rarity == 0 ? Sound.JourneyEnding : Sound.RareJourneyEnding, JingleTime));
    }

    public void BackToTopScene()
    {
        // Play is switched off first, so that the next scene already finds it ended.
        Player.Adventure.SetPlay(false);
        OrivelleAdventureScene.ChangeScene();
    }
}
