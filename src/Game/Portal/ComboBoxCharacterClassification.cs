namespace Quorvin.Scene;

/// Chooses which girls are listed: those of the club, of rival schools, or guests.
public sealed class ComboBoxCharacterClassification : Component
{
    [Layout] readonly ComboBoxController comboBox = null!;

    /// <param name="action">Receives the number of the chosen group, starting at 1.</param>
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
