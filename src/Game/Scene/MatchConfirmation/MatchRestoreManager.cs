namespace Quorvin.Scene.MatchConfirmation;

/// Keeps what a match needs to go on after the game was closed.
public static partial class MatchRestoreManager
{
    public static void DeletedAllBackup() { }
}
