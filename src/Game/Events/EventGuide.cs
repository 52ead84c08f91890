using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// At the first visit somebody says in a few words how an event goes.
public static class EventGuide
{
    static string KeyOf(string guide) => $"EventGuide.{guide}";

    /// False if she has heard it before.
    /// <param name="guide">Its text is "rankingGuide1" and so on.</param>
    public static bool TellOnce(string guide, CommentaryPosition place = CommentaryPosition.Upside)
    {
        if (Preferences.GetInt(KeyOf(guide)) == 1) return false;
        Know(guide);
        TutorialCommentaryDialog.Open([CommentaryData.Words($"{guide}1", position: place)]);
        return true;
    }

    public static void Know(params string[] guides)
    {
        foreach (string guide in guides) Preferences.SetInt(KeyOf(guide), 1);
        Preferences.Save();
    }
}
