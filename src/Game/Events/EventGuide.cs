using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Explains an event briefly at the player's first visit.
public static class EventGuide
{
    static string KeyOf(string guide) => $"EventGuide.{guide}";

    /// False if the player has seen the guide before.
    /// <param name="guide">The text key without the 1 at its end, such as "rankingGuide".</param>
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
