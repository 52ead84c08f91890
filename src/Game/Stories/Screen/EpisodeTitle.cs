namespace Quorvin.Scene;

/// The title of the story in a corner. Hidden for dramas without an episode.
public sealed class EpisodeTitle : Component
{
    [Layout] readonly Text title = null!;

    public void Show(string script)
    {
        title.Value = Master.Episode.FirstOrDefault(episode => episode.scriptName == script)?.title ?? "";
        Object.Active = title.Value != "";
    }
}
