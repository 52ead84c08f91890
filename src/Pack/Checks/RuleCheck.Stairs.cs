/*
 * Plays through the unlocks of the stairs without a player, then reports the chapters, stages and
 * stories that stay shut. It starts with nothing open and repeats passes over the remaining
 * unlocks, since one may depend on another further down. Afterwards it compares the recommended
 * rank of each stage with the strength of the school that waits there.
 */
using Quorvin.LocalServer;
using Quorvin.Model.Master;

namespace Quorvin.Pack;

sealed partial class RuleCheck
{
    // Opens everything that can be opened until nothing changes.
    void CheckStairs(GameContent content, Faults faults)
    {
        // The kind is part of the key because a stage and a story may have the same id.
        var chapters = content.Table<OrivelleStairsGameStage>().Select(stage => (Key: ("stage", stage.id), stage.chapterId))
            .Concat(content.Table<OrivelleStairsStoryStage>().Select(stage => (Key: ("story", stage.id), stage.chapterId)))
            .ToDictionary(stage => stage.Key, stage => stage.chapterId);
        var open = new HashSet<(string Kind, int Id)>();
        var closed = content.Table<Unlock>().ToList();
        // The predicate also opens what it accepts, so later rows of the same pass already see it.
        // If stage 2 needs stage 1 but is listed before it, it opens in the second pass. A pass
        // that removes nothing ends the loop.
        while (closed.RemoveAll(unlock => CanOpen(unlock) && open.Add((unlock.kind, unlock.id))) > 0) { }

        foreach (var chapter in content.Table<OrivelleStairsChapter>()) Need<OrivelleStairsChapter>("chapter", chapter.id);
        foreach (var stage in content.Table<OrivelleStairsGameStage>()) Need<OrivelleStairsGameStage>("stage", stage.id);
        foreach (var story in content.Table<OrivelleStairsStoryStage>()) Need<OrivelleStairsStoryStage>("story", story.id);

        foreach (var row in content.Table<OrivelleStairsGameStageTeamGradeScoreRecommendation>())
        {
            int rival = Fixtures.SchoolOf(content, content.Table<OrivelleStairsGameStage>().Get(row.gameStageId)!).strength;
            // Last goes by the order of the table, so ranks have to ascend. With minimums 0, 100
            // and 200, a recommended 150 gives the rank of 100.
            if (content.Table<TeamGradeScore>().Last(rank => rank.minimumGradeScore <= RivalStrength.Recommended(rival)).id != row.teamGradeScoreId)
                Fault<OrivelleStairsGameStageTeamGradeScoreRecommendation>(row.id,
                    "that isn't the rank that beats who waits there: run tools/strength.py", faults);
        }

        // An afterStage of 0 means no earlier stage is needed. Stages and stories also wait for
        // their chapter, and an id without a row never opens.
        bool CanOpen(Unlock unlock) => (unlock.afterStage == 0 || open.Contains(("stage", unlock.afterStage)))
            && (unlock.kind == "chapter" || chapters.TryGetValue((unlock.kind, unlock.id), out int chapter) && open.Contains(("chapter", chapter)));

        void Need<T>(string kind, int id) where T : MasterRecord
        {
            if (!open.Contains((kind, id))) Fault<T>(id, $"server/unlocks.csv never opens {kind} {id}", faults);
        }
    }
}
