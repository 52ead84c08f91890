using System.Collections;
using Quorvin.Scene.MyPage.LoginAnimation;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// The main screen of the scouting.
[TipsTag("common")]
[SceneManifest("ScoutTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class ScoutTopScene : SceneBase<ScoutTopScene, ScoutTopScene.Argument>
{
    /// <param name="gachaId">The scouting that is selected at first.</param>
    /// <param name="ticketId">Alternatively, selects the scouting that accepts this ticket.</param>
    public sealed record Argument(int? gachaId, int? ticketId = null);

    // In seconds. Worker threads may be busy; the screen can do without the pictures.
    const float LongestWait = 3;

    static readonly PerWorld<int?> LastSeen = new(() => null);

    [Layout] readonly ScoutController scoutController = null!;

    /// Returns with the same scouting selected.
    public static void ComeBack() => ChangeScene(new(LastSeen.Value));

    public override void OnSceneChange() => LastSeen.Value = scoutController.Shown?.id;

    protected override void SceneStart(Argument? argument)
    {
        if (TutorialData.IsTutorialProgress(TutorialProgress.TutorialGatcha)) BeginTutorial();
        else Run(Enter(argument?.gachaId, argument?.ticketId));
    }

    IEnumerator Enter(int? first, int? ticket)
    {
        bool plays;
        using (var cover = ModalScreenManager.I.GetLoadingHandler())
        {
            cover.Show(LoadingScreen.ScreenType.OpaqueWithTips);
            bool answered = false;
            DataHidingManager.CheckUpdateModel(() => NetworkManager.I.ConnectParallel(new(new UserTask(), new GachasTask())
            {
                CheckAssetUpdate = true, OnSuccess = () => answered = true,
            }));
            yield return Wait.Until(() => answered);
            first ??= Player.Gacha.Data!.gachas.Find(scouting => scouting.RequireTickets.Exists(price => price.ItemId == ticket))?.id;
            scoutController.ShowScoutContents(Player.Gacha.Data!.gachas, first);
            double latest = World.RealTime + LongestWait;
            yield return Wait.Until(() => scoutController.IsPainted || World.RealTime > latest);
            // The girls introduce themselves automatically only once. This is skipped for new players and before a free draw, when
            // the player wants to scout, and after a draw, because they would look like a part of its result.
            plays = first == null && Player.User.User is { loginDaysCount: > 1 } && !MyPage.ScoutButton.NeedsNoGems && LoginAnimationPlayedLog.IsEmpty
                && LoginAnimationPlayer.TryPlayLoginAnimation();
            // Keeps the loading screen until they appear, so that the player can't press a button first.
            if (plays) yield return Wait.Until(() => !SceneManager.I.Requesting);
        }
        if (plays) yield return Wait.Until(() => SceneManager.I is { Requesting: false, CurrentScene: var current } && current == this);
        yield return scoutController.ShowRemainderConversionDialogs(Player.Gacha.Data!);
    }

    // Results and dialogs also lead here, so going back step by step would take too long.
    public override void SceneBackKeyDelegate() => SceneManager.I.LeaveRooms();
}
