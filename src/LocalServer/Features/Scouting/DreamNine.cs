/*
 * Runs a monthly event in which the player chooses a line-up and draws girls from those of several
 * schools. Wish checks and stores the player's nine, and Told reports them with the limits. Order,
 * Detail and Draw get a school's line-up from NineOf, which takes the stored nine or builds one
 * from a fixed seed, so the line-ups of other schools need no place in the save. Running and
 * SchoolsOf refuse requests after the open days. StateOf starts the counts again in a new month,
 * so the state has to be read through it.
 */
using System.Globalization;
using Quorvin.Model.AssortmentOrderGacha;

namespace Quorvin.LocalServer;

/// In the first half of each month, the player can invite girls from the line-ups of five schools. The first of them has the player's own dream nine.
sealed class DreamNine : Feature
{
    const int FreeDraws = 3, FreeChanges = 3, Schools = 5, LastDay = 15, MonthsAYear = 12;
    const int OwnCards = 3, SkilledLevel = 20; // cards of each school, and the level that determines their skills

    public DreamNine()
    {
        Get("/assortment_orders/my_order", Told);
        Post("/assortment_orders/update_my_order", Wish);
        Get("/assortment_orders/friendship_order", c => new AssortmentSisterSchoolOrder
        {
            friendshipOrder = [.. SchoolsOf(c).Select(school => Order(c, school))],
        });
        Get("/assortment_orders/friendship_order_detail/{0}", Detail);
        Post("/assortment_orders/lottery/{0}", Draw);
    }

    static DateOnly Today(Call c) => DateOnly.FromDayNumber(c.Today);
    /// <summary>
    /// Numbers the months without gaps, so that they can be compared across years: December 1999 is
    /// 1999 * 12 + 11 = 23999, and January 2000 is 24000.
    /// </summary>
    static int Month(Call c) => Today(c).Year * MonthsAYear + Today(c).Month - 1;

    public static bool IsOpen(Call c) => Today(c).Day <= LastDay;

    /// How many girls the player can still invite this month.
    public static int LeftFor(Call c) => IsOpen(c) ? FreeDraws - StateOf(c).draws : 0;

    static Model.Master.AssortmentOrder Running(Call c)
    {
        Refusal.Unless(IsOpen(c), Reason.ScoutingEnded);
        var all = c.Content.Table<Model.Master.AssortmentOrder>().ObjectList;
        // The orders take turns by month and start again after the last one. With 5 orders, month
        // 24000 has index 0 and month 24001 index 1.
        return all[Month(c) % all.Count];
    }

    static WishState StateOf(Call c)
    {
        var state = c.Save.Wishes;
        // After the clock was set back there are no invitations, but the count continues from that month.
        state.month = Math.Min(state.month, Month(c));
        // Everything that belongs to a month is cleared together. If the nine stayed, the first
        // choice of the new month would count as a change.
        if (state.month < Month(c)) (state.month, state.draws, state.changes, state.invited, state.nine) = (Month(c), 0, 0, [], []);
        return state;
    }

    static AssortmentOrderCharacter Told(Call c)
    {
        // Goes back to the first of the month, on the 10th by 9 days. Adding LastDay to it gives
        // the start of the 16th, so the 15th is still included in full.
        var (order, state, first) = (Running(c), StateOf(c), Today(c).AddDays(1 - Today(c).Day).DayNumber);
        return new()
        {
            myOrder = new()
            {
                assortmentOrderId = order.id,
                title = order.title,
                description = order.description,
                startAt = Written(c.StartOf(first)),
                endAt = Written(c.StartOf(first + LastDay)),
                executableCount = FreeDraws,
                executeCount = state.draws,
                executedCount = state.draws,
                orderChangeCount = state.changes,
                orderChangeableCount = FreeChanges - state.changes,
            },
            characters = state.nine,
            invited = state.invited,
        };
    }

    /// <summary>
    /// The offset is written as +00:00, because FromUnixTimeSeconds gives UTC.
    /// </summary>
    static string Written(long time) => DateTimeOffset.FromUnixTimeSeconds(time).ToString("yyyy-MM-ddTHH:mm:sszzz", CultureInfo.InvariantCulture);

    static List<Model.Master.Character> Candidates(Call c, Position.Index position)
    {
        int order = Running(c).id;
        return [.. c.Content.Table<Model.Master.AssortmentOrderCharacter>().Where(row => row.assortmentOrderId == order)
            .Select(row => Master.Character.Get(row.characterId)!)
            .Where(card => Model.Master.MasterAssortmentOrderCharacterController.IsMatchPosition(card.thumbnailPrimaryPosition, position))];
    }

    // The first choice of the nine is free, and doesn't count as a change.
    static AssortmentOrderCharacter Wish(Call c)
    {
        var (state, nine) = (StateOf(c), c.Read<OrderCharacterData[]>("order"));
        // Together with the free first choice, the limit of 3 changes allows four choices a month.
        Refusal.Unless(nine.Length == AssortmentLineupBuilder.Positions.Length && state.changes < FreeChanges, Reason.NotPossible);
        foreach (var (i, wish) in nine.Index())
            Refusal.Unless(wish.orderNum == i && Candidates(c, AssortmentLineupBuilder.Positions[i]).Exists(card => card.id == wish.characterId),
                Reason.NotPossible);
        if (state.nine.Count > 0) state.changes++;
        state.nine = [.. nine.Select(wish => Kept(c, wish))];
        return Told(c);
    }

    static AssortmentCharacterData Kept(Call c, OrderCharacterData wish)
    {
        // An id of 0 means that the player chose the girl without a card of her own. She then gets
        // level 1 and no skills.
        var own = wish.userCharacterId == 0 ? null : c.Save.PlaceOf(wish.userCharacterId).Look(wish.userCharacterId);
        // The card has to be of the chosen character, or its skills would go to another girl.
        Refusal.Unless(wish.userCharacterId == 0 || own!.characterId == wish.characterId, Reason.UnknownCard);
        // Replaces the level from the request with that of the card in the save.
        wish.level = own?.level ?? 1;
        return new() { character = wish, skills = own == null ? [] : AssortmentLineupBuilder.ConvertLineupSkills(own) };
    }

    static IEnumerable<Sister> SchoolsOf(Call c)
    {
        Refusal.Unless(IsOpen(c), Reason.ScoutingEnded);
        var book = new SisterBook(c);
        // A player with 2 friends is offered up to 5 schools, one with 7 friends 7, so no friend
        // is left out.
        return book.FriendsFirst.Take(Math.Max(Schools, book.Friends.Count()));
    }

    static bool HasWishes(Call c, Sister school) => StateOf(c).nine.Count > 0 && school.id == SchoolsOf(c).First().id;

    static AssortmentOrderCharacterDetail[] NineOf(Call c, Sister school)
    {
        if (HasWishes(c, school)) return [.. StateOf(c).nine.Select(Wished)];
        // Random, but the same for the whole month.
        var chance = new Random(Month(c) * 1000 + school.id);
        // Shuffles the places and marks three of them as the school's own cards. The numbers from
        // chance must be taken in the same order each time: another call before or between them
        // would change the line-up that the player has already seen.
        var own = Enumerable.Range(0, AssortmentLineupBuilder.Positions.Length).OrderBy(_ => chance.Next()).Take(OwnCards).ToHashSet();
        return [.. AssortmentLineupBuilder.Positions.Select((position, i) =>
        {
            var candidates = Candidates(c, position);
            var card = candidates[chance.Next(candidates.Count)];
            return own.Contains(i)
                ? new AssortmentOrderCharacterDetail { characterId = card.id, level = 1, orderNum = i, isUserCharacter = true, skills = SkillsOf(card) }
                : new AssortmentOrderCharacterDetail { characterId = card.id, level = 1, orderNum = i };
        })];
    }

    // The player's own nine are treated like those of the other schools.
    static AssortmentOrderCharacterDetail Wished(AssortmentCharacterData wish, int place)
    {
        var card = wish.character!;
        // The level is 1 even for a card with a higher one. Draw uses only the character and the
        // skills from here.
        return card.userCharacterId == 0 ? new() { characterId = card.characterId, level = 1, orderNum = place }
            : new()
            {
                characterId = card.characterId,
                level = 1,
                orderNum = place,
                isUserCharacter = true,
                skills = [.. wish.skills],
            };
    }

    static Skill[] SkillsOf(Model.Master.Character card)
    {
        // This girl only serves to find out the skills at level 20: her inborn ones, and as many
        // others as she has slots.
        var girl = Newcomers.Make(card.id, SkilledLevel);
        var learned = AssortmentLineupBuilder.TakeoverableSkills(girl).Take(girl.SkillSlots).Select(id => new Skill { skillId = id, active = true });
        return [.. girl.InbornSkills, .. learned];
    }

    /// Her own nine are listed under the player's name.
    static FriendshipOrder Order(Call c, Sister school)
    {
        // Only the names are replaced. The friendId stays that of the school, because Named finds
        // the school by it in the requests that follow.
        var own = HasWishes(c, school) ? c.Save.User : null;
        return new()
        {
            friendId = school.id,
            userName = own?.fullName ?? school.FullName,
            schoolName = own?.schoolName ?? school.school,
            schoolSuffix = own?.schoolSuffix ?? school.suffix,
            characters = [.. NineOf(c, school).Select(girl => new FriendshipCharacter
            {
                character = new() { characterId = girl.characterId, orderNum = girl.orderNum, level = girl.level, isUserCharacter = girl.isUserCharacter },
            })],
        };
    }

    /// <summary>
    /// Searches only the schools on offer, so the id of any other school is refused.
    /// </summary>
    static Sister Named(Call c) => SchoolsOf(c).FirstOrDefault(school => school.id == c.Number(0)) ?? throw new Refusal(Reason.UnknownSchool);

    static FriendshipOrderGachaDetail Detail(Call c)
    {
        var school = Named(c);
        return new() { assortmentOrder = [new() { friendId = (ulong)school.id, schoolName = school.school, characters = NineOf(c, school) }] };
    }

    // All girls have the same probability. No girl is drawn again while there are others.
    static AssortmentOrdersLottery Draw(Call c)
    {
        // Builds the line-up again instead of taking it from the request. The seed makes it the
        // one that was shown.
        var (nine, state) = (NineOf(c, Named(c)), StateOf(c));
        Refusal.Unless(state.draws < FreeDraws, Reason.NoDrawLeft);
        Refusal.Unless(c.Save.Cards.Count < c.Constants.user.characterCapacity.max, Reason.RosterFull);
        // Compares profiles and not cards, so another card of an invited girl is left out too.
        AssortmentOrderCharacterDetail[] others = [.. nine.Where(girl => !state.invited.Contains(Profile(girl)))];
        // If nine different girls are listed and one was invited, each of the other eight has a
        // chance of 1 in 8. Once all were invited, the whole line-up counts again.
        var drawn = c.Random.GetItems(others.Length > 0 ? others : nine, 1)[0];
        var girl = Scouting.Welcome(c, [drawn.characterId])[0];
        // Only own cards of a school or the player bring skills from the line-up. The others keep
        // those they got from Scouting.Welcome.
        if (drawn.skills != null) girl.skills = [.. drawn.skills];
        state.draws++;
        state.invited.Add(Profile(drawn));
        Missions.Count(c, MissionType.Gacha);
        return new() { character = girl, freebies = [.. ScoutFreebie.BroughtBy([girl])] };

        static int Profile(AssortmentOrderCharacterDetail girl) => Master.Character.Get(girl.characterId)!.characterProfileId;
    }
}
