namespace Quorvin.Match.Data;

/// One side of a match.
public sealed class Team : PlayerExtension.IWithSchoolName
{
    public readonly bool isPlayer;
    public readonly string schoolName = "";
    public readonly int schoolSuffix;
    public readonly int youthRank;
    public readonly int teamGradeScore;
    public readonly ulong captainId;
    public readonly Member[] members;
    public bool adventureOrder;

    public Team(bool isPlayer, MatchConfirmationUser team)
    {
        (this.isPlayer, schoolName, schoolSuffix) = (isPlayer, team.SchoolName, team.SchoolSuffix);
        (youthRank, teamGradeScore, captainId) = (team.youthRank, team.teamGradeScore, team.captainId);
        members = [.. team.characters.Select(character => new Member(character))];
    }

    /// For the player's own line-up.
    public Team(Model.Team playerTeam)
    {
        var user = Player.User.Data?.user;
        (isPlayer, schoolName, schoolSuffix) = (true, user?.schoolName ?? "", user?.schoolSuffix ?? 0);
        (teamGradeScore, captainId) = (playerTeam.CreateMyOrder().CalculateTeamGradePoint(), playerTeam.CaptainId);
        members = [.. playerTeam.Characters.Select(character => new Member(character))];
    }

    public string SchoolName => this.SchoolNameCompletion();
    public Uniform Uniform => Uniform.Of(Array.Find(members, member => member.PlayerCharacter != null)?.PlayerCharacter, isPlayer);

    string PlayerExtension.IWithSchoolName.SchoolName => schoolName;
    int PlayerExtension.IWithSchoolName.SchoolSuffix => schoolSuffix;

    public Member? GetMember(ulong memberId) => Array.Find(members, member => member.id == memberId);
    public Member? GetMemberByCharacterId(int characterId) => Array.Find(members, member => member.characterId == characterId);
    public Member? GetCaptain() => GetMember(captainId) ?? members.FirstOrDefault();

    /// The girl who is shown for the school before a match: the one whose first start was announced on the home screen, or else
    /// the captain. If the captain is on the bench, it is the best starter.
    public Member? Star => isPlayer && Debutante.Now is { } girl && GetMember(girl.id) is { } newcomer ? newcomer
        : GetCaptain() is { position: Position.Index.Bench }
        ? members.Where(member => member.position != Position.Index.Bench).MaxBy(member => member.PlayerCharacter?.Rarity) : GetCaptain();
}
