/*
 * Maps names to picture paths on construction and loads a picture only when it is asked for. The
 * files of the folder come first, each under its name without the ending; rows of names.csv are
 * added afterwards and win over equal names.
 */
using System.Collections;

namespace Quorvin.GUI;

/// A folder of pictures that are found by name. An optional "names.csv" defines more names for them.
public class NamedSpriteCollection : IEnumerable<Picture>
{
    static readonly string[] PictureEndings = [".svg", ".png", ".jpg"];

    readonly string path;
    readonly Dictionary<string, string> spriteMap;

    public NamedSpriteCollection(string path)
    {
        this.path = path;
        // A picture present as both .svg and .png gives the same path twice; without Distinct,
        // ToDictionary would throw on the repeated key.
        spriteMap = ContentFiles.List($"art/{path}").Where(file => PictureEndings.Contains(Path.GetExtension(file)))
            .Select(file => Path.ChangeExtension(file["art/".Length..], null)).Distinct().ToDictionary(sprite => Path.GetFileName(sprite));
        using var names = ContentFiles.Open($"art/{path}/names.csv");
        if (names == null) return;
        foreach (var row in Csv.Read(names).Rows) spriteMap[row.Fields[0]] = $"{path}/{row.Fields[1]}";
    }

    public bool IsEmpty => spriteMap.Count == 0;

    public Picture? GetSprite(string name)
    {
        if (spriteMap.TryGetValue(name, out var sprite)) return Picture.Find(sprite);
        Log.WarningOnce($"{path} has no picture '{name}'");
        return null;
    }

    /// <summary>
    /// Several names may lead to one path, which is still listed once.
    /// </summary>
    public IEnumerator<Picture> GetEnumerator() => spriteMap.Values.Distinct().Select(Picture.Parse).GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
