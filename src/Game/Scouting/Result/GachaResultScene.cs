using System.Collections;

namespace Quorvin.Scene;

/// Follows every draw: first the animation, then the list of all new cards.
[TipsTag("common")]
[SceneManifest("GachaResult", LoadingScreenType = LoadingScreen.ScreenType.None, IgnoreHistory = true)]
public sealed class GachaResultScene : SceneBase<GachaResultScene, GachaResultScene.Argument>
{
    public sealed class Argument
    {
        public Gacha? gacha; // after the draw
        public GachaVariation? gachaVariation;
        public List<Character> characters = [];
        public List<CharacterMaterial> materials = [];
        public List<ScoutFreebie> freebies = [];
        public bool isAssortmentOrder; // the card is from another school's dream nine
        public bool isTutorial;
        public bool isShowOver; // the game was closed during the animation
    }

    const double LongestSetUp = 1;

    [Layout] readonly GachaResultView view = null!;
    [Layout] readonly GachaAnimation gachaAnimation = null!;

    protected override void OnCreated() => ScoutConfirmProxy.ResetScoutPointLimitWarningDialogShownList();

    protected override void SceneStart(Argument? argument)
    {
        if (argument == null) ScoutTopScene.ChangeScene();
        else if (argument.isShowOver) Run(ShowResult(argument));
        else
        {
            if (!argument.isTutorial) UnseenDraw.Keep(argument);
            gachaAnimation.SceneStart(argument.isTutorial ? [argument.characters[^1]] : argument.characters,     // the player has just played with the others
                () => Run(ShowResult(argument)), isMeeting: argument.isTutorial);
        }
    }

    // The last picture of the animation stays until workers have drawn the cards, so that they don't appear one by one.
    IEnumerator ShowResult(Argument argument)
    {
        World.StillUntil = World.RealTime + LongestSetUp;
        gachaAnimation.Object.Active = false;
        view.Show(argument);
        UnseenDraw.Forget();
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None);
        yield return null;
        yield return StillPicture.Until(view.Object);
        // A player who is tapping quickly must not close the result by accident.
        if (argument is { isTutorial: false, isShowOver: false }) yield return SecondClick();
        ButtonExtensions.LookAnew();        // the gems are where the button to skip was
        view.GoOn();
    }

    public override void SceneBackKeyDelegate()
    {
        if (gachaAnimation.Object.Active) gachaAnimation.DoSkipAll();
        else if (TutorialData.GetTutorialFinished()) view.Back();
    }
}
