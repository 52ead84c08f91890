/*
 * Shows the points of a lost journey and plays its tune as soon as it is entered. The confirm
 * button ends the play and changes the scene, and OnDestroyed resets the jingle in case the player
 * leaves while it still sounds.
 */
using Quorvin.Adventure;
using Quorvin.Scene.OrivelleAdventure.Logic;

namespace Quorvin.Scene.OrivelleAdventure.UI;

/// The journey ends because nobody has spirits left.
public sealed class GameOverView : Component, IOrivelleAdventureView
{
    const float JingleTime = 2;

    [Layout] readonly Button confirmResultButton = null!;
    [Layout] readonly Text pointText = null!;

    protected override void OnCreated() => confirmResultButton.OnOneClick(BackToTopScene);

    protected override void OnDestroyed() => JingleHelper.ForceResetFader();

    public void Enter()
    {
        Object.Active = true;
        pointText.Value = $"+{AdventureManager.I.Point:N0}";
        Run(JingleHelper.PlayJingleWithFade(Sound.JourneyLost, JingleTime));
    }

    public void Exit() => Object.Active = false;

    public void BackToTopScene()
    {
        Player.Adventure.SetPlay(false);
        OrivelleAdventureScene.ChangeScene();
    }
}
