/*
 * Presents an answer as a button that runs the given callback on a click or on the key for its
 * number. SetButton fills it; cost and rewards are looked up through the option's master id, and
 * without a matching row both stay hidden.
 */
using Quorvin.Adventure;

namespace Quorvin.Skit;

/// One of the answers, with its cost and reward. A player who has too little gives what she has.
public sealed class SkitOptionButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly Text letter = null!, buttonText = null!, requirePointText = null!, partText = null!, gainText = null!;
    [Layout] readonly SceneObject requirePointBase = null!, gainBase = null!;
    [Layout] readonly Image gainIcon = null!;

    Action? onClickAction;
    int number;

    protected override void OnCreated() => button.OnOneClick(() => onClickAction?.Invoke());

    public void SetButton(SelectionOption option, Action onClick)
    {
        (number, onClickAction) = (option.id, onClick);
        int requirePoint = option.RequirePoint;
        // Ids start at 1, so 1 gives A and 3 gives C.
        letter.Value = $"{(char)('A' + option.id - 1)}";
        buttonText.Value = option.text;
        requirePointBase.Active = requirePoint > 0;
        requirePointText.Value = $"-{requirePoint}";
        // At a cost of 5, the hint shows with 3 points or with 0, in different words, and is
        // hidden from 5 points on.
        partText.Object.Active = requirePoint > AdventureManager.I.Point;
        partText.Key = AdventureManager.I.Point > 0 ? "JourneyPartWillDo" : "JourneyOnTheHouse";
        ShowGain(option.Rewards);
    }

    void ShowGain(IReadOnlyList<Model.Master.AdventureReward> rewards)
    {
        gainBase.Active = rewards.Count > 0;
        if (rewards.Count == 0) return;
        // A random reward has no picture.
        gainIcon.Picture = GiftableObjectIcon.PictureOf(rewards[0].resourceType, rewards[0].resourceId) ?? Picture.Find("ui/items/present-small");
        // Amounts of 2, 5 and 3 become a range from 2 to 5, while equal amounts of 3 become +3.
        var (least, most) = (rewards.Min(reward => reward.amount), rewards.Max(reward => reward.amount));
        gainText.Value = least == most ? $"+{least}" : Localize.I.Format("JourneyGainRange", least, most);
    }

    protected override void OnFrame()
    {
        if (AnswerKeys.Pressed(number) && World.Focus.Reaches(button)) onClickAction?.Invoke();
    }
}
