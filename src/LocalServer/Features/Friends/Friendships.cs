using Quorvin.Match;
using Quorvin.Model.TeamSkill;

namespace Quorvin.LocalServer;

/// Other schools as friends. There is one to practise against, and nothing to win or lose.
sealed class Friendships : Feature
{
    const int Neighbour = 101;
    const int Friend = (int)Friendship.FriendCategory.Friend;

    public Friendships()
    {
        Get("/friendships", c => new PlayerFriendship { friends = [Of(c, Neighbour)] });
        Get("/friendships/friend_order", c => new MatchDetail { order = OrderOf(c, SchoolOf(c)) });
        Get("/friendships/practice_matches", Start);
    }

    static MatchStart Start(Call c)
    {
        LineUps.Check(c);
        int calledInning = c.Read("calledInning", MatchCommon.InningMax), weather = c.Read("weather", c.Constants.match.weathers.sunny);
        Refusal.Unless(calledInning is >= 1 and <= MatchCommon.InningMax && weather is >= 0 and <= 6, Reason.NotPossible);
        var detail = new MatchDetail
        {
            batFirst = c.Read("batFirst", false),
            calledInning = calledInning,
            weather = weather,
            stadiumId = c.Constants.match.stadiums.ownSchool,
            order = OrderOf(c, SchoolOf(c)),
        };
        return MatchStart.Of(c.Content, detail, Orders.Of(c), Tactics.Of(c), c.Save.PolicyNote, c.Random.Next(), c.Read("teamSkillAvailability", true));
    }

    static School SchoolOf(Call c) => c.Read("friendId", Neighbour) == Neighbour ? c.Content.Table<School>().Get(Neighbour)! : throw new Refusal(Reason.NotPossible);

    static Friendship Of(Call c, int id)
    {
        var school = c.Content.Table<School>().Get(id)!;
        return new()
        {
            id = (ulong)id,
            name = school.name,
            schoolName = school.name,
            schoolSuffix = school.suffix,
            lastLoggedInAt = $"{c.Now}",
            friendCategory = Friend,
            localId = school.localId,
            exhibitionAllow = true,
            leaderCharacter = Newcomers.Make(school.captain, 1),
        };
    }

    /// As if somebody had put the team together.
    static MatchDetailOrder OrderOf(Call c, School school)
    {
        var order = Orders.Of(c.Content, school);
        order.isPvp = true;
        if (c.Read("teamSkillAvailability", true)) order.teamSkill = MatchDetailTeamSkill.Of(TeamSkillOracle.GetAffectTeamSkillInformation(order.characters));
        return order;
    }
}
