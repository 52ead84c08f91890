using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Dialog;

/// Asks before a story on the steps begins.
public sealed class StairStoryStageDetailDialog
    : DialogBase<StairStoryStageDetailDialog, StairStoryStageDetailDialog.Argument, StairStoryStageDetailDialog.StoryStageReadState>
{
    /// "Beside": the player has pressed something on the map.
    public enum StoryStageReadState { Normal, Scan, Cancel, PlayOn, Beside }

    /// <param name="CanScanRead">The following stories can be read in one go.</param>
    /// <param name="CanPlayOn">A later game is already unlocked.</param>
    public sealed record Argument(Stage Stage, bool CanScanRead, bool CanPlayOn);

    [Layout] readonly Image place = null!;
    [Layout] readonly Text storyName = null!, closeText = null!;
    [Layout] readonly SceneObject firstWinRewardLocator = null!, firstWinRewardObtainedIcon = null!;
    [Layout] readonly GiftableObjectIcon rewardIcon = null!;
    [Layout] readonly Toggle scan = null!;
    [Layout] readonly Button closeButton = null!, confirmButton = null!;

    bool playsOn;

    public override void Load()
    {
        closeButton.OnOneClick(() => Close(playsOn ? StoryStageReadState.PlayOn : StoryStageReadState.Cancel));
        confirmButton.OnOneClick(() => Close(scan is { IsOn: true, Object.Active: true } ? StoryStageReadState.Scan : StoryStageReadState.Normal));
    }

    protected override void OnBackEvent() => Close(StoryStageReadState.Cancel);

    // The dialog may have opened just before she pressed the story itself, or the back button.
    protected override void OnTapBeside()
    {
        Close(StoryStageReadState.Beside);
        PressBelow();
    }

    public override void Show(Argument argument)
    {
        var stage = argument.Stage;
        playsOn = argument.CanPlayOn;
        closeText.Key = playsOn ? "StairStoryPlayOn" : "Close";
        place.Picture = Master.OrivelleStairsStoryStage.Get((int)stage.stageId) is { } story ? Master.OrivelleStairsChapter.Get(story.chapterId)?.Place : null;
        storyName.Value = Localize.I.Format("StairStoryDetailBody", stage.titlePrefix, stage.title);
        scan.Object.Active = scan.IsOn = argument.CanScanRead;
        firstWinRewardObtainedIcon.Active = stage.cleared && stage.firstWinRewards.Count > 0;
        firstWinRewardLocator.DestroyChildren();
        foreach (var reward in stage.firstWinRewards)
            rewardIcon.Add(firstWinRewardLocator, reward.giftableType, reward.giftableId, stage.cleared ? 1 : reward.quantity);
    }
}
