namespace Quorvin.GUI;

/// The icon of a kind of link, pale while no girl is linked.
public sealed class MemorialLinkIcon : Component
{
    // Indexed by type, starting with the first. Photos have a separate icon.
    static readonly string[] Kinds = ["ability", "skill", "position"];

    [Layout] readonly Image icon = null!;

    public void SetIcon(MemorialLink link)
    {
        if (link.IsPhotoLink) Show("photo", full: true);
        else Show(KindOf(link.LinkType), link.LinkUserCharacterId != 0);
    }

    public void SetEmptyIcon(Model.Master.MemorialLink link) => Show(KindOf(link.LinkType), full: false);

    static string? KindOf(Model.Master.MemorialLink.Type type) => Kinds.ElementAtOrDefault((int)type - 1);

    void Show(string? kind, bool full) => icon.Picture = kind == null ? null : Picture.Find($"ui/memorials/bond-{kind}{(full ? "" : "-empty")}");
}
