using Quorvin.Scene.Order;

namespace Quorvin.LocalServer;

/// The helpers who fill the empty positions of a company. Their strength is that of an earlier state of the school.
static class Townspeople
{
    const ulong FirstId = 500_001; // the game adds the highest id of the companions, and the result must not be the id of an owned card
    const double Share = 0.6;
    const int LastLevel = 80;

    /// The helpers as the game expects them, with the coach as the captain.
    public static List<AdventureDefaultOrderCharacterInfo> Of(Call c) =>
        [.. c.Content.Table<JourneyTownsperson>().Select((person, place) => new AdventureDefaultOrderCharacterInfo
        {
            id = FirstId + (ulong)place,
            characterId = person.characterId,
            level = LevelOf(person, c.Save.Adventures.townLevel),
            battingOrder = place + 1,
            position = person.position,
            pitcherTurn = (int)Position.GetPitcherTurnFromPosition((Position.Index)person.position),
            isCaptain = place == 0,
        })];

    public static MatchDetailOrder TeamOf(Call c) => TeamAt(c, c.Save.Adventures.townLevel);

    public static int LevelFor(Call c)
    {
        double wanted = BestTeamOf(c) * Share;
        int low = 1, high = LastLevel;
        while (low < high)
        {
            int middle = (low + high) / 2;
            if (TeamStrength.WithoutBonuses(TeamAt(c, middle).characters).Score.TotalScore < wanted) low = middle + 1;
            else high = middle;
        }
        return low;
    }

    /// The best line-up that the school ever had.
    public static int BestTeamOf(Call c) => Math.Max(new MissionBook(c).Total(MissionType.BestTeamGradeScore, 0), Orders.Of(c).teamGradeScore);

    static MatchDetailOrder TeamAt(Call c, int level)
    {
        var people = c.Content.Table<JourneyTownsperson>().ToList();
        return Orders.Of(c.Content, new Squad(0, [.. people.Select(person =>
            new Squad.Member(person.characterId, LevelOf(person, level), person.position,
                (int)Position.GetPitcherTurnFromPosition((Position.Index)person.position)))]));
    }

    static int LevelOf(JourneyTownsperson person, int level) => Math.Clamp(level, 1, Master.Character.Get(person.characterId)!.GetMaxLevel(false));
}
