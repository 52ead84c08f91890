/*
 * Checks what a girl looks like when she stands in a scene: the prefab path for her clothes, the
 * outfit, gesture and gear that a story's body code leads to, and the change of faces. The first
 * two are plain lookups. The faces need a real object tree, so the constructor starts the
 * "Widgets" scene before each test.
 */
using static Quorvin.UniqueCharacter.UniqueCharacterDownloader;
using static Quorvin.UniqueCharacter.UniqueCharacterParts;

namespace Quorvin.UniqueCharacter;

public class StandingTests
{
    readonly TestHost host = new();

    public StandingTests() => host.World.Start("Widgets");

    /// <summary>
    /// The path ends in two digits for the clothes, 00 for Summer and 02 for Winter. Clothing 9
    /// gives an empty path and no exception.
    /// </summary>
    [Theory]
    [InlineData(5, Clothing.Summer, "Episode/CharaPrefab/chara10500")]
    [InlineData(123, Clothing.Winter, "Episode/CharaPrefab/chara12302")]
    [InlineData(5, (Clothing)9, "")]
    public void Her_clothes_are_the_last_digits(int profile, Clothing clothing, string path) => Assert.Equal(path, GetAssetPathByClothing(profile, clothing));

    [Theory]
    [InlineData(3, "14", "mask")]
    [InlineData(3, "16", null)]         // with folded arms
    [InlineData(3, "34", null)]         // in school
    [InlineData(1, "14", null)]         // a pitcher
    public void In_stories_a_catcher_with_her_glove_wears_her_gear(int girl, string body, string? gear) =>
        Assert.Equal(gear, Dirarorev.ScriptedShot.Of(girl, body, "01").Wear);

    /// <summary>
    /// 1031 and 1027 both begin with 10 but differ in outfit, so the leading digits alone don't
    /// decide it.
    /// </summary>
    [Theory]
    [InlineData("35", "school", "wave")]
    [InlineData("30", "school", "halves")]
    [InlineData("1031", "school", "wave-high")]
    [InlineData("1027", "practice", "chin")]
    public void A_body_in_a_story_is_an_outfit_and_a_gesture(string body, string outfit, string gesture)
    {
        var shot = Dirarorev.ScriptedShot.Of(2, body, "02");
        Assert.Equal((outfit, gesture), (shot.Outfit, shot.Pose));
    }

    [Fact]
    public void A_standing_girl_has_one_face_at_a_time()
    {
        var girl = GetCharacterImageAsset(5, Clothing.Uniform)!.Copy(host.Show("<Object />"));
        var body = girl.Find("body01")!;
        var faces = new UniqueCharacterDefine(5);
        Assert.Equal("face001", Shown());
        faces.ChangeFrontFace(FrontFace.Smile, girl);
        Assert.Equal("face005", Shown());
        faces.ChangeFrontFace(FrontFace.Shy, girl);
        Assert.Equal("face004", Shown());
        faces.ChangeRandomFrontFace(5, girl);
        Assert.NotEqual("", Shown());

        // Joins the names of all active faces, so two at once would read "face001face005" and fail
        // the comparison, and none would read "".
        string Shown() => string.Concat(body.Children.Where(face => face.Active).Select(face => face.Name));
    }
}
