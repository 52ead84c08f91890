using Quorvin.Model.OrivelleStairs;

namespace Quorvin.Scene.Stair;

/// The part of the map with the chapters of one period.
public sealed class PeriodContent : Component
{
    readonly Dictionary<uint, ChapterSymbol> symbols = [];

    [Layout] readonly SceneObject chapterSymbol = null!;

    public IReadOnlyDictionary<uint, ChapterSymbol> Symbols => symbols;
    public PeriodLayout Layout { get; private set; } = new();

    /// Chapters that the server doesn't mention yet have no place.
    public void Set(PeriodLayout layout, IReadOnlyList<Chapter> chapters, Action<uint, ISymbol?> onSymbolClicked)
    {
        Layout = layout;
        Rect.Width = layout.laneLength;
        // Chapters in front are placed so that they cover as little as possible of their neighbors' text.
        foreach (var place in layout.symbolLayout.OrderBy(place => place.position.Y))
        {
            if (chapters.FirstOrDefault(chapter => chapter.chapterId == place.id) is not { } chapter) continue;
            if (Master.OrivelleStairsChapter.Get((int)place.id) is not { } master)
            {
                Log.Warning($"No table knows the chapter {place.id}");
                continue;
            }
            var symbol = symbols[place.id] = chapterSymbol.Copy<ChapterSymbol>(Object, $"P{layout.periodId}C{place.id}");
            symbol.Set(chapter, master, onSymbolClicked);
            symbol.Rect.Position = place.position with { Y = -place.position.Y };
        }
    }
}
