/*
 * Checks the account, mission and quest requests, one table row per case, and the registration of
 * a new account. A row names the expected method and path and how to build the task, then
 * optionally the payload to be sent and the server's answer. Its given step prepares the shared
 * Player state and its then step inspects that state, or the task, after the answer has been
 * handled. Menu, MenuText, Step, Aim and Roam supply data that several rows share. Registration is
 * a separate test because it needs two requests in order, with the login depending on what the
 * first one stored.
 */
using System.Text;
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// Builds a new collection on each access, so a row can't alter another row's copy. gridIndex
    /// is left unset and therefore appears as 0 in MenuText.
    /// </summary>
    static GlobalMenuCustomSettingCollection Menu => new() { globalMenuCustomSettings = [new() { gridName = "a", gridState = true }] };
    /// <summary>
    /// The same menu as the server stores it: UTF-8 JSON in Base64. The PUT row expects exactly
    /// this text, so field names, their order and the default gridIndex of 0 must match how Menu is
    /// serialised; change both together. One GET row feeds the text back and expects the same
    /// entry, while another sends text that is not Base64 and expects the default menu.
    /// </summary>
    static string MenuText => Convert.ToBase64String("""{"globalMenuCustomSettings":[{"gridIndex":0,"gridName":"a","gridState":true}]}"""u8);

    /// <summary>
    /// Taken from the master data instead of a fixed id, so the quest row derives its quest, its
    /// cost and whether the step finishes from the same entry. First throws if no step has
    /// StartStep. The row's payload reads Step.id while AccountRows is being built, so the master
    /// data must be loaded before the table is read.
    /// </summary>
    static Model.Master.QuestStep Step => Master.QuestStep.ObjectList.First(step => step.StartStep);

    /// <summary>
    /// Sheet 6 (category 1) is the bystander and sheet 7 (category 5) the target. Fetching category
    /// 5 must replace 7 with the answered sheet 8, or drop it when the answer is empty, and leave 6
    /// alone both times. Mission 70 has challengeStartAt 3 because the reward answer omits that
    /// field: the row expects 3 to survive, so the answer has to be merged into the mission and not
    /// put in its place. Sheet 7 must stay second, since that row reads index 1.
    /// </summary>
    static void Aim() =>
        Player.Mission.Set(
            new() { missionSheets = [new() { id = 6, category = 1 }, new() { id = 7, category = 5, missions = [new() { id = 70, challengeStartAt = 3 }] }] });

    /// <summary>
    /// Prepares one quest and one flag for the two rows that change quest progress. It reads the
    /// state numbers from SharedConstants.I, which must be filled beforehand.
    /// </summary>
    static void Roam(bool start)
    {
        var states = SharedConstants.I.quest.state;
        // With start true, the quest of Step waits in its start state, and doing the step must
        // leave it in progress unless that step also finishes it. With start false, quest 12 is
        // already in progress, so the reset row can see InProgressQuest become null.
        Player.Quest.Set(new() { quests = [new() { QuestId = start ? Step.questId : 12, State = start ? states.start : states.inProgress }] });
        // Gives the reset something to clear: that row expects the flag count to go from 1 to 0.
        Player.QuestFlag.Set(new() { flags = [new() { flagType = "Custom" }] });
    }

    /// <summary>
    /// Several rows pin down how input is normalised. Gift ids [5, 5, 7] are sent as [5,7]. A
    /// profile update given -1 and 99 for suffix and area sends 3 and 9, the values of the user
    /// passed in. Clearing the trusted character sends null, yet 0 is what remains in
    /// Player.Mypage. Login turns expiresIn 60 into client time plus 60. The act left after a quest
    /// step is 60 minus the step's cost, so these rows rely on a user who starts with 60.
    /// </summary>
    static Row[] AccountRows =>
    [
        Wish("POST /auth/login", () => new LoginTask(), answer: """{"accessToken":"t","secret":"s","expiresIn":60}""",
            then: _ => OAuth2MacToken.Instance is { AccessToken: "t", TokenSecret: "s" } token
                && token.ExpireAt == TimeManager.ClientTimeStamp + 60),
        Wish("GET /constants", () => new ConstantsTask(), answer: """{"schoolSuffixes":["高"]}""", then: _ => SharedConstants.I.schoolSuffixes.Count == 1),
        Wish("GET /title", () => new TitleTask(), answer: """{"titleBanners":[{"imagePath":"a","link":"announcement/1"}]}""",
            then: _ => Player.TitleBanner.IsValid()),
        Wish("GET /tutorial", () => new GetTutorialProgressTask(), answer: """{"tutorial":{"progress":999,"finished":true}}""",
            then: _ => Scene.TutorialData.GetTutorialFinishedInLocal() && Scene.TutorialData.GetUserName() == "",
            given: () => Scene.TutorialData.SetUserInformationInput("a", "b", 1, 0)),
        Wish("PATCH /tutorial", () => new UpdateTutorialTask(new(120, false, 7)), """{"progress":120,"character_id":7}""", """{"tutorial":{"progress":50}}""",
            then: _ => Player.TutorialProgress.GetTutorialProgress() == 120),
        Wish("PATCH /tutorial/reset", () => new TutorialResetTask(), answer: """{"tutorial":{"progress":0}}""",
            then: _ => !Scene.TutorialData.GetAgreeTerms(), given: Scene.TutorialData.SetAgreeTerms),
        Wish("GET /data_hidings", () => new DataHidingTask(), answer: """{"dataHidings":[]}"""),

        Wish("GET /user", () => new UserTask(), answer: """{"user":{"id":12}}""", then: _ => You.id == 12 && AuthUtil.GetUserId() == "12"),
        Wish("PATCH /user", () => new UserUpdateTask(new(5)), """{"user":{"epithetId":5}}""", """{"user":{"epithetId":5}}""", then: _ => You.epithetId == 5),
        Wish("PATCH /user", () => new UserUpdateTask(new("Aoi", "North", 1, 0)),
            """{"user":{"userName":"Aoi","schoolName":"North","schoolSuffix":1,"localId":1}}"""),
        Wish("PATCH /user", () => new UserUpdateTask(new(new() { schoolSuffix = 3, localId = 9 }, "Aoi", "North", -1, 99, false, 0, 2)),
            """{"user":{"userName":"Aoi","schoolName":"North","schoolSuffix":3,"localId":9,"exhibitionAllow":false,"usherPolicy":2}}"""),
        Wish("PUT /user/recover_act", () => new UserRecoveryActTask(UserRecoveryActTask.ResourceType.Star), """{"resource_type":"Star"}""",
            """{"user":{"act":50}}""", then: _ => You.act == 50),
        Wish("PUT /user/recover_act", () => new UserRecoveryActTask(UserRecoveryActTask.ResourceType.RecoverItem, 901),
            """{"resource_type":"RecoverItem","resource_id":901}""",
            """{"item":{"itemType":"RecoverItem","itemId":901,"amount":1}}""",
            then: _ => Player.Item.Data!.items.Single(item => item.ItemId == 901).Amount == 1),
        Wish("PUT /user/character_capacity", () => new UserCharacterCapacityTask(), answer: """{"user":{"characterCapacity":155}}""",
            then: _ => You.characterCapacity == 155),
        Wish("PUT /user/warehouse_capacity", () => new UserWarehouseCapacityTask(), answer: """{"user":{"warehouseCapacity":105}}""",
            then: _ => You.warehouseCapacity == 105),
        Wish("PUT /user/recover_chapter_play_count", () => new UserRecoverChapterPlayCountTask(2000001), """{"chapterId":2000001}""",
            """{"user":{"freeStar":1},"recoverCountLimits":{}}""",
            then: task => You.freeStar == 1 && task.RecoverChapterPlayCount != null),
        Wish("GET /users/search", () => new UserSearchTask(6), """{"userId":6}""", """{"id":6}""", then: task => task.Result!.id == 6),

        Wish("PUT /user/star_piece", () => new StarPiecesConvertTask(), answer: """{"user":{"freeStar":2}}""", then: _ => You.freeStar == 2),
        Wish("PATCH /login_bonuses", () => new LoginBonusTask(), answer: """{"normalLoginBonus":{"loginBonusSheetId":21},"isLongTimeNoSee":true}""",
            then: task => task.IsReceived && Scene.AtFirstAfterLoggedInVoice.GetCharacterVoiceLongAbsence()),

        Wish("GET /mypage", () => new MypageTask(), answer: """{"mypage":{"playerHomeCharacterId":4}}""",
            then: _ => Player.Mypage.Data!.mypage!.playerHomeCharacterId == 4),
        Wish("PUT /mypage", () => new MypageUpdateTask(null, 3), """{"mypage":{"playerTrustedCharacterId":null,"playerTrustedCharacterProfileId":3}}""",
            given: () => Player.Mypage.Set(new() { mypage = new() { playerTrustedCharacterId = 9 } }),
            then: _ => Player.Mypage.Data!.mypage is { playerTrustedCharacterId: 0, playerTrustedCharacterProfileId: 3 }),
        Wish("GET /items/obtaining_routes", () => new ItemObtainingRouteTask(),
            answer: """{"items":[{"giftableType":"Item::Medal","giftableId":1}],"cacheExpireAt":2000000000}""",
            then: _ => Player.ItemObtainingRoute.MappingByGiftableTypeAndId("Item::Medal", 1) is { rankingRoute: null }),
        Wish("GET /items", () => new ItemsTask(), answer: """{"items":[{"itemType":"Medal","itemId":1,"amount":2}]}""",
            then: _ => Player.Item.Data!.items.Count == 1),
        Wish("GET /announcements/5", () => new AnnouncementTask(5), answer: "{}", then: task => task.Announcement != null),
        Wish("GET /announcements_with_auth/5", () => new AnnouncementWithAuthTask(5), answer: "{}", then: task => task.Announcement != null),
        Wish("GET /events/announcements/5", () => new EventMatchDescriptionTask(5), answer: """{"title":"A"}""",
            then: task => task.EventMatchDescription!.title == "A"),
        Wish("GET /announcements", () => new AnnouncementsTask(), answer: """{"announcements":[{}]}""",
            then: task => task.Announcements!.announcements.Count == 1),
        Wish("GET /announcements_with_auth", () => new AnnouncementsWithAuthTask(), answer: """{"announcements":[{}]}""",
            then: task => task.Announcements!.announcements.Count == 1),
        Wish("POST /apologies", () => new ApologiesTask(), answer: """{"apologies":[]}""",
            then: task => task is { IsReceived: false, UserDataModified: false }),
        Wish("GET /broadcasts", () => new BroadcastsTask(), answer: """{"broadcasts":[{}]}""", then: task => task.BroadcastsResponse!.broadcasts.Count == 1),
        Wish("GET /mypage_banners", () => new MypageBannerTask(), answer: """{"mypageBanners":[{}]}""",
            then: _ => Player.MypageBanner.Data!.mypageBanners.Count == 1),
        Wish("GET /user/client_preferences", () => new GlobalMenuCustomGetTask(), """{"preferenceType":"GlobalMenu"}""", """{"preference":"no base64"}""",
            then: _ => Player.GlobalMenuCustom.Data == Player.GlobalMenuCustom.DefaultSetting
                && Player.GlobalMenuCustom.Data.globalMenuCustomSettings.Count > 0),
        Wish("PUT /user/client_preferences", () => new GlobalMenuCustomPutTask(Menu), $$"""{"preferenceType":"GlobalMenu","preference":"{{MenuText}}"}"""),
        Wish("GET /user/client_preferences", () => new GlobalMenuCustomGetTask(), """{"preferenceType":"GlobalMenu"}""", $$"""{"preference":"{{MenuText}}"}""",
            then: _ => Player.GlobalMenuCustom.Data!.globalMenuCustomSettings is [{ gridName: "a", gridState: true }]),
        Wish("GET /gifts", () => new GiftsTask(), answer: """{"gifts":[{"id":5}]}""",
            then: _ => Player.GiftUnReceived.Data!.gifts is [{ id: 5 }] && Player.GiftReceived.Data == null),
        Wish("GET /gifts?only=received", () => new GiftsReceivedTask(), answer: """{"gifts":[{"id":5}]}""",
            then: _ => Player.GiftReceived.Data!.gifts is [{ id: 5 }] && Player.GiftUnReceived.Data == null),
        Wish("PUT /gifts/receive", () => new GiftReceiveNotifyTask([5, 5, 7]), """{"gift_ids":[5,7]}""", """{"receivedGifts":[{"id":5}]}""",
            then: _ => Player.GiftReceiveNotifyResponse.Data!.receivedGifts!.Count == 1),

        Wish("GET /mission_sheets/?category=5", () => new MissionSheetTask(MissionSheet.Category.Growth),
            answer: """{"missionSheets":[{"id":8,"category":5}]}""", given: Aim,
            then: _ => Player.Mission.MissionSheets is [{ id: 6, category: 1 }, { id: 8 }]),
        Wish("GET /mission_sheets/?category=5", () => new MissionSheetTask(MissionSheet.Category.Growth), answer: """{"missionSheets":[]}""", given: Aim,
            then: _ => Player.Mission.MissionSheets is [{ id: 6 }]),
        Wish("GET /mission_sheets/best_team_grade_score", () => new BestTeamGradeScoreTask(ApiTask.RequestMethod.Get), answer: """{"missionSheets":[]}""",
            given: Aim, then: _ => Player.Mission.MissionSheets.Count == 2),
        Wish("POST /mission_sheets/best_team_grade_score", () => new BestTeamGradeScoreTask(ApiTask.RequestMethod.Post, 800), """{"team_grade_score":800}"""),
        Wish("POST /missions/70/receive_reward", () => new ReceiveMissionRewardTask(70),
            answer: """{"user":{"freeStar":5},"missions":[{"id":70,"rewardReceived":true}]}""", given: Aim,
            then: _ => You.freeStar == 5 && Player.Mission.MissionSheets[1].missions is [{ rewardReceived: true, challengeStartAt: 3 }]),
        Wish("POST /mission_sheets/7/receive_reward", () => new ReceiveMissionSheetRewardTask(7),
            answer: """{"items":[{"itemType":"Medal","itemId":9,"amount":4}],"materials":[{"id":70,"amount":2}]}""",
            given: () => { Aim(); Player.MaterialCharacter.Set(new() { materials = [new() { id = 70, amount = 1 }] }); },
            then: _ => Player.Mission.GetMissionSheetById(7)!.rewardReceived && Held(ItemType.Medal, 9) == 4
                && Player.MaterialCharacter.Materials is [{ amount: 2 }]),
        Wish("POST /missions/receive_list", () => new ReceiveAllMissionRewardsTask([]), """{"missionIds":[]}""",
            """{"receivedGifts":[{"giftableType":"TrustPoint","giftableId":11,"quantity":3}]}""",
            then: _ => Player.CharacterProfiles.Profiles.Sum(profile => profile.trustPoint) == 3 * Master.TrustPoint.Get(11)!.point),

        Wish("GET /quests", () => new QuestTask(), answer: """{"quests":[{"questId":12}]}""", then: _ => Player.Quest.GetById(12) != null),
        Wish("GET /quests/flag", () => new QuestFlagTask(), answer: """{"flags":[{"flagType":"Custom"}]}""",
            then: _ => Player.QuestFlag.Data!.flags.Count == 1),
        Wish("POST /quests/step", () => new QuestDoStepTask(Step), $$"""{"stepId":{{Step.id}}}""", given: () => Roam(start: true),
            then: _ => Player.Quest.GetById(Step.questId)!.InProgress == !Step.FinishStep && You.act == 60 - Step.requireAct),
        Wish("PUT /quests/12/reset", () => new QuestResetTask(12), """{"questId":12}""", """{"quest":{"questId":12,"state":0}}""",
            given: () => Roam(start: false),
            then: _ => Player.Quest.InProgressQuest == null && Player.QuestFlag.Data!.flags.Count == 0),
    ];

    /// <summary>
    /// Registers and then logs in without handing anything from one task to the other. The login
    /// can only present the right credentials if handling the registration answer has stored them.
    /// </summary>
    [Fact]
    public void A_new_account_is_kept_on_this_machine()
    {
        Open();
        // The answer carries the secret first and the user id second, joined by a colon and
        // encoded in Base64.
        string identifier = Convert.ToBase64String(Encoding.UTF8.GetBytes("secret:7"));
        // Both requests get this same answer. It holds no access token, which doesn't matter here
        // because the login is judged by its request header alone.
        var server = new FakeServer(_ => FakeServer.Json($$"""{"identifier":"{{identifier}}"}"""));
        // Has to be set before the task is sent, as it comes back as old_user_id in the body.
        AuthUtil.TempOldUserId = 5;
        Send(new RegisterTask());
        var sent = server.Requests[0];
        Assert.Equal("POST /auth/registers", $"{sent.Method} {sent.Path}");
        // The id and the device values differ between machines, so the pattern only asks that they
        // are not empty, and device_model may even be that. Platform and old user id are fixed.
        // The anchors at both ends make an added, missing or reordered field fail.
        Assert.Matches("""^{"unique_id":"[^"]+","platform":"android","device":"[^"]+","device_model":"[^"]*","os_version":"[^"]+","old_user_id":5}$""",
            sent.Body);

        Send(new LoginTask());
        // Basic authentication wants the user name first, so the two halves of the identifier must
        // be swapped: "secret:7" is sent as "7:secret". Index 1 is the login, since the
        // registration took index 0.
        Assert.Equal($"Basic {Convert.ToBase64String("7:secret"u8)}", server.Requests[1].Headers["Authorization"]);
    }
}
