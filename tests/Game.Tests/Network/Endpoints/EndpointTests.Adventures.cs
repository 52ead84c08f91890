/*
 * Checks the requests of the adventure mode, from listing and scouting through moves, events and
 * matches to endings and the shop. A row compares the method, path and payload a task sends, then
 * feeds it an answer and looks at what became of it. Only the listing row looks in the shared
 * player state; the other checks read a property of the task itself, so callers of those tasks
 * have to take the result from there. No row prepares state of its own.
 */
namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// Ids may travel in the path, the payload or both: a purchase of 3 from product 12 puts 12 in
    /// the path and 3 in the payload as amount. Fields left unset in a batting order are still
    /// sent, which is why pitcherTurn is expected as 0. The square scout appears twice, once with a
    /// chosen character and once with an empty choice, for which no payload is listed. Where the
    /// answer is "{}", the check shows only that a response object was made, or for the match that
    /// the raw text was kept.
    /// </summary>
    static Row[] AdventureRows =>
    [
        Wish("GET /adventures", () => new AdventuresTask(), answer: """{"adventure":{"adventureId":7}}""",
            then: _ => Manager.Player.Adventure.Data!.adventure!.adventureId == 7),
        Wish("GET /adventures/7", () => new AdventureDetailTask(7), answer: """{"state":"a"}""", then: task => task.ResponseData!.state == "a"),
        Wish("DELETE /adventures/delete", () => new AdventureAbortTask()),
        Wish("POST /adventures/7/support_items", () => new AdventureSupportItemCarryInTask(7, [1, 2]), """{"itemAdventureSupportIds":[1,2]}""",
            """{"state":"a"}""", then: task => task.Response!.state == "a"),
        Wish("POST /adventures/scouts", () => new AdventureFirstScoutTask([new() { adventureSquareContentId = 5, userCharacterId = 9001 }]),
            """{"scouts":[{"adventureSquareContentId":5,"userCharacterId":9001}]}""", """{"state":"a"}""", then: task => task.Response!.state == "a"),
        Wish("POST /adventures/order", () => new AdventureOrderUpdateTask([new() { userCharacterId = 3, battingOrder = 1, position = 2, isCaptain = true }]),
            """{"orderCharacters":[{"userCharacterId":3,"battingOrder":1,"position":2,"pitcherTurn":0,"isCaptain":true}]}""", """{"orderCharacters":[{}]}""",
            then: task => task.Response!.orderCharacters.Count == 1),
        Wish("POST /adventures/squares/4/move", () => new AdventureSquareMoveTask(4), answer: """{"currentAdventureSquareId":4}""",
            then: task => task.Response!.currentAdventureSquareId == 4),
        Wish("POST /adventures/squares/event", () => new AdventureSquareEventTask(4), """{"adventureSquareEventChoiceId":4}""", "{}",
            then: task => task.Response != null),
        Wish("POST /adventures/squares/reward", () => new AdventureSquareRewardTask(), answer: "{}", then: task => task.Response != null),
        Wish("POST /adventures/squares/scout", () => new AdventureSquareScoutTask(new() { adventureSquareContentId = 5, userCharacterId = 9001 }),
            """{"adventureSquareContentId":5,"userCharacterId":9001}""",
            "{}", then: task => task.Response != null),
        Wish("POST /adventures/squares/scout", () => new AdventureSquareScoutTask(new())),
        Wish("POST /adventures/squares/use_support_item", () => new AdventureSquareItemUseTask(4), """{"itemAdventureSupportId":4}""", "{}",
            then: task => task.Response != null),
        Wish("GET /adventures/squares/enemy_order", () => new AdventureEnemyOrderTask(), answer: """{"schoolName":"A"}""",
            then: task => task.Response!.schoolName == "A"),
        Wish("POST /adventures/squares/match", () => new AdventureSquareMatchPlayBallTask(), answer: "{}", then: task => task.ResponseText == "{}"),
        Wish("POST /adventures/squares/clear", () => new AdventureSquareClearTask(), answer: """{"next":{}}""", then: task => task.Response!.next != null),
        Wish("GET /adventures/endings", () => new AdventureEndingsTask(), answer: """{"allAdventureEndingIds":[1]}""",
            then: task => task.Response!.allAdventureEndingIds is [1]),
        Wish("GET /adventures/endings/4", () => new AdventureEndingDetailTask(4), answer: "{}", then: task => task.Response != null),
        Wish("POST /adventures/rewards/ending_complete", () => new AdventureReceiveEndingCompleteRewardTask(),
            answer: """{"endingCompleteRewardReceivedAt":5}""", then: task => task.ReceivedAt == 5),
        Wish("POST /adventures/shop_products/12/create", () => new AdventureShopPurchaseTask(12, 3), """{"amount":3}""", """{"item":{"itemId":1}}""",
            then: task => task.Response!.item!.ItemId == 1),
    ];
}
