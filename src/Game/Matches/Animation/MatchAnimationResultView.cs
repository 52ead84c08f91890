using Quorvin.Match;

namespace Quorvin.Scene;

/// The final score. Meanwhile the server hears of it; when it has answered, a tap leads on.
public sealed class MatchAnimationResultView : Component
{
    [Layout] readonly float waitTimeToActivateTouchArea;
    [Layout] readonly Text playerWinScore = null!, rivalWinScore = null!, playerLoseScore = null!, rivalLoseScore = null!, playerSchoolName = null!, rivalSchoolName = null!;
    [Layout] readonly MatchResult.WinOrLoseComponent caption = null!;
    [Layout] readonly MatchResultCharacters characters = null!;
    [Layout] readonly MatchCommonBg backgroundImage = null!;
    [Layout] readonly SceneObject lights = null!;
    [Layout] readonly Button touchArea = null!;

    MatchResultScene.Argument? result;
    bool answered, seen;

    /// What a captain may say of a victory.
    static readonly string[] WinVoices = ["voice_015", "voice_016"];

    static Match.Data.Game Game => Context.GameData!;

    protected override void OnCreated()
    {
        touchArea.Object.Active = false;
        touchArea.OnOneClick(GoOn);
    }

    /// It comes right after the last play, so its pictures have to be there.
    public void Prepare()
    {
        backgroundImage.SetBg(Game.weather, Game.stadiumId);
        HeadStart.DrawPictures(Object, inactive: true);
    }

    public void Enter(MatchResultScene.Argument result)
    {
        this.result = result;
        Object.Active = true;
        Show();
        GameSet.Settle(Game, () => answered = true);
        After(waitTimeToActivateTouchArea, () => seen = true);
        Watch(() => answered && seen, ready =>
        {
            touchArea.Object.Active = ready;
            if (ready && MatchPreference.IsAutomaticLapsPlayingMatch) GoOn();
        });
    }

    void GoOn() => MatchResultScene.ChangeScene(result);

    void Show()
    {
        AudioManager.I.StopBgm();
        var game = Game;
        (playerWinScore.Value, playerLoseScore.Value) = (game.IsWin ? $"{game.playerScore}" : "", game.IsWin ? "" : $"{game.playerScore}");
        (rivalWinScore.Value, rivalLoseScore.Value) = (game.IsLose ? $"{game.rivalScore}" : "", game.IsLose ? "" : $"{game.rivalScore}");
        (playerSchoolName.Value, rivalSchoolName.Value) = (game.playerTeam.SchoolName, game.rivalTeam.SchoolName);
        if (game.IsWin) caption.ShowWin();
        else if (game.IsLose) caption.ShowLose();
        else caption.ShowDraw();
        lights.Active = game.IsWin;
        characters.Show(game);
        if (game is { IsWin: true, playerTeam: var team } && team.GetMember(team.captainId)?.character is { } captain)
            AudioManager.I.PlayVoiceCard(captain.soundId, WinVoices[World.Random.Next(WinVoices.Length)], withDucking: false);
        backgroundImage.SetBg(game.weather, game.stadiumId);
    }
}
