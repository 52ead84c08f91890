using Quorvin.Scene;

namespace Quorvin;

/// Common ways through the steps to the championship.
static class Steps
{
    /// Goes to the screen before the first game.
    public static void EnterFirstMatch(this TestGame game)
    {
        SceneUtility.ChangeSceneByPath("match/1001101/1001101101");
        game.TakeChallenge();
    }

    public static void TakeChallenge(this TestGame game)
    {
        game.Until(() => game.Shows<Scene.Stair.StairStageDetailOverlayDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("playButton");
        game.Until(() => game.Shows<MatchConfirmationScene>());
    }
}
