namespace Quorvin.Manager;

/// The small pictures that many screens share, by their names.
public sealed class IconAtlasManager : PersistentSingleton<IconAtlasManager>
{
    const string ItemAtlasPath = "Item/ItemIconCollection";

    NamedSpriteCollection? itemAtlas;

    public NamedSpriteCollection? ItemAtlas => itemAtlas ??= ResourceManager.I.LoadObject<NamedSpriteCollection>(ItemAtlasPath);

    public Picture? GetItemIcon(string name) => ItemAtlas?.GetSprite(name);
}
