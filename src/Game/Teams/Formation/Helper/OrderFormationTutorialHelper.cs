using System.Collections;
using Quorvin.Scene.OrderFormation.Data;
using Quorvin.Scene.OrderFormation.Logic;
using Quorvin.Scene.OrderFormation.UI;
using Quorvin.Tutorial;

namespace Quorvin.Scene.OrderFormation.Helper;

/// Lets the player bring a girl whom she has just scouted from the bench into the nine, by herself or with a single button. Until the
/// tutorial is over the line-up is only lent to her.
public static class OrderFormationTutorialHelper
{
    const float RestSeconds = 0.4f, BannerSeconds = 1.5f, FingerSize = 0.8f;

    public static bool IsTutorialFinished() => TutorialData.GetTutorialFinished();

    /// The line-up is there when this returns.
    /// <param name="strength">Where she sees what it has brought.</param>
    public static void StartTutorial(Footer footer, PlacesView bench, PlacesView field, SceneObject strength) =>
        World.Current.Sequences.Run(TutorialRoutine(footer, bench, field, strength));

    static IEnumerator TutorialRoutine(Footer footer, PlacesView bench, PlacesView field, SceneObject strength)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderB);
        yield return Rest(RestSeconds);
        var composed = TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderBComposed)?.order;
        if (composed == null) Log.Error("The tutorial has no line-up");
        yield return LetStart(footer, bench, field, strength, composed);
        if (composed != null) footer.Draft.SetEditingOrder(composed.Characters.Completed().Copies(), composed.CaptainId);
        footer.Draft.NotifyEditingOrderChanged();
        yield return Rest(RestSeconds);
        // Nothing else can be changed, so it is saved without a press.
        SaveAutoFormationOrder(footer.Draft);
        yield return Wait.For(done => TutorialManager.I.PassageCheckPoint(TutorialProgress.MatchPartBStart_2, done));
        footer.OrderSaveAnimation.StartAnimation(Localize.I.Get("order2"));
        yield return Rest(BannerSeconds);
        SceneManager.I.ChangePrevious();
    }

    // The player can't leave meanwhile.
    static IEnumerator Rest(float seconds)
    {
        using (ModalScreenManager.I.GetLoadingHandler(LoadingScreen.ScreenType.None)) yield return Wait.Seconds(seconds);
    }

    // Until the newcomer starts, or the player leaves it to the button. Of the screen itself only the field and the bench can be touched.
    static IEnumerator LetStart(Footer footer, PlacesView bench, PlacesView field, SceneObject strength, Team? composed)
    {
        var screen = field.Object.Parent!.GetOrAdd<Group>();
        Group[] open = [field.Object.GetOrAdd<Group>(), bench.Object.GetOrAdd<Group>()];
        Lock(true);
        // The pointer rests on the bench since the last press, and an empty place would shine as if it were meant.
        foreach (var look in bench.Object.AllInChildren<PositionUnit>().Select(place => place.Get<StateLook>()!))
        {
            look.Hover?.Active = false;
            look.Hover = null;
        }
        var guide = new GuideFingerData
        {
            target = footer.OrderAutoFormationButton, words = "order1", direction = GuideFingerData.Direction.Behind,
            inSight = [strength], readable = [field.Object, bench.Object], fingerScale = new(FingerSize, FingerSize, 1),
        };
        if (composed?.Characters.Find(cell => !cell.IsBenchMember && bench.IconOf(cell.id) != null) is { } newcomer
            && footer.Draft.EditingOrder.Find(cell => cell.position == newcomer.position) is { } relieved)
            guide.drag = (bench.IconOf(newcomer.id)!, field.IconOf(relieved.id)!);
        var dialog = TutorialGuideFingerDialog.Open(guide);
        while (dialog.Alive() && !IsSorted(footer.Draft, composed)) yield return null;
        if (dialog.Alive()) dialog.Close(0);
        Lock(false);

        void Lock(bool locked)
        {
            screen.Interactable = !locked;
            foreach (var part in open) part.IgnoreParents = locked;
        }
    }

    static bool IsSorted(LineUpDraft draft, Team? composed) =>
        composed?.Characters.TrueForAll(cell => draft.EditingOrder.Exists(other => (other.id, other.position) == (cell.id, cell.position))) == true;

    static void SaveAutoFormationOrder(LineUpDraft draft)
    {
        TutorialManager.I.LendTeam(null, TutorialDedicatedData.Type.PlayerOrderBComposed);
        draft.ReplaceNewOrder(Player.Team.GetTeamCharacters(), Player.Team.Data?.order?.CaptainId ?? 0);
        draft.NotifyOriginOrderChanged();
    }
}
