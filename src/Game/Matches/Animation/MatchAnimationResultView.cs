using Quorvin.Match;

namespace Quorvin.Scene;

/// The final score, for a moment or until a tap leads on.
public sealed class MatchAnimationResultView : Component
{
    const float ReadingTime = 1.5f;

    [Layout] readonly float waitTimeToActivateTouchArea;
    [Layout] readonly Text playerWinScore = null!, rivalWinScore = null!, playerLoseScore = null!, rivalLoseScore = null!,
        playerSchoolName = null!, rivalSchoolName = null!;
    [Layout] readonly MatchResult.WinOrLoseComponent caption = null!;
    [Layout] readonly MatchResultCharacters characters = null!;
    [Layout] readonly MatchCommonBg backgroundImage = null!;
    [Layout] readonly SceneObject lights = null!;
    [Layout] readonly Button touchArea = null!;

    Action? goOn;

    /// What a captain may say of a victory.
    static readonly string[] WinVoices = ["voice_015", "voice_016"];

    static Match.Data.Game Game => Context.GameData!;

    protected override void OnCreated()
    {
        touchArea.Object.Active = false;
        touchArea.OnOneClick(GoOn);
    }

    void GoOn()
    {
        var next = goOn;
        goOn = null;        // once, by the tap or by itself
        next?.Invoke();
    }

    /// It comes right after the last play, so its pictures have to be there.
    public void Prepare()
    {
        backgroundImage.SetBg(Game.weather, Game.stadiumId);
        HeadStart.DrawPictures(Object, inactive: true);
    }

    /// Meanwhile the server hears of it, and nobody goes on before it has answered.
    public void Enter(MatchResultScene.Argument result)
    {
        bool answered = false;
        Enter(() => answered, () => MatchResultScene.ChangeScene(result));
        GameSet.Settle(Game, () => answered = true);
    }

    public void Enter(Func<bool> isSettled, Action then)
    {
        goOn = then;
        Object.Active = true;
        Show();
        bool seen = false;
        After(waitTimeToActivateTouchArea, () => seen = true);
        Watch(() => seen && isSettled(), ready =>
        {
            touchArea.Object.Active = ready;
            if (ready) After(MatchPreference.IsAutomaticLapsPlayingMatch ? 0 : ReadingTime, GoOn);
        });
    }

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
