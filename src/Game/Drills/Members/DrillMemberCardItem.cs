/*
 * Turns a CharacterListItem into a cell of the card list: SetCharacter fills the card and its
 * level text, and a click hands the card's current model to OnSelect.
 */
namespace Quorvin.Scene.Drill;

/// A card to choose.
public sealed class DrillMemberCardItem : Component
{
    CharacterListItem Card => field ??= Get<CharacterListItem>()!;

    public Action<ICharacter>? OnSelect { get; set; }

    protected override void OnCreated() => Card.GetButton().OnOneClick(() => OnSelect?.Invoke(Card.Model!));

    public void SetCharacter(ICharacter character)
    {
        Card.SetCharacter(character, skinOn: true);
        Get<MemberCard>()!.Level = $"{character.Level}";
    }
}
