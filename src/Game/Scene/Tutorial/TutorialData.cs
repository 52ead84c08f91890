/*
 * Tells whether the tutorial is finished, by the player's progress or by a local preference.
 */
namespace Quorvin.Scene;

public static class TutorialData
{
    public static bool GetTutorialFinished() => Player.TutorialProgress.IsTutorialFinished();

    /// As this device remembers it.
    public static bool GetTutorialFinishedInLocal() => Preferences.GetInt("Tutorial.Finished") == 1;
}
