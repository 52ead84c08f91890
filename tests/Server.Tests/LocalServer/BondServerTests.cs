/*
 * Checks over HTTP the rules of bonds: what a level costs, who may be lent to whom, which skills
 * pass over, and what photos, resting and selling do to them. The constructor prepares one school
 * for all tests. A test first ties a bond with Tie, or gets one at place 0 with Attach, and only
 * then can Bind lend a girl to it. Results are read back from the server each time, so that
 * changes to other bonds show up too.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// The bonds of a girl with the highest rarity, and the girls who lend her something.
public sealed class BondServerTests : SchoolFixture
{
    // Mahiro is the ace of the team; the others aren't in it. Akari suits her first bond, Hana her second, Mio her third.
    const ulong Ace = 1, Akari = 20, Hana = 21, Mio = 22, Ritsu = 23, Koharu = 24;
    /// <summary>
    /// The number of a bond is that of its girl's character with the place behind it: 1010024 and 1
    /// give 10100241. The first three are thus Mahiro's, the last is Ritsu's.
    /// </summary>
    const int Ability = 10100241, Skill = 10100242, Position = 10100243, OfRitsu = 10300241;

    /// <summary>
    /// Photo 5 shows Akari and photo 6 shows Mio, whose profiles are 22 and 2. There are 40 of each
    /// of the items 3 to 6, which the sums below start from.
    /// </summary>
    public BondServerTests() => Change(
        (Card(Ace), new { characterId = 1010024, level = 80 }), Girl(Akari, 1220023), Girl(Hana, 1580023, (10011, false), (13021, true)), Girl(Mio, 1020023),
        Girl(Ritsu, 1030024), Girl(Koharu, 1260023),
        ("profiles",
            """{"characterProfiles":[{"characterProfileId":58,"trustRank":2,"trustLevel":1},{"characterProfileId":2,"trustRank":2,"trustLevel":5}]}"""),
        ("items", new { items = Enumerable.Range(3, 4).Select(id => new { itemType = "TrainingMaterial", itemId = id, amount = 40 }) }),
        ("user", new { clubBudget = 1_000_000, warehouseCapacity = 9 }),
        ("photos", """{"memorialPhotos":[{"id":5,"characterProfileId":22,"skillId":81013,"canMixer":true,"amount":1},{"id":6,"characterProfileId":2,"skillId":81022,"canMixer":true,"amount":2}]}"""));

    static string Card(ulong id) => $"card/{id:D10}";

    /// <summary>
    /// The flag says that a skill rests, so it is turned round for the server: (13021, true) is
    /// learned but not active.
    /// </summary>
    static (string, object) Girl(ulong id, int characterId, params (int Skill, bool Rests)[] learned) =>
        (Card(id), new { id, characterId, level = 60, skills = learned.Select(skill => new { skillId = skill.Skill, active = !skill.Rests }) });

    /// <summary>
    /// The first call opens the bond at level 1, and each further one raises it by a level.
    /// </summary>
    Visitor.Answer Tie(int place, ulong girl = Ace) => player.Send("PUT", $"/memorial_links/{girl}/{place}/release_or_levelup");

    /// <summary>
    /// The request needs the id of the bond itself, not its place, so the bond has to exist
    /// already. Null as the girl frees whoever is lent. Only bonds of Mahiro are reached this way.
    /// </summary>
    Reason Bind(int place, ulong? girl, int skill = 0, int second = 0) =>
        player.Send("PUT", $"/memorial_links/{Bond(place)!["id"]}/update_link_character",
            new { linkUserCharacterId = girl, value1 = skill, value2 = second }).Code;

    Visitor.Answer Attach(ulong photo, ulong girl = Ace) =>
        player.Send("PUT", $"/memorial_links/{girl}/attach_memorial_photo", new { userMemorialPhotoId = photo });

    JsonArray All => player.Send("GET", "/memorial_links").Body["memorialLinks"]!.AsArray();

    /// <summary>
    /// Place 0 is the bond made by a photo. Null means that she has no bond there, and two at the
    /// same place would throw.
    /// </summary>
    JsonNode? Bond(int place, ulong girl = Ace) =>
        All.SingleOrDefault(bond => (ulong)bond!["userCharacterId"]! == girl && (int)bond["characterMemorialLinkId"]! == place);

    /// <summary>
    /// An item that the server doesn't list counts as 0.
    /// </summary>
    int Thread(int id) => (int?)player.Send("GET", "/items").Body["items"]!.AsArray().SingleOrDefault(item => (int)item!["itemId"]! == id)?["amount"] ?? 0;

    int Budget => (int)player.Send("GET", "/user").Body["user"]!["clubBudget"]!;

    [Fact]
    public void A_bond_costs_thread_up_to_its_last_level_and_untied_all_comes_back()
    {
        for (int level = 1; level <= 5; level++) Assert.Equal(level, (int)Tie(Ability).Body["memorialLink"]!["level"]!);
        Assert.NotEqual(Reason.None, Tie(Ability).Code);
        // Five levels have cost 9, 12 and 5 of the items 4 to 6, and 165,000 of the budget.
        Assert.Equal((31, 28, 35, 835_000), (Thread(4), Thread(5), Thread(6), Budget));
        Assert.Equal(Reason.None, Bind(Ability, Akari));
        Attach(6);

        var answer = player.Send("PUT", $"/memorial_links/{Ace}/reset").Body;
        Assert.Equal([0], answer["memorialLinks"]!.AsArray().Select(bond => (int)bond!["characterMemorialLinkId"]!));      // the photo is kept
        // Items 4 to 6 are back at 40, but one of item 3 stays gone. The refused second reset
        // takes no more of it.
        Assert.Equal([(3, 39), (4, 40), (5, 40), (6, 40)], answer["updatedItems"]!.AsArray()
            .Select(item => ((int)item!["itemId"]!, (int)item["amount"]!)).Order());
        Assert.Equal(1_000_000, Budget);
        Assert.NotEqual(Reason.None, player.Send("PUT", $"/memorial_links/{Ace}/reset").Code);
        Assert.Equal(39, Thread(3));
        // Akari was lent to the bond that is untied now. That she may go to the warehouse shows
        // that she is free again.
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { Akari } }).Code);
        Assert.Equal(1, (int)Tie(Ability).Body["memorialLink"]!["level"]!);
    }

    [Fact]
    public void Only_who_fits_is_lent_and_only_once()
    {
        Assert.NotEqual(Reason.None, Tie(Position).Code);         // Mio's trust is too low.
        Assert.NotEqual(Reason.None, Tie(OfRitsu).Code);          // it belongs to another girl
        Tie(Ability);
        Tie(OfRitsu, Ritsu);
        // Hana doesn't suit this bond, Mahiro can't be lent to herself, and 99 is nobody's number.
        foreach (ulong wrong in new[] { Hana, Ace, 99u }) Assert.NotEqual(Reason.None, Bind(Ability, wrong));
        Assert.Equal(Reason.None, Bind(Ability, Akari));
        Assert.Equal(Akari, (ulong)Bond(Ability)!["linkUserCharacterId"]!);

        // A photo of hers also works with her.
        Assert.Equal(Reason.None, Attach(5, Ritsu).Code);
        // Akari suits both bonds, but is still lent to Mahiro. Once freed she can go to Ritsu, and
        // then Mahiro can't have her back.
        Assert.NotEqual(Reason.None, BindToRitsu(Akari));
        Assert.Equal(Reason.None, Bind(Ability, null));
        Assert.Equal(Reason.None, BindToRitsu(Akari));
        Assert.NotEqual(Reason.None, Bind(Ability, Akari));

        Reason BindToRitsu(ulong girl) =>
            player.Send("PUT", $"/memorial_links/{Bond(0, Ritsu)!["id"]}/update_link_character", new { linkUserCharacterId = girl }).Code;
    }

    [Fact]
    public void Who_is_lent_stays_and_can_t_play_beside_the_other_one()
    {
        Tie(Ability);
        Bind(Ability, Akari);
        Assert.NotEqual(Reason.None, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { Akari } }).Code);
        Assert.NotEqual(Reason.None, player.Send("PUT", "/characters/sell", new { stuffs = new[] { Akari }, materials = Array.Empty<int>() }).Code);
        // Akari is refused while she is lent to Mahiro, who plays. Koharu takes the same place
        // without trouble, so the place isn't the reason.
        Assert.NotEqual(Reason.None, Place(Akari));
        Assert.Equal(Reason.None, Place(Koharu));
        Assert.Equal(Reason.None, Bind(Ability, null));
        Assert.Equal(Reason.None, Place(Akari));
        Assert.NotEqual(Reason.None, Bind(Ability, Akari));       // both are already playing

        // Puts a girl on the bench.
        Reason Place(ulong girl)
        {
            // The whole order is fetched, changed in one place and sent back. The one with the
            // highest batting number makes room, which means that a second call replaces the girl
            // put there by the first.
            var team = player.Send("GET", "/order").Body["order"]!;
            var last = team["characters"]!.AsArray().MaxBy(place => (int)place!["battingOrder"]!)!;
            (last["id"], last["pitcherTurn"]) = (girl, 0);
            return player.Send("PATCH", "/order", new { order = team }).Code;
        }
    }

    [Fact]
    public void A_bond_passes_on_skills_that_its_level_allows_as_long_as_she_has_them()
    {
        Tie(Skill);
        Assert.Equal(Reason.None, Bind(Skill, Hana));
        Assert.NotEqual(Reason.None, Bind(Skill, Hana, 13021));       // it is inactive
        Assert.NotEqual(Reason.None, Bind(Skill, Hana, 0, 10011));    // this level only allows one skill
        Assert.Equal(Reason.None, Bind(Skill, Hana, 10011));
        Assert.Equal(10011, (int)Bond(Skill)!["value1"]!);
        // Hana now has 10012 instead of 10011, and the bond follows without being asked.
        Change(Girl(Hana, 1580023, (10012, false)));
        Assert.Equal(10012, (int)Bond(Skill)!["value1"]!);
        // With neither of the two left, the skill falls to 0, but Hana herself stays lent.
        Change(Girl(Hana, 1580023, (13021, false)));
        Assert.Equal((Hana, 0), ((ulong)Bond(Skill)!["linkUserCharacterId"]!, (int)Bond(Skill)!["value1"]!));
    }

    [Fact]
    public void A_photo_is_kept_by_one_girl_and_a_new_one_frees_whom_the_old_one_showed()
    {
        var bond = Attach(6).Body["memorialLink"]!;
        Assert.Equal((1, 1, 81022), ((int)bond["level"]!, (int)bond["levelAffectedLinkCharaExcessCount"]!, (int)bond["value2"]!));
        // Photo 6 is there twice, and still a second girl can't have it while Mahiro keeps it.
        Assert.Equal(Reason.PhotoNotKeptHere, Attach(6, Ritsu).Code);
        Assert.Equal(Reason.PhotoNotKeptHere, Attach(5, Akari).Code);        // she doesn't have the highest rarity
        Assert.Equal(Reason.PhotoNotKeptHere, Attach(7).Code);
        // Mio can be lent here because the photo shows her. The 10011 sent along is ignored: the
        // second value remains the skill of the photo.
        Assert.Equal(Reason.None, Bind(0, Mio, 0, 10011));
        Assert.Equal((Mio, 81022), ((ulong)Bond(0)!["linkUserCharacterId"]!, (int)Bond(0)!["value2"]!));

        var other = Attach(5).Body["memorialLink"]!;
        // The bond keeps its id when the photo changes, but Mio is freed, as photo 5 shows someone
        // else, and the skill becomes that of the new photo.
        Assert.Equal(((int)bond["id"]!, 0UL, 81013), ((int)other["id"]!, (ulong)other["linkUserCharacterId"]!, (int)other["value2"]!));
        Assert.Equal(Reason.None, player.Send("DELETE", $"/memorial_links/{Ace}/detach_memorial_photo").Code);
        Assert.Equal(Reason.None, Attach(5, Ritsu).Code);
    }

    [Fact]
    public void Who_rests_frees_the_others_and_keeps_her_levels()
    {
        Tie(OfRitsu, Ritsu);
        Tie(OfRitsu, Ritsu);
        player.Send("PUT", $"/memorial_links/{Bond(OfRitsu, Ritsu)!["id"]}/update_link_character", new { linkUserCharacterId = Koharu });
        Attach(6, Ritsu);
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/warehouses/put_in", new { character_ids = new[] { Ritsu } }).Code);
        // The bond of the photo is gone and Koharu is free, while the two levels tied above
        // remain.
        Assert.Equal([(OfRitsu, 2, 0UL)],
            All.Select(bond => ((int)bond!["characterMemorialLinkId"]!, (int)bond["level"]!, (ulong)bond["linkUserCharacterId"]!)));
        // Koharu could not be sold if she were still lent. Selling Ritsu takes her remaining bond
        // away.
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/sell", new { stuffs = new[] { Koharu, Ritsu }, materials = Array.Empty<int>() }).Code);
        Assert.Empty(All);
    }

    [Fact]
    public void Each_scene_opens_with_its_level_and_pays_once()
    {
        const int First = 10111, Second = 10113;
        Assert.NotEqual(Reason.None, Read(First).Code);
        Tie(Ability);
        Assert.Equal(15, (int)Read(First).Body["reward"]!["quantity"]!);
        Assert.NotEqual(Reason.None, Read(Second).Code);
        // Untying must not let the reward be earned again: the scene has paid its 15 once.
        player.Send("PUT", $"/memorial_links/{Ace}/reset");
        Assert.Null(Read(First).Body["reward"]);

        Visitor.Answer Read(int scene) => player.Send("PATCH", $"/character_stories/stories/{scene}");
    }
}
