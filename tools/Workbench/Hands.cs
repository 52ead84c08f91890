/*
 * Plays the game in a window with random input until the time is up, and tells what went wrong on
 * the way. Run creates the world and the window from a seed and returns 1 if errors were logged,
 * otherwise 0. Once the school is entered, each finished frame goes first to Watch, which looks
 * for hangs and prints figures every minute, and then, when it is time, to Act. The latest acts
 * wait in a queue, so that each report shows the way that led to it.
 */
using System.Numerics;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Scene;
using SkiaSharp;

namespace Quorvin.Workbench;

/// Presses random buttons in a school with everything unlocked, and reports hangs, errors and growing memory.
sealed class Hands
{
    /// <summary>
    /// Patience is in seconds, like the world's time, but LongFrame is in milliseconds, like the
    /// window's frame time.
    /// </summary>
    const double Patience = 30, LongFrame = 1000;
    const int Remembered = 12;
    /// <summary>
    /// Escape and Enter stand here twice, so each is drawn 2 times in 10 and the others once.
    /// </summary>
    static readonly Key[] Keys = [Key.Escape, Key.Escape, Key.Enter, Key.Enter, Key.Tab, Key.Left, Key.Right, Key.Up, Key.Down, Key.Space];

    readonly Random random;
    readonly World world;
    readonly GameWindow window;
    readonly Queue<string> acts = [];
    readonly HashSet<string> seen = [];
    string place = "", placeOfMost = "";
    double arrived, nextAct, nextDoor, nextLook, nextMinute, slowest;
    long most;
    int errors, pictures;
    bool isIn = true;

    Hands(int seed)
    {
        (random, world) = (new(seed), new(seed));
        window = new("Hands", world);
    }

    static string Shown => SceneManager.I.CurrentScene?.GetType().Name ?? "";
    static string Place => DialogManager.FrontDialog is { } dialog ? $"{Shown}/{dialog.GetType().Name}" : Shown;

    public static int Run(double minutes, int seed)
    {
        SystemHeap.Limit();
        Console.WriteLine($"Seed {seed}");
        var hands = new Hands(seed);
        using (hands.window) hands.Play(minutes * 60);
        // Only logged errors count here; slow frames and places that lead nowhere are reported but
        // don't change the result.
        return Math.Min(1, hands.errors);
    }

    void Play(double seconds)
    {
        bool begun = false;
        world.Sound.OpenLoudspeakers();
        world.Sequences.Run(Memories.Enter(() => begun = true));
        Log.Written += (level, line) =>
        {
            // Passes the line on to the world instead of reporting from within the logging call.
            if (level == LogLevel.Error) world.Post(() => TellError(line));
        };
        window.FrameDone += () =>
        {
            // While the school is still being entered there are no acts or alarms, and the time
            // limit isn't checked either.
            if (!begun) return;
            Watch();
            if (world.RealTime > nextAct) Act();
            if (world.RealTime > seconds) window.Close();
        };
        window.Run();
        world.Sound.Close();
    }

    void Act()
    {
        // One pause in four is just 0.05 seconds, to press while things are still moving; the
        // others last 0.2 to 0.7 seconds.
        nextAct = world.RealTime + (random.Next(4) == 0 ? 0.05 : 0.2 + 0.5 * random.NextDouble());
        // Every 10 to 60 seconds it jumps to a random place, so that it doesn't stay in one
        // corner. It doesn't do so before the home screen was reached, during a match or while a
        // request runs.
        if (isIn && world.RealTime > nextDoor && Shown != nameof(MatchAnimationScene) && !NetworkManager.I.ApiRunning)
        {
            nextDoor = world.RealTime + 10 + 50 * random.NextDouble();
            string door = Any(Places.All.ToArray()).Name;
            Note($"to {door}");
            SceneUtility.ChangeSceneByPath(door);
            return;
        }
        // Numbers 4 to 19 press a button, which is 16 in 20. On the title 0 does so too, since its
        // condition fails and it falls to the default.
        switch (random.Next(20))
        {
            case 0 when Shown != nameof(TitleScene):        // on the title, the back key would close the game
                var key = Any(Keys);
                Note($"{key}");
                world.Input.PressKey(key);
                world.Input.LiftKey(key);
                break;
            case 1: world.Input.Turn(random.Next(-5, 6)); break;
            case 2:
                world.Input.Move(Anywhere());
                world.Input.Press();
                for (int i = 0; i < 8; i++) world.Input.Move(Anywhere());
                world.Input.Lift();
                break;
            case 3: Press(Anywhere()); break;
            default:
                var button = Button();
                Press(button);
                // One time in eight the button is pressed again before another frame, as by a
                // hasty double tap.
                if (random.Next(8) == 0) Press(button);
                break;
        }
    }

    void Press(Vector2 at)
    {
        // Noted before the press, because the press can change the place that Note writes down.
        if (world.DrawList.At(at)?.InParents<Selectable>() is { } hit) Note(hit.Object.Name);
        world.Input.Move(at);
        world.Input.Press();
        world.Input.Lift();
    }

    T Any<T>(T[] things) => things[random.Next(things.Length)];

    Vector2 Anywhere() => new Vector2(random.NextSingle(), random.NextSingle()) * Screen.Size;

    /// A button that nothing covers.
    Vector2 Button()
    {
        var buttons = world.Scenes.Loaded.Append(world.Scenes.Lasting).SelectMany(scene => scene.Roots)
            .SelectMany(root => root.AllInChildren<Selectable>(inactive: false)).Where(button => button.CanUse && IsInFront(button)).ToArray();
        // Without a usable button any point will do, so that screens which only wait for a touch
        // go on.
        return buttons.Length == 0 ? Anywhere() : Screen.Flip(Any(buttons).Rect.Middle);
    }

    /// <summary>
    /// What lies on top at the middle may be a part of the button, such as its label, so the
    /// nearest Selectable above it is compared. A button behind a dialog fails this test.
    /// </summary>
    bool IsInFront(Selectable button) => Screen.Flip(button.Rect.Middle) is var at && Screen.Contains(at)
        && world.DrawList.At(at)?.InParents<Selectable>()?.Object == button.Object;

    void Note(string act)
    {
        acts.Enqueue($"{Place}: {act}");
        if (acts.Count > Remembered) acts.Dequeue();
    }

    void Watch()
    {
        slowest = Math.Max(slowest, window.FrameTime);
        if (window.FrameTime > LongFrame) Tell($"A frame took {window.FrameTime:0} ms");
        if (place != Place)
        {
            (place, arrived) = (Place, world.RealTime);
            seen.Add(place);
            // The title has pages of its own, from which no button leads into the game.
            if (Shown is nameof(TitleScene) or nameof(MyPageScene)) isIn = Shown == nameof(MyPageScene);
            // Notes begin with the place, so acts on the title itself also contain the word and
            // keep this quiet.
            if (place == nameof(TitleScene) && !acts.Any(act => act.Contains("title", StringComparison.OrdinalIgnoreCase))) Tell("Back at the title");
        }
        else if (world.RealTime > arrived + Patience)
        {
            // No time exceeds infinity, so each stay is reported once; the next change of place
            // sets a real time again.
            arrived = double.PositiveInfinity;
            Tell("Nothing leads on");
        }
        // Memory is read at most five times a second, and the line for each minute is printed on
        // one of these looks.
        if (world.RealTime < nextLook) return;
        nextLook = world.RealTime + 0.2;
        long memory = Environment.WorkingSet >> 20;
        if (memory > most) (most, placeOfMost) = (memory, Place);
        if (world.RealTime < nextMinute) return;
        Console.WriteLine($"{world.RealTime / 60:0} min: {memory} MB, at most {most} in {placeOfMost}; "
            + $"slowest frame {slowest:0} ms, {seen.Count} places, {errors} errors");
        nextMinute = world.RealTime + 60;
        // The slowest frame is that of the last minute, while the most memory and the places are
        // those of the whole run.
        slowest = 0;
    }

    void TellError(string line)
    {
        errors++;
        Tell(line);
    }

    void Tell(string what)
    {
        string file = Path.Combine(Path.GetTempPath(), $"hands-{++pictures}.png");
        Console.WriteLine($"{what}, as in {file}: {string.Join(" > ", acts)} > {Place}");
        using var picture = world.LastFrame();
        using var pixels = picture?.Encode(SKEncodedImageFormat.Png, 100);
        if (pixels != null) File.WriteAllBytes(file, pixels.ToArray());
    }
}
