/*
 * Runs a journey from packing tools to arriving at the last square. Begin creates the journey and
 * its first scout offers, SetOut answers these and enters the first map, and then Move alternates
 * with the request that finishes the square: an event, a scout, a reward, a match or a clear. The
 * whole state is in c.Save.Journey, whose square is 0 until the first move on a map. Waiting
 * guards these requests by category and refuses a finished square. Slips, JourneyMatches and
 * Arrivals supply the contents that are chosen on arrival.
 */
using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The movement of the company from square to square.
sealed class Journeys : Feature
{
    /// <summary>
    /// Before setting out there are 3 offers with 3 slips each. A scout square on the map offers 2.
    /// </summary>
    const int FirstScouts = 3, FirstSlips = 3, LaterSlips = 2;

    public Journeys()
    {
        Post("/adventures/{0}/support_items", Begin);
        Post("/adventures/scouts", SetOut);
        // Ends the journey without a result: unlike Arrivals.GiveUp, this adds no points for the
        // shop, and packed tools are not returned.
        Delete("/adventures/delete", c => { c.Save.Journey = null; });
        Post("/adventures/squares/{0}/move", c => Move(c, c.Number(0)));
        Post("/adventures/squares/event", Decide);
        Post("/adventures/squares/scout", Scout);
        Post("/adventures/squares/reward", c => Finish(c, Waiting(c, AdventureSquareCategory.Reward), Content(c).value1));
        Post("/adventures/squares/use_support_item", c => Use(c, c.Number("itemAdventureSupportId")));
        Post("/adventures/order", c =>
        {
            Company.Arrange(c, Of(c), c.Read<List<AdventureCharacterInfo?>>("orderCharacters"));
            return Told(Of(c));
        });
    }

    public static Journey Of(Call c) => c.Save.Journey ?? throw new Refusal(Reason.NotPossible);

    /// The souvenir among a square's rewards, or 0. It stays there until a company has brought it home.
    public static int SouvenirOf(int content) =>
        Master.AdventureSquareContent.Get(content) is { } row
            && Master.AdventureRewardSet.GetRewards(row.value1) is [{ resourceType: AdventureItemInfo.ToolType } thing]
            ? thing.resourceId : 0;

    static AdventureStep Told(Journey journey) => new()
    {
        currentAdventureSquareId = journey.square, square = journey.Current, orderCharacters = journey.company, resource = journey.resource,
    };

    /// The current square, if its event hasn't happened yet.
    public static AdventureSquaresInfo Waiting(Call c, AdventureSquareCategory category) =>
        Of(c).Current is { isFinished: false } square && square.category == $"{category}" ? square : throw new Refusal(Reason.NotPossible);

    /// <summary>
    /// Needs a current square, so callers run Waiting first, or Move has just set it. It reads the
    /// first content, which for an event is the chosen story and for a clear square the chosen
    /// ending.
    /// </summary>
    public static AdventureSquareContent Content(Call c) =>
        Master.AdventureSquareContent.Get(Of(c).Current!.adventureSquareContentIds.FirstOrDefault()) ?? throw new Refusal(Reason.NotPossible);

    static AdventureDeparture Begin(Call c)
    {
        Adventures.Opened(c);
        int[] tools = c.Read<int[]>("itemAdventureSupportIds");
        // Everything is checked before a tool is paid. Treasure boxes are refused because they are
        // souvenirs, which are found on the way and opened at home.
        Refusal.Unless(c.Number(0) == Adventures.Held && c.Save.Journey == null && tools.Length <= c.Constants.adventure.bringSupportItemCount
            && Array.TrueForAll(tools, tool => Master.ItemAdventureSupport.Get(tool)?.Effect is { Type: not AdventureSupportEffect.EffectType.TreasureBox }),
            Reason.NotPossible);
        // Level 0 means that none was set yet. Detail normally does this, but a journey can also
        // begin without it.
        if (c.Save.Adventures.townLevel == 0) c.Save.Adventures.townLevel = Townspeople.LevelFor(c);
        var journey = c.Save.Journey = new();
        foreach (int tool in tools)
        {
            Prices.Pay(c, ItemType.AdventureSupport, tool, 1);
            journey.Pack(AdventureItemInfo.ToolType, tool, 1);
        }
        (journey.resource.point, journey.resource.trustPoint) = (Master.Adventure.Get(Adventures.Held)!.initialPoint, AdventureInfo.FirstTrustPoint);
        // The first offers don't belong to a square of the map, so a scout square from the table
        // serves as the source of their slips.
        int anyScouting = c.Content.Table<JourneySquare>().First(square => square.category == $"{AdventureSquareCategory.Scout}").id;
        journey.firstScouts = [.. Enumerable.Range(0, FirstScouts)
            .Select(_ => new FirstScoutInfo { adventureSquareContentIds = Slips.Draw(c, journey, anyScouting, FirstSlips, FirstScouts) })];
        return new() { state = AdventureDetail.FirstScout, firstScouts = [.. journey.firstScouts], resource = journey.resource };
    }

    static AdventureDeparture SetOut(Call c)
    {
        var (journey, chosen) = (Of(c), c.Read<List<AdventureScoutInfo?>>("scouts"));
        // Setting out works once, and needs one entry for each offer, in the same order. An offer
        // that is declined is sent as null and passed on as 0 for both ids.
        Refusal.Unless(!journey.IsUnderWay && chosen.Count == journey.firstScouts.Count, Reason.NotPossible);
        foreach (var (offer, choice) in journey.firstScouts.Zip(chosen)) Slips.Invite(c, journey, offer.adventureSquareContentIds,
            choice?.adventureSquareContentId ?? 0, choice?.userCharacterId ?? 0);
        journey.firstScouts = [];
        Enter(c, journey, Master.Adventure.Get(Adventures.Held)!.AdventureMaps[0]);
        return new() { state = AdventureDetail.InPlay, squares = journey.squares, orderCharacters = journey.company, resource = journey.resource };
    }

    /// Creates the contents of the next map. Slips, opponents and endings are chosen only now.
    public static void Enter(Call c, Journey journey, AdventureMap map)
    {
        var events = new Queue<int>();
        // With 0 there is no current square, so the next move must go to a square of the first
        // turn.
        journey.square = 0;
        // Scout and clear squares stay empty until the company arrives. A reward square gets its
        // first content whose souvenir isn't in the collection yet: if the first holds souvenir 7
        // and the second holds none, the second is used once 7 was brought home. The contents must
        // therefore end with one that has no souvenir, or First throws when all are collected.
        journey.squares = [.. map.GetAllSquare().Select(square =>
        {
            var plan = c.Content.Table<JourneySquare>().Get(square.id)!;
            return new AdventureSquaresInfo { adventureSquareId = square.id, category = plan.category, adventureSquareContentIds = plan.category switch
            {
                nameof(AdventureSquareCategory.Event) => [Story(plan)],
                nameof(AdventureSquareCategory.Reward) => [plan.Contents.First(content => !c.Save.Adventures.souvenirs.Contains(SouvenirOf(content)))],
                nameof(AdventureSquareCategory.Match) => plan.Contents,
                _ => [],
            } };
        })];

        int Story(JourneySquare plan)
        {
            // The queue is shared by the event squares of the map and filled from the one that
            // finds it empty. With three stories, three squares get different ones, and the fourth
            // causes a new shuffle.
            if (events.Count == 0)
            {
                int[] all = [.. plan.Contents];
                c.Random.Shuffle(all);
                events = new(all);
            }
            return events.Dequeue();
        }
    }

    /// The story of the square, unless the companions have a larger part in another one on the map.
    static int StoryOf(Call c, Journey journey, AdventureSquaresInfo square)
    {
        int waiting = square.adventureSquareContentIds[0];
        // Stories of finished squares are excluded, so that a changed choice doesn't repeat one
        // that was already told on this map.
        var told = journey.squares.Where(other => other.isFinished).SelectMany(other => other.adventureSquareContentIds);
        int[] along = [.. journey.company.Select(member => c.Save.Cards.Look(member.userCharacterId)?.CharacterProfileId ?? 0)];
        // The story with the most companions in its cast wins, and on a tie the planned one. If
        // the planned story has 1 of them and another has 2, the other is told; with 1 each the
        // plan stays. The planned one is also used if all have been told.
        return c.Content.Table<JourneySquare>().Get(square.adventureSquareId)!.Contents.Except(told)
            .OrderByDescending(story => c.Content.Table<JourneyStory>().Get(story)!.Cast.Count(along.Contains))
            .ThenByDescending(story => story == waiting).FirstOrDefault(waiting);
    }

    static AdventureStep Move(Call c, int target)
    {
        var journey = Of(c);
        var square = journey.squares.Find(square => square.adventureSquareId == target);
        // From a finished square the target must be one of its destinations. Without a current
        // square it must belong to turn 1.
        bool leadsThere = journey.Current is { } here ? here.isFinished
            && Master.AdventureSquareRoute.GetDestinationListBySquareId(here.adventureSquareId).Contains(target)
            : Master.AdventureSquare.Get(target)?.turn == 1;
        Refusal.Unless(square != null && leadsThere, Reason.NotPossible);
        // Set before the contents are chosen, because Meet reads the content through the current
        // square.
        journey.square = target;
        // The tables may have changed since the start of the journey.
        var plan = c.Content.Table<JourneySquare>().Get(target)!;
        // A square whose category has changed starts with the first content of the new plan. The
        // steps below then use the new category.
        if (square!.category != plan.category) (square.category, square.adventureSquareContentIds) = (plan.category, [plan.Contents[0]]);
        if (square.category == $"{AdventureSquareCategory.Event}") square.adventureSquareContentIds = [StoryOf(c, journey, square)];
        if (square.category == $"{AdventureSquareCategory.Scout}") square.adventureSquareContentIds = Slips.Draw(c, journey, target, LaterSlips);
        // The ending is chosen on arrival, because its conditions depend on the company and the
        // defeats at this moment.
        if (square.category == $"{AdventureSquareCategory.Clear}") square.adventureSquareContentIds = [Arrivals.LeadsTo(c, journey, target)];
        if (square.category == $"{AdventureSquareCategory.Match}") JourneyMatches.Meet(c, journey);
        return Told(journey);
    }

    /// A company with too few points gives all of them.
    static AdventureStep Decide(Call c)
    {
        // Choice 0 selects the row without a choice. Another number must be the id of a row that
        // belongs to this story.
        var (square, journey, content, choice) = (Waiting(c, AdventureSquareCategory.Event), Of(c), Content(c).id, c.Number("adventureSquareEventChoiceId"));
        var answer = Master.AdventureSquareEventChoice.FirstOrDefault(row => row.adventureSquareContentId == content
            && (choice == 0 ? row.choice == 0 : row.id == choice)) ?? throw new Refusal(Reason.NotPossible);
        // With 5 points and a price of 8 the company has 0 left, and still gets the full reward of
        // the answer.
        journey.resource.point = Math.Max(0, journey.resource.point - answer.requirePoint);
        return Finish(c, square, answer.adventureRewardSetGroupId);
    }

    static AdventureStep Finish(Call c, AdventureSquaresInfo square, int rewards)
    {
        var journey = Of(c);
        square.isFinished = true;
        // The rewards go into the journey. They reach the school when ComeHome unpacks them, or
        // not at all if the journey is given up.
        var gained = DrawFrom(c, rewards);
        gained.ForEach(journey.Gain);
        var step = Told(journey);
        step.rewards = gained;
        return step;
    }

    /// A random reward of the group, by weight.
    public static List<AdventureItemInfo> DrawFrom(Call c, int group)
    {
        var sets = Master.AdventureRewardSet.GetSets(group);
        // With weights of 50, 30 and 20 the lot is 0 to 99. A lot of 60 becomes 10 after the first
        // set and -20 after the second, so the second is drawn. The subtraction changes the lot,
        // so the sets must be walked through once and in order.
        int lot = c.Random.Next(sets.Sum(set => set.weight));
        return [.. sets.First(set => (lot -= set.weight) < 0).Rewards.Select(thing => new AdventureItemInfo
        {
            resourceType = thing.resourceType, resourceId = thing.resourceId, amount = thing.amount,
        })];
    }

    static AdventureStep Scout(Call c)
    {
        var (square, journey) = (Waiting(c, AdventureSquareCategory.Scout), Of(c));
        // Missing ids are read as 0, as with a declined first offer. The square is finished after
        // the invitation, so a refusal thrown by it leaves the square open.
        Slips.Invite(c, journey, square.adventureSquareContentIds, c.Read("adventureSquareContentId", 0), c.Read("userCharacterId", 0UL), EffectOf(square));
        square.isFinished = true;
        return Told(journey);
    }

    public static AdventureSupportEffect? EffectOf(AdventureSquaresInfo square) => Master.ItemAdventureSupport.Get(square.usedItemAdventureSupportId)?.Effect;

    /// Only one tool can be used on each square.
    static AdventureStep Use(Call c, int tool)
    {
        var journey = Of(c);
        // The square must be open and have no tool yet, the journey must hold the tool, and its
        // effect must suit the square. Nothing is changed before all of this is clear.
        Refusal.Unless(journey.Current is { isFinished: false, usedItemAdventureSupportId: 0 } here && journey.HasTool(tool)
            && Master.ItemAdventureSupport.Get(tool)?.Effect?.CanUse(new(here)) == true, Reason.NotPossible);
        var square = journey.Current!;
        // Marked first, because EffectOf finds the tool through the square. Match tools need
        // nothing more here; JourneyMatches reads them at the start and end of the match.
        square.usedItemAdventureSupportId = tool;
        journey.Pack(AdventureItemInfo.ToolType, tool, -1);
        // The old slips are kept for both cases and passed to the draw as besides. With 2 slips, a
        // redraw replaces them with 2 others, and an addition asks for 1 and puts it at the end.
        int[] slips = square.adventureSquareContentIds;
        if (EffectOf(square)!.Type == AdventureSupportEffect.EffectType.ScoutRedrawPolicy)
            square.adventureSquareContentIds = Slips.Draw(c, journey, square.adventureSquareId, slips.Length, besides: slips);
        if (EffectOf(square)!.Type == AdventureSupportEffect.EffectType.ScoutAddPolicy)
            square.adventureSquareContentIds = [.. slips, .. Slips.Draw(c, journey, square.adventureSquareId, 1, besides: slips)];
        return Told(journey);
    }
}
