/*
 * Connects the model of a landmark with its view. SuccessLandmarkDisplay copies the layout, calls
 * SetTitle and SetModel, and later runs PlayLandmarkAnimation for each recorded state of a moment
 * of the day. The command of the state selects a coroutine. Subclasses draw themselves from Model
 * by overriding ShowNow, Refresh or AddCard, and borrow the card animator from Display.
 */
using System.Collections;
using Quorvin.Scripting;
using LandmarkState = Quorvin.SuccessCardGame.SuccessCardLogicElapsedState.LandmarkState;

namespace Quorvin.SuccessCardGame.UI;

/// Shows a landmark: its state, and its effect on the deck.
public abstract class SuccessLandmarkController : Component
{
    protected const float ChangeTime = 0.35f;

    [Layout] readonly Text title = null!, rule = null!;

    /// <summary>
    /// Display and Model are usable only after SetModel, which assigns both before it calls ShowNow
    /// because the overrides read them.
    /// </summary>
    protected SuccessLandmarkDisplay Display { get; private set; } = null!;
    protected SuccessLandmark Model { get; private set; } = null!;

    public void SetTitle(string words, string about) => (title.Value, rule.Value) = (words, about);

    public void SetModel(SuccessLandmarkDisplay display, SuccessLandmark model)
    {
        (Display, Model) = (display, model);
        ShowNow();
    }

    /// These names are used by the scripts.
    public IEnumerator PlayLandmarkAnimation(LandmarkState state) => state.Command switch
    {
        "RefreshCount" => Refresh(),
        "AddCard" when state.Data is { } card => AddCard(new NeoSuccessPlanningCard(card), () => Display.UpdateNextCard?.Invoke(state.Timing ?? "")),
        "Discard" when state.Data is { } card => Discard(new NeoSuccessPlanningCard(card)),
        "ChangeCard" when state.Data is { } change => ChangeCard(change, () => Display.UpdateNextCard?.Invoke(state.Timing ?? "")),
        _ => Nothing(),
    };

    /// Shows the current state without an animation.
    protected virtual void ShowNow() { }

    /// <summary>
    /// Without an override, a RefreshCount command changes nothing on screen, since ShowNow isn't
    /// called here.
    /// </summary>
    protected virtual IEnumerator Refresh() => Nothing();

    /// <summary>
    /// An override has to pass on arrived, which calls UpdateNextCard with the timing of the state.
    /// Otherwise the deck display isn't told about the new card.
    /// </summary>
    protected virtual IEnumerator AddCard(ISuccessPlanningCard card, Action arrived) => Display.GetAnimator().PlayAddCardAnimation(card, arrived);

    // Cards that leave by themselves have been animated already.
    IEnumerator Discard(ISuccessPlanningCard card) =>
        card.PositiveEffects.Any(effect => effect is { Effect: SuccessCardEffectEnum.Discard, value: 0 or 2 }) ? Nothing()
        : Display.GetAnimator().PlayDiscardCardAnimation(card, Localize.I.Get("SuccessCaringGameDiscardAction"));

    /// <summary>
    /// The landmark shows its new state first, then the card turns from before into after. Both are
    /// read from the same script object, and their titles fill the message.
    /// </summary>
    IEnumerator ChangeCard(LuaObject change, Action changed)
    {
        yield return Refresh();
        ISuccessPlanningCard before = new NeoSuccessPlanningCard(change.Child("before")), after = new NeoSuccessPlanningCard(change.Child("after"));
        yield return Display.GetAnimator()
            .PlayChangeCardAnimation(before, after, changed, Localize.I.Format("SuccessCaringGameLevelUp", before.Title, after.Title));
    }

    /// <summary>
    /// An empty coroutine lets callers run the result without checking for null.
    /// </summary>
    protected static IEnumerator Nothing()
    {
        yield break;
    }
}
