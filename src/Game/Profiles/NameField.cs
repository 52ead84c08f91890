namespace Quorvin.GUI;

/// Stands beside a field for the name of a player or a school.
public sealed class NameField : Component
{
    [Layout] readonly int longest;

    /// The key of what the field is called.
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

    /// Tells the player if the name won't do. The one that is in use is always right.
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
