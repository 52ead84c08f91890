namespace Quorvin.GUI;

/// The icons of all links that a card has or could have, kept up to date.
public class MemorialLinkIconList : Component
{
    [Layout] readonly SceneObject listItemRoot = null!;
    [Layout] readonly MemorialLinkIcon iconOrigin = null!;

    protected ICharacter? Model { get; private set; }

    protected override void OnCreated() => Watch(() => Player.MemorialLink.Updated, _ => InstantiateIcons());

    public void Set(ICharacter character)
    {
        Model = character;
        InstantiateIcons();
    }

    void InstantiateIcons()
    {
        listItemRoot.DestroyChildren();
        if (Model == null) return;
        foreach (var link in MemorialLinkPlaces.Of(Model)) iconOrigin.Object.Copy<MemorialLinkIcon>(listItemRoot).SetIcon(link);
    }
}
