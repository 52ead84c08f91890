/*
 * Runs one choice at a time. Show writes the question and starts a coroutine, which waits for the
 * end of the text and then brings up the answers, some of them after a delay. A click stores the
 * result in SelectedOptionId and ends the waiting. Only Hide sets that id back to -1, so it
 * belongs between two choices.
 */
using System.Collections;

namespace Quorvin.Skit;

/// Shows a question with its answers.
public sealed class SkitSelection : Component
{
    [Layout] readonly SkitMessage talkMessage = null!;
    [Layout] readonly SkitOptionButton buttonOrigin = null!;
    [Layout] readonly SceneObject buttonParent = null!;

    /// <summary>
    /// Buttons are reused: an inactive one is free.
    /// </summary>
    readonly List<SkitOptionButton> poolButtons = [];
    /// <summary>
    /// Finished delays stay in the list until StopDelays, so Answers can tell whether all are done.
    /// </summary>
    readonly List<Sequence> delayButtonCoroutineList = [];

    /// -1 until the player has chosen.
    public int SelectedOptionId { get; private set; } = -1;
    /// <summary>
    /// Stays -1 when the chosen answer has no positive masterId.
    /// </summary>
    public int SelectionMasterId { get; private set; } = -1;

    public bool IsSelectionWaiting { get; private set; }

    /// The number of answers, after all have appeared.
    public int Answers => IsSelectionWaiting && buttonParent.Get<Group>() is { TakesInput: true } && delayButtonCoroutineList.TrueForAll(delay => delay.Done)
        ? poolButtons.Count(button => button.Object.Active) : 0;

    public void Show(string talk, IReadOnlyList<SelectionOption> options)
    {
        Object.Active = true;
        (SelectionMasterId, IsSelectionWaiting) = (-1, true);
        DeleteButtons();
        talkMessage.SetSerif(talk);
        Run(Ask(options));
    }

    public void Hide()
    {
        SelectedOptionId = -1;
        Object.Active = false;
    }

    IEnumerator Ask(IReadOnlyList<SelectionOption> options)
    {
        yield return Wait.Until(() => talkMessage.End);
        CreateButtons(options);
    }

    void CreateButtons(IReadOnlyList<SelectionOption> options)
    {
        buttonParent.Get<Group>()!.Appear();
        // With delays of 0, 0 and 3, two answers appear at once and the third after three seconds;
        // until then Answers is 0.
        foreach (var option in options)
            if (option.delaySeconds < 1) SetUp(option);
            else delayButtonCoroutineList.Add(Run(SetUpLater(option)));
    }

    IEnumerator SetUpLater(SelectionOption option)
    {
        yield return Wait.Seconds(option.delaySeconds);
        SetUp(option);
    }

    void SetUp(SelectionOption option) => CreateButton().SetButton(option, () => OnClickButton(option));

    public void OnClickButton(SelectionOption option)
    {
        SelectedOptionId = option.id;
        if (option.masterId > 0) SelectionMasterId = option.masterId;
        IsSelectionWaiting = false;
        // Otherwise a delayed answer could still appear after the choice is made.
        StopDelays();
    }

    SkitOptionButton CreateButton()
    {
        var button = poolButtons.Find(button => !button.Object.Active);
        if (button == null) poolButtons.Add(button = buttonOrigin.Object.Copy<SkitOptionButton>(buttonParent));
        button.Object.Active = true;
        // A reused button keeps its old place among its siblings, so it is moved to the end to
        // show the answers in the order of their appearance.
        button.Object.SiblingIndex = buttonParent.Children.Count - 1;
        return button;
    }

    void DeleteButtons()
    {
        StopDelays();
        foreach (var button in poolButtons) button.Object.Active = false;
    }

    void StopDelays()
    {
        foreach (var delay in delayButtonCoroutineList) delay.Stop();
        delayButtonCoroutineList.Clear();
    }
}
