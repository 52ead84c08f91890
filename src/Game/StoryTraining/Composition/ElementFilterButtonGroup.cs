/*
 * Keeps a row of toggles, one for each element, and reports changes through OnSelectChange.
 * Listeners then read SelectedElements, which is worked out anew from the toggles at each access
 * and falls back to all buttons when none is on.
 */
using Quorvin.Model.Enum;
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Success;

/// The elements to list. Selecting none has the same effect as selecting all.
public sealed class ElementFilterButtonGroup : Component
{
    [Layout] readonly ElementFilterToggleButtonType[] buttons = [];

    public event Action? OnSelectChange;

    public IReadOnlyCollection<Element> SelectedElements => [.. (buttons.Any(IsOn) ? buttons.Where(IsOn) : buttons).Select(button => button.Type)];

    static bool IsOn(ElementFilterToggleButtonType button) => button.Get<Toggle>()!.IsOn;

    protected override void OnCreated()
    {
        foreach (var button in buttons)
            Own(button.Get<Toggle>()!.Changes.Subscribe(_ =>
            {
                // Switching on the last button clears them all, which stands for the same
                // selection.
                if (buttons.All(IsOn)) ResetState();
                else OnSelectChange?.Invoke();
            }));
    }

    void ResetState()
    {
        foreach (var button in buttons) button.Get<Toggle>()!.IsOn = false;
    }
}
