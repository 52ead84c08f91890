namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;

/// The end of the match, and why it came early. Its words stay until the screen goes.
public sealed class Gameset : Component
{
    [Layout] readonly SceneObject parent = null!;

    /// <param name="last">The half in which it ended.</param>
    public IEnumerator Play(Match.Data.Inning? last)
    {
        var call = Layouts.Get("Match/GameSet").Copy<Animator>(parent);
        var game = Context.GameData!;
        string? reason = last?.IsCalledGame == true ? Localize.I.Format("MatchFieldCalledGame", last.number)
            : !game.IsWin && !game.IsLose ? Localize.I.Format("MatchFieldDraw", game.playerScore) : null;
        if (last?.atBats.LastOrDefault() is { } end && end.IsWalkOff())
        {
            call.Object.Find<Text>("words").Key = "MatchCutinWalkOff";
            StageDirector.Gather(end, call.Object);
            Context.Displays.Figures?.HideNine(); // or the winners would stand on their heads
        }
        else if (game.IsWin) call.Object.Find<Text>("words").Key = game.Mode.VictoryKey(game.resultArg);
        call.Object.Find("confetti")!.Active = game.IsWin;
        call.Object.Find("reason")!.Active = reason != null;
        call.Object.Find<Text>("reasonWords").Value = reason ?? "";
        yield return new LayoutWait(() => call.Is("Over"), "The end of the match never ended");
    }
}
