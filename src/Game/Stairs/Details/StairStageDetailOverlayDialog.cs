/*
 * Fills a panel with one stage and turns the player's choice into an answer. Load connects the
 * buttons; Show stores the argument, from which its helpers then fill the opponents, the
 * condition, the rewards and the start buttons. A match can begin from the start buttons or from
 * the notes on the opponent. Both lead to Begin and on to CloseButtonAction, which also handles
 * closing, with null instead of a result. A derived panel can override that method to change what
 * happens at the end.
 */
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Model.OrivelleStairs;
using R3;
using SkiaSharp;
using static Quorvin.Dialog.MatchVictoryConditionDialog;

namespace Quorvin.Scene.Stair;

/// The panel beside the map: a stage's opponent, conditions and rewards. Answers with the
/// match that the player starts, or without a value when she closes it.
public class StairStageDetailOverlayDialog
    : DialogBase<StairStageDetailOverlayDialog, StairStageDetailOverlayDialog.Argument, StairStageDetailOverlayDialog.Result>
{
    public sealed class Argument
    {
        public required Stage stage;
        public required MatchDetail matchDetail;
        public bool isStrongestToBeat; // the strongest opponent that the school can beat
        public SkipFreeTicket? dailySkipFreeTicket;
        public EventLimit? eventLimit;
        public OrivelleStairTopScene.Argument? StairSceneArgument; // leads back to the current position on the map
    }

    /// <param name="selectSimplePresentation">Shows only the result of the match.</param>
    public sealed record Result(Stage stage, bool selectSimplePresentation);

    /// <summary>
    /// Cell widths for two columns and for one. Two halves take 332 of the 346 and leave 14 between
    /// them.
    /// </summary>
    const float HalfLine = 166, WholeLine = 346;

    [Layout] readonly Button closeButton = null!, informationButton = null!, improveButton = null!;
    [Layout] readonly Image field = null!;
    [Layout] readonly List<SmallFigure> opponents = [];
    [Layout] readonly Text stageName = null!, stageNumber = null!, schoolName = null!, missingStrength = null!;
    [Layout] readonly Text activeWithRecommendation = null!, use = null!;
    [Layout] readonly SceneObject unreadReport = null!, activeWithoutRecommendation = null!, reached = null!, strongestToBeat = null!;
    [Layout] readonly TeamEvaluation enemyEvaluation = null!;
    [Layout] readonly StageVictoryConditionSummary victoryConditionSummary = null!;
    [Layout] readonly SceneObject firstWinRewardLocator = null!, firstWinRewardObtained = null!, certainDrops = null!, dropsLabel = null!,
        noDropReward = null!, alreadyCleared = null!;
    [Layout] readonly ScrollView dropRewards = null!;
    [Layout] readonly GiftableObjectIcon giftableIcon = null!;
    [Layout] readonly SceneObject soughtFrame = null!;
    [Layout] readonly SkipStateView skipStateView = null!;
    [Layout] protected readonly StageStartButton startButton = null!;

    /// <summary>
    /// Kept by ShowVictoryCondition for OpenReport, which runs later, when the information button
    /// is pressed.
    /// </summary>
    Match.VictoryCondition.Data? victoryCondition;

    /// <summary>
    /// Null until Show has stored it, and Stage reads it too, so neither may be used while loading.
    /// </summary>
    protected Argument CurrentArgument { get; private set; } = null!;
    Stage Stage => CurrentArgument.stage;

    /// Opens the right version of the panel: there is another one for stages that can be skipped.
    public static Observable<Result> OpenAsObservableWithCheckSkip(Argument argument) =>
        argument.stage is { cleared: true, bestMatchGrade: >= 0, MasterModel.canRematchAlreadyCleared: true } stage
        && Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId)?.IsAct() == true
            ? DialogManager.ShowDialogAsObservable<Argument, Result>(typeof(StairStageDetailOverlaySkipDialog), argument) : OpenAsObservable(argument);

    /// <summary>
    /// Only connects the buttons. The handlers look up the stage when they are pressed, so Show can
    /// come later.
    /// </summary>
    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        informationButton.OnOneClick(OpenReport);
        improveButton.OnOneClick(() =>
        {
            Close();
            // Sets the way back to this game before the menu scene opens.
            SceneManager.I.ReturnBy(() => StairPlaces.OpenGame(Stage.stageId));
            CharacterMenuScene.ChangeScene(new(HasLost: true));
        });
        startButton.OnStartButtonClicked = Begin;
    }

    /// <summary>
    /// The close button uses this too, so both ways out give no result.
    /// </summary>
    protected override void OnBackEvent() => CloseButtonAction(null);

    protected void ReturnToMap() => OrivelleStairTopSceneProxy.ChangeScene(new()
    {
        rootViewMode = OrivelleStairTopScene.RootViewMode.Stage,
        stairArgument = CurrentArgument.StairSceneArgument?.stairArgument,
        eventArgument = CurrentArgument.StairSceneArgument?.eventArgument,
    });

    // The panel may open automatically just when the player presses a stage. If it is the same stage, it stays open.
    protected override bool IsTapBesideMeant => SceneManager.I.CurrentScene!.Canvas.Object.AllInChildren<StageSymbol>().Find(symbol => symbol.IsPointedAt)
        is { } pressed ? pressed.Stage != Stage : base.IsTapBesideMeant;

    // The map and its header stay visible, so a press there also triggers the object that is pressed.
    protected override void OnTapBeside()
    {
        base.OnTapBeside();
        PressBelow();
    }

    protected virtual void CloseButtonAction(Result? result)
    {
        // Null must not be passed on as an answer: closing without one is how the caller learns
        // that no match was chosen.
        if (result == null) Close();
        else Close(result);
    }

    public override void Show(Argument argument)
    {
        // Has to come first, because Stage and all the helpers below read it.
        CurrentArgument = argument;
        // Transparent, but present: a tap on the map closes the panel.
        MaskObject!.Get<Shape>()!.Fill = SKColors.Transparent;
        MaskObject.SetButtonSound(Sound.Cancel);
        var match = argument.matchDetail;
        (stageName.Value, stageNumber.Value, schoolName.Value) = (Localize.I.Format("StageName", Stage.title), ChapterUtility.NameOfGame(Stage.titlePrefix), match.SchoolNameCompletion());
        ShowOpponents(match);
        ShowVictoryCondition(match);
        ShowRewards();
        ShowStart();
        skipStateView.SetSkipState(Stage);
        // Opening the notes doesn't change isNew here, so the remembered set is needed to keep the
        // mark away when the panel is shown again.
        unreadReport.Active = Stage.isNew && !Context.readReports.Contains(Stage.stageId);
    }

    void ShowOpponents(MatchDetail match)
    {
        field.Picture = MatchCommonBg.FieldOf(match.weather, match.stadiumId, match.GetOpponentMatchConfirmationUser().Uniform,
            chapter: (uint?)Master.OrivelleStairsGameStage.Get((int)Stage.stageId)?.chapterId).Field;
        strongestToBeat.Active = CurrentArgument.isStrongestToBeat;
        // With the captain in front.
        var members = (match.order?.characters ?? []).OrderByDescending(member => member.id == match.order!.captainId);
        // Pairs end with the shorter list, so surplus members aren't shown. The sort is stable:
        // behind the captain, the others keep the order of the team.
        foreach (var (figure, member) in opponents.Zip(members)) figure.Shot = figure.Shot.Of(member.Character);
        // A recommended grade takes precedence; without one, the rank comes from the opponent's
        // score.
        if (Stage.HasRecommendation) enemyEvaluation.SetImage((TeamEvaluateEnum)Stage.recommendedTeamGrade);
        else enemyEvaluation.SetImage(Stage.enemyScore);
        (activeWithRecommendation.Object.Active, activeWithoutRecommendation.Active) = (Stage.HasRecommendation, !Stage.HasRecommendation);
        activeWithRecommendation.Key = Stage.beatenScore > 0 ? "StageRematches" : "StageRecommended";
        improveButton.Object.Active = Stage.IsPlayerOrderUnderRecommendation;
        missingStrength.Value = Localize.I.Format("StageUnderShort", TeamEvaluation.MissingTo((TeamEvaluateEnum)Stage.recommendedTeamGrade));
        // Both conditions are needed: a stage without a recommendation has nothing to reach.
        reached.Active = Stage is { HasRecommendation: true, IsPlayerOrderUnderRecommendation: false };
    }

    void ShowVictoryCondition(MatchDetail match)
    {
        victoryCondition = MatchConfirmationArgumentUtil.ConditionOf(Stage, match);
        // Hidden when there is no condition, which is why OpenReport can rely on having one.
        informationButton.Object.Active = victoryCondition is { reconnaissanceReport: not "" };
        victoryConditionSummary.Set(victoryCondition, Stage);
    }

    void ShowRewards()
    {
        firstWinRewardLocator.DestroyChildren();
        // Up to two rewards get a line each; a third one switches to two columns.
        Arrange(firstWinRewardLocator, Stage.firstWinRewards.Count, lines: 2);
        foreach (var reward in Stage.firstWinRewards) giftableIcon.Add(firstWinRewardLocator, reward.giftableType, reward.giftableId, reward.quantity);
        firstWinRewardObtained.Active = Stage.cleared && Stage.firstWinRewards.Count > 0;
        var drops = dropRewards.Content!.Object;
        // Has to run before the lines below, which name the new icons and check whether any were
        // added.
        ShowDrops(drops);
        ItemDetailPopupGiftableObjectIconExtension.LevelNames(firstWinRewardLocator, certainDrops, drops);
        dropsLabel.Active = drops.Children.Any();
        noDropReward.Active = Stage.dropRewards.Count == 0;
        // Filled only when there are drops and all of them are certain. A drop by chance activates
        // the label, and a stage without drops activates the notice; either one leaves this text
        // empty.
        use.Value = dropsLabel.Active || noDropReward.Active ? ""
            : ItemDescription.UseOfNew(Stage.firstWinRewards.Select(reward => new GiftableReward(reward.giftableType, reward.giftableId, reward.quantity)));
    }

    void ShowDrops(SceneObject drops)
    {
        certainDrops.DestroyChildren();
        drops.DestroyChildren();
        // DistinctBy keeps the first of each item, so certain drops are put in front of it. An
        // item that is dropped once for certain and once by chance gets a single icon, among the
        // certain ones.
        var sorted = ItemSorter.SortOrivelleStairsDropRewards(
            [.. Stage.dropRewards.OrderByDescending(reward => reward.isCertain).DistinctBy(reward => (reward.giftableType, reward.giftableId))]);
        // Counts only the drops by chance, because the certain ones go to a separate place. Three
        // still fit in one column, four need two.
        Arrange(drops, sorted.Count(reward => !reward.isCertain), lines: 3);
        // Brings the item that the player is looking for to the front; the others keep their
        // sorted order.
        foreach (var reward in sorted.OrderByDescending(IsSought))
        {
            var icon = giftableIcon.Add(reward.isCertain ? certainDrops : drops, reward.giftableType, reward.giftableId, 0);
            if (reward.isCertain) TellAmount(icon);
            if (IsSought(reward)) soughtFrame.Copy(icon.Object);
        }
        // A single item uses the whole width, so that a long name isn't shrunk beside an empty half.
        if (certainDrops.Children is [var only]) only.Rect.Width = certainDrops.Rect.Width;
        // Back to the top, where the sought item is, in case the list was scrolled for an earlier
        // stage.
        dropRewards.NormalizedPosition = Vector2.UnitY;
    }

    /// Some rewards have a chance of a larger amount.
    void TellAmount(GiftableObjectIcon icon)
    {
        // Reads the full list of the stage, because the sorted one has lost its duplicates. With 2
        // certain and 1 more by chance, least is 2 and most is 3, so the name gets a range. With 2
        // certain alone, it gets just that amount, and a single item keeps its plain name.
        var same = Stage.dropRewards.Where(drop => (drop.giftableType, drop.giftableId) == (icon.CurrentTypeString, icon.CurrentId)).ToList();
        int least = same.Where(drop => drop.isCertain).Sum(drop => drop.quantity), most = same.Sum(drop => drop.quantity);
        string amount = GiftableTypeHelper.AmountOf(icon.CurrentTypeString, least);
        if (most > 1)
            icon.NameText?.Value = Localize.I.Format("GiftItemTitle", icon.Name, least < most ? Localize.I.Format("StageDropsBetween", amount, most) : amount);
    }

    /// With one item per line, all names fit in the same size.
    static void Arrange(SceneObject rewards, int count, int lines)
    {
        var grid = rewards.Get<Grid>()!;
        if (grid.Columns > 2) return;       // with more columns, the names are hidden
        // Set in both directions, so a grid that had two columns for one stage returns to one for
        // the next.
        grid.Columns = count > lines ? 2 : 1;
        grid.Cell = grid.Cell with { X = count > lines ? HalfLine : WholeLine };
    }

    /// <summary>
    /// False while no item is sought; then the order stays as sorted and no frame is added.
    /// </summary>
    static bool IsSought(Reward reward) =>
        ItemObtainingRouteDialog.Sought is { } sought && (sought.giftableType, sought.giftableId) == (reward.giftableType, reward.giftableId);

    void ShowStart()
    {
        // Needs an explicit false from the master data. If the stage has no master data, the
        // pattern fails and the start buttons stay.
        alreadyCleared.Active = Stage is { cleared: true, MasterModel.canRematchAlreadyCleared: false };
        startButton.Object.Active = !alreadyCleared.Active;
        if (startButton.Object.Active) startButton.Set(Stage);
    }

    /// Opens the notes on the opponent, with a button that starts the match.
    void OpenReport()
    {
        unreadReport.Active = false;
        // Remembered outside this panel, so that Show leaves the mark off next time.
        Context.readReports.Add(Stage.stageId);
        // The notes open only once the captain's assets are loaded. Without a captain, the id is
        // 0.
        AssetBundleManager.DownloadCharacterAssetsByCharacterIds([victoryCondition!.captain?.characterId ?? 0],
            loadingScreenType: LoadingScreen.ScreenType.Transparent, onCompletedCallback: () =>
            Own(MatchVictoryConditionDialog.OpenAsObservable(new(victoryCondition, FunctionType.WithChallenge, (TeamEvaluateEnum)Stage.recommendedTeamGrade,
                Stage.enemyScore, !Player.Mypage.IsNewcomer && Stage.MasterModel?.canPerformSimplePresentation == true)).Subscribe(answer =>
            {
                // Cancelling only leaves the notes, and this panel stays open. Any other answer
                // starts the match, with the short presentation only for ChallengeAsSimple.
                if (answer != MatchVictoryConditionDialog.Result.Cancelled) Begin(answer == MatchVictoryConditionDialog.Result.ChallengeAsSimple);
            })));
    }

    /// <summary>
    /// Goes through the overridable method, so a derived panel also handles matches started from
    /// the notes.
    /// </summary>
    void Begin(bool useSimplePresentation) => CloseButtonAction(new(Stage, useSimplePresentation));
}
