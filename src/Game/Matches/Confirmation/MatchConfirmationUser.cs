using Quorvin.Model;

namespace Quorvin.Scene;

/// One side of a match, as shown before it and as played.
public sealed class MatchConfirmationUser
{
    /// Stands for the name that the player's school has when the match is shown.
    public const string PlayerSchoolNameKey = "PlayerSchool";

    public string schoolName = "";
    public int schoolSuffix;
    public int youthRank;
    public bool batFirst;
    public int teamGradeScore;
    public ulong captainId; // 0 for none
    public List<MatchTeamCharacter> characters = [];

    public string SchoolName => IsPlayer ? Player.User.Data?.user?.schoolName ?? "" : schoolName;
    public int SchoolSuffix => IsPlayer ? Player.User.Data?.user?.schoolSuffix ?? 0 : schoolSuffix;

    bool IsPlayer => schoolName == PlayerSchoolNameKey;

    /// <param name="playerBatsFirst">As the server tells it: seen from the player's side.</param>
    public static MatchConfirmationUser Opponent(string schoolName, int schoolSuffix, bool playerBatsFirst, MatchDetailOrder? order)
    {
        if (order == null) Log.Error($"{schoolName} comes without a team");
        return new()
        {
            schoolName = schoolName,
            schoolSuffix = schoolSuffix,
            batFirst = !playerBatsFirst,
            teamGradeScore = order?.teamGradeScore ?? 0,
            captainId = order?.captainId ?? 0,
            characters = order?.characters.ConvertAll(MatchTeamCharacter.Of) ?? [],
        };
    }

    public sealed class MatchTeamCharacter
    {
        public int battingOrder;
        public int position;
        public int pitcherTurn;
        public ulong id;
        public int level;
        public int characterId;
        public int condition;
        public int awakedCount;

        public Character? Character { get; set; }

        internal static MatchTeamCharacter Of(MatchDetailCharacter? member) => member == null ? new() : new()
        {
            battingOrder = member.battingOrder,
            position = member.position,
            pitcherTurn = member.pitcherTurn,
            id = member.id,
            characterId = member.characterId,
            condition = member.condition,
            awakedCount = member.Character.awakedCount,
            Character = member.Character,
        };
    }
}
