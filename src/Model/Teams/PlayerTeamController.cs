using Quorvin.Scene.Order;

namespace Quorvin.Model;

public class PlayerTeamController : PlayerModelController<PlayerTeam>
{
    /// Of the team's strength.
    const double LeastTold = 0.001;

    public override bool IsValid() => Data?.order != null;

    public List<TeamCharacter> GetTeamCharacters() => Data?.order?.Characters ?? [];

    public List<Character> GetCharactersInOrder() => [.. GetTeamCharacters().Select(cell => cell.Character).OfType<Character>()];

    /// What she is called: by that name or, where another card of the same girl plays, by her first name and rarity.
    public string? NameOf(Character girl, string? name) =>
        GetTeamCharacters().Exists(cell => cell.Plays && cell.id != girl.id && cell.Character?.CharacterProfileId == girl.CharacterProfileId)
            ? Localize.I.Format("CharacterByRarity", girl.ProfileMaster?.firstName, girl.CharacterMaster?.Rarity) : name;

    /// What the line-up counts, as everybody reads it. Null until it is known.
    public int? GradePoint => Data?.order?.CreateMyOrder().TeamGradePoint;

    public int StrengthOf(List<TeamCharacter> cells) => TeamStrength.LedBy(Data?.order?.CaptainId ?? 0, cells).Score.TotalScore;

    /// Of the line-up, were these girls as they are here.
    public int StrengthWith(params List<Character> grown) => StrengthOf(
        GetTeamCharacters().ConvertAll(cell => grown.Find(girl => girl.id == cell.id) is { id: > 0 } girl ? cell.PlayedBy(girl) : cell));

    /// How much stronger the line-up would be by it.
    public int GainBy(params List<Character> grown) => StrengthWith(grown) - StrengthWith();

    /// As <see cref="GainBy"/>, or 0 where it is too small to be a reason for anything.
    public int ToldGainBy(Character grown) => GainBy(grown) is var gain && gain >= StrengthWith() * LeastTold ? gain : 0;
}
