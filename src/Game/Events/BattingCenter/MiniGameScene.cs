namespace Quorvin.Scene;

/// A game that somebody in town invites to.
[TipsTag("common")]
[SceneManifest("MiniGame", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed class MiniGameScene : SceneBase<MiniGameScene, MiniGameScene.Argument>
{
    public sealed class Argument
    {
        public int GameId;
        public int CharacterProfileId; // who plays
        public Action<int>? AfterGameCallBack; // hears the score of whoever has played
    }

    const string ViewBasePathFormat = "Map/MiniGame/MiniGame_{0}";

    [Layout] readonly SceneObject gameViewBase = null!;

    Argument game = new();
    MiniGameViewBase? view;

    // At 30 frames nobody meets a ball.
    protected override void OnCreated() => World.FrameRate = SettingManager.DefaultTargetFrameRate;
    protected override void OnDestroyed() => World.FrameRate = SettingManager.TargetFrameRate;

    protected override void SceneStart(Argument? argument)
    {
        game = argument ?? game;
        string path = string.Format(ViewBasePathFormat, game.GameId);
        view = Layouts.Find(path)?.Copy(gameViewBase).Get<MiniGameViewBase>();
        if (view == null)
        {
            // The errand goes on without it.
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
