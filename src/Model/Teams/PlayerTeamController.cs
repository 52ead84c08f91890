using Quorvin.Scene.Order;

namespace Quorvin.Model;

public class PlayerTeamController : PlayerModelController<PlayerTeam>
{
    public override bool IsValid() => Data?.order != null;

    public List<TeamCharacter> GetTeamCharacters() => Data?.order?.Characters ?? [];

    public List<Character> GetCharactersInOrder() => [.. GetTeamCharacters().Select(cell => cell.Character).OfType<Character>()];

    public int StrengthOf(List<TeamCharacter> cells) => TeamStrength.Of(cells, Data?.order?.GetCaptainSkills()).Score.TotalScore;

    /// Of the line-up, were these girls as they are here.
    public int StrengthWith(params List<Character> grown) => StrengthOf(
        GetTeamCharacters().ConvertAll(cell => grown.Find(girl => girl.id == cell.id) is { id: > 0 } girl ? cell.PlayedBy(girl) : cell));

    /// How much stronger the line-up would be by it.
    public int GainBy(params List<Character> grown) => StrengthWith(grown) - StrengthWith();
}
