namespace Quorvin.Dialog;

/// The scenes of a link, to watch again.
public sealed class MemorialLinkStoryDialog : DialogBase<MemorialLinkStoryDialog, MemorialLink>
{
    [Layout] readonly SceneObject listBase = null!;
    [Layout] readonly MemorialLinkEpisodeItem originStoryItem = null!;
    [Layout] readonly Button closeButton = null!;

    protected override void OnCreated() => closeButton.OnOneClick(Close);

    public override void Show(MemorialLink link)
    {
        var scenes = link.CharacterMemorialLink?.LinkEpisodes ?? [];
        if (scenes.Count == 0) Close();
        foreach (var scene in scenes)
        {
            var story = MemorialLinkStories.Of(link, scene);
            // The template may have been locked before the link was created.
            originStoryItem.Object.Copy<MemorialLinkEpisodeItem>(listBase).Set(scene, link.level >= scene.level || story?.Locked == false, story);
        }
    }
}
