using Quorvin.Scene.Order;
using Quorvin.Scene.OrderFormation.Logic;

namespace Quorvin.Scene;

/// One team of a match, for the screen before it and for the match itself.
public sealed class MatchConfirmationUser : PlayerExtension.IWithSchoolName
{
    /// Placeholder for the current name of the player's school.
    public const string PlayerSchoolNameKey = "PlayerSchool";

    public string schoolName = "";
    public int schoolSuffix;
    public int youthRank;
    public bool batFirst;
    public int teamGradeScore;

    /// What the form of the nine starters adds to the strength today.
    public int form;

    public ulong captainId; // 0 for none.
    public List<MatchTeamCharacter> characters = [];

    public string SchoolName => IsPlayer ? Player.User.Data?.user?.schoolName ?? "" : schoolName;
    public int SchoolSuffix => IsPlayer ? Player.User.Data?.user?.schoolSuffix ?? 0 : schoolSuffix;

    /// The opponent's uniform.
    public Uniform Uniform => Uniform.Of(characters.Find(member => member.Character != null)?.Character, isOwn: false);

    bool IsPlayer => schoolName == PlayerSchoolNameKey;

    /// <param name="playerBatsFirst">Whether the player's side bats first, as the server tells it.</param>
    public static MatchConfirmationUser Opponent(string schoolName, int schoolSuffix, bool playerBatsFirst, MatchDetailOrder? order, int youthRank = 0)
    {
        if (order == null) Log.Error($"{schoolName} comes without a team");
        return new()
        {
            schoolName = schoolName,
            schoolSuffix = schoolSuffix,
            youthRank = youthRank,
            batFirst = !playerBatsFirst,
            teamGradeScore = order?.teamGradeScore ?? 0,
            captainId = order?.captainId ?? 0,
            characters = order?.characters.ConvertAll(MatchTeamCharacter.Of) ?? [],
        };
    }

    /// Fills this with the player's current line-up.
    public void SetMyOrivelleMatchData(bool opponentBatFirst)
    {
        var order = Player.Team.Data?.order;
        characters = order?.Characters.ConvertAll(MatchTeamCharacter.Of) ?? [];
        if (Player.User.User is { } user) (schoolName, schoolSuffix, youthRank) = (user.schoolName, user.schoolSuffix, user.youthRank);
        batFirst = !opponentBatFirst;
        if (order != null) (teamGradeScore, form) = (order.CreateMyOrder().CalculateTeamGradePoint(), TeamStrength.FormOf(order.Characters));
        captainId = characters.Exists(member => member.id == order!.CaptainId) ? order!.CaptainId : 0;
    }

    /// <param name="condition">The condition that a tag sets for everybody.</param>
    public void SetCondition(int? condition)
    {
        if (condition is not { } changed) return;
        characters.ForEach(member => member.condition = changed);
        form = 0;       // today's form doesn't count with a fixed condition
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

        /// The strength that she loses because this isn't her position. Small losses aren't shown.
        public int lostInPlace;

        public Character? Character { get; set; }

        internal static MatchTeamCharacter Of(TeamCharacter cell)
        {
            var card = cell.Character;
            return new()
            {
                battingOrder = cell.battingOrder,
                position = cell.position,
                pitcherTurn = cell.pitcherTurn,
                id = cell.id,
                level = card?.level ?? 0,
                characterId = card?.characterId ?? 0,
                condition = card?.condition ?? 0,
                awakedCount = card?.awakedCount ?? 0,
                lostInPlace = cell.GetSuitabilityForCurrentPosition() < PositionSuitabilityEnum.SingleCircle
                    ? (card?.Evaluation.EvaluationScore ?? 0) - cell.EvaluationScore : 0,
                Character = card?.Copy(),
            };
        }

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
