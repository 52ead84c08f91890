/*
 * Handles friend requests between the player and other schools, and starts practice matches
 * against them. Each call builds a new SisterBook, whose constructor first settles older requests
 * and may add an incoming one, so categories are up to date when they are checked. The book
 * resolves ids, refuses unknown schools and makes the changes. The match routes take the opposing
 * team from the same book through TeamOf.
 */
using Quorvin.Match;
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The sister schools. Practice matches have no effect on either side.
sealed class Friendships : Feature
{
    public Friendships()
    {
        Get("/friendships", c => new PlayerFriendship { friends = new SisterBook(c).Known() });
        Get("/users/search", Search);
        Post("/friendships", c =>
        {
            Refusal.Unless(Wanted(c) != (ulong)c.Save.Account, Reason.CannotAskOneself);
            var book = new SisterBook(c);
            book.Request(book.Named(Wanted(c)));
        });
        Delete("/friendships", c => Part(c, Friendship.FriendCategory.Friend));
        Patch("/friendships/approve", Approve);
        Patch("/friendships/decline", c => Part(c, Friendship.FriendCategory.Requested));
        Get("/friendships/friend_order", c => new MatchDetail { order = TeamOf(c) });
        Get("/friendships/practice_matches", Start);
    }

    static ulong Wanted(Call c) => c.Read<ulong>("friendId");

    static Friendship Search(Call c)
    {
        ulong wanted = c.Read<ulong>("userId");
        Refusal.Unless(wanted != (ulong)c.Save.Account, Reason.OwnNumber);
        var book = new SisterBook(c);
        return book.Of(book.Named(wanted));
    }

    static void Approve(Call c)
    {
        var book = new SisterBook(c);
        var sister = book.Named(Wanted(c));
        // Checked first so that an existing friend gets her own reason; the next line would refuse
        // her as an unknown school.
        Refusal.Unless(book.CategoryOf(sister) != Friendship.FriendCategory.Friend, Reason.AlreadySisters);
        Refusal.Unless(book.CategoryOf(sister) == Friendship.FriendCategory.Requested, Reason.UnknownSchool);
        // Befriend refuses a full friend list before it changes anything, so the request stays
        // open for later.
        book.Befriend(sister);
    }

    /// <summary>
    /// Serves both ending a friendship and declining a request. The category must equal from, so
    /// neither route can do the other's work. The book also notes the day, which keeps the school
    /// from asking again for a week.
    /// </summary>
    static void Part(Call c, Friendship.FriendCategory from)
    {
        var book = new SisterBook(c);
        var sister = book.Named(Wanted(c));
        Refusal.Unless(book.CategoryOf(sister) == from, Reason.UnknownSchool);
        book.Part(sister);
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
            order = TeamOf(c),
        };
        // Tag ids for which Get finds no row are dropped by OfType and don't stop the match.
        return MatchStart.Of(c, detail, terms: new()
        {
            TeamBonuses = c.Read("teamSkillAvailability", true),
            Tags = [.. c.Read<int[]>("tagIdList", []).Select(Master.CompetitionChallengeTag.Get).OfType<CompetitionChallengeTag>()],
        });
    }

    /// <summary>
    /// Used for both the preview and the match, so both follow the same rules. SquadOf picks the
    /// team nearest to the player's strength: with teams of 4,000 and 6,000, a player at 4,700
    /// meets the first. The team skill stays unless the request switches it off.
    /// </summary>
    static MatchDetailOrder TeamOf(Call c)
    {
        var book = new SisterBook(c);
        var order = Orders.AsOfPlayer(Orders.Of(c.Content, book.SquadOf(book.Named(Wanted(c)))));
        if (!c.Read("teamSkillAvailability", true)) order.teamSkill = null;
        return order;
    }
}
