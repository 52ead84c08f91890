namespace Quorvin.Scene;

/// The tables of the ranking events.
public static class RankingTopScene
{
    /// Opens the result that waits for the player. False when there is none.
    public static bool ForceChangeScene() => false;

    /// Home, until there is something to see.
    public static void ChangeScene(uint rankingId) => MyPageScene.ChangeScene();
}
