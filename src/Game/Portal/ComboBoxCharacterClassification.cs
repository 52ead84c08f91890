namespace Quorvin.Scene;

/// Chooses whose people are listed: the own club's, the rivals', the guests'.
public sealed class ComboBoxCharacterClassification : Component
{
    [Layout] readonly ComboBoxController comboBox = null!;

    /// <param name="action">Hears the place of the chosen one, counted from 1.</param>
    public void Set(IEnumerable<int> categories, int selectedIndex, Action<int> action)
    {
        comboBox.IsInit = true;
        comboBox.Set([.. categories.Select(category => Localize.I.Get($"PortalCharacterProfileCategory{category}"))]);
        comboBox.SelectedIndex = selectedIndex;
        comboBox.OnValueChangedEvent = _ => action(comboBox.SelectedIndex + 1);
        comboBox.SetSelectItemSE(Sound.Press);
        comboBox.IsInit = false;
    }
}
