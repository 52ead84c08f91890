namespace Quorvin.Dialog;

/// The scenes of a bond, to be seen again.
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
            // Its lock may date from before the bond was tied.
            originStoryItem.Object.Copy<MemorialLinkEpisodeItem>(listBase).Set(scene, link.level >= scene.level || story?.Locked == false, story);
        }
    }
}
