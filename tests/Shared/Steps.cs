using Quorvin.Scene;

namespace Quorvin;

/// The ways over the steps.
static class Steps
{
    /// To the screen before the first game.
    public static void EnterFirstMatch(this TestGame game)
    {
        SceneUtility.ChangeSceneByPath("match/1001101/1001101101");
        game.TakeChallenge();
    }

    /// A new stage opens with what is known of its team.
    public static void TakeChallenge(this TestGame game)
    {
        game.Until(() => game.Shows<MatchVictoryConditionDialog>());
        game.Host.Seconds(0.6f);
        game.Tap("challenge");
        game.Until(() => game.Shows<MatchConfirmationScene>());
    }
}
