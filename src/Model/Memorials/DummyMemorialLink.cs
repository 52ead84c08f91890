using System.Text.Json.Serialization;

namespace Quorvin.Model;

/// A link on another player's card, which contains the linked card.
public class DummyMemorialLink : MemorialLink
{
    Character? baseCharacter;

    public int characterId;
    public int linkCharacterLevel;
    public Excesses? linkCharacterExcesses;

    public int LinkCharacterLevel => Math.Max(linkCharacterLevel, 1);

    public override Character? BaseCharacter => baseCharacter;

    [JsonIgnore] public override Character? LinkCharacter => field ??= CreatePartner();

    public void SetBaseCharacter(Character character) => baseCharacter = character;

    Character? CreatePartner()
    {
        var partner = Manager.Master.Character.CreateCharacterByCharacterId(characterId, LinkCharacterLevel);
        if (partner != null) partner.excesses = linkCharacterExcesses;
        return partner;
    }
}
