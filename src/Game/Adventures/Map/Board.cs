using System.Numerics;

namespace Quorvin.Scene.OrivelleAdventure.Map;

/// Lays squares out in columns and rows, and draws the roads between them. The objects are reused for the next map.
public sealed class Board : Component
{
    const float ColumnGap = 245, RowGap = 95;
    const int Steepest = 2;
    public const int MiddleRow = 3;

    readonly List<Square> squares = [];
    readonly List<Image> roads = [];

    [Layout] readonly SceneObject squareRoot = null!, roadRoot = null!, squareTemplate = null!, roadTemplate = null!;

    /// The center of column 0 and the middle row.
    [Layout] readonly Vector2 start;

    public IReadOnlyList<Square> Squares => squares.FindAll(square => square.Object.Active);

    public void Clear()
    {
        squares.ForEach(square => square.Object.Active = false);
        roads.ForEach(road => road.Object.Active = false);
    }

    public Square Add(PlayerAdventureSquare? place, Model.Master.AdventureChartNode? node = null)
    {
        var square = Free(squares, squareTemplate, squareRoot);
        square.Init(place, node);
        square.Rect.Position = PlaceOf(square.Column, square.Row);
        return square;
    }

    Vector2 PlaceOf(float column, float row) => start + new Vector2(column * ColumnGap, (row - MiddleRow) * RowGap);

    /// <param name="picture">The prefix of the picture's name, for a pencil line or a printed one.</param>
    public void Connect(Square from, Square to, string picture)
    {
        int rise = to.Row - from.Row;
        if (Math.Abs(rise) > Steepest)
        {
            Log.Error($"There is no road that rises by {rise}, from square {from.Id}");
            return;
        }
        var road = Free(roads, roadTemplate, roadRoot);
        road.Picture = Picture.Find($"ui/journey/road-{picture}-{(rise == 0 ? "level" : $"{(rise > 0 ? "up" : "down")}-{Math.Abs(rise)}")}");
        if (road.Picture is { } drawn) road.Rect.Size = drawn.Size;
        road.Rect.Position = PlaceOf(from.Column + 0.5f, from.Row + rise / 2f);
    }

    static T Free<T>(List<T> kept, SceneObject template, SceneObject root) where T : Component
    {
        var free = kept.Find(one => !one.Object.Active);
        if (free == null) kept.Add(free = template.Copy<T>(root));
        free.Object.Active = true;
        return free;
    }
}
