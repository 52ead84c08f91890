using System.Collections;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene;
using Quorvin.Tutorial;
using Quorvin.Workbench.Baseball;

namespace Quorvin.Workbench;

/// A school that was really played. Its data is copied, not changed.
static class SavedSchool
{
    /// <param name="which">The game's data folder, and the place to open, as in links.</param>
    public static IEnumerator Enter(string which)
    {
        string[] words = which.Split(' ');
        Copy(words[0], DataFolder.Root);
        using var server = WholeGame.Serve();
        LocalGame.Start(server);
        LocalGame.ComeHome(whole: true);       // everything that was loaded in another language is loaded again
        var greetings = World.Current.Sequences.Run(CloseGreetings());
        yield return WholeGame.ComeHome();
        greetings.Stop();
        foreach (var tip in Enum.GetValues<TutorialTipsType>()) TutorialData.SetTipsDisplayed(tip, true);
        if (words.Length > 1) SceneUtility.ChangeSceneByPath(words[1]);
        while (true) yield return null;
    }

    // Closes the dialogs that appear when a player returns after days.
    static IEnumerator CloseGreetings()
    {
        while (true)
        {
            DialogManager.CloseAll();
            yield return Wait.Seconds(1);
        }
    }

    static void Copy(string from, string to)
    {
        foreach (string file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, true);
        }
    }
}
