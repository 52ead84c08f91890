/*
 * Checks that records of a new player survive reading and writing without loss. Each case takes
 * one member of the server's sample, turns it into its type and back with the game's JSON options,
 * and compares both texts after Plain has evened out harmless differences.
 */
using System.Text.Json.Nodes;

namespace Quorvin.Model;

public class PlayerRecordTests
{
    static readonly JsonNode NewPlayer = JsonNode.Parse(ContentFiles.Read("server/newplayer.json"))!;

    [Theory]
    [InlineData("user", typeof(User))]
    [InlineData("characters", typeof(List<Character>))]
    [InlineData("order", typeof(Team))]
    [InlineData("items", typeof(List<Item>))]
    public void A_record_comes_back_as_it_was_sent(string name, Type type)
    {
        string sent = NewPlayer[name]!.ToJsonString(GameJson.Options);
        string written = System.Text.Json.JsonSerializer.Serialize(System.Text.Json.JsonSerializer.Deserialize(sent, type, GameJson.Options),
            type, GameJson.Options);
        Assert.Equal(Plain(sent), Plain(written));
    }

    // Ignores the order of members, and treats numbers in quotes as numbers.
    static string Plain(string json) => Sorted(JsonNode.Parse(json)!);

    /// <summary>
    /// Lists keep their order, since it carries meaning. A null member still gives a line, so a
    /// record that drops it on writing doesn't pass.
    /// </summary>
    static string Sorted(JsonNode? node) => node switch
    {
        JsonObject record =>
            string.Join("\n", record.OrderBy(member => member.Key, StringComparer.Ordinal).Select(member => $"{member.Key}: {Sorted(member.Value)}")),
        JsonArray list => string.Join("\n", list.Select(Sorted)),
        _ => node?.ToString() ?? "null",
    };
}
