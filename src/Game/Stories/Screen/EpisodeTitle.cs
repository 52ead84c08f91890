namespace Quorvin.Scene;

/// The name of the story in a corner. Those without an episode have none.
public sealed class EpisodeTitle : Component
{
    [Layout] readonly Text title = null!;

    public void Show(string script)
    {
        title.Value = Master.Episode.FirstOrDefault(episode => episode.scriptName == script)?.title ?? "";
        Object.Active = title.Value != "";
    }
}
