using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrderFormation.Helper;

/// Lets a newcomer put her first line-up together with a single button. Until the tutorial is over it is only lent to her.
public static class OrderFormationTutorialHelper
{
    const float RestSeconds = 0.4f, BannerSeconds = 1.5f, FingerSize = 0.8f;

    public static bool IsTutorialFinished() => TutorialData.GetTutorialFinished();

    /// The line-up is there when this returns.
    /// <param name="strength">Where she sees what it has brought.</param>
    public static void StartTutorial(Footer footer, SceneObject strength) => World.Current.Sequences.Run(TutorialRoutine(footer, strength));

    static IEnumerator TutorialRoutine(Footer footer, SceneObject strength)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderB);
        yield return Rest(RestSeconds);
        yield return PointAt(footer.OrderAutoFormationButton, "order1", strength);
        yield return Rest(RestSeconds, LoadingScreen.ScreenType.Transparent);
        SetAutoFormationOrder(footer.Draft);
        yield return Rest(RestSeconds);
        yield return PointAt(footer.OrderConfirmButton, null, strength);
        SaveAutoFormationOrder(footer.Draft);
        yield return Wait.For(done => TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBStart_2, done));
        footer.OrderSaveAnimation.StartAnimation(Localize.I.Get("OrderSaveDefault"));
        yield return Rest(BannerSeconds);
        SceneManager.I.ChangePrevious();
    }

    // The player can't leave meanwhile.
    static IEnumerator Rest(float seconds, LoadingScreen.ScreenType cover = LoadingScreen.ScreenType.None)
    {
        using (ModalScreenManager.I.GetLoadingHandler(cover)) yield return Wait.Seconds(seconds);
    }

    // From above, where her team has no bonuses yet: beside the button there are others.
    static Wait PointAt(SceneObject button, string? words, SceneObject inSight) => TutorialGuideFingerDialog.Ask(new()
    {
        target = button, words = words, inSight = [inSight], direction = GuideFingerData.Direction.Down, fingerScale = new(FingerSize, FingerSize, 1),
    });

    static void SetAutoFormationOrder(LineUpDraft draft)
    {
        if (TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderBComposed)?.order is not { } composed)
        {
            Log.Error("The tutorial has no line-up");
            return;
        }
        draft.SetEditingOrder(composed.Characters.Completed().Copies(), composed.CaptainId);
        draft.NotifyEditingOrderChanged();
    }

    static void SaveAutoFormationOrder(LineUpDraft draft)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderBComposed);
        draft.ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
        draft.NotifyOriginOrderChanged();
    }
}
