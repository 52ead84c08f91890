namespace Quorvin.Scene;

public static class TutorialData
{
    public static bool GetTutorialFinished() => Preferences.GetInt("Tutorial.Finished") == 1;
}
