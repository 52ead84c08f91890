namespace Quorvin.LocalServer;

/// Players of other schools: some are lent for a story training, two come by each day to practise.
sealed class Guests : Feature
{
    const int VisitorsADay = 2;

    public Guests()
    {
        Get("/success/supporters", c => new PlayerSupporterController.SupporterData { supporters = [.. Lent(new(c))] });
        Get("/user/practice_visitors", c => new PlayerVisitor { visitors = Visitors(c) });
        Delete("/user/practice_visitors", SeeOff);
    }

    // The game knows what friends have to lend.
    static IEnumerable<Supporter> Lent(SisterBook book) => book.FriendsFirst.Except(book.Friends).Select(sister => book.Of(sister).ToSupporter());

    static List<Visitor> Visitors(Call c)
    {
        var book = new SisterBook(c);
        var today = book.FriendsFirst.OrderBy(sister => book.CategoryOf(sister) != Friendship.FriendCategory.Friend)
            .ThenBy(sister => new Random(c.Today * 10_000 + sister.id).Next()).Take(VisitorsADay);
        return [.. today.Where(sister => c.Save.Sisters.seenOff.GetValueOrDefault(sister.id) != c.Today).Select(sister => VisitorOf(c, book, sister))];
    }

    static Visitor VisitorOf(Call c, SisterBook book, Sister sister)
    {
        var (school, lessons) = (book.Of(sister), sister.Lessons.ToList());
        return new()
        {
            user = school,
            userCharacter = school.leaderCharacter,
            practice = new()
            {
                userCharacterId = school.leaderCharacter!.id,
                returnAt = c.StartOf(c.Today + 1),
                learnableSkillId = lessons[(c.Today + sister.id) % lessons.Count].id,
            },
        };
    }

    static void SeeOff(Call c)
    {
        ulong id = c.Read<ulong>("visitorId");
        Refusal.Unless(Visitors(c).Exists(visitor => visitor.user!.id == id && visitor.userCharacter!.id == c.Read<ulong>("visitorCharacterId")), Reason.NotPossible);
        c.Save.Sisters.seenOff[(int)id] = c.Today;
    }
}
