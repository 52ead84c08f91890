using System.Numerics;
using Quorvin.Card;

namespace Quorvin.Scene.Stair;

/// The land under the map of the year: hills far away, and the road with its lanterns. The year is a ring, so that it has no end at
/// the map's ends.
public sealed class YearScenery : Component
{
    const float RoadLength = 720, Distance = 0.8f, Middle = 640;
    const int Around = 2;       // quarters beyond each end

    readonly List<(Image Image, string Path)> pictures = [];

    [Layout] readonly TimelineChart chart = null!;
    [Layout] readonly Rect hills = null!, roads = null!;
    [Layout] readonly SceneObject hill = null!, road = null!, lantern = null!, cat = null!;

    protected override void OnCreated() => Watch(() => CardPlace.Now, _ => pictures.ForEach(Show));

    /// <param name="isOpen">Whether the road to a chapter is open.</param>
    public void Build(YearLayout year, Func<uint, bool> isOpen)
    {
        hills.Object.DestroyChildren();
        roads.Object.DestroyChildren();
        pictures.Clear();
        int count = year.Quarters.Count;
        for (int i = -Around; count > 0 && i < count + Around; i++)
        {
            var quarter = year.Quarters[(i + count) % count];
            Add(hill, hills, i * RoadLength * Distance, $"{quarter.backgroundImagePath}-hills");
            var land = Add(road, roads, i * RoadLength, $"{quarter.backgroundImagePath}-road");
            foreach (var light in quarter.lanterns.Where(light => isOpen(light.toChapterId))) Put(lantern, land, light.position);
            if (quarter.naps.Count > 0) Put(cat, land, quarter.naps[0]);
        }
    }

    Rect Add(SceneObject template, Rect parent, float x, string path)
    {
        var part = template.Copy<Image>(parent.Object);
        part.Rect.Position += new Vector2(x, 0);
        pictures.Add((part, path));
        Show(pictures[^1]);
        return part.Rect;
    }

    static void Show((Image Image, string Path) picture) => picture.Image.Picture = BackgroundTransition.ByHour(picture.Path);

    // Places count from the top of the screen, where the road's picture doesn't begin.
    static void Put(SceneObject template, Rect land, Vector2 place) =>
        template.Copy(land.Object).Rect.Position = new(place.X, -place.Y - land.Position.Y);

    // What is far away moves less.
    protected override void OnLateFrame() => hills.Position = hills.Position with { X = Middle - Distance * chart.Offset };
}
