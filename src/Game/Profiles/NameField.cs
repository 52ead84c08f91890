namespace Quorvin.GUI;

/// Checks the field for a player's or school's name beside it.
public sealed class NameField : Component
{
    [Layout] readonly int longest;

    /// The text key for the name of the field.
    [Layout] readonly string title = "";

    TextInput Field => field ??= Get<TextInput>()!;

    public string Name
    {
        get => Field.Value.Trim();
        set => Field.Value = value;
    }

    protected override void OnCreated()
    {
        Field.LimitOf = text => text.MostCharacters(longest);
        Watch(() => World.Focus.Current == Field && !World.Focus.ByKeyboard, pressed =>
        {
            if (pressed) AudioManager.I.PlaySe(Sound.Press);
        });
    }

    /// Tells the player if the name is invalid. The current name is always valid.
    public bool ValidateText(string current = "")
    {
        if (Name == current && current != "") return true;
        string name = Localize.I.Get(title);
        string? fault = Name.Length == 0 ? Localize.I.Format("NoInputError", name)
            : NgWords.I.ContainsNgWord(Name) ? Localize.I.Format("ContainsNgWordError", name) : null;
        if (fault == null) return true;
        DialogUtil.ShowRefusal(Localize.I.Get("UserStatusChangeErrorTitle"), fault);
        return false;
    }
}
