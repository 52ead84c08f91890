using Quorvin.Video;

namespace Quorvin;

/// Shows a film by its resource path in a picture on the screen, and reports its end.
public sealed class VideoPlayerWrapper : VideoPlayer
{
    [Layout] readonly Image rawImage = null!;

    Action? onCompleted;

    /// False when the film is missing or damaged: the caller has to show something else.
    public bool Prepare(string filePath, Action? argOnCompleted)
    {
        onCompleted = argOnCompleted;
        Video = ResourceManager.I.LoadObject<byte[]>(filePath);
        if (Video == null)
        {
            Log.Error("The film can't be loaded");
            return false;
        }
        Player.Target = rawImage.Object;
        Prepare();
        return IsPrepared;
    }

    protected override void OnFrame()
    {
        if (!Player.HasEnded) return;
        var completed = onCompleted;
        onCompleted = null;
        completed?.Invoke();
    }
}
