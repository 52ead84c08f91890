namespace Quorvin.Scene;

/// The hunt for the scarecrow.
public static class ScarecrowTopScene
{
    /// Opens the result that waits for the player. False when there is none.
    public static bool ForceChangeScene() => false;
}
