/*
 * Checks on a test server how photos are mixed, upgraded, bought and sent as gifts. Own replaces
 * the player's photos and gives her two films, numbering the photos from 1 in the order given; Mix
 * and Raise then send the requests, and All and Gifts read back what the player has. A skill
 * number is the skill tree times ten plus the level, so 81014 is level 4 of tree 8101. Three
 * copies go into a mix and one new photo comes out.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

/// The results of mixing and upgrading photos.
public sealed class PhotoServerTests : SchoolFixture
{
    const int Film = 2, Pitcher = 8101, Catcher = 8102, First = 8103;
    const ulong Ace = 1;

    /// For each photo: girl, skill tree, level, copies. Their ids begin with 1.
    void Own(params (int Girl, int Tree, int Level, int Amount)[] photos) => Change(
        ("photos", new { memorialPhotos = photos.Select((photo, at) => new { id = at + 1, characterProfileId = photo.Girl,
            skillId = photo.Tree * 10 + photo.Level, canMixer = photo.Girl != 4, amount = photo.Amount }) }),
        ("items", new { items = new[] { new { itemType = "TrainingMaterial", itemId = Film, amount = 2 } } }));

    Visitor.Answer Mix(params (ulong Id, int Amount)[] copies) =>
        player.Send("POST", "/memorial_photos/mix",
            new { memorialPhotos = copies.Select(copy => new { userMemorialPhotoId = copy.Id, amount = copy.Amount }) });

    /// <summary>
    /// Takes the number of a photo the player has, not that of a girl or skill.
    /// </summary>
    Visitor.Answer Raise(ulong photo) => player.Send("PUT", $"/memorial_photos/{photo}/levelup");

    JsonArray All => player.Send("GET", "/memorial_photos").Body["memorialPhotos"]!.AsArray();

    JsonArray Gifts => player.Send("GET", "/gifts").Body["gifts"]!.AsArray();

    static (int Girl, int Skill, int Amount) Read(JsonNode? photo) => ((int)photo!["characterProfileId"]!, (int)photo["skillId"]!, (int)photo["amount"]!);

    /// <summary>
    /// In the first two mixes two photos share a girl and two share a tree, which decides both. In
    /// the third nothing is shared, so girl and tree may come from any of the three, but three
    /// photos of level 2 give level 2 again.
    /// </summary>
    [Fact]
    public void What_two_photos_share_stays_and_three_levels_make_a_better_one()
    {
        Own((1, Pitcher, 1, 1), (1, Catcher, 2, 1), (2, Pitcher, 3, 1));
        Assert.Equal((1, Pitcher * 10 + 4, 1), Read(Mix((1, 1), (2, 1), (3, 1)).Body["memorialPhoto"]));
        Own((1, Pitcher, 4, 1), (2, Pitcher, 5, 1), (2, Pitcher, 2, 1));
        Assert.Equal((2, Pitcher * 10 + 4, 1), Read(Mix((1, 1), (2, 1), (3, 1)).Body["memorialPhoto"]));
        Own((1, Pitcher, 2, 1), (2, Catcher, 2, 1), (3, First, 2, 1));
        var (girl, skill, _) = Read(Mix((1, 1), (2, 1), (3, 1)).Body["memorialPhoto"]);
        Assert.InRange(girl, 1, 3);
        Assert.True(skill is 81012 or 81022 or 81032);
    }

    /// <summary>
    /// Mixing the three copies of photo 1 uses it up, and the result gets number 3 although girl
    /// and skill are the same.
    /// </summary>
    [Fact]
    public void A_used_up_photo_never_comes_back_under_its_number()
    {
        Own((1, Pitcher, 2, 3), (2, Catcher, 1, 1));
        var answer = Mix((1, 3)).Body;
        Assert.Equal((1, Pitcher * 10 + 2, 0), Read(answer["consumedMemorialPhotos"]!.AsArray().Single()));
        Assert.Equal((1, Pitcher * 10 + 2, 1), Read(answer["memorialPhoto"]));
        Assert.Equal([2, 3], All.Select(photo => (int)photo!["id"]!));
        // Own puts a new photo under number 1, but the server goes on counting from 3, so the
        // upgraded photo becomes number 4.
        Own((1, Pitcher, 4, 1));
        Assert.Equal(4, (int)Raise(1).Body["memorialPhoto"]!["id"]!);
    }

    [Fact]
    public void Only_what_is_there_and_may_be_mixed_goes_in()
    {
        Own((1, Pitcher, 1, 2), (2, Pitcher, 1, 2), (4, Pitcher, 1, 3));
        string before = All.ToJsonString();
        // In order: nothing, too few, more than she has, four copies, a photo that can't be mixed,
        // an unknown one, and the same one listed twice. The last two have a negative amount
        // hidden in a sum of 3, and amounts whose sum overflows an int.
        foreach (var wrong in new (ulong, int)[][] { [], [(1, 2)], [(1, 3)], [(1, 2), (2, 2)], [(3, 3)], [(9, 3)], [(1, 1), (1, 1), (2, 1)], [(1, 4), (2, -1)],
            [(1, int.MaxValue), (2, int.MaxValue)] })
            Assert.NotEqual(Reason.None, Mix(wrong).Code);
        Assert.NotEqual(Reason.None, player.Send("POST", "/memorial_photos/mix", new { memorialPhotos = new object?[] { null } }).Code);
        // Refused requests must leave the photos as they were, not take some of them first.
        Assert.Equal(before, All.ToJsonString());
    }

    [Fact]
    public void Only_the_last_step_is_bought_and_a_bond_follows_its_photo()
    {
        Own((1, Pitcher, 4, 2), (2, Catcher, 3, 1));
        Change(($"card/{Ace:D10}", new { characterId = 1010024, level = 80 }));
        // From here on one of the two copies of photo 1 is bound to the ace.
        player.Send("PUT", $"/memorial_links/{Ace}/attach_memorial_photo", new { userMemorialPhotoId = 1 });
        // Photo 2 has level 3; just the step from 4 to 5 can be bought.
        Assert.NotEqual(Reason.None, Raise(2).Code);
        Assert.NotEqual(Reason.None, Mix((1, 2), (2, 1)).Code);       // the ace needs one of them

        // One copy and one film are used up, which leaves one of both. The bond moves to the new
        // photo and takes on its skill, 81015.
        var answer = Raise(1).Body;
        Assert.Equal((1, 1, 81015),
            ((int)answer["prevLevelMemorialPhoto"]!["amount"]!, (int)answer["levelupItem"]!["amount"]!, (int)answer["memorialLink"]!["value2"]!));
        Assert.Equal((ulong)answer["memorialPhoto"]!["id"]!, (ulong)answer["memorialLink"]!["userMemorialPhotoId"]!);
        // The second copy can still be raised with the last film, but no bond hangs on it any
        // more.
        Assert.Null(Raise(1).Body["memorialLink"]);
        Own((1, Pitcher, 4, 1));
        // Has to follow Own, which hands out two films each time.
        Change(("items", """{"items":[]}"""));
        Assert.NotEqual(Reason.None, Raise(1).Code);
    }

    [Fact]
    public void The_shop_has_three_boxes_a_week_and_each_has_its_turn()
    {
        Change(("user", new { pocketMoney = 1_000 }));
        var seen = new List<int>();
        for (int week = 0; week < 10; week++)
        {
            // The boxes are told from other products by their numbers, 811 to 899.
            int[] boxes = [.. player.Send("GET", "/shop/products").Body["shopCategoriesWithProducts"]!.AsArray()
                .SelectMany(shelf => shelf!["shopProducts"]!.AsArray()).Select(product => (int)product!["id"]!).Where(id => id is > 810 and < 900)];
            Assert.Equal(3, boxes.Length);
            seen.AddRange(boxes);
            Pass(days: 7);
            player.Login();
        }
        // Ten weeks with three boxes make 30 different ones, so none comes back before its turn.
        Assert.Equal(30, seen.Distinct().Count());
        // After the loop the eleventh week has begun and the turn starts over: seen[0] from the
        // first week is on sale again, while seen[3] from the second is not.
        Assert.NotEqual(Reason.None, player.Send("PUT", $"/shop/categories/8/products/{seen[3]}", new { amount = 1, price = 250 }).Code);
        Assert.Equal(Reason.None, player.Send("PUT", $"/shop/categories/8/products/{seen[0]}", new { amount = 2, price = 250 }).Code);
        // Adds up the amounts, since two equal photos may share one entry.
        Assert.Equal(2, All.Sum(photo => (int)photo!["amount"]!));
    }

    [Fact]
    public void After_the_sixth_chapter_the_partner_sends_one_a_week_and_each_girl_on_her_birthday()
    {
        const int Mahiro = 1, HerBox = 1, BiggerGift = 12;
        Change("mypage", new { playerTrustedCharacterProfileId = Mahiro });
        Change("profiles", new { characterProfiles = new[] { new { characterProfileId = Mahiro, trustRank = 3, trustLevel = 1 } } });
        // The chapter isn't finished yet, so visiting her page brings no box.
        Assert.Equal(0, Sent());
        Change(("stair",
            new { stages = Enumerable.Range(1, 10).ToDictionary(number => $"10013021{number:D2}", _ => new { cleared = true, wins = 1, starts = 1 }) }),
            ($"card/{Ace:D10}", new { characterId = 1010024, level = 80 }));
        // The second visit in the same week adds nothing. The pairs of equal numbers here and
        // below check just that.
        Assert.Equal((1, 1), (Sent(), Sent()));
        Pass(days: 13);         // to a Sunday in April
        player.Login();
        Assert.Equal((3, 3), (Sent(), Sent()));
        Assert.Single(Gifts, gift => (string)gift!["giftableType"]! == "Item::TrainingMaterial");       // for her first bonds
        Assert.Single(Gifts, gift => (string)gift!["giftableType"]! == "TrustPoint" && (int)gift["giftableId"]! == BiggerGift);

        // Visits the page first, because the boxes are sent on that request, and then counts those
        // in the gifts, by quantity and not by letter.
        int Sent()
        {
            player.Send("GET", "/mypage");
            return Gifts.Where(gift => (string)gift!["giftableType"]! == "MemorialPhoto::LootBox" && (int)gift["giftableId"]! == HerBox)
                .Sum(gift => (int)gift!["quantity"]!);
        }
    }
}
