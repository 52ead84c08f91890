using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// What a best performer has done: on the mound, if she pitched, else with her bat.
public sealed class CharacterPerformance : Component
{
    [Layout] readonly SceneObject one = null!, two = null!, three = null!;

    public void SetData(Record record)
    {
        Object.Active = true;
        if (record.Outs > 0)
        {
            Show(one, "MatchResultInnings", record.InningsOnMound);
            Show(two, "MatchResultStrikeouts", $"{record.Strikeouts}");
            // Whoever gave up many was chosen for her bat.
            if (record is { RulesFromMound: false, Rbi: > 0 }) Show(three, "MatchResultRbi", $"{record.Rbi}");
            else Show(three, "MatchResultRunsAllowed", $"{record.RunsAllowed}");
        }
        else
        {
            Show(one, "MatchResultHits", $"{record.Hits}");
            Show(two, "MatchResultRbi", $"{record.Rbi}");
            Show(three, "MatchResultHomeRuns", $"{record.HomeRun}");
        }
    }

    static void Show(SceneObject figure, string label, string value)
    {
        figure.Find("label")!.Get<Text>()!.Key = label;
        figure.Find("value")!.Get<Text>()!.Value = value;
    }
}
