namespace Quorvin.Match.Game.Sequence;

using System.Collections;
using Quorvin.GUI;
using Quorvin.Match.Animation.NeoStage;
using Quorvin.Match.Data;
using Quorvin.Match.Game.Ui;

/// The end of the match, and the reason if it ended early. The text stays until the screen closes.
public sealed class Gameset : Component
{
    const string SongOfVictory = "bgm_068";

    [Layout] readonly SceneObject parent = null!;

    /// The last play has already announced the winner, so the result can follow at once.
    public bool IsTold { get; set; }

    /// <param name="last">The half in which the match ended.</param>
    public IEnumerator Play(Match.Data.Inning? last)
    {
        var game = Context.GameData!;
        if (IsTold && !(game.IsWin && game.TriumphKey != null)) yield break;
        Context.Displays.Strips?.Object.Active = false;
        Context.Displays.Announcer?.Object.Active = false;      // otherwise its edge would be visible below the text
        var call = game is { IsDraw: true, TriumphKey: not null } ? ShakeHands(game) : CallEnd(game, last);
        yield return new LayoutWait(() => call.Is("Over"), "The end of the match never ended");
    }

    /// For a draw that has to be played again.
    Animator ShakeHands(Match.Data.Game game)
    {
        var scene = Layouts.Get("Match/Handshake").Copy<Handshake>(parent);
        scene.Show(game);
        return scene.Get<Animator>()!;
    }

    Animator CallEnd(Match.Data.Game game, Match.Data.Inning? last)
    {
        string? triumph = game.IsWin ? game.TriumphKey : null;
        var call = Layouts.Get(triumph == null ? "Match/GameSet" : "Match/Triumph").Copy<Animator>(parent);
        string? reason = last?.IsCalledGame == true ? Localize.I.Format("MatchFieldCalledGame", last.number)
            : game.IsDraw ? Localize.I.Format("MatchFieldDraw", game.playerScore) : Feats.OfVictors("MatchFieldLost");
        var end = last?.atBats.LastOrDefault();
        bool isWalkOff = end?.IsWalkOff() == true;
        if (game.IsWin)
        {
            var words = call.Object.Find<Text>("words");
            words.Key = triumph ?? (isWalkOff ? "MatchCutinWalkOff" : "MatchFieldGameWon");
            if (triumph == null) words.Color = Theme.Color("ink.textAccentOnDark");       // the text for a triumph is already on gold
        }
        if (triumph != null) AudioManager.I.PlayBgm(SongOfVictory);
        if (end != null && game.IsWin)
        {
            StageDirector.Gather(end, call.Object);
            if (triumph == null) Context.Displays.Figures?.HideAll(); // otherwise the figures would be visible above the winners
        }
        call.Object.Find("confetti")!.Active = game.IsWin;
        call.Object.Find("reason")!.Active = reason != null;
        call.Object.Find<Text>("reasonWords").Value = reason ?? "";
        return call;
    }
}
