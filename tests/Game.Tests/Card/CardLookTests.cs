/*
 * Checks how CardLook turns a card of the master data into a scene, an hour, a girl and a crop,
 * and that cards, posters and rare moments don't repeat each other. Several tests go through the
 * whole master list, so a new row of data can break them without any change of code. Others build
 * a card by hand to reach cases such as a card without a scene. The last ones prepare real
 * pictures and look at single pixels.
 */
using Quorvin.Model;

namespace Quorvin.Card;

public class CardLookTests
{
    /// <summary>
    /// Left out of both checks for repeated looks, so this card may resemble another one.
    /// </summary>
    const int NotToOwn = 1;

    /// <summary>
    /// xUnit makes a new instance for each test case, so School is opened before every one of them.
    /// </summary>
    public CardLookTests() => School.Open();

    [Theory]
    [InlineData(1010020, "stadium", "", "glove-high", "practice", "card")]
    [InlineData(1010021, "stadium", "evening", "glove-high", "match", "card-r")]    // her own pose
    [InlineData(1020011, "school-ground", "evening", "hurrah", "match", "card-r")]
    [InlineData(1010022, "stadium", "night", "cheer-high", "match", "card-sr")]    // she has rarer cards
    [InlineData(1010024, "sky", "", "pitch-follow", "match", "card")]               // a scene of her own
    [InlineData(1010012, "school-ground", "night", "petal", "school", "card")]      // her last scene begins in the evening
    [InlineData(1130022, "shopping-street", "evening", "wave-high", "festival", "card-sr")]
    public void The_rarer_a_card_the_more_happens_and_the_later_it_is(int id, string place, string hour, string pose, string outfit, string crop)
    {
        // An empty hour in the rows above is compared as an empty string; a look whose hour is
        // null would fail.
        var look = CardLook.Of(Master.Character.Get(id)!);
        Assert.Equal((place, hour, pose, outfit, crop), (look.Scene!.Place, look.Hour, look.Girl!.Pose, look.Girl.Outfit, look.Girl.Crop));
    }

    [Fact]
    public void No_two_cards_of_a_girl_look_alike()
    {
        // Two cards clash only if girl, scene, hour and rarity are all equal, so the same picture
        // at another rarity still counts as different.
        var looks = Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.id != NotToOwn).Select(card => CardLook.Of(card))
            .Select(look => (look.Girl, look.Scene, look.Hour, look.Rarity)).ToArray();
        Assert.Equal(looks.Length, looks.Distinct().Count());
    }

    [Fact]
    public void Girls_on_a_poster_stand_differently()
    {
        var plan = GameJson.Read<LocalServer.ScoutPlan>(System.Text.Encoding.UTF8.GetString(ContentFiles.Read("server/gachas.json")!))!;
        // A theme brings only the path of its poster; wrapped in a Gacha, it gives its girls in
        // the same way as the others.
        Assert.All([.. plan.gachas, .. plan.themes.Select(theme => new Gacha { backgroundImagePath = theme.Poster })], poster =>
        {
            string?[] poses = [.. poster.Girls.Select(girl => Match.Bearing.Greeting(new(""), girl).Pose)];
            // A list equals its distinct values only if nothing repeats. Null counts as a value,
            // so two girls without a pose on one poster fail as well. Different posters may share
            // a pose.
            Assert.Equal(poses, poses.Distinct());
        });
    }

    [Fact]
    public void No_rare_moment_is_seen_twice()
    {
        var moments = Master.Character.ObjectList.Where(card => !card.IsMaterial() && card.id != NotToOwn && card.Rarity >= RarityEnum.SSR)
            .Select(card => CardLook.Of(card).Moment).ToArray();
        // Must come first, because the next line reads the properties of each moment.
        Assert.All(moments, moment => Assert.NotNull(moment));
        // Mirrored belongs to the key, so the same pose at the same place and hour may appear once
        // in each direction.
        Assert.Equal(moments.Length, moments.Select(moment => (moment!.Pose, moment.Mirrored, moment.Place, moment.Hour)).Distinct().Count());
    }

    // Small cards have their marks around the edges.
    [Fact]
    public void Her_face_is_in_the_middle_of_a_rare_card()
    {
        // A card without a moment doesn't match the pattern and is skipped.
        foreach (var card in Master.Character.ObjectList)
            if (CardLook.Of(card).Moment is { Neck: var neck })
            {
                Assert.InRange(neck.X, 120, 310);
                // The point checked lies 78 above the neck at size 1, and further up the larger
                // she is. A neck at 280 with size 1 gives 202, which is within the range.
                Assert.InRange(neck.Y - 78 * neck.Size, 130, 260);
                Assert.InRange(neck.Size, 0.8f, 1.4f);
            }
    }

    [Fact]
    public void A_material_for_one_version_shows_her_behind_it()
    {
        var wish = new Model.Master.Character { id = 2990001, groupId = 10101, combineStuffCharacter = 4 };
        Assert.Equal(("c01", "cheer"), (CardLook.Of(wish).Girl?.Person, CardLook.Of(wish).Thing));
        // A group equal to the card's own id leads to no girl, so the person becomes null and the
        // thing changes from "cheer" to "wish".
        wish.groupId = wish.id;
        Assert.Equal((null, "wish"), (CardLook.Of(wish).Girl?.Person, CardLook.Of(wish).Thing));
    }

    /// <summary>
    /// Assert.Same wants the very same sprite object, so both ways of asking have to return a
    /// shared one.
    /// </summary>
    [Theory]
    [InlineData("thum_1010024_small", 1010024)]
    [InlineData("thum_1020013_small", 1020010)]      // there is no such card
    [InlineData("thum_1990013_small", null)]
    public void Records_call_the_pictures_of_cards_by_name(string name, int? card) =>
        Assert.Same(card is { } id ? Master.Character.Get(id)!.GetCharacterListSquareSprite() : null, IconAtlasManager.I.GetCardThumbnailSmall(name));

    [Fact]
    public async Task A_wide_picture_has_no_edge_where_the_card_would_end()
    {
        const int Edge = 127, Height = 260;
        var image = await CardPictures.Of(Master.Character.Get(1010024)!, CardPart.Place, CardView.Wide).Prepare(new(462, Height));
        using var pixels = image.PeekPixels();
        // Compares the blue three pixels left and right of the edge in every row. A few rows may
        // differ strongly, but a seam down the whole height would lift the average above 26.
        double change = Enumerable.Range(0, Height).Average(y => Math.Abs(pixels.GetPixelColor(Edge - 3, y).Blue - pixels.GetPixelColor(Edge + 3, y).Blue));
        Assert.InRange(change, 0, 26);
    }

    [Fact]
    public async Task A_card_without_a_scene_shows_her_at_a_plain_window()
    {
        var card = new Model.Master.Character { id = 1990993, groupId = 19909, characterProfileId = 5, rarity = 3 };
        var look = CardLook.Of(card);
        Assert.Equal((null, "c05", "rest"), (look.Scene, look.Girl!.Person, look.Girl.Pose));
        // An opaque pixel near the corner shows that something is drawn behind her although the
        // scene is null.
        Assert.Equal(255, (await CardPictures.Of(card).Prepare(new(40, 50))).PeekPixels().GetPixelColor(2, 2).Alpha);
    }
}
