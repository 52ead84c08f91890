namespace Quorvin.Scene.OrderFormation.Logic;

/// The conditions that a line-up has to meet before it can be saved.
public static class FormationValidator
{
    public static bool IsValidStartingMembers(List<TeamCharacter> startingMembers) =>
        startingMembers.GetValidTeamCharacters().Count == MyOrder.StartingMemberOrderMax;

    public static bool IsValidPitcherInStartingMember(List<TeamCharacter> startingMembers) =>
        startingMembers.Find(cell => cell.Position == Position.Index.Pitcher)?.Character?.IsPitcher() == true;
}
