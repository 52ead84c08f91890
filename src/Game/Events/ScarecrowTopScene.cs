namespace Quorvin.Scene;

/// The hunt for the scarecrow.
public static class ScarecrowTopScene
{
    /// Opens the result that waits for the player. False when there is none.
    public static bool ForceChangeScene() => false;

    /// Home, until there is something to see.
    public static void ChangeScene(uint scarecrowId) => MyPageScene.ChangeScene();
}
