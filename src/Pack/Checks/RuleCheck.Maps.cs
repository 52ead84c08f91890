/*
 * Reads the layouts of periods, quarters and chapters and compares their symbols with the master
 * tables. The check runs in both directions: ids named in a layout must lead somewhere, and
 * chapters and stages in the tables must have a symbol. Read turns a broken file into a fault and
 * leaves it out, and CheckRoads tests the geometry that periods and chapters share.
 */
using Quorvin.LocalServer;
using Quorvin.Model.Master;
using Quorvin.Scene.Stair;

namespace Quorvin.Pack;

/// Checks that every chapter has its place on the map of the year, and every stage on that of its chapter.
sealed partial class RuleCheck
{
    const string Maps = "data/OrivelleStair/Layout", Quarters = $"{Maps}/Quarter", Periods = $"{Maps}/Period", Chapters = $"{Maps}/Chapter";

    void CheckMaps(GameContent content, Faults faults)
    {
        var periods = Read<PeriodLayout>(Periods, faults);
        // Collected from all periods before the loop, because the next chapter of a period may be
        // placed in another one.
        var placed = periods.Values.SelectMany(period => period.symbolLayout).Select(symbol => symbol.id).ToHashSet();
        var listed = Read<QuarterLayout>(Quarters, faults).Values.SelectMany(quarter => quarter.periodIds).ToHashSet();
        foreach (var (file, period) in periods)
        {
            if (!listed.Contains(period.periodId)) faults.Add(file, 1, $"no quarter has the period {period.periodId}");
            CheckRoads(file, period.symbolLayout, period.connectorLayout, period.laneLength, faults);
            // A next chapter of 0 means that there is none.
            if (period.nextChapterId != 0 && !placed.Contains(period.nextChapterId))
                faults.Add(file, 1, $"the next chapter {period.nextChapterId} has no place");
        }
        foreach (var chapter in content.Table<OrivelleStairsChapter>())
            if (!placed.Contains((uint)chapter.id)) Fault<OrivelleStairsChapter>(chapter.id, $"{Periods} has no place for it", faults);

        var maps = Read<ChapterLayout>(Chapters, faults);
        // Holds the symbols of all chapter maps, of games and stories alike, so both loops at the
        // end can search it.
        var stages = maps.Values.SelectMany(map => map.symbolLayout).Select(symbol => symbol.id).ToHashSet();
        foreach (var (file, map) in maps)
        {
            CheckRoads(file, map.symbolLayout, map.connectorLayout, map.laneLength, faults);
            // Compared with the symbols of the same map only; a symbol for the stage on another
            // map doesn't count.
            foreach (uint stage in map.stages.Except(map.symbolLayout.Select(symbol => symbol.id))) faults.Add(file, 1, $"stage {stage} has no place");
            if (map.backgroundImagePath != "" && Picture.Find(map.backgroundImagePath) == null)
                faults.Add(file, 1, $"there is no picture '{map.backgroundImagePath}'");
            foreach (string kind in map.air.Where(kind => !sources.Has($"particles/{kind}.txt"))) faults.Add(file, 1, $"there are no particles '{kind}'");
            // A setting is compared only if it shows the icon and its stage exists. If the shown
            // card is missing, its profile is null, which differs from any captain and so gives a
            // fault.
            foreach (var custom in map.customStageSettings.Where(custom => custom.showEnemyIcon))
                if (content.Table<OrivelleStairsGameStage>().Get((int)custom.stageId) is { } stage
                    && Fixtures.SchoolOf(content, stage).captain != content.Table<Model.Master.Character>().Get(custom.enemySdCharacterId)?.characterProfileId)
                    faults.Add(file, 1, $"{stage.id} shows somebody else than the captain who waits there");
        }
        foreach (var stage in content.Table<OrivelleStairsGameStage>())
            if (!stages.Contains((uint)stage.id)) Fault<OrivelleStairsGameStage>(stage.id, $"{Chapters} has no place for it", faults);
        foreach (var story in content.Table<OrivelleStairsStoryStage>())
            if (!stages.Contains((uint)story.id)) Fault<OrivelleStairsStoryStage>(story.id, $"{Chapters} has no place for it", faults);
    }

    Dictionary<string, T> Read<T>(string folder, Faults faults) where T : class
    {
        var found = new Dictionary<string, T>();
        foreach (string file in sources.Below(folder, ".json"))
            try { found[file] = GameJson.Read<T>(sources.Text(file))!; }
            catch (System.Text.Json.JsonException e) { faults.Add(file, (int)(e.LineNumber ?? 0) + 1, e.Message); }
        return found;
    }

    /// <summary>
    /// Both ends of the lane, 0 and its length, are allowed. A road needs both of its symbols in
    /// this same layout.
    /// </summary>
    static void CheckRoads(string file, List<PeriodLayout.SymbolLayout> symbols, List<PeriodLayout.ConnectorLayout> roads, float length, Faults faults)
    {
        foreach (var symbol in symbols.Where(symbol => symbol.position.X < 0 || symbol.position.X > length))
            faults.Add(file, 1, $"{symbol.id} stands beside the lane");
        foreach (var road in roads.Where(road => !symbols.Exists(symbol => symbol.id == road.fromSymbolId)
            || !symbols.Exists(symbol => symbol.id == road.toSymbolId)))
            faults.Add(file, 1, $"the road from {road.fromSymbolId} to {road.toSymbolId} ends nowhere");
    }
}
