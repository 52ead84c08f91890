using System.Collections;

namespace Quorvin.Scene;

/// Follows every draw: first the show, then everybody who has come.
[TipsTag("common")]
[SceneManifest("GachaResult", LoadingScreenType = LoadingScreen.ScreenType.None, IgnoreHistory = true)]
public sealed class GachaResultScene : SceneBase<GachaResultScene, GachaResultScene.Argument>
{
    public sealed class Argument
    {
        public Gacha? gacha; // as it is after the draw
        public GachaVariation? gachaVariation;
        public List<Character> characters = [];
        public List<CharacterMaterial> materials = [];
        public List<ScoutFreebie> freebies = [];
        public bool isAssortmentOrder; // she comes from another school's nine
        public bool isTutorial;
        public bool isShowOver; // the game was closed during it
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
            gachaAnimation.SceneStart(argument.isTutorial ? [argument.characters[^1]] : argument.characters,     // the others have just played
                () => Run(ShowResult(argument)), isMeeting: argument.isTutorial);
        }
    }

    // Nobody sees the cards come one by one: the last picture of the show stays until workers have drawn them.
    IEnumerator ShowResult(Argument argument)
    {
        World.StillUntil = World.RealTime + LongestSetUp;
        gachaAnimation.Object.Active = false;
        view.Show(argument);
        UnseenDraw.Forget();
        using var cover = ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None);
        yield return null;
        yield return StillPicture.Until(view.Object);
        // Whoever taps on must not tap away who has come.
        if (argument is { isTutorial: false, isShowOver: false }) yield return SecondClick();
        view.GoOn();
    }

    public override void SceneBackKeyDelegate()
    {
        if (gachaAnimation.Object.Active) gachaAnimation.DoSkipAll();
        else if (TutorialData.GetTutorialFinished()) view.Back();
    }
}
