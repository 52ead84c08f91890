/*
 * Sends requests to the local server as a player would and checks the answers, the stamina left
 * and the state of the run. The constructor stores a valid line-up, 100 stamina and some progress
 * before each test, and single tests replace parts of this with Change. Stamina and Progress ask
 * the server again at each use, so they show what a request has left behind.
 */
using System.Text.Json.Nodes;
using Quorvin.LocalServer;

namespace Quorvin.StoryTraining;

/// Runs of the story training, as started and checked by the server.
public sealed class TrainingRunTests : SchoolFixture
{
    /// <summary>
    /// The price has to match what the server takes for this story; the checks reckon with 100 - 25
    /// = 75.
    /// </summary>
    const int Price = 25, Sister = 921;

    static readonly string Path = $"/success/stories/{CardTable.Exams}/start";

    public TrainingRunTests() => Change(("training-orders", Orders(place => place)), ("user", new { act = 100 }), ("training", CardTable.AfterFirstStory));

    /// <summary>
    /// Builds nine places in which id, batting order and position are the same number. The function
    /// may alter a place or return null, which OfType then drops, leaving eight.
    /// </summary>
    static string Orders(Func<JsonNode, JsonNode?> change) => new JsonObject
    {
        ["orders"] = new JsonArray(new JsonObject
        {
            ["storyId"] = CardTable.Exams,
            ["characters"] =
                new JsonArray([.. Enumerable.Range(1, 9)
                    .Select(n => change(new JsonObject { ["id"] = n, ["battingOrder"] = n, ["position"] = n })).OfType<JsonNode>()]),
        }),
    }.ToJsonString();

    int Stamina => (int)player.Send("GET", "/user").Body["user"]!["act"]!;
    JsonNode Progress => player.Send("GET", "/success/progress").Body;

    [Fact]
    public void A_run_is_paid_for_once_however_often_its_start_is_sent()
    {
        Assert.Equal(0, (int)Progress["status"]!);
        // The score sent along is far too high on purpose: the answer must hold one that the
        // server reckoned itself, within the range below.
        var start = player.Send("POST", Path, new { teamGradeScore = 999999 }, version: "17");
        Assert.Equal((Reason.None, 100 - Price), (start.Code, Stamina));
        Assert.Equal((CardTable.Exams, 1), ((int)Progress["storyId"]!, (int)Progress["status"]!));
        Assert.InRange((int)start.Body["teamGradeScore"]!, 1000, 30000);
        // The same version marks this as a repetition. It gets the very same text although the
        // body is missing, and the stamina stays at 75.
        Assert.Equal(start.Text, player.Send("POST", Path, version: "17").Text);
        Assert.Equal(100 - Price, Stamina);
    }

    [Theory]
    [InlineData("nobody at one place", Reason.BadLineUp)]
    [InlineData("somebody who has left", Reason.BadLineUp)]
    [InlineData("the same girl twice", Reason.BadLineUp)]
    [InlineData("two at one position", Reason.BadLineUp)]
    [InlineData("no stamina", Reason.NoStamina)]
    [InlineData("no such story", Reason.NotPossible)]
    [InlineData("a helper of no school", Reason.UnknownSchool)]
    [InlineData("a visitor who isn't there", Reason.UnknownCard)]
    public void A_run_that_can_t_begin_costs_nothing(string fault, Reason reason)
    {
        // One less than the price, the highest amount that still isn't enough. Otherwise there is
        // plenty, so only the named fault can stop the run.
        int act = fault == "no stamina" ? Price - 1 : 100;
        Change(("user", new { act }), ("training-orders", Orders(place =>
        {
            bool last = (int)place["battingOrder"]! == 9;
            if (last && fault == "nobody at one place") return null;
            if (last && fault == "somebody who has left") place["id"] = 0;
            if (last && fault == "the same girl twice") place["id"] = 8;
            if (last && fault == "two at one position") place["position"] = 8;
            return place;
        })));
        // The story's number in the path is 21, and 99 stands for a story that doesn't exist.
        string path = fault == "no such story" ? Path.Replace("21", "99") : Path;
        object? body = fault switch
        {
            "a helper of no school" => new { supporterId = 999999, characterId = 1 },
            "a visitor who isn't there" => new { visitorUserId = Sister, characterId = 1 },
            _ => null,
        };
        Assert.Equal(reason, player.Send("POST", path, body).Code);
        Assert.Equal((act, 0), (Stamina, (int)Progress["status"]!));
    }

    [Fact]
    public void Whoever_helps_brings_her_cards()
    {
        // A run without a helper gives the size to compare with. The helper then adds one normal
        // card and fills the tenth special place, index 9.
        int alone = player.Send("POST", Path).Body["normalDeckCards"]!.AsArray().Count;
        var helper = player.Send("GET", "/success/supporters").Body["supporters"]![0]!;
        var start = player.Send("POST", Path, new { supporterId = (int)helper["id"]!, characterId = (int)helper["supportCharacter"]!["id"]! }).Body;
        Assert.Equal((alone + 1, 10), (start["normalDeckCards"]!.AsArray().Count, start["specialDeckCards"]!.AsArray().Count));
        Assert.Equal((int)helper["supportCharacter"]!["characterId"]!, (int)start["specialDeckCards"]![9]!["id"]!);
    }

    /// Only changed rules are a reason, and only once.
    [Fact]
    public void A_run_by_former_rules_is_taken_back_once()
    {
        player.Send("POST", Path);
        // The run was begun under the present rules, so it can't be taken back until its version
        // is changed.
        Assert.Equal(Reason.NotPossible, player.Send("DELETE", "/success/progress").Code);
        Change("training-run", new { version = "1" });
        // The tuple is evaluated from left to right, so the stamina is read after the run was
        // taken back: 75 and the price of 25 make 100 again.
        Assert.Equal((Reason.None, 100, 0), (player.Send("DELETE", "/success/progress").Code, Stamina, (int)Progress["status"]!));
        Assert.Equal((Reason.NotPossible, 100), (player.Send("DELETE", "/success/progress").Code, Stamina));
    }

    /// She may leave, but mustn't be used up by mistake.
    [Fact]
    public void A_girl_in_a_line_up_for_a_training_leaves_her_place_empty()
    {
        // Girl 9 stands in the training line-up, so she is refused as material for girl 2.
        Assert.NotEqual(Reason.None, player.Send("PUT", "/characters/2/levelup", new { stuffs = new[] { 9 }, materials = Array.Empty<int>() }).Code);
        var team = player.Send("GET", "/order").Body["order"]!;
        // Takes girl 9 out of the ordinary team, so that only the training line-up still holds her
        // when she leaves. DeepClone is needed because a JsonNode can't have two parents.
        team["characters"] = new JsonArray([.. team["characters"]!.AsArray().Where(place => (int)place!["id"]! != 9).Select(place => place!.DeepClone())]);
        Change("order", team.ToJsonString());
        Assert.Equal(Reason.None, player.Send("PUT", "/characters/sell", new { stuffs = new[] { 9 }, materials = Array.Empty<int>() }).Code);
        // Her id is still in the line-up but nobody answers to it, so a run can't begin.
        Assert.Equal(Reason.BadLineUp, player.Send("POST", Path).Code);
    }
}
