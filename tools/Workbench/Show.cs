using Quorvin.Engine;

namespace Quorvin.Workbench;

/// A window that follows the files of what it shows.
static class Show
{
    public static void Run(string name)
    {
        var world = new World();
        Stage.Open(name);
        using var window = new GameWindow(name, world);
        string folder = ContentFiles.Sources.OfType<ContentFolder>().First().Folder;
        using var watcher = new FileSystemWatcher(folder) { IncludeSubdirectories = true, EnableRaisingEvents = true };
        bool changed = false;
        watcher.Changed += (_, _) => changed = true;
        watcher.Renamed += (_, _) => changed = true;        // how many editors save
        window.FrameDone += () =>
        {
            if (!changed) return;
            changed = false;
            Reload(name, world);
        };
        window.Run();
    }

    // The old picture stays until the file has no mistakes.
    static void Reload(string name, World world)
    {
        try
        {
            Layouts.Forget();
            Picture.Forget();
            if (Layouts.Check(name) is { Count: > 0 } faults)
            {
                foreach (var fault in faults) Console.WriteLine(fault);
                return;
            }
            foreach (var root in world.Scenes.Loaded.Append(world.Scenes.Lasting).SelectMany(scene => scene.Roots).ToArray()) root.DestroyNow();
            Stage.Open(name);
        }
        catch (IOException e) { Console.WriteLine(e.Message); }     // still being written; there will be another change
    }
}
