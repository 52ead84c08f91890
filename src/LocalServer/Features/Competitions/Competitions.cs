/*
 * Answers the requests about the tournament as a whole: the list, the school's status, entering,
 * rankings, tired pitchers and past champions. Nearly all of them build a CompetitionBook for the
 * request and read the school's entry through it. Enter creates that entry, which matches, visits
 * and prizes then work on. Rankings and winners both come from the book's tables, but a winner is
 * computed once per month and then kept in the save.
 */
namespace Quorvin.LocalServer;

/// The monthly tournament.
sealed class Competitions : Feature
{
    const int Top = 20, Around = 2, EarlierChampions = 6, MostChampions = 24;
    const double LateShare = 0.8;

    public Competitions()
    {
        Get("/competitions", c => Listed(c, new(c)));
        Get("/competitions/{0}", c => Status(c, new(c)));
        Post("/competitions/{0}/entry", c => Enter(c, new(c)));
        Get("/competitions/{0}/rankings", c => Table(c, new(c)));
        Get("/competition/character_pitcher_statuses", c => new PlayerCompetitionPitcherStatus
        {
            PitcherStatuses = [.. Tiredness.Of(c)
                .Select(pitcher => new CompetitionPitcherStatus { UserCharacterId = pitcher.Key, TirednessStage = pitcher.Value })],
        });
        Get("/competition/champions", c => new CompetitionChampionsResponse { champions = Champions(c, new(c)) });
        Get("/competition/champions/glorious_history", c => new GloriousHistoryResponse { gloriousHistory = StoryOf(c, new(c)) });
    }

    // Of past tournaments, the game receives only one: the home screen shows it until its prizes are claimed.
    static PlayerCompetition Listed(Call c, CompetitionBook book)
    {
        var ended = Shown(c, book.Ended, isOver: true);
        return new() { Competitions = book.IsOver ? [ended] : [Shown(c, book.Month, isOver: false), ended] };
    }

    static Model.Competition Shown(Call c, CompetitionMonth month, bool isOver)
    {
        // A school that didn't take part is shown with an empty entry, so its numbers are the
        // defaults.
        var entry = c.Save.Competitions.In(month.Number) ?? new();
        // An ended tournament whose end still lies ahead of the clock gets 0 as its end, not a
        // time in the future.
        return new()
        {
            Id = month.Id,
            StartAt = month.Start,
            AreaClassStartAt = month.AreaStart,
            NationalClassStartAt = month.CountryStart,
            EndAt = isOver && month.End > c.Now ? 0 : month.End,
            IsAggregated = isOver,
            IsReceivedResultReward = entry.received,
            LocalId = entry.region,
            HomeMatchCount = entry.played,
            HomeMatchCountForMatchTimesRewards = entry.counted,
            HomeMatchWinCount = entry.won,
            HomeMatchLoseCount = entry.lost,
            VisitorMatchCount = entry.visits.Count,
            VisitorMatchWinCount = entry.visits.Count(visit => visit.runs > visit.theirs),
            VisitorMatchLoseCount = entry.visits.Count(visit => visit.runs < visit.theirs),
        };
    }

    static CompetitionStatus Status(Call c, CompetitionBook book)
    {
        var entry = book.Of(c.Number(0));
        var places = book.PlacesOf(entry);
        // Class and places follow from the current points, while the best class is stored and
        // doesn't sink with them. The result counts as final once the entry has its places.
        return new()
        {
            CompetitionClassId = book.Ladder.At(entry.points).id,
            Point = entry.points,
            LocalRank = places.region,
            AreaRank = places.area,
            NationalRank = places.country,
            BestCompetitionClassId = entry.bestClass,
            HasUnreadVisitorMatchHistory = entry.visits.Count > entry.readVisits,
            IsAggregated = entry.places != null,
            SameLocalNationalUsers = book.Neighbors(entry),
            TodayRemainMatchCount = CompetitionMatches.LeftToday(c, entry),
            IsLastPeriod = c.Now >= book.MonthOf(entry).End - c.Constants.competition.lastPeriod,
            NationalChallengerMatchMakingStatus = new() { hasResult = entry.offer != null, isNationalChallenge = entry.offer is { challenge: true } },
        };
    }

    // A late entry starts with the points of a school of similar strength.
    static CompetitionEntrance Enter(Call c, CompetitionBook book)
    {
        int region = c.Number("localId");
        Refusal.Unless(c.Save.User.youthRank >= c.Constants.competition.youthRankLimit && Master.Local.Get(region) != null, Reason.NotPossible);
        Refusal.Unless(book.Entry == null, Reason.AlreadyEntered);
        // The id is only the month of the year, so it's compared with the current month. Entering
        // is possible until the end, but not afterwards.
        Refusal.Unless(c.Number(0) == book.Month.Id && c.Now < book.Month.End, Reason.EntryClosed);
        int strength = Orders.Of(c).teamGradeScore;
        // Picks the school of the same region whose strength is nearest to that of the current
        // line-up. The region needs at least one other school.
        var like = book.Others(book.Month).Where(other => other.School.Region == region).MinBy(other => Math.Abs(other.Strength - strength))!;
        // If the similar school has 1000 points, the entry starts with 800, or with less if the
        // current stage allows less. This keeps a late entry out of classes whose stage hasn't
        // begun.
        int points = Math.Min((int)(like.Points * LateShare), book.Ladder.MostIn(book.Month.PhaseAt(c.Now)));
        // Has to be built before the entry is added, because isFirstEntry looks for an empty list.
        var entrance = new CompetitionEntrance
        {
            point = points, competitionClassId = book.Ladder.At(points).id, isFirstEntry = c.Save.Competitions.entries.Count == 0,
        };
        // The best class begins at the starting class, so the classes below it bring no promotion
        // rewards. Visits are counted from now on.
        c.Save.Competitions.entries.Add(new()
        {
            month = book.Month.Number,
            region = region,
            points = points,
            bestClass = entrance.competitionClassId,
            enteredAt = c.Now,
            visitedUntil = c.Now,
        });
        c.Save.User.localId = region;
        return entrance;
    }

    static CompetitionRankingResponse Table(Call c, CompetitionBook book)
    {
        int id = c.Number(0);
        var table = (CompetitionRankingType)c.Number("rankingType");
        // The cast accepts any number, so undefined tables are refused here.
        Refusal.Unless(Enum.IsDefined(table), Reason.NotPossible);
        // Any id other than that of the running month leads to the last ended tournament.
        var schools = book.Table(id == book.Month.Id && !book.IsOver ? book.Month : book.Ended, table, c.Number("detailId"));
        int own = schools.FindIndex(school => school.UserId == (ulong)c.Save.Account);
        // Two schools on either side of the own one: index 10 gives 8 to 12. Near the top, a
        // negative Skip skips nothing, so index 0 gives 0 to 4. A school that isn't in the table
        // gets an empty list.
        return new() { topUsers = [.. schools.Take(Top)], aroundUsers = own < 0 ? [] : [.. schools.Skip(own - Around).Take(Around + 1 + Around)] };
    }

    // Uses the names in the current language.
    static CompetitionGloriousHistory? StoryOf(Call c, CompetitionBook book)
    {
        var story = book.Championship?.story;
        // Replaces the names in the story itself. Without a championship there is nothing to
        // replace, and an opponent that is no longer found keeps the stored name.
        foreach (var match in new[] { story?.LastLocalWonMatch, story?.LastAreaWonMatch, story?.LastNationalWonMatch })
            if (match?.OpponentUser is { } rival && c.Content.OtherSchools.Get(rival.OpponentId) is { } school) rival.OpponentSchoolName = school.Name;
        return story;
    }

    // Includes winners from before the founding of the school.
    static List<CompetitionChampionUser> Champions(Call c, CompetitionBook book)
    {
        // The running month has no winner yet, so the list ends with the one before it.
        int last = book.IsOver ? book.Month.Number : book.Month.Number - 1;
        var founded = DateOnly.FromDayNumber(c.DayOf(c.Save.Founded));
        // Uses the same month numbers as CompetitionMonth. For a school founded in May, the list
        // begins with the November before, unless that would make more than 24 months.
        int first = Math.Max(founded.Year * 12 + founded.Month - 1 - EarlierChampions, last - MostChampions + 1);
        // If the first month lies after the last one, the count becomes 0 and the list is empty,
        // because Range throws on a negative count. The newest month comes first.
        return [.. Enumerable.Range(first, Math.Max(0, last - first + 1)).Reverse().Select(month => Champion(c, book, month))];
    }

    // Computing a whole month takes a while, so the result is saved.
    static CompetitionChampionUser Champion(Call c, CompetitionBook book, int month)
    {
        var known = c.Save.Competitions.champions;
        // The key is the running month number and not the id, which repeats every year.
        if (!known.TryGetValue(month, out var champion)) known[month] = champion = Winner(book, CompetitionMonth.Of(c, month));
        bool isOwn = champion.UserId == (ulong)c.Save.Account;
        // Only the winner is kept from the first computation. Name, uniform and exhibition are set
        // again on each call, so they follow the language and a renamed school. If the other
        // school isn't found, the saved name stays.
        var other = isOwn ? null : c.Content.OtherSchools.Get((int)champion.UserId);
        (champion.UserSchoolName, champion.Uniform) = (isOwn ? c.Save.User.schoolName : other?.Name ?? champion.UserSchoolName, other?.Roster.Uniform);
        champion.ExhibitionAllow = isOwn || c.Content.Table<Sister>().Get((int)champion.UserId) is { HasOpenRoom: true };
        return champion;
    }

    static CompetitionChampionUser Winner(CompetitionBook book, CompetitionMonth month)
    {
        // The first row of the national table is the winner, so the table must not be empty.
        var best = book.Table(month, CompetitionRankingType.National, 0)[0];
        return new()
        {
            CompetitionId = month.Id,
            UserId = best.UserId,
            Point = best.Point,
            CompetitionClassId = best.CompetitionClassId,
            LocalId = best.LocalId,
            UserSchoolName = best.UserSchoolName,
            UserSchoolSuffix = best.UserSchoolSuffix,
        };
    }
}
