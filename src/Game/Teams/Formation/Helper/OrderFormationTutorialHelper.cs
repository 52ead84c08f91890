using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrderFormation.Helper;

/// Lets a newcomer bring two who stand in each other's places back to theirs, by herself or with a single button. Until the tutorial is
/// over the line-up is only lent to her.
public static class OrderFormationTutorialHelper
{
    const float RestSeconds = 0.4f, BannerSeconds = 1.5f, FingerSize = 0.8f;

    public static bool IsTutorialFinished() => TutorialData.GetTutorialFinished();

    /// The line-up is there when this returns.
    /// <param name="strength">Where she sees what it has brought.</param>
    public static void StartTutorial(Footer footer, FormationView field, SceneObject strength) =>
        World.Current.Sequences.Run(TutorialRoutine(footer, field, strength));

    static IEnumerator TutorialRoutine(Footer footer, FormationView field, SceneObject strength)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderB);
        yield return Rest(RestSeconds);
        var composed = TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderBComposed)?.order;
        if (composed == null) Log.Error("The tutorial has no line-up");
        yield return LetSwap(footer, field, strength, composed);
        bool byHerself = IsSorted(footer.Draft, composed);
        if (composed != null) footer.Draft.SetEditingOrder(composed.Characters.Completed().Copies(), composed.CaptainId);
        footer.Draft.NotifyEditingOrderChanged();
        yield return Rest(RestSeconds);
        yield return TutorialGuideFingerDialog.Ask(PointAt(footer.OrderConfirmButton, byHerself ? "order2" : "order3", strength));
        SaveAutoFormationOrder(footer.Draft);
        yield return Wait.For(done => TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBStart_2, done));
        footer.OrderSaveAnimation.StartAnimation(Localize.I.Get("OrderSaveDefault"));
        yield return Rest(BannerSeconds);
        SceneManager.I.ChangePrevious();
    }

    // The player can't leave meanwhile.
    static IEnumerator Rest(float seconds)
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None)) yield return Wait.Seconds(seconds);
    }

    // Until the two have changed places, or she leaves it to the button. Of the screen itself only the field can be touched.
    static IEnumerator LetSwap(Footer footer, FormationView field, SceneObject strength, Team? composed)
    {
        var (screen, open) = (field.Object.Parent!.GetOrAdd<Group>(), field.Object.GetOrAdd<Group>());
        (screen.Interactable, open.IgnoreParents) = (false, true);
        var guide = PointAt(footer.OrderAutoFormationButton, "order1", strength);
        guide.readable = [field.Object];
        guide.direction = GuideFingerData.Direction.Up;
        guide.drag = (field.PlaceOf(Position.Index.Right), field.PlaceOf(Position.Index.ShortStop));
        var dialog = TutorialGuideFingerDialog.Open(guide);
        while (dialog.Alive() && !IsSorted(footer.Draft, composed)) yield return null;
        if (dialog.Alive()) dialog.Close(0);
        (screen.Interactable, open.IgnoreParents) = (true, false);
    }

    // From above, where her team has no bonuses yet: beside the button there are others.
    static GuideFingerData PointAt(SceneObject button, string words, SceneObject inSight) => new()
    {
        target = button, words = words, inSight = [inSight], direction = GuideFingerData.Direction.Down, fingerScale = new(FingerSize, FingerSize, 1),
    };

    static bool IsSorted(LineUpDraft draft, Team? composed) =>
        composed?.Characters.TrueForAll(cell => draft.EditingOrder.Exists(other => (other.id, other.position) == (cell.id, cell.position))) == true;

    static void SaveAutoFormationOrder(LineUpDraft draft)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderBComposed);
        draft.ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
        draft.NotifyOriginOrderChanged();
    }
}
