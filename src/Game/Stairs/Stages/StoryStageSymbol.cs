/*
 * Extends the usual stage status with an unread icon, which is active while the stage isn't
 * cleared.
 */
using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

public sealed class StoryStageSymbol : StageSymbol
{
    [Layout] readonly SceneObject unreadIcon = null!;

    protected override void ShowStatus(Stage stage, bool waitForUnlock)
    {
        base.ShowStatus(stage, waitForUnlock);
        unreadIcon.Active = !stage.cleared;
    }
}
