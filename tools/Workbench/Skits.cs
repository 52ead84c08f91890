using System.Globalization;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Skit;

namespace Quorvin.Workbench;

/// Plays skits over an empty screen.
static class Skits
{
    /// Starts a skit in the current world, by its number or file: 7, OA_2.
    public static SkitController Open(string name)
    {
        string file = int.TryParse(name, CultureInfo.InvariantCulture, out int number) ? $"skit{number:D7}" : $"skit{name}";
        if (SkitController.LoadScriptTable(file) == null) throw new FileNotFoundException($"there is no skit '{name}'");
        Foyer.Enter();
        var player = SkitRehearsal.CreatePlayer();
        player.PlaySkit(file);
        return player;
    }

    /// In a window that closes at the end.
    public static void Play(string name)
    {
        var world = new World();
        var player = Open(name);
        using var window = new GameWindow(name, world);
        player.OnComplete += window.Close;
        window.Run();
    }

    /// Draws one picture for each of the player's choices, always with the first answer.
    public static void Draw(string name, string folder)
    {
        var host = SizedHost.New();
        var player = Open(name);
        Directory.CreateDirectory(folder);
        for (int number = 1; player.Object.Active; host.Step())
        {
            if (!player.TapWait && player.Answers == 0) continue;
            host.Seconds(0.4f);
            host.SavePicture(Path.Combine(folder, $"{number++:000}.png"));
            host.Key(player.TapWait ? Key.Space : Key.Digit1);
        }
    }
}
