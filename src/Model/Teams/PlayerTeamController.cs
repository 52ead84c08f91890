namespace Quorvin.Model;

public class PlayerTeamController : PlayerModelController<PlayerTeam>
{
    public override bool IsValid() => Data?.order != null;

    public List<TeamCharacter> GetTeamCharacters() => Data?.order?.Characters ?? [];

    public List<Character> GetCharactersInOrder() => [.. GetTeamCharacters().Select(cell => cell.Character).OfType<Character>()];
}
