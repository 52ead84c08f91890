/*
 * Offers three localized levels in a drop-down and records in IsValueChanged whether a value
 * change came after setup.
 */
namespace Quorvin.Match.Game.Ui;

using Quorvin.GUI;

/// How much there is to see, as a drop-down.
public sealed class DirectingComboBox : ComboBoxController
{
    public bool IsValueChanged { get; private set; }

    protected override void OnCreated()
    {
        IsInit = true;
        Set([.. new[] { "Full", "Middle", "Light" }.Select(level => Localize.I.Get($"GameUiDirectingComboBox{level}"))]);
        SetSelectItemSE(Sound.Press);
        // IsInit is still true during setup, so changes raised then don't count.
        OnValueChangedEvent = _ => IsValueChanged = !IsInit;
        IsInit = false;
    }
}
