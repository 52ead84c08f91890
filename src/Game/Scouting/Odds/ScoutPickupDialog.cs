using Quorvin.Model;

namespace Quorvin.Dialog;

/// Whom a scouting is about, as strong as they can become.
public sealed class ScoutPickupDialog : DialogBase<ScoutPickupDialog, List<Character>>
{
    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Button cancelButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(Close);
        cards.OnScoutResultItemClick = cards.OnScoutResultItemLongPress =
            item => CharacterDetailDialog.Open(new(item.Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
    }

    public override void Show(List<Character> characters) => cards.SetCharacters(characters);

    public static void Open(Gacha gacha)
    {
        var request = new ScoutAttentionCharactersTask(gacha.id);
        NetworkManager.I.Connect(new(request) { OnSuccess = () => Open([.. request.Response!.characters.Select(girl => Master.Character.Get(girl.characterId)).OfType<Model.Master.Character>().Select(Strongest)]) });
    }

    static Character Strongest(Model.Master.Character card)
    {
        var girl = card.CreateCharacter(card.GetMaxLevel(false));
        girl.SkillInitAll();
        girl.ReplaceToLevelMaxSkills();
        return girl;
    }
}
