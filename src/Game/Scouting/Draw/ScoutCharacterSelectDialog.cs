using Quorvin.Model;

namespace Quorvin.Dialog;

/// Whom the player wants to meet, by the id of the card; 0 for nobody.
public sealed class ScoutCharacterSelectDialog : DialogBase<ScoutCharacterSelectDialog, GachaFixCharacterProbability, int>
{
    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Button cancelButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(() => Close(0));
        cards.OnScoutResultItemClick = item => Close(item.Model.CharacterMaster!.id);
        // Whoever reads about a girl hasn't chosen her yet.
        cards.OnScoutResultItemLongPress = item =>
        {
            CharacterDetailDialog.Open(new(item.Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
            Close(0);
        };
    }

    public override void Show(GachaFixCharacterProbability odds) => cards.SetCharacters(odds.GetAllList().Select(card => card.CreateCharacter(1)));
}
