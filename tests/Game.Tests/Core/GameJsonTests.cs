/*
 * Pins down how GameJson turns JSON into objects and back. Record has a member for each kind of
 * case, and the tests read it from odd input, check which names count, and write it and read it
 * again. The last test reads the server's constants with ReadFields, which fills fields but not
 * properties.
 */
using System.Text.Json.Serialization;

namespace Quorvin;

public class GameJsonTests
{
    enum Color { None, Red }

    /// <summary>
    /// Defaults other than zero show whether a member was left alone or overwritten: number stays 7
    /// when it is missing, but becomes 0 when it is null.
    /// </summary>
    class Record
    {
        public int number = 7;
        public ulong id;
        public float share;
        public bool open;
        public Color color;
        public string name = "";
        public List<int> list = [1];
        public Record? inner;
        public int Property { get; set; }
        public int Shown => number;
        [JsonPropertyName("other")] public int Renamed;
        [JsonIgnore] public int Hidden = 3;
    }

    /// <summary>
    /// In the last row "Number" must not reach number, which would then be 9 and not 12: names are
    /// case-sensitive. Text and numbers are converted into each other, also inside the list.
    /// </summary>
    [Theory]
    [InlineData("{}", 7, "", 1)]
    [InlineData("""{"number": null, "name": null, "list": null, "unknown": {"a": [1]}}""", 0, "", 1)]
    [InlineData("""{"number": "12", "name": 5, "list": ["3", 4], "Number": 9}""", 12, "5", 2)]
    public void Odd_members_read_as_something_sensible(string json, int number, string name, int count)
    {
        var record = GameJson.Read<Record>(json)!;
        Assert.Equal((number, name, count), (record.number, record.name, record.list.Count));
        Assert.Null(record.inner);
    }

    [Fact]
    public void Names_of_members_and_values()
    {
        var record = GameJson.Read<Record>("""{"color": "Red", "Property": 4, "other": 5, "Hidden": 6, "open": 1, "share": "0.5"}""")!;
        Assert.Equal((Color.Red, 4, 5, 3, true, 0.5f), (record.color, record.Property, record.Renamed, record.Hidden, record.open, record.share));
        Assert.Equal(0, GameJson.ReadFields<Record>("""{"Property": 4}""")!.Property);
        Assert.Equal(Color.None, GameJson.Read<Record>("""{"color": "Mauve"}""")!.color);
    }

    [Fact]
    public void A_record_is_written_as_it_is_read()
    {
        // 2^53 + 1 is the first whole number that a double can't hold, so the id is written as
        // text to survive readers that use doubles. Shown has no setter and Hidden is ignored, so
        // neither is written.
        string json = GameJson.Write(new Record { id = (1UL << 53) + 1, share = 0.1f, color = Color.Red, name = "真尋" });
        Assert.Equal(
            """{"Property":0,"number":7,"id":"9007199254740993","share":0.1,"open":false,"color":"Red","name":"真尋","list":[1],"inner":null,"other":0}""",
            json);
        Assert.Equal((1UL << 53) + 1, GameJson.Read<Record>(json)!.id);
    }

    [Fact]
    public void The_constants_of_the_server()
    {
        var constants = GameJson.ReadFields<Model.Constants.Constants>(new StreamReader(ContentFiles.Open("server/constants.json")!).ReadToEnd())!;
        Assert.Equal("ur", constants.character.rarities[4]);
        Assert.Equal(0.03f, constants.memorialLink.inheritAbility.statuses[5].upCoefficient);
    }
}
