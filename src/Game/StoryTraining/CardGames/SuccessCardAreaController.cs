namespace Quorvin.SuccessCardGame.UI;

/// The buttons below the hand: practise, or let the day pass when nothing can be played.
public sealed class SuccessCardAreaController : Component
{
    [Layout] readonly SceneObject shopButtonObject = null!, scheduleButtonObject = null!, shade = null!;
    [Layout] readonly Button executionButton = null!, skipButton = null!;
    [Layout] readonly Text executionLabel = null!, missingText = null!;

    string practise = "";

    /// A finger points there in the first run.
    public SceneObject ExecutionButtonObject => executionButton.Object;

    public void SetCardAreaUiMode(SuccessCardSceneMode mode)
    {
        bool special = mode == SuccessCardSceneMode.Special;
        shopButtonObject.Active = scheduleButtonObject.Active = !special;
        shade.Active = special;
        executionLabel.Value = practise = Localize.I.Get(special ? "SuccessPractiseSpecially" : "SuccessPractise");
    }

    public void SetExecutionButtonEvent(Action callBack) => executionButton.OnOneClick(() =>
    {
        AudioManager.I.PlaySe(Sound.Thump);
        callBack();
    });

    public void SetSkipButtonEvent(Action callBack) => skipButton.OnOneClick(callBack);

    /// While a day is shown there is nothing to press.
    public void HideButtons() => executionButton.Object.Active = skipButton.Object.Active = false;

    public void SetExecutionButtonInteractable(bool active)
    {
        bool passes = active && SuccessCardManager.I.IsPossibleToPassThisTurn;
        (executionButton.Object.Active, skipButton.Object.Active) = (!passes, passes);
        executionButton.Interactable = active;
    }

    /// The button itself says what the chosen cards still need, or what else it does; nothing when they can be played.
    /// <param name="why">A reason below it.</param>
    public void SetMissing(string words, string why)
    {
        (executionLabel.Value, missingText.Value) = (words == "" ? practise : words, why);
        executionButton.Get<Hint>()!.WhyNot = executionButton.Interactable ? null : why != "" ? why : words != "" ? words
            : Localize.I.Get("SuccessChooseCards");
    }

    /// Says which cards went back into the hand for the one just chosen, unless there is something to do.
    public void SetReplaced(IReadOnlyList<string> titles)
    {
        if (executionLabel.Value == practise)
            missingText.Value = titles.Count == 1 ? Localize.I.Format("SuccessReplacedOne", titles[0]) : Localize.I.Format("SuccessReplacedSome", titles.Count);
    }
}
