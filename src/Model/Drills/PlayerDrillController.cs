using Quorvin.Model;

namespace Quorvin.Scripts.GameScripts.Model;

public partial class PlayerDrillController : PlayerModelController<PlayerDrill>
{
    const int NotificationId = 3;

    public bool IsInDrillCharacters(ulong characterId) =>
        Data?.drillFields.Exists(field => field.drill is { Started: true } drill && drill.userCharacterIds.Contains(characterId)) == true;

    /// Cards that can go to another school.
    public List<Character> WaitingCharactersForParticipation() =>
        Player.Character.Characters.FindAll(character => !IsInDrillCharacters(character.id) && !character.IsInPractice());
}
