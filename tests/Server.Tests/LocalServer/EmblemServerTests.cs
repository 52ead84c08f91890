/*
 * Checks which crests a school receives and how they may lie on the ring. Change writes players or
 * crests into the record, Receive and Set send requests, and Told turns each answer into a short
 * line that the tests compare.
 */
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

public sealed class EmblemServerTests : SchoolFixture
{
    string Receive(string ids) => Told(player.Send("POST", "/emblems", $$"""{"emblemIds":[{{ids}}],"userCharacterIds":[]}""").Body);
    string Held() => Told(player.Send("GET", "/emblems").Body);

    /// <summary>
    /// Writes group and rank, and for a crest on the ring also the rank shown and its place:
    /// 1/3:2@000000000011 is group 1, owned at rank 3, set at rank 2.
    /// </summary>
    static string Told(JsonNode answer) => string.Join(' ', answer["emblems"]!.AsArray()
        .Select(emblem => $"{emblem!["groupId"]}/{emblem["rank"]}"
            + ((string)emblem["position"]! == "" ? "" : $":{emblem["settingRank"]}@{emblem["position"]}")));

    static (string, string) Knows(int card, int skill, string place = "card") =>
        ($"{place}/{card:D10}", $$"""{"id":{{card}},"characterId":1010011,"skills":[{"skillId":{{skill}},"active":true}]}""");

    [Fact]
    public void Crests_are_given_for_what_the_players_have_learned()
    {
        for (int i = 0; i < 2; i++) Assert.Equal(Reason.None, player.Send("POST", "/emblems/release").Code);
        Assert.Equal("1/1", Receive("11"));
        Assert.Equal("1/1", Receive("11,12,21,999"));               // no girl has learned anything
        Change(Knows(1, 10023), Knows(2, 10022), Knows(900, 10022, "reserve"));
        Assert.Equal("", Receive("22"));                            // the first rank is required
        // Number 22 is rank 2 of group 2. It is granted although 21 stands behind it in the list,
        // and 23 isn't reached.
        Assert.Equal("2/2", Receive("22,21,23"));
        Assert.Equal("1/1 2/2", Held());
    }

    [Fact]
    public void The_ring_takes_what_is_owned_and_fits()
    {
        const string before = "1/3:2@000000000011 2/2";
        Change(("emblems", """{"emblems":[{"groupId":1,"rank":3,"settingRank":2,"position":"000000000011"},{"groupId":2,"rank":2}]}"""));
        // None of these may change anything. The last two set one group twice and let two crests
        // share the second place from the end.
        foreach (string wrong in new[]
        {
            """{"emblem_id":23,"position":"000000001101"}""",       // the rank is too high
            """{"emblem_id":31,"position":"000000000111"}""",       // the school doesn't own it
            """{"emblem_id":12,"position":"000000000101"}""",       // another shape
            """{"emblem_id":12,"position":""}""", """{"emblem_id":12,"position":"2x"}""",
            """{"emblem_id":11,"position":"000000000011"},{"emblem_id":12,"position":"000000001100"}""",
            """{"emblem_id":11,"position":"000000000011"},{"emblem_id":21,"position":"000000001010"}""",
        }) Assert.NotEqual(Reason.None, Set(wrong).Code);
        Assert.Equal(before, Held());
        // A crest may be set below the rank that is owned, as group 2 is here. The three places of
        // the first one join across the ends of the ring.
        Assert.Equal("1/3:3@100000000011 2/2:1@000000010100",
            Told(Set("""{"emblem_id":13,"position":"100000000011"},{"emblem_id":21,"position":"000000010100"}""").Body));
        // What the list doesn't name is taken off, so an empty list clears the ring but leaves the
        // ranks.
        Assert.Equal("1/3 2/2", Told(Set("").Body));

        Visitor.Answer Set(string crests) => player.Send("PUT", "/emblems/set", $$"""{"emblems":[{{crests}}]}""");
    }

    [Fact]
    public void What_cannot_lie_where_it_is_stored_is_off_the_ring()
    {
        // Group 2 shares the last place with group 1, and the place of group 3 can't be read. Both
        // keep their rank and lose only the place, as does group 4, where group 7 may lie.
        Change(("emblems", """
            {"emblems":[{"groupId":1,"rank":2,"settingRank":2,"position":"000000000011"},{"groupId":2,"rank":2,"settingRank":2,"position":"000000000101"},
            {"groupId":3,"rank":1,"settingRank":1,"position":"soup"},{"groupId":4,"rank":1,"settingRank":1,"position":"000000001100"},{"groupId":7,"rank":1,"settingRank":1,"position":"000000001100"}]}
            """));
        Assert.Equal("1/2:2@000000000011 2/2 3/1 4/1 7/1:1@000000001100", Held());
    }
}
