/*
 * Writes both school names as given; ResultHeader passes an empty player name when there is none.
 */
namespace Quorvin.Scene.MatchResult;

public sealed class SchoolNameComponent : Component
{
    [Layout] readonly Text textSchoolUser = null!, textSchoolEnemy = null!;

    public void ShowSchoolName(string player, string enemy) => (textSchoolUser.Value, textSchoolEnemy.Value) = (player, enemy);
}
