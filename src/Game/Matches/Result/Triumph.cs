using Quorvin.Characters;
using Quorvin.Model.Enum;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// How the best player of a won match is glad: by what she did in it, and by her temper.
static class Triumph
{
    // Above the words about her all hands can be seen. Each temper has two ways, so that neighbours differ.
    static readonly Dictionary<Element, string[]> Ways = new()
    {
        [Element.Flower] = ["leap", "roar"],
        [Element.Butterfly] = ["wave", "to-heart"],
        [Element.Wind] = ["cap", "to-sky"],
        [Element.Moon] = ["shoulder", "brim"],
    };

    public static Shot Of(Shot shot, Model.Master.Character card, Record record)
    {
        bool isCalm = card.Element is Element.Butterfly or Element.Moon;
        string[] ways = Ways.GetValueOrDefault(card.Element, Ways[Element.Flower]);
        string pose = record.Outs > 0 ? isCalm ? "fingertips" : "show-ball"
            : record.HomeRun > 0 ? "challenge"
            : ways[card.characterProfileId % ways.Length];
        shot = shot with { Pose = pose, Expression = card.Element == Element.Moon ? "grin" : "laugh" };
        return pose is "wave" or "shoulder" ? shot : shot with { View = View.CloseUp, Crop = "wide", Wear = pose == "brim" ? "cap" : null };
    }
}
