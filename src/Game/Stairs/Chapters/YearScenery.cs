using System.Numerics;
using Quorvin.Card;

namespace Quorvin.Scene.Stair;

/// The landscape of the map: distant hills, and the road with its lanterns. The year is repeated at both ends, so that the map has no visible end.
public sealed class YearScenery : Component
{
    const float RoadLength = 720, Distance = 0.8f, Middle = 640;
    const int Around = 2;       // quarters that are repeated at each end

    readonly List<(Image Image, string Path)> pictures = [];

    [Layout] readonly TimelineChart chart = null!;
    [Layout] readonly Rect hills = null!, roads = null!;

    /// Animals and other decoration in front of the road and the captain.
    [Layout] readonly Rect life = null!;
    [Layout] readonly SceneObject hill = null!, road = null!, lantern = null!, cat = null!;

    protected override void OnCreated()
    {
        hills.Scrolls = true;
        Watch(() => CardPlace.Now, _ => pictures.ForEach(Show));
    }

    /// <param name="isOpen">Whether the road to a chapter is open.</param>
    public void Build(YearLayout year, Func<uint, bool> isOpen)
    {
        hills.Object.DestroyChildren();
        roads.Object.DestroyChildren();
        life.Object.DestroyChildren();
        pictures.Clear();
        int count = year.Quarters.Count;
        for (int i = -Around; count > 0 && i < count + Around; i++)
        {
            var quarter = year.Quarters[(i + count) % count];
            Add(hill, hills, i * RoadLength * Distance, $"{quarter.backgroundImagePath}-hills");
            Add(road, roads, i * RoadLength, $"{quarter.backgroundImagePath}-road");
            foreach (var light in quarter.lanterns.Where(light => isOpen(light.toChapterId))) Put(lantern, roads, i, light.position);
            // The cat lies on a different stone every day.
            if (quarter.naps.Count > 0) Put(cat, life, i, quarter.naps[TimeManager.Now.Day % quarter.naps.Count]);
        }
    }

    void Add(SceneObject template, Rect parent, float x, string path)
    {
        var part = template.Copy<Image>(parent.Object);
        part.Rect.Position += new Vector2(x, 0);
        pictures.Add((part, path));
        Show(pictures[^1]);
    }

    // Draws the pictures in advance, so that the map doesn't stutter when they become visible.
    void Show((Image Image, string Path) picture)
    {
        picture.Image.Picture = BackgroundTransition.ByHour(picture.Path);
        picture.Image.Picture?.Prepare(picture.Image.Rect.Size * World.PixelScale);
    }

    static void Put(SceneObject template, Rect parent, int quarter, Vector2 place) =>
        template.Copy(parent.Object).Rect.Position = new(quarter * RoadLength + place.X, -place.Y);

    // Distant objects move less.
    protected override void OnLateFrame() => hills.Position = hills.Position with { X = Middle - Distance * chart.Offset };
}
