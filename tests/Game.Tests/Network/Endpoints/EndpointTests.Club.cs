/*
 * Declares the endpoint expectations for team orders, tactics, buddies, emblems, practice,
 * friends, visitors, policy notes and gachas. Each row pairs a verb and path with a lambda that
 * builds the task, then gives, as needed, the request body, the canned answer, a `given` step that
 * seeds the static Player stores and a `then` check that reads those stores, the user or the task.
 * The body comes straight after the lambda, so rows without one have to name `answer:` explicitly.
 * The helpers above the table supply the inputs and seeds that rows refer to by name, and their
 * ids must match the JSON in those rows.
 */
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// Match settings passed to both the friend_order and the practice_matches rows, built anew on
    /// each read. The first row shows which side wins: its answer says school "?", weather 9 and
    /// resourceAmount 4, but the resulting order must show school B, suffix 1, weather 2, batFirst
    /// true and calledInning 5 from here, and resourceAmount 0. Keep these values different from
    /// that answer, or the check can no longer tell the two sources apart. In the second row the
    /// same settings become the request body, where friendId 6 comes from Friend.id and tagIdList
    /// is null, as no tags are set here.
    /// </summary>
    static PracticeMatchTask.Argument Practice =>
        new() { Friend = new() { id = 6, schoolName = "B", schoolSuffix = 1 }, Weather = 2, BatFirst = true, CalledInning = 5, TeamSkillAvailability = true };

    /// <summary>
    /// Variation for the first of the two POST /gachas/3/variations rows. Its id 20 goes into the
    /// body together with the chosen character 1010011, whereas the second row passes a bare
    /// variation with id 1 and no character, so its body holds only the id. Both answers report an
    /// amount of 3 for ticket 1, yet the first row must end with 3 held and the second with 0. The
    /// rows differ both in the variation's type and resource and in whether the answered item
    /// carries expireAt, so change one of these at a time when working on this case.
    /// </summary>
    static GachaVariation Ticket => new()
    {
        id = 20, type = GachaVariation.GachaVariationType.SelectableTicket, resourceType = GachaVariation.ResourceType.GachaTicket, resourceId = 1,
    };

    /// <summary>
    /// Seeds friends 5 and 6 for three rows. In the GET row the answer lists 6 with epithetId 9 and
    /// a new friend 7; the result must take the name B from the answer but keep epithetId 2 from
    /// this seed, and friend 5 must drop out because the answer omits it. In the Delete and Decline
    /// rows the target is 6, and friend 5 is there to show that just the target is removed, leaving
    /// [5]. The epithetId here must therefore differ from the answer's, and the list needs a second
    /// friend.
    /// </summary>
    static void Befriend() => Player.Friendship.Set(new() { friends = [new() { id = 5 }, new() { id = 6, epithetId = 2 }] });

    /// <summary>
    /// Seeds one visitor, user 6 with character 60, the same pair that VisitorSendOffTask(6, 60)
    /// sends as visitorId and visitorCharacterId. That row names no answer, so the visitor has to
    /// vanish through the task's own change to the stored list, not through a fresh list in a
    /// reply. Without the seed, an empty store would satisfy the null check and removal would go
    /// untested. The lookup is by user id and not by character id: the GET row finds its visitor
    /// with 6 while the character is 60.
    /// </summary>
    static void Visit() => Player.Visitor.Set(new() { visitors = [new() { user = new() { id = 6 }, userCharacter = new() { id = 60 }, practice = new() }] });

    /// <summary>
    /// Several rows test a merge with seeded state rather than a plain copy of the answer.
    /// PolicyNoteUpdateTask sends just stealBorder 3, since staminaBorder 5 equals the stored
    /// value. Setting an emblem ranks group 2 first and drops group 1 from rank 1 to 0, though the
    /// answer mentions only group 2. Material 2000011 goes from 2 to 3 when one more is drawn.
    /// Practice finish appears twice: the seeded row takes learnSkillId 30021 from the stored
    /// practice and credits 2 tickets, while the unseeded row expects Participation to stay null,
    /// so it needs a store with nothing left from another row.
    /// </summary>
    static Row[] ClubRows =>
    [
        Wish("GET /order", () => new OrderTask(), answer: """{"order":{"characters":[{"id":3}],"captainId":3}}""",
            then: _ => Player.Team.Data!.order!.CaptainId == 3),
        Wish("PATCH /order", () => new OrderSaveTask([new() { id = 2, battingOrder = 1, position = 8, pitcherTurn = 0 }], 2),
            """{"order":{"characters":[{"id":2,"battingOrder":1,"position":8,"pitcherTurn":0}],"captainId":2}}""",
            """{"order":{"characters":[{"id":5}],"captainId":5}}""",
            then: _ => Player.Team.Data!.order is { CaptainId: 5, Characters: [{ id: 5 }] }),
        Wish("GET /tactics", () => new TacticsTask(), answer: """{"unlockTacticNodeIds":[1,2]}""",
            then: _ => Player.UnlockTactics.Data!.unlockTacticNodeIds.Count == 2),
        Wish("POST /tactics/12/unlock", () => new TacticsUnlockTask(12), answer: """{"pieceOfWisdom":3,"unlockTacticNodeIds":[12]}""",
            then: _ => Player.UnlockTactics.Data!.unlockTacticNodeIds is [12] && You.pieceOfWisdom == 3),

        Wish("GET /buddies", () => new BuddiesTask(), answer: """{"buddies":[{}]}""", then: _ => Player.Buddies.Data!.buddies!.Count == 1),
        Wish("GET /buddy_achievements", () => new BuddyAchievementTask(), answer: """{"buddyAchievements":[{"buddyAchievementId":4}]}""",
            then: _ => Player.BuddyAchievement.Data!.buddyAchievements.Count == 1),
        Wish("POST /buddy_achievements/release", () => new BuddyAchievementReleaseTask(), answer: """{"buddyAchievements":[]}""",
            then: _ => You.buddyAchievementReleasedAt == TimeManager.ClientTimeStamp && Player.BuddyAchievement.Data != null),
        Wish("PUT /buddy_achievements/set", () => new BuddyAchievementSetTask([new() { buddyAchievementId = 4 }]), """{"buddyAchievementIds":[4]}""",
            given: () =>
                Player.BuddyAchievement.Set(
                    new() { buddyAchievements = [new() { buddyAchievementId = 4 }, new() { buddyAchievementId = 5, isActive = true }] }),
            then: _ => Player.BuddyAchievement.Data!.buddyAchievements is [{ isActive: true }, { isActive: false }]),
        Wish("GET /emblems", () => new EmblemTask(), answer: """{"emblems":[{"groupId":1}]}""", then: _ => Player.Emblem.Data!.emblems.Count == 1),
        Wish("POST /emblems/release", () => new EmblemReleaseTask(),
            then: _ => You.emblemReleasedAt == TimeManager.ClientTimeStamp && Player.Emblem.Data!.emblems.Count == 0),
        Wish("POST /emblems", () => new EmblemReceiveTask([4, 5], []), """{"emblemIds":[4,5],"userCharacterIds":[]}""", """{"emblems":[{"groupId":1}]}""",
            given: () => Player.Emblem.Set(new()), then: _ => Player.Emblem.Data!.emblems.Count == 1),
        Wish("PUT /emblems/set", () => new EmblemSetTask([new() { emblem_id = 4, position = "left" }]), """{"emblems":[{"emblem_id":4,"position":"left"}]}""",
            """{"emblems":[{"groupId":2,"settingRank":1,"position":"left"}]}""",
            given: () => Player.Emblem.Set(new() { emblems = [new() { groupId = 1, settingRank = 1 }, new() { groupId = 2 }] }),
            then: _ => Player.Emblem.Data!.emblems is [{ settingRank: 0 }, { settingRank: 1, position: "left" }]),
        Wish("GET /epithets", () => new EpithetTask(), answer: """{"epithetIds":[1]}""", then: task => task.Response!.GetEpithets() is [{ id: 1 }]),
        Wish("GET /users/exhibition_trophies", () => new ExhibitionTrophiesTask(6), """{"userId":6}""", """{"trophies":[{}],"championFlagHolder":true}""",
            then: task => task is { Trophies.Count: 1, ChampionFlagHolder: true }),
        Wish("GET /trophies", () => new TrophiesTask(), answer: """{"trophies":[{}]}""", then: task => task.Trophies!.trophies.Count == 1),

        Wish("GET /character/practice", () => new PracticeTask(), answer: """{"practice":{"userCharacterId":3}}""",
            then: _ => Player.Participation.Data!.practice!.userCharacterId == 3),
        Wish("POST /character/practice", () => new PracticeTask(3), """{"userCharacterId":3,"targetUserId":null}""", """{"practice":{"userCharacterId":3}}"""),
        Wish("GET /character/practice/candidates", () => new PracticeCandidatesTask(), answer: """{"schools":[{"id":6}]}""",
            then: task => task.Candidates!.schools.Count == 1),
        Wish("GET /friendships/friend_order", () => new FriendOrderTask(Practice), """{"friendId":6,"teamSkillAvailability":true}""",
            """{"schoolName":"?","weather":9,"resourceAmount":4}""",
            then: task => task.FriendOrder is { schoolName: "B", schoolSuffix: 1, weather: 2, batFirst: true, calledInning: 5, resourceAmount: 0 } order
                && order.stadiumId == SharedConstants.I.match.stadiums.ownSchool),
        Wish("GET /friendships/practice_matches", () => new PracticeMatchTask(Practice),
            """{"friendId":6,"weather":2,"calledInning":5,"batFirst":true,"teamSkillAvailability":true,"tagIdList":null}""", "{}",
            then: task => task.ResponseText == "{}"),

        Wish("GET /assortment_orders/my_order", () => new AssortmentMyOrderTask(), answer: """{"myOrder":{"title":"A"}}""",
            then: _ => Player.AssortmentMyOrder.Data!.myOrder!.title == "A"),
        Wish("POST /assortment_orders/update_my_order",
            () => new AssortmentOrderRegistrationTask([new() { characterId = 1010021, userCharacterId = 1, level = 5, orderNum = 0 }]),
            """{"order":[{"characterId":1010021,"userCharacterId":1,"level":5,"orderNum":0}]}""", """{"myOrder":{"title":"B"}}""",
            then: _ => Player.AssortmentMyOrder.Data!.myOrder!.title == "B"),
        Wish("GET /assortment_orders/friendship_order", () => new SisterSchoolOrderTask(), answer: """{"friendshipOrder":[{}]}""",
            then: task => task.Result is { Count: > 0 }),
        Wish("GET /assortment_orders/friendship_order_detail/6", () => new AssortmentOrderFriendshipDetailTask(6), answer: "{}",
            then: task => task.Results != null),
        Wish("GET /gachas/3/attention", () => new ScoutAttentionCharactersTask(3), answer: """{"characters":[{"characterId":5}]}""",
            then: task => task.Response!.characters is [{ characterId: 5 }]),
        Wish("GET /policy_notes", () => new PolicyNoteTask(), answer: """{"policyNote":{"staminaBorder":5}}""",
            then: _ => Player.PolicyNote.Data!.policyNote!.staminaBorder == 5),
        Wish("PATCH /policy_notes", () => new PolicyNoteUpdateTask(new() { stealBorder = 3, staminaBorder = 5 }), """{"policyNote":{"stealBorder":3}}""",
            """{"policyNote":{"stealBorder":3}}""",
            given: () => Player.PolicyNote.Set(new() { policyNote = new() { staminaBorder = 5 } }),
            then: _ => Player.PolicyNote.Data!.policyNote!.stealBorder == 3),

        Wish("GET /friendships", () => new FriendshipsTask(), answer: """{"friends":[{"id":6,"name":"B","epithetId":9},{"id":7}]}""", given: Befriend,
            then: _ => Player.Friendship.Data!.friends is [{ id: 6, name: "B", epithetId: 2 }, { id: 7 }]),
        Wish("POST /friendships", () => new FriendshipsTask(8, FriendshipsTask.Mode.Request), """{"friendId":8}"""),
        Wish("DELETE /friendships", () => new FriendshipsTask(6, FriendshipsTask.Mode.Delete), """{"friendId":6}""", given: Befriend,
            then: _ => Player.Friendship.Data!.friends is [{ id: 5 }]),
        Wish("PATCH /friendships/approve", () => new FriendshipsTask(6, FriendshipsTask.Mode.Approve), """{"friendId":6}"""),
        Wish("PATCH /friendships/decline", () => new FriendshipsTask(6, FriendshipsTask.Mode.Decline), """{"friendId":6}""", given: Befriend,
            then: _ => Player.Friendship.Data!.friends is [{ id: 5 }]),
        Wish("GET /user/practice_visitors", () => new VisitorTask(), answer: """{"visitors":[{"user":{"id":6},"userCharacter":{"id":60}}]}""",
            then: _ => Player.Visitor.GetById(6)!.userCharacter!.NotOwnCharacter),
        Wish("DELETE /user/practice_visitors", () => new VisitorSendOffTask(6, 60), """{"visitorId":6,"visitorCharacterId":60}""", given: Visit,
            then: _ => Player.Visitor.GetById(6) == null),
        Wish("PUT /character/practice/finish", () => new PracticeFinishTask(40), """{"learnSkillId":30021,"replaceSkillId":40}""",
            given: () =>
                Player.Participation.Set(new() { practice =
                    new() { learnableSkillId = 30021, rewards = [new() { giftableType = "Item::GachaTicket", giftableId = 1, quantity = 2 }] } }),
            then: _ => Player.Participation.Dispatchable && Held(ItemType.GachaTicket, 1) == 2),
        Wish("PUT /character/practice/finish", () => new PracticeFinishTask(40), then: _ => Player.Participation.Data == null),

        Wish("GET /gachas", () => new GachasTask(), answer: """{"gachas":[{"id":3}]}""", then: _ => Player.Gacha.GetScout(3) != null),
        Wish("GET /gachas/3/lineup", () => new GachasLineupTask(3), answer: """{"variations":[{"normal":{"ssr":[{"characterId":5}]}}]}""",
            then: task => task.GachaLineup!.variations[0].normal!.SsRareCharacters is [{ characterId: 5 }]),
        Wish("POST /gachas/3/variations", () => new GachasVariationsTask(3, Ticket, 1010011),
            """{"id":20,"characterId":1010011}""",
            """{"user":{"freeStar":5},"characters":[{"id":90}],"materials":[{"id":91,"characterId":2000011}],"items":[{"itemType":"GachaTicket","itemId":1,"amount":3,"expireAt":"0"}],"variation":{"id":20}}""",
            given: () => Player.MaterialCharacter.Set(new() { materials = [new() { characterId = 2000011, amount = 2 }] }),
            then: task => !task.RetryEnabled && You.freeStar == 5 && PlayerCharacter.newCharacter.Contains(Card(90))
                && Player.MaterialCharacter.Materials[0].amount == 3 && Held(ItemType.GachaTicket, 1) == 3),
        Wish("POST /gachas/3/variations", () => new GachasVariationsTask(3, new() { id = 1 }), """{"id":1}""",
            """{"items":[{"itemType":"GachaTicket","itemId":1,"amount":3}]}""", then: _ => Held(ItemType.GachaTicket, 1) == 0),
        Wish("GET /gacha/points/7/conversions", () => new GachaPointConversionsListTask(7), answer: """{"pointConversions":[{}]}""",
            then: task => task.Conversions!.pointConversions.Count == 1),
        Wish("PUT /gacha/points/7/conversions/8", () => new GachaPointConversionsTask(7, 8, 2), """{"amount":2}""",
            """{"characters":[{"id":90}],"conversion":{"pointId":7,"point":1}}""",
            given: () => Player.Gacha.Set(new() { conversions = [new() { pointId = 7, point = 300 }] }),
            then: _ => Card(90) != null && Player.Gacha.Data!.conversions is [{ point: 1 }]),
        Wish("POST /gacha/points/7/remainder_conversions", () => new GachaPointRemainderConversionTask(7),
            answer: """{"memoryPiece":{"giftableType":"Item::Medal","giftableId":9,"amount":4}}""",
            given: () => Player.Gacha.Set(new()), then: _ => Player.Gacha.Data!.memoryPiece!.amount == 4 && Held(ItemType.Medal, 9) == 4),
        Wish("POST /assortment_orders/lottery/6", () => new AssortmentOrdersLotteryTask(6), answer: """{"character":{"id":90}}""",
            then: _ => PlayerCharacter.newCharacter.Contains(Card(90))),
    ];
}
