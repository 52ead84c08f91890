using System.Collections;
using Quorvin.Scene.MyPage.LoginAnimation;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// Where the player looks for new girls.
[TipsTag("common")]
[SceneManifest("ScoutTop", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class ScoutTopScene : SceneBase<ScoutTopScene, ScoutTopScene.Argument>
{
    /// <param name="gachaId">The scouting to begin with.</param>
    /// <param name="ticketId">Or else the one that takes this ticket.</param>
    public sealed record Argument(int? gachaId, int? ticketId = null);

    // Workers may be busy with others; the screen is good enough without them.
    const float LongestWait = 3;

    static readonly PerWorld<int?> lastSeen = new(() => null);

    [Layout] readonly ScoutController scoutController = null!;

    /// With the scouting from which the player has gone.
    public static void ComeBack() => ChangeScene(new(lastSeen.Value));

    public override void OnSceneChange() => lastSeen.Value = scoutController.Shown?.id;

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
            // The girls introduce themselves unasked only once. Not to a newcomer or before a free draw, when the player wants to scout, nor
            // after a draw, when they would seem to be a part of it.
            plays = first == null && Player.User.User is { loginDaysCount: > 1 } && !MyPage.ScoutButton.NeedsNoGems && LoginAnimationPlayedLog.IsEmpty
                && LoginAnimationPlayer.TryPlayLoginAnimation();
            // Keeps the cover until they are there, so that the player can't press a button first.
            if (plays) yield return Wait.Until(() => !SceneManager.I.Requesting);
        }
        if (plays) yield return Wait.Until(() => SceneManager.I is { Requesting: false, CurrentScene: var current } && current == this);
        yield return scoutController.ShowRemainderConversionDialogs(Player.Gacha.Data!);
    }

    // Results and dialogs lead here, too, and then the way back is long.
    public override void SceneBackKeyDelegate() => SceneManager.I.LeaveRooms();
}
