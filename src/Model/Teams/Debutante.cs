namespace Quorvin.Model;

/// The girl who was chosen last in the tutorial, until her first match.
public static class Debutante
{
    public static TeamCharacter? Now => Player.Mypage.IsNewcomer
        ? Player.Team.GetTeamCharacters().Find(cell => cell.IsStartingMember && cell.id == Player.Mypage.Data!.mypage!.playerHomeCharacterId) : null;
}
