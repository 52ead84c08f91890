using System.Collections;

namespace Quorvin.GUI;

/// A folder of pictures that are asked for by their names.
public class NamedSpriteCollection(string path) : IEnumerable<Picture>
{
    readonly Dictionary<string, string> spriteMap = ContentFiles.List($"art/{path}")
        .Select(file => Path.ChangeExtension(file["art/".Length..], null)).Distinct().ToDictionary(sprite => Path.GetFileName(sprite));

    public bool IsEmpty => spriteMap.Count == 0;

    public Picture? GetSprite(string name)
    {
        if (spriteMap.TryGetValue(name, out var sprite)) return Picture.Find(sprite);
        Log.ErrorOnce($"[{path}] スプライトが見つかりません name:{name}");
        return null;
    }

    public IEnumerator<Picture> GetEnumerator() => spriteMap.Values.Select(Picture.Parse).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
