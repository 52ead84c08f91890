/*
 * Extends the stage symbol for matches with marks for bonus, victory conditions and price, and
 * with an optional custom icon. Set chooses between custom and default icon, then the base class
 * stores the argument and calls ShowStatus. Select and Focus change the highlight afterwards and
 * touch the enemy's figures only on an available stage.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

public sealed class MatchStageSymbol : StageSymbol
{
    [Layout] readonly SceneObject bonusIcon = null!, clearedGround = null!, selectedIcon = null!, winStreakIcon = null!, pointIcon = null!,
        defaultIconRoot = null!;
    [Layout] readonly CustomMatchStageIcon customStageIcon = null!;
    [Layout] readonly StagePrice entryPrice = null!;

    bool hasCustomIcon;

    bool ShowsEnemy => hasCustomIcon && Argument is { CustomStageSetting.showEnemyIcon: true };

    public override bool HidePinOnFocus => ShowsEnemy;

    public override void Set(StageArgument argument)
    {
        // Must come before base.Set, which calls ShowStatus, and that reads hasCustomIcon. An icon
        // ID of 0 or a missing picture leads to the default icon.
        hasCustomIcon = argument.CustomStageSetting is { stageIconId: not 0 } setting && customStageIcon.Set(setting, argument.Stage);
        (customStageIcon.Object.Active, defaultIconRoot.Active) = (hasCustomIcon, !hasCustomIcon);
        base.Set(argument);
        Select(false);
    }

    protected override void ShowStatus(Stage stage, bool waitForUnlock)
    {
        base.ShowStatus(stage, waitForUnlock);
        (bonusIcon.Active, clearedGround.Active) = (stage.isBonus, stage.cleared);
        // A cleared stage shows neither condition. If a streak condition exists, pointIcon stays
        // off even when points are required too.
        var condition = stage.cleared ? null : stage.winCondition;
        winStreakIcon.Active = condition is { winStreakConditionExists: true, winStreak: > 0 };
        pointIcon.Active = condition is { winStreakConditionExists: false, pointConditionExists: true, point: > 0 };
        // Most stages cost stamina, so only other prices are shown.
        entryPrice.Object.Active = Master.OrivelleStairsGameStageRequireResource.Get(stage.orivelleStairsGameStageRequireResourceId)?.IsAct() == false;
        // Without a loaded user the price isn't filled in.
        if (entryPrice.Object.Active && Player.User.User is { } user) entryPrice.Show(stage, user);
        if (hasCustomIcon)
            customStageIcon.ShowEnemyIcon(stage.IsLocked || waitForUnlock || !ShowsEnemy
                ? CustomMatchStageIcon.SelectedMode.None
                : CustomMatchStageIcon.SelectedMode.Deselected);
    }

    public override void Focus(bool focused) => Select(focused);

    public override void Select(bool selected)
    {
        selectedIcon.Active = selected;
        title.Color = Theme.Color(selected ? "ink.text" : "white");
        // A locked or waiting stage keeps the lock that ShowStatus has set, even when it is
        // selected.
        if (ShowsEnemy && Argument is { Stage.IsOpen: true, WaitForUnlock: false })
            customStageIcon.ShowEnemyIcon(selected ? CustomMatchStageIcon.SelectedMode.Selected : CustomMatchStageIcon.SelectedMode.Deselected);
    }
}
