using System.Collections;
using System.Numerics;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// A newcomer's first look at home: a few words, and a finger that points to the scouts.
public sealed class MyPageTutorial : Component
{
    const float FirstLook = 1.5f;

    // On the card's foot, beside its name: below it the finger would seem to point at the menu, and further up it would cover her face.
    static readonly Vector2 BesideName = new(74, 30);

    [Layout] readonly SceneObject gameButtonScout = null!;

    /// Everything that can be pressed here later.
    [Layout] readonly SceneObject[] places = [];
    [Layout] readonly MypageCharacterBackImage backImage = null!;

    public void PartBBeforeScout()
    {
        TutorialManager.I.SeedUser();
        if (TutorialManager.GetBackgroundCharacter() is { } girl) backImage.Init([girl]);
        TutorialScene.SetOrderPartB();
        Run(PointToScouts());
    }

    IEnumerator PointToScouts()
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None)) yield return Wait.Seconds(FirstLook);
        yield return TutorialGuideFingerDialog.Ask(new()
        {
            target = gameButtonScout,
            words = "home1",
            readable = places,
            isBright = true,
            direction = GuideFingerData.Direction.Up,
            fingerPosition = BesideName,
            fingerScale = new(0.7f, 0.7f, 1),
            requireOriginObjectOff = true,
            removeButtonEventListener = true,
        });
        ScoutTopScene.ChangeScene();
    }
}
