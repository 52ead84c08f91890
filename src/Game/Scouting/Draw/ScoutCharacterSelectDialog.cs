namespace Quorvin.Dialog;

/// Whom the player wants to meet; nobody when she has only read about somebody.
public sealed class ScoutCharacterSelectDialog : DialogBase<ScoutCharacterSelectDialog, List<Character>, ICharacter?>
{
    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Button cancelButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(null));
        cards.OnScoutResultItemClick = item => Close(item.Model);
        // Whoever reads about a girl hasn't chosen her yet.
        cards.OnScoutResultItemLongPress = item =>
        {
            CharacterDetailDialog.Open(new(item.Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
            Close(null);
        };
    }

    public override void Show(List<Character> characters) => cards.SetCharacters(characters);
}
