/*
 * Closes a map or a whole journey, and shows the endings reached so far. When the company moves to
 * a clear square, Journeys asks LeadsTo for the content whose conditions it meets; Arrive then
 * reads that content and either enters the next map or calls ComeHome. ComeHome turns the journey
 * into rewards, shop points and records, and removes it from the save. GiveUp is the other way
 * out, used by JourneyMatches after the last spirit is lost. The album combines the saved records
 * with simulated ones of other schools.
 */
using static Quorvin.LocalServer.JourneyEnding;

namespace Quorvin.LocalServer;

/// The ends of maps and journeys, and the album of all endings.
sealed class Arrivals : Feature
{
    /// <summary>
    /// Haruka is compared with the profile id of a card, so different cards with that profile
    /// count. FewCompanions is still allowed: four companions pass, five don't.
    /// </summary>
    const int Haruka = 11, FewCompanions = 4;
    /// <summary>
    /// Weights of the grade score. 5 wins, 3 spirits, 6 companions and 40 points give 500 + 150 +
    /// 120 + 40 = 810.
    /// </summary>
    const int ForWin = 100, ForSpirit = 50, ForCompanion = 20;
    const int FirstToday = 21, LaterToday = 22; // groups of rewards

    public Arrivals()
    {
        Post("/adventures/squares/clear", Arrive);
        // Max needs at least one record per ending. ComeHome guarantees this, because Note adds a
        // first record right after the ending is entered.
        Get("/adventures/endings", c => new AdventureAlbum
        {
            allAdventureEndingIds = [.. Master.AdventureEnding.Select(ending => ending.id)],
            endings = [.. c.Save.Adventures.endings.Select(ending => new AdventureEndingInfo
            {
                adventureEndingId = ending.Key,
                clearCount = ending.Value.count,
                highestGradeScore = ending.Value.records.Max(record => record.gradeScore),
            })],
        });
        Get("/adventures/endings/{0}", c => new AdventureAlbumPage
        {
            endingRecords = c.Save.Adventures.endings.GetValueOrDefault(c.Number(0))?.records ?? [],
            otherEndingRecords = [.. RecordsOfOthers(c, c.Number(0))],
        });
    }

    /// The last ending whose conditions are met. Null continues to the next map.
    public static int LeadsTo(Call c, Journey journey, int square) =>
        c.Content.Table<JourneySquare>().Get(square)!.Contents.Last(content => Meets(c, journey, Master.AdventureSquareContent.Get(content)!.value1));

    /// <summary>
    /// An ending without a row or a listed condition is met by default. LeadsTo takes the last
    /// match, so stricter endings must stand after the general ones in the contents, and one
    /// content must be met in all cases, or Last throws.
    /// </summary>
    static bool Meets(Call c, Journey journey, int ending) => c.Content.Table<JourneyEnding>().Get(ending)?.Needs switch
    {
        Condition.Few => journey.company.Count <= FewCompanions,
        Condition.Haruka => journey.company.Exists(girl => c.Save.Cards.Look(girl.userCharacterId)?.CharacterProfileId == Haruka),
        Condition.Unbeaten => journey.defeats == 0,
        Condition.AllOthers => Master.AdventureEnding.All(other => other.id == ending || c.Save.Adventures.endings.ContainsKey(other.id)),
        _ => true,
    };

    static AdventureArrival Arrive(Call c)
    {
        // The content was chosen by LeadsTo when the company moved here. Its value1 is the ending,
        // or 0 if the journey goes on.
        var (square, journey, ending) = (Journeys.Waiting(c, AdventureSquareCategory.Clear), Journeys.Of(c), Journeys.Content(c).value1);
        if (ending != 0) return new() { ending = ComeHome(c, journey, Master.AdventureEnding.Get(ending)!) };
        // The order number of the finished map is used unchanged as the index of the next one.
        // SetOut enters index 0, so a map with number 1 leads to index 1.
        int map = Master.AdventureSquare.Get(square.adventureSquareId)!.BelongingMap!.orderNumber;
        Journeys.Enter(c, journey, Master.Adventure.Get(Adventures.Held)!.AdventureMaps[map]);
        return new() { next = new() { squares = journey.squares } };
    }

    static AdventureEndingResultInfo ComeHome(Call c, Journey journey, Model.Master.AdventureEnding ending)
    {
        var state = c.Save.Adventures;
        // This must be built before the state below changes: the ending rewards depend on the
        // ending not being entered yet, and the clear rewards on the day of the previous arrival.
        // The items are unpacked into a list here, so their random draws happen once.
        var result = new AdventureEndingResultInfo
        {
            gradeScore = ForWin * journey.wins + ForSpirit * journey.resource.trustPoint + ForCompanion * journey.company.Count + journey.resource.point,
            gainedShopPoint = ending.shopPoint + journey.resource.point,
            endingRewards = state.endings.ContainsKey(ending.id) ? [] : Journeys.DrawFrom(c, ending.adventureRewardSetGroupId),
            clearRewards = Journeys.DrawFrom(c, state.lastArrival < c.Today ? FirstToday : LaterToday),
            takeOutRewards = [.. journey.resource.items.SelectMany(thing => Unpack(c, thing))],
        };
        foreach (var thing in result.endingRewards.Concat(result.clearRewards).Concat(result.takeOutRewards))
            Rewards.Give(c, thing.resourceType, thing.resourceId, thing.amount);
        state.lastArrival = c.Today;
        state.shopPoint += result.gainedShopPoint;
        // TryAdd keeps the count and records of an ending that was reached before; Note then
        // updates them.
        state.endings.TryAdd(ending.id, new());
        Note(state.endings[ending.id], c.Now, result.gradeScore, Company.StrengthOf(c, journey));
        Missions.Count(c, MissionType.JourneyEnd);
        // The journey is removed last, because the score and the strength are calculated from it.
        c.Save.Journey = null;
        return result;
    }

    /// Souvenirs stay in the collection, and contain a reward. Unused tools are returned.
    static IEnumerable<AdventureItemInfo> Unpack(Call c, AdventureItemInfo thing)
    {
        if (thing.Tool?.Effect is not { Type: Model.Master.AdventureSupportEffect.EffectType.TreasureBox } box) return [thing];
        c.Save.Adventures.souvenirs.Add(thing.resourceId);
        return Journeys.DrawFrom(c, box.value1);
    }

    /// Called when nobody has spirits left. The points can be used in the shop.
    public static void GiveUp(Call c, Journey journey)
    {
        // Nothing is unpacked here, so packed tools and souvenirs are lost with the journey and no
        // ending is recorded.
        c.Save.Adventures.shopPoint += journey.resource.point;
        c.Save.Journey = null;
    }

    static void Note(EndingState ending, long now, int grade, int strength)
    {
        ending.count++;
        // The first record is never beaten, so it stays as it was. The other two are replaced by a
        // higher score or a lower team strength.
        Keep(AdventureEndingRecordType.FirstTime, _ => false);
        Keep(AdventureEndingRecordType.HighestGradeScore, known => known.gradeScore < grade);
        Keep(AdventureEndingRecordType.LowestTeamGradeScore, known => known.teamGradeScore > strength);

        void Keep(AdventureEndingRecordType type, Func<AdventureEndingRecord, bool> isBeaten)
        {
            // A tie keeps the older record: with a known score of 700, another 700 changes nothing
            // and 701 replaces it. Without a known record the new one is added.
            if (ending.records.Find(record => record.Type == type) is { } known && !isBeaten(known)) return;
            ending.records.RemoveAll(record => record.Type == type);
            ending.records.Add(new() { recordType = $"{type}", clearedAt = now, gradeScore = grade, teamGradeScore = strength });
        }
    }

    /// Simulates the journeys of other schools, which are always the same.
    static IEnumerable<AdventureEndingRecordForAll> RecordsOfOthers(Call c, int ending)
    {
        // The schools are sorted by id so that the same random index finds the same school on each
        // request.
        var (start, schools) = ((long)Adventures.Opened(c).startAt, c.Content.OtherSchools.All.OrderBy(school => school.Id).ToList());
        int[] titles = [.. Master.Epithet.Where(title => title.id < 100).Select(title => title.id)];
        foreach (var type in (AdventureEndingRecordType[])[AdventureEndingRecordType.FirstTime, AdventureEndingRecordType.HighestGradeScore,
            AdventureEndingRecordType.LowestTeamGradeScore])
        {
            // The seed depends on the ending and the type alone, which makes the results
            // repeatable. The draws below must keep their number and order, or all the simulated
            // records change.
            var lot = new Random(ending * 10 + (int)type);
            var school = schools[lot.Next(schools.Count)];
            var record = new AdventureEndingRecordForAll
            {
                recordType = $"{type}", clearedAt = start + lot.Next((int)TimeSpan.SecondsPerDay), schoolName = school.Name, schoolSuffix = school.Suffix,
                epithetId = titles[lot.Next(titles.Length)],
                gradeScore = lot.Next(300, 600) + (type == AdventureEndingRecordType.HighestGradeScore ? 300 : 0),
                teamGradeScore = type == AdventureEndingRecordType.LowestTeamGradeScore ? school.Strength / 2 : school.Strength,
            };
            // The time lies within one day after the start of the period, so the records appear
            // one after another during the first day.
            if (record.clearedAt <= c.Now) yield return record;
        }
    }
}
