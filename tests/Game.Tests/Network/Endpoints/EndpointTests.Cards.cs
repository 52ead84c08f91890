/*
 * Checks the requests that change cards and what hangs on them: skills, warehouse, memorial links
 * and photos, trust and materials. The rows matter mostly for their side effects, because using
 * up, selling or storing a card must also update the orders, links and home character that refer
 * to it. Small helpers write such references into the shared Player state before a request, and
 * others read the state back afterwards. Rows without a given step rely on cards, items and a user
 * that are already loaded, with cards 1, 2 and 3 among them.
 */
using Quorvin.Model;

namespace Quorvin.Endpoints;

public partial class EndpointTests
{
    /// <summary>
    /// The server's view of card 1 after it was improved, inserted into the answers of the level-up
    /// and skill rows. The id has to stay 1: the rows expect level 9 on the existing card, which in
    /// the skill row is still first in the list.
    /// </summary>
    const string Raised = """{"id":1,"characterId":1010021,"level":9}""";

    /// <summary>
    /// Looks the card up afresh on each call and gives null when it is gone. Rows use that null as
    /// proof that a card was sold, stored or used up.
    /// </summary>
    static Character? Card(ulong id) => Player.Character.GetCharacterById(id);
    /// <summary>
    /// Read anew each time, so a check sees the user as it is after the answer, even if the object
    /// was replaced. User data must be loaded, or the access throws.
    /// </summary>
    static User You => Player.User.Data!.user!;

    /// <summary>
    /// Link 7 belongs to card 2 and points to partner, where 0 means no partner. The starting
    /// values 10 and 20 show what an update touches: switching to card 3 with 0 and 12 leaves 0 and
    /// 12, while removing the partner clears value1 and keeps 20. Pass link 0 for a link with no
    /// characterMemorialLinkId; detaching the photo from such a link must remove it altogether.
    /// </summary>
    static void BindTo(ulong partner, int link = 1) =>
        Player.MemorialLink.Set(new() { memorialLinks =
            [new() { id = 7, userCharacterId = 2, characterMemorialLinkId = link, level = 1, value1 = 10, value2 = 20, LinkUserCharacterId = partner }] });

    /// <summary>
    /// Reads the stock after an answer or a local deduction. In the skill exchange the answer lists
    /// no items, so the amounts 3 and 0 expected there come from the task's own bookkeeping.
    /// </summary>
    static int Held(ItemType type, int id) => Player.Item.Data!.GetItemAmount(type, id);

    /// <summary>
    /// Fills the order of story 5 with the given cards, batting in the sequence they are passed and
    /// counted from 0: Train(1, 2) puts card 1 at 0 and card 2 at 1.
    /// </summary>
    static void Train(params ulong[] ids) =>
        Player.SuccessOrder.Set(
            new() { Orders = [new() { StoryId = 5, Characters = [.. ids.Select((id, i) => new TeamCharacter { id = id, battingOrder = i })] }] });

    /// <summary>
    /// Leaves a single card in the warehouse, so that taking it out must end with an empty list and
    /// a count of 0.
    /// </summary>
    static void Store(ulong id)
    {
        Player.Warehouses.Set(new() { characters = [new() { id = id, characterId = 1010021 }] });
        // The count is a value of its own, which one row fills with 12 from the server without any
        // list. It therefore has to be set to agree with the one card above.
        Player.Warehouses.Count = 1;
    }

    /// Puts card 1 in every place that can refer to a card.
    static void Spread()
    {
        // Card 2 stays in the order as a control. When card 1 leaves, its slot must remain with id
        // 0 and card 2 must keep its place.
        Train(1, 2);
        // Gives the sale a stored card to sell next to card 1, bringing the count to 0. When card
        // 1 is put in instead, it must be added after card 80 and the count must reach 2.
        Store(80);
        // Card 1 must already be loaded here. Storing it has to set the condition back to the
        // normal value from SharedConstants.
        Card(1)!.condition = 99;
        // What replaces the home character depends on the request: a sale takes 2 from the
        // server's answer, while storing the card falls back to the team captain.
        Player.Mypage.Set(new() { mypage = new() { playerHomeCharacterId = 1 } });
        // Storing the card must hand this role to the captain as well.
        You.supportCharacterId = 1;
        // Fewer than the 9 the sale row gives away, so the remainder must stop at 0 and not become
        // -6.
        Player.MaterialCharacter.Set(new() { materials = [new() { id = 70, amount = 3 }] });
    }

    /// <summary>
    /// Repeated ids are sent once: favourites [1, 1, 3] become [1,3], and storing [1, 1] raises the
    /// count by one. Excess values that were not given are sent as 0. Replacing skills leaves 30011
    /// and 5 active and switches 6 off. Awakening card 2 with card 1 removes both and appends the
    /// answered card 90, yet link 7 must survive, unlike in the level-up row, where card 2 is mere
    /// material. A story profile with id 999999 is absent from the result although the server lists
    /// it.
    /// </summary>
    static Row[] CardRows =>
    [
        Wish("GET /characters", () => new CharactersTask(), answer: """{"characters":[{"id":90,"characterId":1010021}]}""",
            then: _ => Player.Character.Characters.Count == 1 && Card(90) != null),
        Wish("GET /character_profiles", () => new CharacterProfilesTask(), answer: """{"characterProfiles":[{"characterProfileId":1,"trustLevel":4}]}""",
            then: _ => Player.CharacterProfiles.GetByProfileId(1)!.trustLevel == 4),
        Wish("PUT /characters/favorite", () => new CharactersFavoriteTask([1, 1, 3], [2], false), """{"favorites":[1,3],"unfavorites":[2]}""",
            given: () => Card(2)!.favorite = true, then: _ => Card(1)!.favorite && Card(3)!.favorite && !Card(2)!.favorite),
        Wish("PUT /characters/favorite", () => new CharactersFavoriteTask(42), """{"favorites":[42],"unfavorites":[]}""", answer: "{}",
            given: () => Card(2)!.id = 42, then: _ => !Card(42)!.favorite),
        Wish("PUT /characters/1/skins", () => new CharacterSkinTask(1, 1010012), """{"skinCharacterId":1010012}""",
            then: _ => Card(1)!.skinCharacterId == 1010012),
        Wish("PUT /user/home_character", () => new HomeCharacterTask(3), """{"playerHomeCharacterId":3}""", answer: "{}",
            given: () => Player.Mypage.Set(new() { mypage = new() }), then: _ => Player.Mypage.Data!.mypage!.playerHomeCharacterId == 3),
        Wish("GET /character_stories/profiles", () => new CharacterStoryProfilesTask(),
            answer: """{"profiles":[{"characterProfileId":1},{"characterProfileId":999999}]}""",
            then: task => task.GetResult() is [{ characterProfileId: 1 }]),
        Wish("GET /character_stories/profiles/1/characters", () => new CharacterStoryCharactersTask(1), answer: """{"characters":[{"characterId":5}]}""",
            then: _ => Player.CharacterStory.Data![1].characters[0].characterId == 5),
        Wish("PATCH /character_stories/stories/8", () => new CharacterStoryUpdateTask(8), answer: """{"user":{"id":1,"freeStar":77}}""",
            then: _ => You.freeStar == 77),
        Wish("GET /character_voices/profiles/1/extra_voices", () => new CharacterVoiceTask(1), answer: """{"extraVoices":[{}]}""",
            then: _ => Player.CharacterVoice.Data![1].extraVoices.Count == 1),

        Wish("PUT /characters/1/levelup", () => new CharactersLevelupTask(1, [2, 2, 3], [new() { materialId = 70, amount = 4 }], new() { ["meet"] = 2 }),
            """{"stuffs":[2,3],"materials":[{"materialId":70,"amount":4}],"excesses":{"meet":2}}""", $$"""{"character":{{Raised}},"levelupQuality":1}""",
            given: () =>
            {
                // Three in stock against the 4 the task uses, so the expected amount is 0 and not
                // -1.
                Player.MaterialCharacter.Set(new() { materials = [new() { id = 70, characterId = 2000011, amount = 3 }] }, true);
                // Card 2 owns this link and is consumed by the level-up, so link 7 has to
                // disappear with it.
                BindTo(0);
            },
            then: task => Card(1)!.level == 9 && Card(2) == null && Card(3) == null && Player.MaterialCharacter.Materials[0].amount == 0
                && Player.MemorialLink.GetById(7) == null && task.ResponseLevelupQuality == LevelupQuality.GreatSuccess),
        Wish("GET /character/levelup_campaigns", () => new CharactersLevelupCampaignTask(), answer: """{"levelupCampaign":{}}""",
            then: _ => Player.LevelupCampaign.Data!.levelupCampaign != null),
        Wish("PUT /characters/1/redoexcess", () => new CharactersRedoExcessTask(1, new() { meet = 3 }, 40000),
            """{"excesses":{"meet":3,"power":0,"agility":0,"defence":0,"ballSpeed":0,"accuracy":0,"stamina":0}}""",
            then: _ => Card(1)!.excesses!.meet == 3 && You.clubBudget == 0),
        Wish("PUT /characters/1/skills/30021", () => new CharactersSkillsTask(1, 30021, 3, true), """{"levelTo":3,"resource":1}""",
            $$"""{"user":{"freeStar":5},"character":{{Raised}}}""",
            then: _ => You.freeStar == 5 && Player.Character.Characters[0].level == 9),
        Wish("GET /skill_exchanges", () => new CharacterSkillAcquisitionListTask(), answer: """{"skillExchanges":[{}],"expireAt":5}""",
            given: () => Player.CharacterSkillAcquisitionList.Set(new() { expireAt = 1 }),
            then: _ => Player.CharacterSkillAcquisitionList.Data!.skillExchanges.Count == 1),
        Wish("POST /characters/1/replace_skills", () => new CharacterSkillReplaceTask(1, [5]), """{"replaceSkillIds":[5]}""",
            given: () => Card(1)!.skills!.AddRange([new() { skillId = 5 }, new() { skillId = 6, active = true }]),
            then: _ => Card(1)!.skills!.Where(skill => skill.active).Select(skill => skill.skillId).SequenceEqual([30011, 5])),

        Wish("GET /characters/warehouses", () => new WarehousesTask(), answer: """{"characters":[{"id":80}]}""",
            then: _ => Player.Warehouses.GetCharacterById(80) != null),
        Wish("GET /characters/warehouses/count", () => new WarehousesCountTask(), answer: """{"count":12}""", then: _ => Player.Warehouses.Count == 12),
        Wish("GET /characters/warehouses", () => new WarehousesSpecifyTask([80, 81]), """{"characterIds":[80,81]}""",
            """{"characters":[{"id":80},{"id":81}]}""",
            then: _ => Player.Warehouses.Characters.Count == 2),
        Wish("PUT /characters/warehouses/put_out", () => new WarehousesPutOutTask([80, 80]), """{"character_ids":[80]}""", given: () => Store(80),
            then: _ => Card(80) != null && Player.Warehouses is { Count: 0, Characters: [] }),

        Wish("POST /trust_nodes/4/attach", () => new TrustNodeAttachTask(4, 1), """{"userCharacterId":1}""", """{"characterProfileId":1,"trustPoint":6}""",
            then: _ => Player.CharacterProfiles.GetByProfileId(1)!.trustPoint == 6),
        Wish("POST /trust_nodes/4/attach", () => new TrustNodeAttachTask(4, null), """{"userCharacterId":null}"""),
        Wish("POST /trust_nodes/4/detach", () => new TrustNodeDetachTask(4, [8, 9], 2), """{"trustNodeSkillCategoryIds":[8,9],"categoryType":2}"""),
        Wish("POST /character_profiles/1/exchange", () => new TrustNodeExchangeTask(1, [8], Model.Master.SkillNodeType.CaptainSkill),
            """{"trustNodeSkillCategoryIds":[8],"categoryType":1}"""),

        Wish("GET /memorial_photos", () => new MemorialPhotosTask(), answer: """{"memorialPhotos":[{"id":3,"amount":1}]}""",
            then: _ => Player.MemorialPhoto.GetPhotoById(3) != null),
        Wish("POST /memorial_photos/mix", () => new MemorialPhotoMixTask([new() { userMemorialPhotoId = 3, amount = 2 }]),
            """{"memorialPhotos":[{"userMemorialPhotoId":3,"amount":2}]}""",
            """{"consumedMemorialPhotos":[{"id":3,"amount":0}],"memorialPhoto":{"id":4,"amount":1}}""",
            given: () => Player.MemorialPhoto.Set(new() { memorialPhotos = [new() { id = 3, amount = 2 }] }),
            then: task => Player.MemorialPhoto.GetPhotoById(3) == null && Player.MemorialPhoto.GetPhotoById(4)!.NewFlag && task.NewMemorialPhoto!.id == 4),
        Wish("GET /memorial_links", () => new MemorialLinkTask(), answer: """{"memorialLinks":[{"id":3}]}""",
            then: _ => Player.MemorialLink.GetById(3) != null),
        Wish("PUT /memorial_links/2/attach_memorial_photo", () => new MemorialLinkAttachMemorialPhotoTask(2, 3), """{"userMemorialPhotoId":3}""",
            """{"memorialLink":{"id":7,"userCharacterId":2,"userMemorialPhotoId":3}}""", given: () => BindTo(0),
            then: _ => Player.MemorialLink.GetById(7)!.userMemorialPhotoId == 3),
        Wish("DELETE /memorial_links/2/detach_memorial_photo", () => new MemorialLinkDetachMemorialPhotoTask(2), given: () => BindTo(0, link: 0),
            then: _ => Player.MemorialLink.GetById(7) == null),
        Wish("PUT /memorial_links/2/9/release_or_levelup", () => new MemorialLinkLevelUpTask(2, 9),
            answer: """{"memorialLink":{"id":7,"userCharacterId":2,"level":2}}""",
            given: () => BindTo(0), then: _ => Player.MemorialLink.GetById(7)!.level == 2),
        Wish("PUT /memorial_links/7/update_link_character", () => new MemorialLinkUpdateCharacterTask(7, 3, 0, 12), """{"linkUserCharacterId":3,"value2":12}""",
            given: () => BindTo(1), then: _ => Player.MemorialLink.GetById(7) is { LinkUserCharacterId: 3, value1: 0, value2: 12 }),
        Wish("PUT /memorial_links/7/update_link_character", () => new MemorialLinkUpdateCharacterTask(7, null), """{"linkUserCharacterId":null}""",
            given: () => BindTo(1, link: 0), then: _ => Player.MemorialLink.GetById(7) is { LinkUserCharacterId: 0, value1: 0, value2: 20 }),
        Wish("GET /character/materials", () => new CharacterMaterialsTask(), answer: """{"materials":[{"id":70,"amount":3}]}""",
            given: () => Player.MaterialCharacter.Set(new() { materials = [] }),
            then: _ => Player.MaterialCharacter.Materials is [{ amount: 3 }]),
        Wish("PUT /characters/sell", () => new CharactersSellTask([1, 1, 80], [new() { materialId = 70, amount = 9 }]),
            """{"stuffs":[1,80],"materials":[{"materialId":70,"amount":9}]}""",
            """{"playerHomeCharacterId":2}""", given: Spread,
            then: _ => Card(1) == null && Player.Warehouses.Count == 0 && Player.SuccessOrder.GetOrderByStoryId(5)!.Characters is [{ id: 0 }, { id: 2 }]
                && Player.MaterialCharacter.Materials[0].amount == 0 && Player.Mypage.Data!.mypage!.playerHomeCharacterId == 2),
        Wish("PUT /characters/warehouses/put_in", () => new WarehousesPutInTask([1, 1]), """{"character_ids":[1]}""", given: Spread,
            then: _ => Card(1) == null && Player.Warehouses is { Count: 2, Characters: [_, { id: 1 } stored] }
                && stored.condition == SharedConstants.I.condition.normal
                && Player.SuccessOrder.GetOrderByStoryId(5)!.Characters is [{ id: 0 }, { id: 2 }]
                && Player.Team.Data!.order!.CaptainId is var captain && Player.Mypage.Data!.mypage!.playerHomeCharacterId == captain
                && You.supportCharacterId == captain),
        Wish("GET /character_stories/profiles/profile_ids", () => new PortalProfilesTask(), answer: """{"profileIds":[{"id":3},{"id":7}]}""",
            then: task => task.PortalProfilesResponse!.Validate(7) && !task.PortalProfilesResponse.Validate(5)),
        Wish("PUT /characters/2/awakenings/8", () => new CharactersAwakeTask(2, 8, [1]), """{"character_stuffs":[1]}""",
            """{"character":{"id":90},"user":{"freeStar":5},"items":[{"itemType":"AwakeningMaterial","itemId":101,"amount":1}]}""",
            given: () => BindTo(0),
            then: _ => Card(1) == null && Card(2) == null && Player.Character.Characters[^1].id == 90 && You.freeStar == 5
                && Player.MemorialLink.GetById(7) != null && Held(ItemType.AwakeningMaterial, 101) == 1),
        Wish("PUT /characters/1/skills/30021/exchange", () => new CharacterSkillAcquisitionTask(1, 30021,
                [new("Item::SkipTicket", 1000, 2), new("Item::GachaTicket", 1, 99), new("PointResource::Star", 0, 1)]),
            answer: """{"user":{"freeStar":5},"character":{"id":1,"skills":[{"skillId":30021}]}}""",
            then: _ => You.freeStar == 5 && Card(1)!.skills is [{ skillId: 30021 }] && Held(ItemType.SkipTicket, 1000) == 3
                && Held(ItemType.GachaTicket, 1) == 0),
        Wish("POST /characters/1/hall_of_fames", () => new CharacterHallOfFameTask(1), answer: """{"character":{"id":1,"isHallOfFame":true}}""",
            then: _ => Card(1)!.isHallOfFame),
        Wish("POST /characters/1/hall_of_fames/learn_skill", () => new CharacterHallOfFameLearnSkillTask(1, 5), """{"skill_id":5}""",
            """{"item":{"itemType":"SkillBook","itemId":7,"amount":1}}""",
            then: _ => Held(ItemType.SkillBook, 7) == 1),
        Wish("POST /character_profiles/1/grow", () => new TrustGrowTask(1, 9, rankUp: false), """{"trust_growth_curve_id":9}""",
            """{"characterProfile":{"characterProfileId":1,"trustLevel":2},"buddyAchievements":[{"buddyAchievementId":4,"rank":2}],"items":[{"itemType":"TrustRankMaterial","itemId":1,"amount":4}]}""",
            given: () => Player.BuddyAchievement.Set(new()),
            then: _ => Player.CharacterProfiles.GetByProfileId(1)!.trustLevel == 2 && Player.BuddyAchievement.Data!.buddyAchievements is [{ rank: 2 }]
                && Held(ItemType.TrustRankMaterial, 1) == 4),
        Wish("PUT /memorial_photos/3/levelup", () => new MemorialPhotoLevelupTask(3),
            answer: """{"prevLevelMemorialPhoto":{"id":3,"amount":0},"memorialPhoto":{"id":4,"amount":1},"levelupItem":{"itemType":"TrainingMaterial","itemId":2,"amount":6}}""",
            given: () => Player.MemorialPhoto.Set(new() { memorialPhotos = [new() { id = 3, amount = 1 }] }),
            then: task => Player.MemorialPhoto.MemorialPhotos is [{ id: 4 }] && task.LevelupMemorialPhoto!.id == 4 && Held(ItemType.TrainingMaterial, 2) == 6),
        Wish("PUT /memorial_links/2/reset", () => new MemorialLinkResetTask(2),
            answer: """{"memorialLinks":[{"id":8,"userCharacterId":2}],"updatedItems":[],"user":{"skillPoints":{"small":9}}}""",
            given: () => BindTo(1), then: _ => Player.MemorialLink.GetById(7) == null && Player.MemorialLink.GetById(8) != null && You.skillPoints!.small == 9),
    ];
}
