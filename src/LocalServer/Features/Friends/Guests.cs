namespace Quorvin.LocalServer;

/// Players of other schools: some can be borrowed for a story training, and one comes each day to practice until the player ends her stay.
sealed class Guests : Feature
{
    const int MostVisitors = 3;

    public Guests()
    {
        Get("/success/supporters", c => new PlayerSupporterController.SupporterData { supporters = [.. Lent(c, new(c))] });
        Get("/user/practice_visitors", c => new PlayerVisitor { visitors = Visitors(c) });
        Delete("/user/practice_visitors", SeeOff);
    }

    // The game knows the girls of the player's friends, and shows only a few others, which change every day.
    static IEnumerable<Supporter> Lent(Call c, SisterBook book)
    {
        var schools = book.FriendsFirst.Except(book.Friends).ToArray();
        new Random(c.Today).Shuffle(schools);
        return schools.Select(sister => book.Of(sister).ToSupporter());
    }

    static List<Visitor> Visitors(Call c)
    {
        var book = new SisterBook(c);
        Welcome(c, book);
        return [.. from guest in c.Save.Sisters.guests let sister = book.Find(guest.school) where sister != null select VisitorOf(c, guest, book.Of(sister))];
    }

    // The guests come from the sister schools in turn, and on Sundays from another school.
    static void Welcome(Call c, SisterBook book)
    {
        var state = c.Save.Sisters;
        if (state.visits.On(c.Today) > 0 || state.guests.Count >= MostVisitors) return;
        var schools = DateOnly.FromDayNumber(c.Today).DayOfWeek == DayOfWeek.Sunday ? book.Skippers.Except(book.Friends) : book.Friends;
        if (schools.Where(sister => !state.guests.Exists(guest => guest.school == sister.id))
            .MinBy(sister => state.seenOff.GetValueOrDefault(sister.id)) is not { } next) return;
        var girl = book.Of(next).leaderCharacter!;
        state.guests.Add(new()
        {
            school = next.id, card = girl.characterId, look = girl.skinCharacterId, level = girl.level, returnAt = c.Now + AwayPractice.Period(c),
        });
        state.visits.Add(c.Today, 1);
    }

    public static Visitor VisitorOf(Call c, Guest guest, Friendship school)
    {
        // The clock may have been set back in the meantime.
        guest.returnAt = Math.Min(guest.returnAt, c.Now + AwayPractice.Period(c));
        var girl = guest.Girl;
        (girl.id, girl.isNew, girl.uniform) = (school.leaderCharacter!.id, false, school.leaderCharacter.uniform);
        return new()
        {
            user = school,
            userCharacter = girl,
            practice = new() { userCharacterId = girl.id, returnAt = guest.returnAt, learnableSkillId = guest.skill },
        };
    }

    static void SeeOff(Call c)
    {
        var (state, school) = (c.Save.Sisters, c.Read<ulong>("visitorId"));
        var guest = state.guests.Find(guest => (ulong)guest.school == school);
        Refusal.Unless(guest != null && guest.returnAt <= c.Now, Reason.NotPossible);
        if (guest!.skill != null) Presents.Send(c, "taught", guest.Girl.CharacterProfileId);
        state.guests.Remove(guest);
        state.seenOff[guest.school] = c.Today;
    }
}
