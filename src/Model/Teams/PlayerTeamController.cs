using Quorvin.Scene.Order;

namespace Quorvin.Model;

public class PlayerTeamController : PlayerModelController<PlayerTeam>
{
    /// As a fraction of the team's strength.
    const double LeastTold = 0.001;

    public override bool IsValid() => Data?.order != null;

    public List<TeamCharacter> GetTeamCharacters() => Data?.order?.Characters ?? [];

    public List<Character> GetCharactersInOrder() => [.. GetTeamCharacters().Select(cell => cell.Character).OfType<Character>()];

    /// Her display name: the usual one or, if another card of the same girl is in the team, her first name and rarity.
    public string? NameOf(Character girl, string? name) =>
        GetTeamCharacters().Exists(cell => cell.Plays && cell.id != girl.id && cell.Character?.CharacterProfileId == girl.CharacterProfileId)
            ? Localize.I.Format("CharacterByRarity", girl.ProfileMaster?.firstName, girl.CharacterMaster?.Rarity) : name;

    /// The strength of the line-up, as shown everywhere. Null until it is loaded.
    public int? GradePoint => Data?.order?.CreateMyOrder().TeamGradePoint;

    public int StrengthOf(List<TeamCharacter> cells) => TeamStrength.LedBy(Data?.order?.CaptainId ?? 0, cells).Score.TotalScore;

    /// The strength of the line-up with these versions of its girls.
    public int StrengthWith(params List<Character> grown) => StrengthOf(
        GetTeamCharacters().ConvertAll(cell => grown.Find(girl => girl.id == cell.id) is { id: > 0 } girl ? cell.PlayedBy(girl) : cell));

    /// The gain in strength with that change.
    public int GainBy(params List<Character> grown) => StrengthWith(grown) - StrengthWith();

    /// The same as <see cref="GainBy"/>, or 0 when the gain is too small to be mentioned.
    public int ToldGainBy(Character grown) => GainBy(grown) is var gain && gain >= StrengthWith() * LeastTold ? gain : 0;
}
