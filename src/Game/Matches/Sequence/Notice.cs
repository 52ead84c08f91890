namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.Match.Game.Ui;

/// A plate over the field that the match waits for.
static class Notice
{
    public static IEnumerator Play(string words)
    {
        var plate = Layouts.Get("Match/Notice").Copy<Animator>(Context.Sequence!.CutInParent);
        plate.Speed = Speed.ScenePace;
        plate.Object.Find<Text>("words").Value = words;
        yield return new LayoutWait(() => plate.Is("Over"), $"The plate \"{words}\" never went");
        plate.Object.Destroy();
    }
}
