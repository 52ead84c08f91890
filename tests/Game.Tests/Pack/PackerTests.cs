/*
 * Runs the packer on small content folders and checks the faults it reports and the assets it
 * makes for Japanese and English. Write puts sources under "content", Pack runs a new Packer over
 * them and returns its faults as text, and Packed reads a result under "assets". Some tests pack
 * several times in the same folder to see what is made again or removed. Open undoes the
 * encryption of a bundle, so that its files can be compared. ContentFiles.Sources is shared by the
 * whole process, so Dispose puts it back.
 */
using System.Collections.Immutable;
using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Quorvin.Pack;
using SkiaSharp;

namespace Quorvin;

public sealed class PackerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("quorvin-pack").FullName;
    /// <summary>
    /// Saved before the test touches anything. The array is immutable, so this stays the old list
    /// whatever is assigned to ContentFiles.Sources later.
    /// </summary>
    readonly ImmutableArray<IContentSource> sources = ContentFiles.Sources;

    /// The design is read only once, and must not come from a test's folder.
    static PackerTests() => Theme.Find("color");

    /// <summary>
    /// The sources are put back before the folder is deleted, so that ContentFiles no longer refers
    /// to this test's list when its files go.
    /// </summary>
    public void Dispose()
    {
        ContentFiles.Sources = sources;
        Directory.Delete(folder, true);
    }

    /// <summary>
    /// Can be called repeatedly in one test; the folder keeps the earlier results, while the packer
    /// is new. The faults become text only when the result is enumerated, which the tests do at
    /// once.
    /// </summary>
    IEnumerable<string> Pack()
    {
        var packer = new Packer(Path.Combine(folder, "content"), Path.Combine(folder, "assets"));
        // Workers may still be drawing pictures of the last test.
        ContentFiles.Sources = ContentFiles.Sources.AddRange(sources);
        return packer.Run().Select(fault => fault.ToString());
    }

    /// <summary>
    /// The path starts with the language, as in "ja/data/version". A file that wasn't packed makes
    /// this throw.
    /// </summary>
    string Packed(string path) => File.ReadAllText(Path.Combine(folder, "assets", path));

    /// <summary>
    /// Creates the folders on the way and replaces a file that is already there, which is how tests
    /// change a source between two runs.
    /// </summary>
    void Write(string path, string text)
    {
        string file = Path.Combine(folder, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    [Fact]
    public void All_mistakes_are_reported_with_their_lines()
    {
        _ = new TestHost();
        // The second line makes the title of an Epithet refer to an id of Tactic. Thus 7 with
        // title 1 is right, while 8 names 9, which isn't there.
        Write("tools/schema-test.txt", "Tactic: id title\nEpithet: id title>Tactic\n");
        Write("master/Tactic.csv", "id,titel\n1,a\n1,b\nx,c\n2\n");
        Write("master/Epithet.csv", "id,title\n7,1\n8,9\n9,新人\n10,主将\n");
        // Only titles with Japanese signs need English: 1 and 9 pass without, 新人 has no row and 主将
        // has an empty one, which counts as none. The row for 11 belongs to no Epithet.
        Write("texts/Epithet.en.csv", "id,field,text\n11,title,Rookie\n10,title,\n");
        Write("master/CharacterProfile.csv", "id,lastName,englishLastName\n1,月見,\n");
        Write("texts/keys/common.csv", "Key,Japanese,English\nOk,OK,\nOk,はい,Yes\n");
        Write("layouts/Dialog/Test.xml",
            "<Dialog>\n  <Object fade=\"1\" />\n  <Object key=\"Missing\" />\n  <PositionMark plate=\"\" />\n  <Object component=\"Hint\" wordsKey=\"Gone\" />\n  <Button component=\"ButtonSound\" seName=\"Boom\" />\n</Dialog>\n");
        Write("server/constants.json", "{\n  \"startTime\": 4\n}\n");
        Assert.Equal(
        [
            "layouts/Dialog/Test.xml:2: no component of 'Object' has a field 'fade'",
            "layouts/Dialog/Test.xml:3: no component of 'Object' has a field 'key'",
            "layouts/Dialog/Test.xml:3: there is no text 'Missing'",
            "layouts/Dialog/Test.xml:4: PositionMark needs 'label'",
            "layouts/Dialog/Test.xml:5: there is no text 'Gone'",
            "layouts/Dialog/Test.xml:6: there is no Sound 'Boom'",
            "master/CharacterProfile.csv:2: 'lastName' of 1 has no English in 'englishLastName'",
            "master/Epithet.csv:3: 'title' names 9, which Tactic does not have",
            "master/Epithet.csv:4: 'title' names 新人, which Tactic does not have",
            "master/Epithet.csv:4: 'title' of 9 has no English in texts/Epithet.en.csv",
            "master/Epithet.csv:5: 'title' names 主将, which Tactic does not have",
            "master/Epithet.csv:5: 'title' of 10 has no English in texts/Epithet.en.csv",
            "master/Tactic.csv:1: there is no column 'titel'",
            "master/Tactic.csv:3: the id 1 is there twice",
            "master/Tactic.csv:4: 'id' cannot be 'x'",
            "master/Tactic.csv:5: 1 fields under 2 columns",
            "server/constants.json:2: there is no member 'startTime'",
            "texts/Epithet.en.csv:2: there is no 'title' of 11",
            "texts/keys/common.csv:2: 'Ok' has no English",
            "texts/keys/common.csv:3: the key 'Ok' is there twice",
        ], Pack().Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// Cards are composed of pictures, places, poses and outfits, and each of these must exist. A
    /// version such as 2.1 belongs to girl 2; it may have one scene, and a scene may show a girl
    /// once.
    /// </summary>
    [Fact]
    public void Each_version_of_a_girl_has_a_scene_of_her_own()
    {
        // Empty files are enough, because the names decide what exists. The reading pose is there
        // for "school" but not for "match", hence the fault in the second moment.
        foreach (string file in (string[])["ui/backgrounds/sky", "ui/fx/petal-1", "characters/parts/closeup/read.school",
            .. from pose in (string[])["rest", "cheer", "wave", "bat", "glove"] select $"characters/parts/bust/bodies/school.{pose}"])
            Write($"art/{file}.svg", "");
        // In the first scene 2.1 and 2.2 are both girl 2. The second repeats 1.1 and names a
        // place, an hour, a piece and a pose that don't exist. An empty hour is allowed.
        Write("art/cards/scenes.csv", "place,hour,outfit,pieces,quietPose,versions\nsky,,school,petal,read,1.1 2.1 2.2\nsea,noon,school,hail,petal,1.1 3.1\n");
        Write("art/cards/moments.csv", """
            girl,rarity,pose,face,outfit,place,hour,view,neck,tilt,behind,before
            1,SSR,read,glad,school,sky,,0 0 1,0 0 1,0,petal-1 9 9 9,
            1,SSR,read,glad,match,sea,,0 0 1,0 0 1,0,,hail 9 9 9
            """);
        // Group 10101 is version 1.1 and has a scene, 10401 is 4.1 and has none. The third
        // character is marked in combineStuffCharacter and is not asked for one.
        Write("master/Character.csv", "id,groupId,combineStuffCharacter,sellStuffCharacter\n1,10101,0,false\n2,10401,0,false\n3,2000011,1,false\n");
        Assert.Equal(
        [
            "art/cards/moments.csv:3: nobody can 'read' in 'match'",
            "art/cards/moments.csv:3: there is no piece 'hail'",
            "art/cards/moments.csv:3: there is no place 'sea'",
            "art/cards/moments.csv:3: this card has two moments",
            "art/cards/scenes.csv:2: girl 2 is here twice",
            "art/cards/scenes.csv:3: nobody can 'petal' in 'school'",
            "art/cards/scenes.csv:3: there are no pieces 'hail'",
            "art/cards/scenes.csv:3: there is no hour 'noon'",
            "art/cards/scenes.csv:3: there is no place 'sea'",
            "art/cards/scenes.csv:3: version 1.1 has two scenes",
            "master/Character.csv:3: version 4.1 has no scene in art/cards/scenes.csv",
        ], Pack().Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// The first script has a mistake in nearly every line, the second is sound but for the length
    /// of its English text.
    /// </summary>
    [Fact]
    public void A_drama_names_only_what_there_is()
    {
        // The real lists of characters are copied into the folder, so that character 00001 is
        // known and 00099 is not. They are read before Pack changes the sources.
        foreach (string file in (string[])["kit.json", "characters.json"])
            Write($"art/characters/{file}", Encoding.UTF8.GetString(ContentFiles.Read($"art/characters/{file}")!));
        Write("art/characters/parts/bust/bodies/match.rest.svg", "");
        Write("story/dramas/one.txt", """
            label:start
            /* a
            remark */
            dance target=a
            chara target=a, charaId=00001, bodyId=11, faceId=01, height=3
            chara target=b, charaId=00099, bodyId=12, faceId=99
            prefabBG file=Episode/Prefab/BG_moon, name=bg, x=0
            playBgm bgmNo=7
            playSe seNo=x
            move target=c, x=1 y=2
            textSet target=a, text="a=b"
            if 1 = 1
            gosub nowhere
            """);
        Write("story/dramas/one.en.csv", "no,text,speaker\n1,Yes. I<br>do.,\n");
        // The Japanese text has 36, 36 and 3 signs and passes; the English one has 66 and 19
        // letters and is reported. The text stands behind 'exit' and is reached through 'gosub
        // say'.
        Write("story/dramas/two.txt", $"""
            label:start
            text name=talk
            gosub say
            exit
            label:say
            textSet target=talk, text="{new string('字', 36)}<br>{new string('字', 36)}<br>やあ。"
            return
            """);
        Write("story/dramas/two.en.csv", $"no,text,speaker\n1,{new string('a', 66)}<br>{new string('b', 19)},\n");
        Assert.Equal(
        [
            "story/dramas/one.en.csv:2: 'Yes. I<br>do.' breaks after the first word of a sentence",
            "story/dramas/one.txt:4: there is no command 'dance'",
            "story/dramas/one.txt:5: 'chara' has no 'height'",
            "story/dramas/one.txt:6: there is no character 00099",
            "story/dramas/one.txt:6: there is no face 99",
            "story/dramas/one.txt:7: there is no picture 'Episode/Prefab/BG_moon'",
            "story/dramas/one.txt:8: there is no music 7",
            "story/dramas/one.txt:9: 'seNo=x' cannot be read",
            "story/dramas/one.txt:10: a comma is missing in 'x=1 y=2'",
            "story/dramas/one.txt:10: nothing is called 'c'",
            "story/dramas/one.txt:11: 'a=b' has signs that belong to the language",
            "story/dramas/one.txt:12: '1 = 1' is no condition",
            "story/dramas/one.txt:13: an 'endif' is missing",
            "story/dramas/one.txt:13: it does not end with 'exit'",
            "story/dramas/one.txt:13: there is no label 'nowhere'",
            $"story/dramas/two.en.csv:2: '{new string('a', 66)}<br>{new string('b', 19)}' takes too long to type: split it",
        ], Pack());
    }

    /// <summary>
    /// Links, places and rewards are followed to their targets, and the English page must lead to
    /// the same places as the Japanese one.
    /// </summary>
    [Fact]
    public void Pages_and_rewards_name_only_what_there_is()
    {
        // Here another column names the table: Item::Medal leads to ItemMedal, which has 1 but
        // neither 2 nor 3. The JSON file is checked in the same way without a line in the schema.
        Write("tools/schema-test.txt", "server/drops: giftableId>giftableType\n");
        Write("master/Help.csv", "id,title\n1,a\n");
        Write("master/ItemMedal.csv", "id\n1\n");
        Write("server/drops.csv", "id,giftableType,giftableId\n1,Item::Medal,1\n2,Item::Medal,2\n");
        Write("server/things.json", "{\n  \"things\": [{\"giftableType\": \"Item::Medal\", \"giftableId\": 3}]\n}\n");
        Write("pages/ja/a.txt", "[button text='a' link='help/1']\n[button text='b' move='there']\n[div text='c']\n");
        Write("pages/en/a.txt", "[button text='a' link='help/2']\n[move id='there']\n[div txet='新']\n");
        Assert.Equal(
        [
            "pages/en/a.txt:1: 'help/2' leads nowhere",
            "pages/en/a.txt:1: the Japanese page goes on in another way",
            "pages/en/a.txt:3: the game can't read '[div txet='新']'",
            "pages/en/a.txt:3: this is Japanese",
            "pages/ja/a.txt:2: there is no place 'there'",
            "server/drops.csv:3: 'giftableId' names 2, which ItemMedal does not have",
            "server/things.json:2: ItemMedal does not have 3",
        ], Pack().Order(StringComparer.Ordinal));
    }

    /// <summary>
    /// The Japanese table stays as written, the English one gets the title exchanged, with its
    /// comma and doubled quotes still properly quoted.
    /// </summary>
    [Fact]
    public void Each_language_gets_its_texts()
    {
        Write("master/Epithet.csv", "id,title\n7,\"新人, 一年\"\n");
        Write("texts/Epithet.en.csv", "id,field,text\n7,title,\"Rookie, \"\"first\"\" year\"\n");
        Write("server/things.json", """{"products":[{"id":1,"title":"春","variations":[{"id":11,"description":"一回"}]}],"names":["甲","乙"]}""");
        // The id finds the object and the field may be a path: 11 with variations.description is
        // the inner description. In a list of plain texts the id is the index, so 0 is 甲 and
        // becomes A.
        Write("texts/server/things.json.en.csv", "id,field,text\n1,title,Spring\n11,variations.description,Once\n0,names,A\n1,names,B\n");
        Assert.Empty(Pack());
        Assert.Equal("id,title\n7,\"新人, 一年\"\n", Packed("ja/data/master/Epithet.csv"));
        Assert.Equal("id,title\n7,\"Rookie, \"\"first\"\" year\"\n", Packed("en/data/master/Epithet.csv"));
        Assert.Equal("""{"products":[{"id":1,"title":"Spring","variations":[{"id":11,"description":"Once"}]}],"names":["A","B"]}""",
            Packed("en/data/server/things.json"));
    }

    /// <summary>
    /// The results of unchanged sources are overwritten by hand; if the packer made them again,
    /// "untouched" would be gone.
    /// </summary>
    [Fact]
    public void Only_what_changed_is_packed_again()
    {
        Write("master/Epithet.csv", "id,title\n1,a\n");
        Write("master/Tactic.csv", "id\n1\n");
        Write("layouts/Web/sky.xml", "<Shape size=\"30x20\" />");
        Assert.Empty(Pack());
        string[] others = ["ja/data/master/Tactic.csv", "ja/web/sky.png"];
        foreach (string file in others) File.WriteAllText(Path.Combine(folder, "assets", file), "untouched");
        // One field under two columns is a fault. The run that failed must not count the table as
        // done, or the corrected one would not be packed afterwards.
        Write("master/Epithet.csv", "id,title\n1\n");
        Assert.Single(Pack());
        Write("master/Epithet.csv", "id,title\n1,abc\n");
        Assert.Empty(Pack());
        Assert.Equal("id,title\n1,abc\n", Packed("ja/data/master/Epithet.csv"));
        Assert.All(others, file => Assert.Equal("untouched", Packed(file)));
    }

    /// <summary>
    /// Deleting a source must also remove its result, for drawn pictures as well as for copied
    /// data. The Tactic table shows that the rest remains.
    /// </summary>
    [Theory]
    [InlineData("layouts/Web/sky.xml", "<Shape size=\"30x20\" />", "web/sky.png")]
    [InlineData("server/things.json", "{}", "data/server/things.json")]
    public void What_has_left_the_content_is_handed_out_no_longer(string source, string text, string result)
    {
        Write("master/Tactic.csv", "id\n1\n");
        Write(source, text);
        Assert.Empty(Pack());
        File.Delete(Path.Combine(folder, "content", source));
        Assert.Empty(Pack());
        Assert.Equal([false, true], new[] { result, "data/master/Tactic.csv" }.Select(file => File.Exists(Path.Combine(folder, "assets/ja", file))));
    }

    /// Reads them like the game: the manifest contains a hidden name, the file contains a text, and the text an archive.
    [Fact]
    public void Tables_travel_hidden_and_encrypted()
    {
        Write("master/Epithet.csv", "id,title\n7,新人\n");
        Write("texts/Epithet.en.csv", "id,field,text\n7,title,Rookie\n");
        Assert.Empty(Pack());
        string manifest = TextCompressionUtil.Decompress(File.ReadAllBytes(Path.Combine(folder, "assets/en/assets/manifest/UnifiedManifest")));
        var bundle = JsonNode.Parse(manifest)!["categoryManifests"]![0]!["infoList"]![0]!;
        Assert.Equal("master_all.bndl", (string?)bundle["name"]);
        // The two lists of paths run parallel: the position of the table's name in resourcePaths
        // gives its hidden name in originalPaths.
        int at = bundle["resourcePaths"]!.AsArray().Select(path => (string?)path).ToList().IndexOf("Master/Epithet/epithetTable");

        // There must be one bundle, named with 64 hexadecimal digits, and the manifest must hold
        // the hash of just this file.
        string file = Assert.Single(Directory.GetFiles(Path.Combine(folder, "assets/en/assets/master")));
        Assert.Matches("^[0-9a-f]{64}$", Path.GetFileNameWithoutExtension(file));
        Assert.Equal(CommonUtil.CreateHash(file), (string?)bundle["hash"]);
        using var zip = Open(file);
        using var table = new StreamReader(zip.GetEntry((string)bundle["originalPaths"]![at]!)!.Open());
        Assert.Equal("id,title\n7,Rookie\n", table.ReadToEnd());
        Assert.NotEqual(Packed("ja/data/version"), Packed("en/data/version"));
    }

    /// <summary>
    /// The shape is 30 by 20, so the pixel at 15, 10 lies in its middle and must have the fill
    /// colour.
    /// </summary>
    [Fact]
    public void Web_pictures_are_drawn_from_layouts()
    {
        Write("texts/keys/common.csv", "Key,Japanese,English\nOk,はい,Yes\n");
        Write("layouts/Web/banners/summer_m.xml", "<Shape size=\"30x20\" fill=\"#FF0000\" />");
        Assert.Empty(Pack());
        using var picture = SKBitmap.Decode(Path.Combine(folder, "assets/en/web/banners/summer_m.png"));
        Assert.Equal((30, 20, SKColors.Red), (picture.Width, picture.Height, picture.GetPixel(15, 10)));
    }

    /// Otherwise no match could start.
    [Fact]
    public void The_match_scripts_know_the_version_of_the_assets()
    {
        Write("scripts/match/game.lua", "version = 'ASSET_VERSION'");
        Assert.Empty(Pack());
        string first = Packed("en/data/version");
        Assert.Contains(first, Scripts());
        // Only a table changes here, not the script. The version changes with it, so the scripts
        // have to be packed again all the same.
        Write("master/Tactic.csv", "id\n1\n");
        Assert.Empty(Pack());
        Assert.NotEqual(first, Packed("en/data/version"));
        Assert.Contains(Packed("en/data/version"), Scripts());

        // Expects a single bundle, so the one with the old version must be gone after the second
        // run.
        string Scripts()
        {
            using var zip = Open(Assert.Single(Directory.GetFiles(Path.Combine(folder, "assets/en/assets/scripts"))));
            using var script = new StreamReader(zip.GetEntry("scripts/match/game.lua")!.Open());
            return script.ReadToEnd();
        }
    }

    /// <summary>
    /// The first 16 bytes are the initialization vector, the rest is AES in CBC mode. Decrypted, it
    /// is Base64 text, and that decodes to the zip archive. The caller disposes the archive.
    /// </summary>
    static ZipArchive Open(string bundle)
    {
        byte[] bytes = File.ReadAllBytes(bundle);
        using var aes = Aes.Create();
        aes.Key = GameDefine.AssetBundleFileAesKey;
        return new(new MemoryStream(Convert.FromBase64String(Encoding.UTF8.GetString(aes.DecryptCbc(bytes[16..], bytes[..16])))));
    }
}
