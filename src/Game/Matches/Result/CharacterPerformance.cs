/*
 * Fills up to three slots with a player's figures from one match record. SetData chooses pitching
 * or batting figures by whether the record has outs, and drops the zeros that say nothing. Show
 * then writes each remaining figure into its slot, and slots left over are hidden.
 */
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The results of one of the best players: as a pitcher if she pitched, otherwise as a batter. Only good results are listed.
public sealed class CharacterPerformance : Component
{
    [Layout] readonly SceneObject one = null!, two = null!, three = null!;

    public void SetData(Record record)
    {
        Object.Active = true;
        var homeRuns = ("MatchResultHomeRuns", $"{record.HomeRun}");
        (string Label, string Value)[] figures = record.Outs == 0
            ? [("MatchResultHits", $"{record.Hits}"), ("MatchResultRbi", $"{record.Rbi}"), homeRuns]
            : [("MatchResultInnings", $"{record.FullPitchedInningCount}"),
                record.HomeRun > 0 ? homeRuns : ("MatchResultStrikeouts", $"{record.Strikeouts}"),
                record.ShinesOnMound ? ("MatchResultRunsAllowed", $"{record.RunsAllowed}") : ("MatchResultRbi", $"{record.Rbi}")];
        // No runs allowed is a good result, and 0 whole innings may still have thirds beside them,
        // so both stay.
        figures = Array.FindAll(figures, figure => figure.Value != "0" || figure.Label is "MatchResultRunsAllowed" or "MatchResultInnings");
        // 7 outs give "1/3" and 6 give nothing, in which case Trim removes a space left at the
        // label's edge.
        string thirds = record.Outs % 3 == 0 ? "" : $"{record.Outs % 3}/3";      // in small digits beside the whole innings
        foreach (var (i, place) in new[] { one, two, three }.Index())
        {
            place.Active = i < figures.Length;
            if (place.Active) Show(place, Localize.I.Format(figures[i].Label, thirds).Trim(), figures[i].Value);
        }
    }

    static void Show(SceneObject figure, string label, string value)
    {
        figure.Find("label")!.Get<Text>()!.Value = label;
        figure.Find("value")!.Get<Text>()!.Value = value;
    }
}
