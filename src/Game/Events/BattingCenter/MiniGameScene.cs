namespace Quorvin.Scene;

/// A mini game to which a girl in town invites the player.
[TipsTag("common")]
[SceneManifest("MiniGame", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MiniGameScene : SceneBase<MiniGameScene, MiniGameScene.Argument>
{
    public sealed class Argument
    {
        public int GameId;
        public int CharacterProfileId; // the girl who plays
        public Action<int>? AfterGameCallBack; // receives the score
    }

    const string ViewBasePathFormat = "Map/MiniGame/MiniGame_{0}";

    [Layout] readonly SceneObject gameViewBase = null!;

    Argument game = new();
    MiniGameViewBase? view;

    // At 30 frames per second the ball is too hard to hit.
    protected override void OnCreated() => World.FrameRate = SettingManager.DefaultTargetFrameRate;
    protected override void OnDestroyed() => World.FrameRate = SettingManager.TargetFrameRate;

    protected override void SceneStart(Argument? argument)
    {
        game = argument ?? game;
        string path = string.Format(ViewBasePathFormat, game.GameId);
        view = Layouts.Find(path)?.Copy(gameViewBase).Get<MiniGameViewBase>();
        if (view == null)
        {
            // The errand continues without the game.
            Log.Error($"[MiniGameScene] there is no game at '{path}'");
            AfterGame(0);
            return;
        }
        view.AfterGame = AfterGame;
        view.StartGame(game.CharacterProfileId);
    }

    void AfterGame(int? score)
    {
        if (score != null) game.AfterGameCallBack?.Invoke(score.Value);
        SceneManager.I.ChangePrevious();
    }

    public override void SceneBackKeyDelegate() => view?.Leave();
}
