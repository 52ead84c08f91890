using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// What a best performer has done: on the mound, if she pitched, else with her bat. Only what there is to praise.
public sealed class CharacterPerformance : Component
{
    [Layout] readonly SceneObject one = null!, two = null!, three = null!;

    public void SetData(Record record)
    {
        Object.Active = true;
        (string Label, string Value)[] figures = record.Outs == 0
            ? [("MatchResultHits", $"{record.Hits}"), ("MatchResultRbi", $"{record.Rbi}"), ("MatchResultHomeRuns", $"{record.HomeRun}")]
            : [("MatchResultInnings", record.InningsInWords), ("MatchResultStrikeouts", $"{record.Strikeouts}"),
                record.ShinesOnMound ? ("MatchResultRunsAllowed", $"{record.RunsAllowed}") : ("MatchResultRbi", $"{record.Rbi}")];
        figures = Array.FindAll(figures, figure => figure.Value != "0" || figure.Label == "MatchResultRunsAllowed");
        foreach (var (i, place) in new[] { one, two, three }.Index())
        {
            place.Active = i < figures.Length;
            if (place.Active) Show(place, figures[i].Label, figures[i].Value);
        }
    }

    static void Show(SceneObject figure, string label, string value)
    {
        figure.Find("label")!.Get<Text>()!.Key = label;
        figure.Find("value")!.Get<Text>()!.Value = value;
    }
}
