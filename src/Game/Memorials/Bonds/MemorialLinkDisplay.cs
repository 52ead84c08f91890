/*
 * Shows one place of the board as a link, as an empty photo place or as nothing. The frame for the
 * kind of link is copied from a template when first needed and then reused, with the other frames
 * hidden. The board fills the place first and may then run Tie or Shine, which animate the thread.
 */
using System.Collections;
using Type = Quorvin.Model.Master.MemorialLink.Type;

namespace Quorvin.Scene;

/// A link on the board, with the thread that leads to it.
public sealed class MemorialLinkDisplay : Component
{
    /// <summary>
    /// The copies by their template, at most one for each.
    /// </summary>
    readonly Dictionary<SceneObject, SceneObject> frames = [];

    /// Templates, which are copied as needed.
    [Layout] readonly SceneObject statusFrame = null!, skillFrame = null!, suitabilityFrame = null!, photoFrame = null!, emptyPhotoFrame = null!;
    [Layout] readonly MemorialLinkRibbon ribbon = null!;

    /// <summary>
    /// Null for an empty or cleared place. The board searches by it for the place to animate.
    /// </summary>
    public MemorialLink? Link { get; private set; }

    /// <param name="untied">The link before it was created.</param>
    public void SetLink(MemorialLink link, bool untied)
    {
        var frame = link switch
        {
            { IsPhotoLink: true } => photoFrame,
            { LinkType: Type.Status } => statusFrame,
            { LinkType: Type.Skill } => skillFrame,
            { LinkType: Type.Suitability } => suitabilityFrame,
            _ => null,
        };
        Object.Active = frame != null;      // a kind that this version doesn't know
        if (frame == null) return;
        Link = link;
        // The thread stays hidden until the link counts as tied, just as the item looks locked
        // until then.
        ribbon.Object.Active = !link.IsLock && !untied;
        ribbon.Show(link);
        Put(frame).Get<MemorialBaseItem>()!.SetLink(link, untied);
    }

    public void SetEmptyPhotoLink(ulong userCharacterId)
    {
        Link = null;
        Object.Active = true;
        ribbon.Object.Active = false;
        Put(emptyPhotoFrame).Get<EmptyPhotoLinkItem>()!.UserCharacterId = userCharacterId;
    }

    public void Clear()
    {
        Link = null;
        Object.Active = ribbon.Object.Active = false;
    }

    public IEnumerator Tie()
    {
        AudioManager.I.PlaySe(Sound.Star);
        ribbon.Object.Active = true;
        yield return ribbon.Tie();
    }

    public IEnumerator Shine()
    {
        AudioManager.I.PlaySe(Sound.LevelUp);
        yield return ribbon.Shine();
    }

    SceneObject Put(SceneObject template)
    {
        if (!frames.TryGetValue(template, out var wanted)) frames[template] = wanted = template.Copy(Object);
        // Hides the frame of the previous link too, as paging can bring another kind to the same
        // place.
        foreach (var frame in frames.Values) frame.Active = frame == wanted;
        return wanted;
    }
}
