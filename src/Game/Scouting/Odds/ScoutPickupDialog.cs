using Quorvin.Model;

namespace Quorvin.Dialog;

/// Whom the player may meet.
public sealed class ScoutPickupDialog : DialogBase<ScoutPickupDialog, ScoutPickupDialog.Argument>
{
    public sealed record Argument(string message, IEnumerable<Character> characters);

    [Layout] readonly ScoutResult cards = null!;
    [Layout] readonly Text message = null!;
    [Layout] readonly Button cancelButton = null!;

    protected override void OnCreated()
    {
        cancelButton.OnOneClick(Close);
        cards.OnScoutResultItemClick = cards.OnScoutResultItemLongPress =
            item => CharacterDetailDialog.Open(new(item.Model) { DisplayMode = CharacterDetailDialog.DisplayMode.ShopCharacter });
    }

    public override void Show(Argument argument)
    {
        message.Value = argument.message;
        cards.SetCharacters(argument.characters);
    }

    /// Whom a scouting is about, as strong as they can become.
    public static void Open(Gacha gacha)
    {
        var request = new ScoutAttentionCharactersTask(gacha.id);
        NetworkManager.I.Connect(new(request)
        {
            OnSuccess = () => Open(new Argument(Localize.I.Get("ScoutPickupHint"),
                request.Response!.characters.Select(girl => Master.Character.Get(girl.characterId)).OfType<Model.Master.Character>().Select(Strongest))),
        });
    }

    static Character Strongest(Model.Master.Character card)
    {
        var girl = card.CreateCharacter(card.GetMaxLevel(false));
        girl.SkillInitAll();
        girl.ReplaceToLevelMaxSkills();
        return girl;
    }
}
