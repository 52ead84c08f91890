/*
 * Offers either a start button or the pair for continuing and starting over, depending on whether
 * the player has a journey in play. Starting runs the game cycle, then the prologue, then changes
 * to the map. Continuing goes straight to the map if the state is InPlay, and otherwise through
 * StartGame. Starting over aborts the journey on the server first and then runs StartGame too.
 */
using System.Collections;
using Quorvin.Adventure;
using Quorvin.Dialog.AdventureSkitEventDialog;
using R3;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// Starts a journey or continues the current one.
public sealed class GameStartButton : Component
{
    [Layout] readonly Button startButton = null!, restartButton = null!, startOverButton = null!;
    [Layout] readonly Text stageText = null!;

    protected override void OnCreated()
    {
        startButton.OnOneClick(() => World.Sequences.Run(StartGame()));
        restartButton.OnOneClick(RestartGame);
        startOverButton.OnOneClick(DeletePlayingData);
    }

    public void Init()
    {
        // No current journey gives null, which counts as not playing.
        bool playing = Player.Adventure.Current?.isPlaying == true;
        (startButton.Object.Active, restartButton.Object.Active, startOverButton.Object.Active) = (!playing, playing, playing);
        var journey = AdventureManager.I;
        stageText.Value = journey.CurrentState == AdventureState.InPlay ? journey.Whereabouts : "";
    }

    public static void RestartGame()
    {
        if (AdventureManager.I.CurrentState == AdventureState.InPlay) OrivelleAdventureMapScene.ChangeScene();
        else World.Current.Sequences.Run(StartGame());
    }

    /// <summary>
    /// Answering no is filtered out, so nothing is sent or changed.
    /// </summary>
    void DeletePlayingData() => OkCancelDialog.ShowYesNoDialog(
        Localize.I.Get("OrivelleAdventureDeletePlayingDataConfirmDialogTitle"),
        Localize.I.Get("OrivelleAdventureDeletePlayingDataConfirmDialogDescription")).Where(yes => yes).Subscribe(_ =>
    {
        var detail = new AdventureDetailTask(Player.Adventure.Current!.adventureId);
        NetworkManager.I.Connect(new(new AdventureAbortTask(), detail)
        {
            OnSuccess = () =>
            {
                AdventureManager.I.SetAdventureDetail(detail.ResponseData!);
                // Init reads the player's playing flag, so this comes before it.
                Player.Adventure.SetPlay(false);
                Init();         // the player may cancel the departure, and then there is no journey to continue
                World.Current.Sequences.Run(StartGame());
            },
        });
    });

    /// Packing, choosing the first companions, then the first page of the diary.
    public static IEnumerator StartGame()
    {
        var journey = AdventureManager.I;
        yield return journey.GameCycle.PlayGameCycle();
        // The cycle can end without a journey in play, and the player may have left the screen
        // meanwhile; either way there is no prologue and no change to the map.
        if (journey.CurrentState != AdventureState.InPlay || OrivelleAdventureScene.CurrentInstance is not { } screen) yield break;
        // The None view hides the other views and the header, and makes the scene ignore the back
        // key while the prologue runs.
        screen.ChangeView(new(ViewType.None), storeInfoForBack: false);
        yield return AdventureSkitEventDialog.Ask(new(Player.Adventure.Current?.MasterAdventure?.prologueId ?? 0)
        {
            Company = journey.Companions,
        });
        OrivelleAdventureMapScene.ChangeScene();
    }
}
