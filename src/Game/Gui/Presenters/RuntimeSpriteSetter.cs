/*
 * Sets the picture of its image once, on creation, by looking up spriteName in the collection at
 * namedSpriteCollectionPath. Loaded collections are kept in a dictionary for each world, shared by
 * all setters, so a path is loaded once and later lookups get the same instance.
 */
namespace Quorvin.GUI;

/// Fills the image beside it from a collection, by name.
public sealed class RuntimeSpriteSetter : Component
{
    // Only what was found: a download may bring the rest.
    static readonly PerWorld<Dictionary<string, NamedSpriteCollection>> SpriteCollectionDictionary = new(() => []);

    [Layout] string namedSpriteCollectionPath = "", spriteName = "";
    [Layout] readonly bool rayCastTarget = true;

    Image? Image => field ??= Get<Image>();

    public NamedSpriteCollection? SpriteCollection => GetSpriteCollection(namedSpriteCollectionPath);

    public static NamedSpriteCollection? GetSpriteCollection(string path)
    {
        if (SpriteCollectionDictionary.Value.TryGetValue(path, out var known)) return known;
        if (ResourceManager.I.LoadObject<NamedSpriteCollection>(path) is not { } found) return null;
        return SpriteCollectionDictionary.Value[path] = found;
    }

    protected override void OnCreated() => SetSprite();

    void SetSprite()
    {
        if (Image == null) return;
        Image.Target = rayCastTarget;
        // An empty collection path leaves the image's picture as it is, while an empty spriteName
        // clears it. A collection or name that isn't found clears it too.
        if (namedSpriteCollectionPath != "") Image.Picture = spriteName == "" ? null : SpriteCollection?.GetSprite(spriteName);
    }
}
