namespace Quorvin.SuccessCardGame.UI;

/// The buttons below the hand: to practice, or to let the day pass when nothing can be played.
public sealed class SuccessCardAreaController : Component
{
    [Layout] readonly SceneObject shopButtonObject = null!, scheduleButtonObject = null!, shade = null!;
    [Layout] readonly Button executionButton = null!, skipButton = null!;
    [Layout] readonly Text executionLabel = null!, missingText = null!;

    string practice = "";

    /// In the first run, a finger points at this object.
    public SceneObject ExecutionButtonObject => executionButton.Object;

    public void SetCardAreaUiMode(SuccessCardSceneMode mode)
    {
        bool special = mode == SuccessCardSceneMode.Special;
        shopButtonObject.Active = scheduleButtonObject.Active = !special;
        shade.Active = special;
        executionLabel.Value = practice = Localize.I.Get(special ? "SuccessPracticeSpecially" : "SuccessPractice");
    }

    public void SetExecutionButtonEvent(Action callBack) => executionButton.OnOneClick(() =>
    {
        AudioManager.I.PlaySe(Sound.Thump);
        callBack();
    });

    public void SetSkipButtonEvent(Action callBack) => skipButton.OnOneClick(callBack);

    /// Nothing can be pressed while the events of a day are shown.
    public void HideButtons() => executionButton.Object.Active = skipButton.Object.Active = false;

    public void SetExecutionButtonInteractable(bool active)
    {
        bool passes = active && SuccessCardManager.I.IsPossibleToPassThisTurn;
        (executionButton.Object.Active, skipButton.Object.Active) = (!passes, passes);
        executionButton.Interactable = active;
    }

    /// The button says what the selected cards still need, or what else it does; it is empty when they can be played.
    /// <param name="why">The reason, shown below it.</param>
    public void SetMissing(string words, string why)
    {
        (executionLabel.Value, missingText.Value) = (words == "" ? practice : words, why);
        executionButton.Get<Hint>()!.WhyNot = executionButton.Interactable ? null : why != "" ? why : words != "" ? words
            : Localize.I.Get("SuccessChooseCards");
    }

    /// Says which cards were deselected for the last one, unless something else is missing.
    public void SetReplaced(IReadOnlyList<string> titles)
    {
        if (executionLabel.Value == practice)
            missingText.Value = titles.Count == 1 ? Localize.I.Format("SuccessReplacedOne", titles[0]) : Localize.I.Format("SuccessReplacedSome", titles.Count);
    }
}
