/*
 * Checks whether a line-up has the players that a challenge demands. The organization type picks
 * the starters to look at, the character type tests a trait of each, and the number of fitting
 * ones decides. A current team and the recorded line-up of a match are both turned into pairs of
 * cell and character, so that they share the same selection and count. A kind that can't be read
 * logs a warning and leaves the condition unmet.
 */
using Quorvin.Model.TeamSkill;

namespace Quorvin.Model.Master;

/// The players that the line-up has to include.
[MasterTable("league_match_vip_top_challenge_order_conditions")]
public class LeagueMatchVipTopChallengeOrderCondition : MasterRecord
{
    public enum OrganizationType { Unknown, StartingMember, Starter, BattingOrderLead, BattingOrderCleanup, BattingOrderBottom }

    public enum CharacterType { Unknown, Element, BaseRarity, SchoolGrade, BattingHand, ThrowingHand }

    const string UnknownCondition = "[LeagueMatchVipTopChallengeOrderCondition]未定義のオーダー条件";

    public string organizationType = "";
    /// <summary>
    /// Both limits apply to StartingMember only; for the other kinds, all selected players have to
    /// fit.
    /// </summary>
    public int organizationValue1; // the minimum number of starters,
    public int organizationValue2; // and the maximum; both start at 1
    public string characterType = "";
    /// <summary>
    /// Its meaning depends on characterType: the number of an element, a rarity, a grade or a hand.
    /// </summary>
    public int characterValue;

    public OrganizationType ToOrganizationType() => EnumNames.Read(organizationType, "", OrganizationType.Unknown);

    public CharacterType ToCharacterType() => EnumNames.Read(characterType, CharacterType.Unknown);

    /// Null for an unknown kind of position.
    public List<Model.Character>? GetConditionTargetList(Team team) => Targets(team.GetStartingMembers().Select(cell => ((ITeamMember)cell, cell.Character)));

    /// <summary>
    /// Cells without a character are dropped after the selection, so an empty cell neither fits nor
    /// spoils a condition that all have to meet.
    /// </summary>
    List<Model.Character>? Targets(IEnumerable<(ITeamMember Cell, Model.Character? Girl)> starters)
    {
        // Stays null for an unknown kind, to keep that apart from a selection that finds nobody.
        Func<ITeamMember, bool>? wanted = ToOrganizationType() switch
        {
            OrganizationType.StartingMember => _ => true,
            OrganizationType.Starter => cell => cell.PitcherTurn != Position.PitcherTurn.None,
            OrganizationType.BattingOrderLead => cell => cell.battingOrder is >= 1 and <= 3,
            OrganizationType.BattingOrderCleanup => cell => cell.battingOrder is >= 4 and <= 6,
            OrganizationType.BattingOrderBottom => cell => cell.battingOrder is >= 7 and <= 9,
            _ => null,
        };
        if (wanted != null) return [.. starters.Where(starter => wanted(starter.Cell)).Select(starter => starter.Girl).OfType<Model.Character>()];
        Log.WarningOnce(UnknownCondition);
        return null;
    }

    /// <summary>
    /// A character whose master or profile row is missing doesn't fit, since null equals no number.
    /// </summary>
    public bool CheckConditionForCharacterType(Model.Character character)
    {
        switch (ToCharacterType())
        {
            case CharacterType.Element: return character.CharacterMaster?.element == characterValue;
            case CharacterType.BaseRarity: return (int)character.BaseRarity == characterValue;
            case CharacterType.SchoolGrade: return character.ProfileMaster?.schoolGrade == characterValue;
            case CharacterType.BattingHand: return character.CharacterMaster?.battingHand == characterValue;
            case CharacterType.ThrowingHand: return character.CharacterMaster?.throwingHand == characterValue;
        }
        Log.WarningOnce(UnknownCondition);
        return false;
    }

    public bool CheckCondition(Team team) => CheckCondition(GetConditionTargetList(team));

    /// <summary>
    /// The recorded line-up includes the bench, which has to be removed before the selection.
    /// </summary>
    public bool CheckCondition(MatchDetailOrder order) =>
        CheckCondition(Targets(order.characters.Where(member => !member.IsBenchMember)
            .Select(member => ((ITeamMember)member, (Model.Character?)member.Character))));

    bool CheckCondition(List<Model.Character>? targets)
    {
        // Nobody to check means failure; otherwise the comparison below would accept 0 of 0.
        if (targets is not { Count: > 0 }) return false;
        int fitting = targets.Count(CheckConditionForCharacterType);
        // Without any limit, all starters have to fit, as in the other kinds.
        if (ToOrganizationType() != OrganizationType.StartingMember || organizationValue1 < 1 && organizationValue2 < 1) return fitting == targets.Count;
        // A limit below 1 is ignored. With 3 and 5, four fitting starters pass and six don't; with
        // 3 and 0, three or more pass.
        return (organizationValue1 < 1 || fitting >= organizationValue1) && (organizationValue2 < 1 || fitting <= organizationValue2);
    }
}
