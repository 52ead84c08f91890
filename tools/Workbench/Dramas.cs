/*
 * Plays dramas in a window, as pictures of the moments that wait for the player, or all in a row
 * to count the failures. Open enters the foyer and starts a sequence that lays the drama over it.
 * Play and Draw then watch DirarorevManager.I, which is null before the drama has begun and again
 * after its end.
 */
using Quorvin.Dirarorev;
using Quorvin.Dirarorev.Data;
using Quorvin.Engine;
using Quorvin.GUI;
using Quorvin.Manager;
using Quorvin.Scene;

namespace Quorvin.Workbench;

/// Plays dramas over an empty screen.
static class Dramas
{
    /// Starts a drama in the current world, and returns to the empty screen afterwards. A part of the name is enough.
    public static void Open(string name, FastForwardStatus? speed = null)
    {
        // The first script whose name contains the text, in the same case.
        string script = DramaRehearsal.Scripts.FirstOrDefault(script => script.Contains(name))
            ?? throw new FileNotFoundException($"there is no story '{name}'");
        Foyer.Enter();
        World.Current.Sequences.Run(Enter(new() { File = script, FastForward = speed, EnableSkipAll = true }));
    }

    /// <summary>
    /// Waits for the foyer to be in the history, because the drama is added on top of it and
    /// returns to it.
    /// </summary>
    static System.Collections.IEnumerator Enter(DirarorevParameter drama)
    {
        while (SceneManager.I.History.Count == 0) yield return null;
        yield return null;
        DirarorevMainScene.ChangeScene(drama, SceneOption.Additive);
    }

    /// In a window that closes at the end.
    public static void Play(string name)
    {
        var world = new World();
        Open(name);
        using var window = new GameWindow(name, world);
        // The manager is also null before the drama starts, so the window may close only after it
        // has been seen once.
        bool played = false;
        window.FrameDone += () =>
        {
            played |= DirarorevManager.I != null;
            if (played && DirarorevManager.I == null) window.Close();
        };
        window.Run();
    }

    /// Draws one picture for each of the player's choices, always with the first answer.
    public static void Draw(string name, string folder)
    {
        var host = SizedHost.New();
        Open(name);
        host.Until(() => DirarorevManager.I != null);
        Directory.CreateDirectory(folder);
        for (int number = 1; DirarorevManager.I != null; host.Step())
        {
            // Moments that only wait for the player get a picture too, and go on with the space
            // key. Only pictures raise the number, so the files have no gaps.
            bool chooses = DirarorevManager.I.MainScene is { ComponentDirarorevSelectorDefault.Object.Active: true };
            if (!chooses && !DirarorevManager.I.WaitsForPlayer) continue;
            host.Seconds(0.4f);
            host.SavePicture(Path.Combine(folder, $"{number++:000}.png"));
            host.Key(chooses ? Key.Digit1 : Key.Space);
            host.Step(3);
        }
    }

    /// Returns the number of scripts that have failed.
    public static int All()
    {
        Foyer.Serve();
        var host = SizedHost.New();
        host.World.Start("Foyer");
        host.Step(5);
        int failed = 0;
        bool faulty = false;
        var write = Log.Write;
        // Notes errors for the loop below, which clears the mark before each script, and keeps
        // Info lines off the output.
        Log.Write = (level, line) =>
        {
            faulty |= level == LogLevel.Error;
            if (level != LogLevel.Info) write(level, line);
        };
        var rehearsal = new DramaRehearsal(host);
        var scripts = DramaRehearsal.Scripts.ToArray();
        foreach (string script in scripts)
        {
            faulty = false;
            // Logging the exception also sets the mark, so a script that throws counts as failed
            // just like one that logs an error.
            try { rehearsal.Play(script); }
            catch (Exception e) when (e is TimeoutException or AggregateException) { Log.Error($"{script}: {e.Message}"); }
            if (faulty) failed++;
        }
        Console.WriteLine($"{scripts.Length} scripts, {failed} failed");
        return failed;
    }
}
