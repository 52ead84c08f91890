using Quorvin.Adventure;

namespace Quorvin.Skit;

/// One of the answers that the player can give, with what it costs. Whoever has less gives what she has.
public sealed class SkitOptionButton : Component
{
    [Layout] readonly Button button = null!;
    [Layout] readonly Text letter = null!, buttonText = null!, requirePointText = null!, partText = null!;
    [Layout] readonly SceneObject requirePointBase = null!;

    Action? onClickAction;
    int number;

    protected override void OnCreated() => button.OnOneClick(() => onClickAction?.Invoke());

    public void SetButton(int id, string text, int requirePoint, Action onClick)
    {
        (number, onClickAction) = (id, onClick);
        letter.Value = $"{(char)('A' + id - 1)}";
        buttonText.Value = text;
        requirePointBase.Active = requirePoint > 0;
        requirePointText.Value = $"-{requirePoint}";
        partText.Object.Active = requirePoint > AdventureManager.I.Point;
        partText.Key = AdventureManager.I.Point > 0 ? "JourneyPartWillDo" : "JourneyOnTheHouse";
    }

    protected override void OnFrame()
    {
        if (AnswerKeys.Pressed(number) && World.Focus.Reaches(button)) onClickAction?.Invoke();
    }
}
