namespace Quorvin.Scene.OrderFormation.Logic;

/// What a line-up needs before it can be saved.
public static class FormationValidator
{
    public static bool IsValidStartingMembers(List<TeamCharacter> startingMembers) =>
        startingMembers.GetValidTeamCharacters().Count == MyOrder.StartingMemberOrderMax;

    public static bool IsValidPitcherInStartingMember(List<TeamCharacter> startingMembers) =>
        startingMembers.Find(cell => cell.Position == Position.Index.Pitcher)?.Character?.IsPitcher() == true;
}
