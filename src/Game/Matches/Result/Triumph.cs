using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.Model.Enum;
using Record = Quorvin.Match.Data.RecordCalculator.Record;

namespace Quorvin.Scene.MatchResult;

/// The pose of the best player after a win. It depends on her results and her temper, and wasn't used in that match.
static class Triumph
{
    static readonly string[] Slugger = ["challenge", "fist-up", "muscle"], CalmPitcher = ["fingertips", "brim"],
        LivelyPitcher = ["show-ball", "to-sky", "glove-wave"];

    // In these poses both hands are visible above the text.
    static readonly Dictionary<Element, string[]> Ways = new()
    {
        [Element.Flower] = ["leap", "roar", "cap-wave"],
        [Element.Butterfly] = ["wave", "to-heart", "giggle"],
        [Element.Wind] = ["cap", "to-sky", "peace"],
        [Element.Moon] = ["shoulder", "brim", "to-sky"],
    };

    public static Shot Of(Shot shot, ICharacter girl, Record record)
    {
        var temper = girl.SkinCharacter?.Element ?? Element.None;
        string[] ways = record.Outs > 0 ? temper is Element.Butterfly or Element.Moon ? CalmPitcher : LivelyPitcher
            : record.HomeRun > 0 ? Slugger
            : Ways.GetValueOrDefault(temper, Ways[Element.Flower]);
        string pose = Feelings.PoseOf(girl, ways);
        Feelings.See(pose);
        shot = shot with { Pose = pose, Expression = temper == Element.Moon ? "grin" : "laugh" };
        return pose is "wave" or "shoulder" ? shot : shot with { View = View.CloseUp, Crop = "wide", Wear = pose == "brim" ? "cap" : null };
    }
}
