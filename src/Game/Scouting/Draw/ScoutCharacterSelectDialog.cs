namespace Quorvin.Dialog;

/// Chooses the girl to scout. Answers with null when the player only read about a girl.
public sealed class ScoutCharacterSelectDialog : DialogBase<ScoutCharacterSelectDialog, List<Character>, ICharacter?>
{
    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Button cancelButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(null));
        cards.OnScoutResultItemClick = item => Close(item.Model);
        // Reading about a girl doesn't select her.
        cards.OnScoutResultItemLongPress = item =>
        {
            CharacterDetailDialog.Open(new(item.Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
            Close(null);
        };
    }

    public override void Show(List<Character> characters) => cards.SetCharacters(characters);
}
