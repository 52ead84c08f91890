using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// At the first visit somebody says in a few words how an event goes.
public static class EventGuide
{
    static string KeyOf(string guide) => $"EventGuide.{guide}";

    /// <param name="guide">Its text is "rankingGuide1" and so on.</param>
    public static void TellOnce(string guide)
    {
        if (Preferences.GetInt(KeyOf(guide)) == 1) return;
        Know(guide);
        TutorialCommentaryDialog.Open([CommentaryData.Words($"{guide}1", position: CommentaryPosition.Upside)]);
    }

    public static void Know(params string[] guides)
    {
        foreach (string guide in guides) Preferences.SetInt(KeyOf(guide), 1);
        Preferences.Save();
    }
}
