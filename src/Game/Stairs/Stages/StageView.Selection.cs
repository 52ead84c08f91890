/*
 * Keeps the selected stage and symbol, and moves the single pin between symbols. Choose serves
 * presses and automatic steps alike: a locked stage just shows its condition, while an open one
 * gets focus and pin and continues in ReadStory or ShowMatchStageDetail.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

// The player's selection on the map.
public sealed partial class StageView
{
    Stage? currentSelectedStage;
    ISymbol? currentSelectedSymbol;

    [Layout] readonly SelectedPinController selectedPin = null!;
    [Layout] readonly UnlockConditionAnimation unlockCondition = null!;

    /// <param name="symbol">Null when the map has no place for it.</param>
    void Choose(Stage stage, ISymbol? symbol, bool comesByItself = false)
    {
        // Calls from code are dropped here too, so an automatic choice has to wait until the chart
        // accepts input again.
        if (chart.PreventInput) return;
        if (stage.IsLocked)
        {
            unlockCondition.Fire(CreateUnlockConditionText(stage));
            return;
        }
        if (stage != currentSelectedStage) currentSelectedSymbol?.Focus(false);
        symbol?.Focus(true);
        currentSelectedStage = stage;
        if (symbol != null)
        {
            AttachPin(symbol);
            chart.BringIntoSight(symbol.CachedTransform, UnlockAutoMoveDuration);
        }
        if (stage.stageType == StageType.Story) Run(ReadStory(stage, comesByItself));
        else Run(ShowMatchStageDetail(stage));
    }

    public static string CreateUnlockConditionText(Stage lockedStage) => lockedStage.unlockCondition?.Message ?? "";

    void AttachPin(ISymbol target)
    {
        currentSelectedSymbol?.Select(false);
        selectedPin.Object.MoveTo(target.CharacterLocator!.Object);
        selectedPin.Rect.Position = default;
        selectedPin.Object.Active = !target.HidePinOnFocus;
        target.Select(true);
        currentSelectedSymbol = target;
        if (!target.HidePinOnFocus) selectedPin.Play(target);
    }

    void DetachPin()
    {
        // The pin hangs below a symbol. ClearTimeline calls this before it destroys the symbols,
        // which would otherwise take the pin with them.
        selectedPin.Object.MoveTo(Object);
        selectedPin.Object.Active = false;
        currentSelectedSymbol = null;
    }
}
