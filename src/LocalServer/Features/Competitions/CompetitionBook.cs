using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The tournaments of the player's school. Opening the book updates it to the current time.
sealed class CompetitionBook
{
    const int AYear = 12;

    readonly Call c;

    public CompetitionBook(Call c)
    {
        this.c = c;
        Month = CompetitionMonth.Now(c);
        Ladder = new(Master.Competition.Get(Month.Id)!);
        foreach (var entry in State.entries.FindAll(entry => entry.places == null))
        {
            CompetitionVisits.Receive(c, this, entry);
            if (c.Now >= MonthOf(entry).Counted) Close(entry);
        }
        // The tables only have room for one year: older unclaimed prizes are sent as presents.
        foreach (var entry in State.entries.FindAll(entry => entry.places != null && !entry.received && entry.month <= Month.Number - AYear))
            CompetitionPrizes.Send(c, this, entry);
    }

    CompetitionState State => c.Save.Competitions;

    public CompetitionMonth Month { get; }
    public CompetitionLadder Ladder { get; }

    /// The entry for the current month, or null.
    public CompetitionEntry? Entry => State.In(Month.Number);

    /// The latest tournament with final results, or an earlier one with unclaimed prizes.
    public CompetitionMonth Ended => State.entries.Find(Waits) is { } waiting ? MonthOf(waiting)
        : CompetitionMonth.Of(c, IsOver ? Month.Number : Month.Number - 1);

    /// The matches of this month are over. Setting back the clock doesn't change that.
    public bool IsOver => c.Now >= Month.Counted || IsClosed(Month);

    bool IsClosed(CompetitionMonth month) => State.entries.Exists(entry => entry.month == month.Number && entry.places != null);

    /// The latest national title of the school.
    public CompetitionEntry? Championship => State.entries.FindLast(entry => entry.places is { country: 1 });

    public CompetitionMonth MonthOf(CompetitionEntry entry) => CompetitionMonth.Of(c, entry.month);

    /// The tournament that the game means by this id. If the clock was ahead, there may be two: first the one with unclaimed prizes, then the nearest.
    public CompetitionEntry Of(int competition) => State.entries.Where(entry => CompetitionMonth.IdOf(entry.month) == competition)
        .OrderByDescending(Waits).ThenBy(entry => Math.Abs(entry.month - Month.Number)).FirstOrDefault() ?? throw new Refusal(Reason.NoTournament);

    static bool Waits(CompetitionEntry entry) => entry is { places: not null, received: false };

    /// Refuses the request if the school can't play now.
    public CompetitionEntry Playing(int competition)
    {
        Refusal.Unless(competition == Month.Id && c.Now >= Month.Start && c.Now < Month.End && !IsOver, Reason.NoTournament);
        return Entry ?? throw new Refusal(Reason.NoTournament);
    }

    /// The other schools at a certain time. The results of a past month don't change, even if the clock is set back.
    public List<Standing> Others(CompetitionMonth month, long? time = null) =>
        c.Server.Competitions.Of(c, month, Ladder, State.TitlesBefore(month.Number), time ?? (IsClosed(month) ? month.End : c.Now));

    public CompetitionArea AreaOf(int region) =>
        Master.CompetitionAreaMapping.GetArea(Master.Competition.Get(Month.Id)!.competitionAreaMappingGroupId, region)!;

    /// Adds the points of a match.
    /// <param name="earnsPlace">The school reaches the national classes even if they are full, because it has beaten a school from there.</param>
    public int Move(CompetitionEntry entry, int change, long time, bool earnsPlace = false)
    {
        int moved = Reach(entry, change, time, earnsPlace);
        entry.points += moved;
        return moved;
    }

    /// The part of a change that is within the limits.
    public int Reach(CompetitionEntry entry, int change, long time, bool earnsPlace)
    {
        var month = MonthOf(entry);
        return Ladder.Move(entry.points, change, month.PhaseAt(time), () => earnsPlace || HasPlace(entry, Others(month, time))) - entry.points;
    }

    bool HasPlace(CompetitionEntry entry, List<Standing> others)
    {
        var area = AreaOf(entry.region);
        return Standing.HasPlace(entry.points, others.Where(other => other.School.Region == entry.region).Select(other => other.Points),
            others.Where(other => AreaOf(other.School.Region) == area).Select(other => other.Points), area);
    }

    /// Schools right below the national classes can challenge one from there.
    public bool MayChallenge(CompetitionEntry entry) => Month.PhaseAt(c.Now) == CompetitionRankingType.National && Ladder.IsBelowCountry(entry.points);

    /// Other schools of the region that have reached the national classes.
    public List<CompetitionRankUser> Neighbors(CompetitionEntry entry) =>
        Table(MonthOf(entry), CompetitionRankingType.National, 0).FindAll(school => school.LocalId == entry.region && school.UserId != (ulong)c.Save.Account);

    /// The possible opponents of this school.
    public IEnumerable<Standing> Reachable(CompetitionEntry entry, bool challenge, long time)
    {
        var others = Others(MonthOf(entry), time);
        if (challenge) return others.Where(other => other.Points >= Ladder.BorderOf(CompetitionRankingType.National));
        return Ladder.At(entry.points).RankingType switch
        {
            CompetitionRankingType.Local => others.Where(other => other.School.Region == entry.region),
            CompetitionRankingType.Area => others.Where(other => AreaOf(other.School.Region) == AreaOf(entry.region)),
            _ => others,
        };
    }

    public CompetitionPlaces PlacesOf(CompetitionEntry entry)
    {
        if (entry.places != null) return entry.places;
        var (others, area) = (Others(MonthOf(entry)), AreaOf(entry.region));
        return new()
        {
            region = Place(CompetitionRankingType.Local, others.Where(other => other.School.Region == entry.region)),
            area = Place(CompetitionRankingType.Area, others.Where(other => AreaOf(other.School.Region) == area)),
            country = Place(CompetitionRankingType.National, others),
        };

        int Place(CompetitionRankingType table, IEnumerable<Standing> rivals) =>
            entry.points < Ladder.BorderOf(table) ? 0 : 1 + rivals.Count(rival => rival.Points > entry.points);
    }

    /// One of the tables, the best school first.
    /// <param name="place">The region or area.</param>
    public List<CompetitionRankUser> Table(CompetitionMonth month, CompetitionRankingType table, int place)
    {
        bool Belongs(int region) => table switch
        {
            CompetitionRankingType.Local => region == place,
            CompetitionRankingType.Area => AreaOf(region).id == place,
            _ => true,
        };
        var schools = Others(month).Where(other => Belongs(other.School.Region)).Select(Shown);
        if (State.In(month.Number) is { } own && Belongs(own.region)) schools = schools.Prepend(Own(own));
        var ranked = schools.Where(school => school.Point >= Ladder.BorderOf(table)).OrderByDescending(school => school.Point).ToList();
        foreach (var school in ranked) school.Rank = 1 + ranked.FindIndex(other => other.Point == school.Point);
        return ranked;
    }

    CompetitionRankUser Shown(Standing school) => new()
    {
        UserId = (ulong)school.School.Id,
        Point = school.Points,
        CompetitionClassId = Ladder.At(school.Points).id,
        LocalId = school.School.Region,
        UserSchoolName = school.School.Name,
        UserSchoolSuffix = school.School.Suffix,
        Uniform = school.School.Roster.Uniform,
    };

    CompetitionRankUser Own(CompetitionEntry entry) => new()
    {
        UserId = (ulong)c.Save.Account,
        Point = entry.points,
        CompetitionClassId = Ladder.At(entry.points).id,
        LocalId = entry.region,
        UserSchoolName = c.Save.User.schoolName,
        UserSchoolSuffix = c.Save.User.schoolSuffix,
    };

    // Saves the final places. The neighbors in the table say goodbye.
    void Close(CompetitionEntry entry)
    {
        var others = Others(MonthOf(entry));
        entry.places = PlacesOf(entry);
        (entry.offer, entry.duel) = (null, null);
        if (entry.places.country == 1) Remember(entry, others);
        State.champions.Remove(entry.month);     // saved while the clock was ahead
        if (entry.played == 0) return;
        Missions.Count(c, MissionType.TournamentFinish);
        var nearest = others.Where(other => other.School.Region == entry.region).MinBy(other => Math.Abs(other.Points - entry.points))!;
        var captain = c.Content.OtherSchools.TeamOf(nearest.School, nearest.Strength).GetCaptain()!;
        Presents.Send(c, nearest.Points > entry.points ? "cup-ahead" : "cup-behind", captain.Character.CharacterProfileId);
    }

    void Remember(CompetitionEntry entry, List<Standing> others)
    {
        var (story, user) = (entry.story, c.Save.User);
        (story.CompetitionId, story.ChampionSchoolName, story.ChampionSchoolSuffix) = (CompetitionMonth.IdOf(entry.month), user.schoolName, user.schoolSuffix);
        (story.EnteredAt, story.LocalId) = (entry.enteredAt, entry.region);
        (story.HomeMatchCount, story.HomeMatchWinCount, story.HomeMatchLoseCount) = (entry.played, entry.won, entry.lost);
        (story.LocalUserNum, story.AllUserNum) = (1 + others.Count(other => other.School.Region == entry.region), 1 + others.Count);
        story.StartingMemberCharacterIds = [.. c.Save.Team.GetStartingMembers().Select(place => c.Save.Cards.Look(place.id)?.characterId ?? 0)];
    }
}
