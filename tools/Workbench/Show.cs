using Quorvin.Engine;

namespace Quorvin.Workbench;

/// A window that reloads its contents when their files change.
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
        watcher.Renamed += (_, _) => changed = true;        // many editors save a file by renaming it
        window.FrameDone += () =>
        {
            if (!changed) return;
            changed = false;
            Reload(name, world);
        };
        window.Run();
    }

    // The old picture stays until the file is valid.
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
        catch (IOException e) { Console.WriteLine(e.Message); }     // the file is still being written, and will change again
    }
}
