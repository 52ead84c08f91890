/*
 * Takes the player from the confirmed start into a running match. The mode confirms first, then
 * MatchStart(arg) picks the source of the opening data: the lesson, the stored answer of an
 * interrupted match, or a new request to the server. All three end in the longer MatchStart, which
 * creates the game and begins it. If the opponent is known only from the server's answer, Meet
 * completes the teams and the result in between.
 */
using Quorvin.Scene.MatchConfirmation;
using R3;

namespace Quorvin.Scene;

// From pressing the button to the first pitch.
public sealed partial class MatchConfirmationScene
{
    const string CaptainVoice = "voice_013";

    bool hasJustMet;

    /// <summary>
    /// A resumed match and the tutorial call MatchStart directly and skip this confirmation.
    /// </summary>
    void ConfirmStart()
    {
        if (argument is { } match) match.Mode.Confirm(match, () => MatchStart(match));
    }

    void MatchStart(Argument arg)
    {
        if (Player.Team.Data?.order is { } order && order.Characters.Find(cell => cell.id == order.CaptainId)?.Character?.CharacterMaster is { } captain)
            AudioManager.I.PlayVoiceCard(captain.soundId, CaptainVoice);
        var result = new MatchResultScene.Argument();
        // Kept from before the request, because arg.opponent must be filled in by the time Meet
        // runs.
        bool opponentKnown = arg.opponent != null;
        // Must be read before the match is paid for.
        if (opponentKnown) ResultSetPrevious(arg, matchConfirmationMyTeam.Team!.batFirst, result);
        if (!TutorialData.GetTutorialFinished())
        {
            if (MatchEntry.HasScripts()) StartLesson(arg, result);
            return;
        }
        // With a stored answer the server isn't asked again. Without one, the match goes on to the
        // request below, marked as resumed.
        if (arg.RestoreGame && opponentKnown && MatchRestoreManager.LoadPlayBallResponseData() is { } stored)
        {
            MatchStart(arg, result, stored);
            return;
        }
        if (MyOrder.GetCannotCoexistCharacters(Player.Team.Data?.order?.Characters ?? []).Count > 0)
        {
            OkCancelDialog.ShowSimpleDialog(Localize.I.Get("UrConstraintInOrderTitle"), Localize.I.Get("CompetitionOrderLegalCheck"), oneButton: true)
                .Subscribe(_ => SceneUtility.ChangeSceneByPath("order"));
            return;
        }
        if (!MatchEntry.HasScripts()) return;
        var task = arg.Mode.PlayBall(arg);
        MatchEntry.Ask(task, number => MatchRestoreManager.StoreConfirmationArgument(arg, number), resumes: arg.RestoreGame, then: () =>
        {
            arg.Mode.Begin(arg, task);
            if (!opponentKnown) Meet(arg, result);
            MatchStart(arg, result, task.ResponseText);
        });
    }

    void Meet(Argument arg, MatchResultScene.Argument result)
    {
        hasJustMet = true;
        matchConfirmationOpponentTeam.InitMember(arg.opponent!);
        // The sides must bat in opposite order, and the next line passes this value on to the
        // result.
        matchConfirmationMyTeam.Team!.batFirst = !arg.opponent!.batFirst;
        ResultSetPrevious(arg, matchConfirmationMyTeam.Team.batFirst, result);
        MatchRestoreManager.UpdateConfirmationArgument(arg);
    }

    void MatchStart(Argument arg, MatchResultScene.Argument result, string? response)
    {
        Played.Value = arg;
        (result.RestoreGame, arg.RestoreGame) = (arg.RestoreGame, false);
        var match = MatchEntry.CreateGame(arg, matchConfirmationMyTeam.Team!, result);
        match.isRivalNew = hasJustMet;
        match.stopSetting = settingMenu.StopSetting;
        MatchEntry.Begin(this, match, response);
    }
}
