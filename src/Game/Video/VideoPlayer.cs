/*
 * Writes the bytes in Video to a file in a temp folder named after the process, and hands its path
 * to the FilmPlayer on the same object. Video has to be set before Prepare, which otherwise does
 * nothing. Playback starts with Play, or with PlayAfterWaitingPrepare, which checks in every frame
 * until the engine's player is ready. Destroying the component ends any waiting and playback
 * before it deletes the folder.
 */
using System.Diagnostics;

namespace Quorvin.Video;

/// Plays a film from an asset: its bytes are written to a file for the engine.
public class VideoPlayer : Component
{
    const string TempVideoFileName = "cache.", CacheFolderName = "quorvin-films-";

    static readonly Dictionary<FileType, string> Extensions = new() { [FileType.Mp4] = "mp4" };

    /// All players use the same file. Other processes have their own.
    static readonly string CacheFolder = Path.Combine(Path.GetTempPath(), $"{CacheFolderName}{Environment.ProcessId}");

    [Layout] readonly FileType fileType;

    IDisposable? playAfterWaitingPrepare;

    protected FilmPlayer Player => field ??= Object.GetOrAdd<FilmPlayer>();

    public byte[]? Video { get; set; }

    public bool IsPrepared => Player.IsPrepared;
    public bool IsPlaying => Player.IsPlaying;

    /// Deletes the files of game processes that were killed.
    [StartUp(StartUp.BeforeFirstScene)]
    static void CleanUp()
    {
        // The rest of the name after the prefix is the process id, so "quorvin-films-412" belongs
        // to process 412. Folders with anything else there are left alone.
        foreach (string folder in Directory.GetDirectories(Path.GetTempPath(), $"{CacheFolderName}*"))
            if (int.TryParse(Path.GetFileName(folder)[CacheFolderName.Length..], out int process) && !IsRunning(process))
                AssetFileUtil.DeleteDirectoryRecursive(folder);
    }

    static bool IsRunning(int process)
    {
        // GetProcessById throws an ArgumentException when no process has this id, which is the
        // only sign that it has ended.
        try
        {
            using var found = Process.GetProcessById(process);
            return true;
        }
        catch (ArgumentException) { return false; }
    }

    protected override void OnCreated()
    {
        if (Video != null) Prepare();
    }

    public virtual void Prepare()
    {
        if (Video == null) return;
        string file = Path.Combine(CacheFolder, TempVideoFileName + Extensions[fileType]);
        // If saving fails, the address is empty, so the player doesn't get the path of a file that
        // wasn't written.
        Player.Url = AssetFileUtil.SaveAsPersistentData(Video, file) ? file : "";
        Player.Prepare();
    }

    public void PlayAfterWaitingPrepare()
    {
        // A second call while one is waiting changes nothing, so the film is started only once.
        if (playAfterWaitingPrepare != null) return;
        playAfterWaitingPrepare = EveryFrame(() =>
        {
            if (!Player.IsReady) return;
            playAfterWaitingPrepare?.Dispose();
            playAfterWaitingPrepare = null;
            Play();
        });
    }

    public void Play() => Player.Play();

    public void Stop()
    {
        playAfterWaitingPrepare?.Dispose();
        playAfterWaitingPrepare = null;
        Player.Stop();
    }

    protected override void OnDestroyed()
    {
        Stop();
        AssetFileUtil.DeleteDirectoryRecursive(CacheFolder);
    }
}
