/*
 * Shows the mission sheets, counts events and pays out rewards. Each request works with a new
 * MissionBook, which brings the sheets up to date before anything is read or counted. Claiming has
 * two steps: the claim is recorded in the book, then Answer gives the rewards and builds the
 * reply. Count also watches for repeating missions that an event completes, since completing them
 * is an event of its own.
 */
using Mission = Quorvin.Model.Mission;
using MissionSheet = Quorvin.Model.MissionSheet;

namespace Quorvin.LocalServer;

/// Missions and their rewards. Features report events with <see cref="Count"/>.
sealed class Missions : Feature
{
    public Missions()
    {
        // A missing or unreadable category becomes the default one instead of an error.
        Get("/mission_sheets/?category={0}", c => Sheets(c, int.TryParse(c.Query("category"), out int category) ? (MissionSheet.Category)category : default));
        Get("/mission_sheets/best_team_grade_score", c => Sheets(c, MissionSheet.Category.TeamRank));
        Post("/mission_sheets/best_team_grade_score", MeasureTeam);
        Post("/missions/{0}/receive_reward", c => Receive(c, [c.Number(0)], lowestOnly: true));
        Post("/missions/receive_list", c => Receive(c, c.Read<int[]>("missionIds").Distinct(), lowestOnly: false));
        Post("/mission_sheets/{0}/receive_reward", c => ReceiveSheet(c, c.Number(0)));
    }

    /// Counts an event for all missions about it.
    public static void Count(Call c, MissionType type, int amount = 1, int target = 0)
    {
        if (amount <= 0) return;
        var book = new MissionBook(c);
        // Has to be read before the event is added, to recognize the missions that it completes.
        var before = book.ProgressOf(type, target);
        book.Add(type, target, amount);
        // A mission for 10 wins that goes from 9 to 10 is reported once; at 11 it was already
        // complete before. The report is counted in the same way, so it can complete a mission
        // about the sheet in turn.
        foreach (var (mission, progress) in before)
            if (progress < mission.targetValue && book.ProgressOf(mission) >= mission.targetValue)
                Count(c, MissionType.SheetMission, 1, mission.missionSheetId);
    }

    static PlayerMissionSheet Sheets(Call c, MissionSheet.Category category)
    {
        var book = new MissionBook(c);
        return new() { missionSheets = [.. Master.MissionSheet.GetByCategory(category).Where(book.IsShown).Select(book.Sheet)] };
    }

    // The game reports the strength of the team, but the server calculates it itself.
    static PlayerMissionSheet MeasureTeam(Call c)
    {
        // Only the gain is added, so the total is always the best score: after 500, a team of 520
        // adds 20, and one of 480 gives -20, which Count ignores.
        int more = Orders.Of(c).teamGradeScore - new MissionBook(c).Total(MissionType.BestTeamGradeScore, 0);
        Count(c, MissionType.BestTeamGradeScore, more);
        return Sheets(c, MissionSheet.Category.TeamRank);
    }

    // Rewards that were claimed before, or aren't available, are ignored, because a refusal would lead to the title.
    static MissionRewardResponse Receive(Call c, IEnumerable<int> ids, bool lowestOnly)
    {
        var (book, given, rewards, changed) = (new MissionBook(c), new Given(), new List<GiftableReward>(), new List<Mission>());
        foreach (int id in ids)
        {
            if (Master.Mission.Get(id) is not { } row || Master.MissionSheet.Get(row.missionSheetId) is not { } sheet || !book.IsShown(sheet)) continue;
            // A single claim takes just the lowest open step, a claim by list takes all of them.
            foreach (var rung in book.OpenRungs(row).Take(lowestOnly ? 1 : int.MaxValue))
            {
                book.Take(row, rung);
                rewards.AddRange(rung.Rewards);
            }
            // Also added if nothing was claimed, so that the game gets the current state of the
            // mission.
            changed.Add(book.Mission(row));
        }
        return Answer(c, given, rewards, changed);
    }

    static MissionRewardResponse ReceiveSheet(Call c, int id)
    {
        var book = new MissionBook(c);
        // An unknown, hidden, incomplete or already claimed sheet gets an empty answer.
        if (Master.MissionSheet.Get(id) is not { } row || !book.IsShown(row) || book.Sheet(row) is not { cleared: true, rewardReceived: false }) return new();
        book.TakeSheet(row);
        return Answer(c, new(), MissionBook.RewardsOf(row), []);
    }

    static MissionRewardResponse Answer(Call c, Given given, List<GiftableReward> rewards, List<Mission> changed)
    {
        // All rewards are given before the reply is built, so that it contains everything they
        // brought.
        foreach (var reward in rewards) Rewards.Give(c, reward.giftableType, reward.giftableId, reward.amount, given);
        return new()
        {
            user = Club.Settled(c),
            characters = given.Characters,
            materials = given.Materials,
            items = given.Items,
            receivedGifts = rewards.ConvertAll(GiftResponse.Of),
            missions = changed,
        };
    }
}
