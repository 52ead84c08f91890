/*
 * Lists the training requests with what must be sent and what must have changed after the answer,
 * and tests separately when an order need not be sent or fetched. TrainingRows is joined into
 * Rows, and Of runs the rows one by one: it opens a new school, calls the row's given, creates the
 * task, sends it to a fake server and compares path, body and result. Player is shared state, so
 * given must run before the task is created. The separate test asks for Available and sends
 * nothing.
 */
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// A row is named after the return type of its task function, and further rows of the same type
    /// are numbered in this order: StoryStartTask, then "StoryStartTask 2". A row inserted between
    /// them therefore renames the later ones. Bodies are compared as exact text, so the order of
    /// the JSON members counts.
    /// </summary>
    static Row[] TrainingRows =>
    [
        Wish("GET /success/stories", () => new StoriesTask(),
            answer: """{"stories":[{"storyId":5,"playCount":2}],"skipFreeTicket":{"amount":1,"amountMax":3}}""",
            then: _ => Player.SuccessStory is { SkipFreeTicketAmount: 1, SkipFreeTicketDailyMax: 3, Data: [{ storyId: 5 }] }),
        Wish("POST /success/stories/5/start", () => new StoryStartTask(new() { storyId = 5 }), """{"teamGradeScore":0}""", """{"storyId":5}""",
            then: task => task.Answer!.storyId == 5),
        // A visiting friend appears as a visitor.
        Wish("POST /success/stories/5/start",
            () => new StoryStartTask(new() { storyId = 5 },
                new() { id = 6, isVisitor = true, isFriend = true, supportCharacter = new() { id = 7 } }, masterMode: true),
            """{"visitorUserId":6,"characterId":7,"masterMode":true,"teamGradeScore":0}""", """{"storyId":5}"""),
        Wish("POST /success/stories/5/log", () => new SuccessLogTask(5, 2), """{"number":2}"""),
        Wish("GET /success/orders", () => new SuccessOrderTask(5), """{"storyId":5}""", """{"orders":[{"storyId":5}]}""",
            then: _ => Player.SuccessOrder.GetOrderByStoryId(5) != null),
        Wish("GET /success/orders", () => new SuccessOrderTask(), answer: """{"orders":[]}""", then: _ => Player.SuccessOrder.Data != null),
        Wish("PATCH /success/orders", () => new SuccessOrderSaveTask([new() { id = 2, battingOrder = 1 }], 5),
            """{"order":{"characters":[{"id":2,"battingOrder":1,"position":0,"pitcherTurn":0}],"storyId":5,"captainId":2},"storyId":5}""",
            """{"orders":[{"storyId":5,"characters":[{"id":2}]}]}""",
            given: () => Train(1), then: _ => Player.SuccessOrder.GetOrderByStoryId(5)!.Characters is [{ id: 2 }]),
        Wish("DELETE /success/orders", () => new SuccessOrderDeleteTask(5), """{"storyId":5}""", given: () => Train(1),
            then: _ => Player.SuccessOrder.GetOrderByStoryId(5) == null),
        Wish("GET /success/progress", () => new SuccessProgressTask(), answer: "{}", then: _ => Player.SuccessProgress.Data != null),
        Wish("DELETE /success/progress", () => new SuccessTakeBackTask()),
        Wish("GET /success/exchangeable_items", () => new SuccessExchangeableItemTask(), answer: """{"exchangeableItems":[]}""",
            then: _ => Player.SuccessPointExchangeItem.Data != null),
        Wish("GET /success_stories", () => new ChaptersTask(), answer: """{"chapters":[{}]}""", then: _ => Player.StoryListSuccess.Data!.chapters.Count == 1),
        Wish("GET /success_stories/5/sections", () => new SectionsTask(5), answer: """{"sections":[{}]}""", then: task => task.Result!.sections.Count == 1),
        Wish("GET /success_stories/5/partner_characters", () => new PartnerCharactersTask(5), answer: """{"partnerCharacters":[{}]}""",
            then: task => task.Result!.partnerCharacters.Count == 1),
        Wish("POST /success/stories/5/finish", () => Finished(new StoryFinishTask(5)), """{"visitorTrickSkillId":30}""", """{"successPointGrade":2}""",
            given: Visit,
            then: task => task.Answer!.successPointGrade == 2 && Player.Visitor.GetById(6)!.practice!.learnableSkillId == 30),
        Wish("POST /success/stories/5/skip", () => new StorySkipTask(5), answer: """{"ticketReturnedNum":1}""",
            then: task => task.Answer!.ticketReturnedNum == 1),
        Wish("GET /success/supporters", () => new SupportersTask(), answer: """{"supporters":[{"id":6,"supportCharacter":{}}]}""",
            then: _ => Player.Supporter.Supporters[0].supportCharacter!.NotOwnCharacter),
    ];

    /// <summary>
    /// Names a skill of visitor 6 twice. The row expects 30 in the body and later in the visitor's
    /// practice, so the first choice must hold against the 31.
    /// </summary>
    static StoryFinishTask Finished(StoryFinishTask task)
    {
        task.SetTrickSkillId(6, 30);
        task.SetTrickSkillId(6, 31);
        return task;
    }

    /// <summary>
    /// Train(1, 2) leaves an order for story 5 with 1 at batting order 0 and 2 at 1. The first save
    /// repeats it and has nothing to send; the second swaps the two and has.
    /// </summary>
    [Fact]
    public void An_unchanged_training_order_is_not_sent()
    {
        School.Open();
        Train(1, 2);
        Assert.False(new SuccessOrderSaveTask([new() { id = 1 }, new() { id = 2, battingOrder = 1 }], 5).Available);
        Assert.True(new SuccessOrderSaveTask([new() { id = 2 }, new() { id = 1, battingOrder = 1 }], 5).Available);
        // Story 6 has no order yet, so even an empty list is a change.
        Assert.True(new SuccessOrderSaveTask([], 6).Available);
        // Orders are already in Player, so neither the general request nor the one for story 5 is
        // needed; story 6 still has to be asked for.
        Assert.False(new SuccessOrderTask().Available);
        Assert.False(new SuccessOrderTask(5).Available);
        Assert.True(new SuccessOrderTask(6).Available);
    }
}
