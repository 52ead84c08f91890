namespace Quorvin.Scene.OrderFormation.Logic;

/// What a line-up needs before it can be saved.
public static class FormationValidator
{
    public static bool CanBeSaved(List<TeamCharacter> cells) =>
        cells.GetStartingMembers() is var starters && IsValidStartingMembers(starters) && IsValidPitcherInStartingMember(starters);

    public static bool IsValidStartingMembers(List<TeamCharacter> startingMembers) =>
        startingMembers.GetValidTeamCharacters().Count == MyOrder.StartingMemberOrderMax;

    public static bool IsValidPitcherInStartingMember(List<TeamCharacter> startingMembers) =>
        startingMembers.Find(cell => cell.Position == Position.Index.Pitcher)?.Character?.IsPitcher() == true;
}
