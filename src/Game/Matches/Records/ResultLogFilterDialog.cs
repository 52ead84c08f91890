/*
 * Edits a copy of the filter setting through toggles for rarity and element. Show clones the
 * setting and sets the toggles, and Bind writes each change into the copy. Execute closes with the
 * copy, while cancel closes without it, so the caller's setting stays as it was.
 */
using Quorvin.Match.Records;
using Quorvin.Scene.CharacterList;
using R3;

namespace Quorvin.Dialog;

/// Chooses which records are listed. It returns a new setting; at least one rarity and one element stay on.
public sealed class ResultLogFilterDialog : DialogBase<ResultLogFilterDialog, FilterSetting, FilterSetting>
{
    FilterSetting setting = new();

    [Layout] readonly RarityFilterToggleButtonType[] rarities = [];
    [Layout] readonly ElementFilterToggleButtonType[] elements = [];
    [Layout] readonly Button clearButton = null!, execute = null!, cancelButton = null!;

    protected override void OnCreated()
    {
        // The lambdas read the field when a toggle changes, so they can be bound here, before Show
        // supplies the setting.
        foreach (var rarity in rarities) Bind(rarity, on => setting.SetRarityState(rarity.Type, on), () => setting.IsNonTargetAllOff(rarity.Type));
        foreach (var element in elements) Bind(element, on => setting.SetElementState(element.Type, on), () => setting.IsNonTargetAllOff(element.Type));
        clearButton.OnOneClick(() =>
        {
            // Changes only the copy; nothing reaches the caller until execute is pressed.
            setting.ShowEverybody();
            ShowSetting();
        });
        execute.OnOneClick(() => Close(setting));
        cancelButton.OnOneClick(Close);
    }

    public override void Show(FilterSetting setting)
    {
        this.setting = setting.Clone();
        ShowSetting();
    }

    void ShowSetting()
    {
        foreach (var rarity in rarities) rarity.Get<Toggle>()!.IsOn = setting.GetRarityState(rarity.Type);
        foreach (var element in elements) element.Get<Toggle>()!.IsOn = setting.GetElementState(element.Type);
    }

    void Bind(Component type, Action<bool> set, Func<bool> isLast)
    {
        var toggle = type.Get<Toggle>()!;
        Own(toggle.Changes.Subscribe(on =>
        {
            // Asks the setting whether all others are off. If so, the toggle goes back on and the
            // setting, which still has it on, isn't touched.
            if (!on && isLast()) toggle.IsOn = true;
            else set(on);
        }));
    }
}
