/*
 * Checks the server as a whole through HTTP: matches and their pay, the line-up, refusals,
 * signatures, registration, and what becomes of the state file. The tests enter with a Visitor,
 * send requests and compare answers, often those of Look, which joins the texts of many screens.
 * For stored data they stop the host, change or inspect the folder, and start a host on it again.
 * This order matters, since a running server holds the state file for itself. After a restart a
 * new Visitor logs in with the identifier of the former one.
 */
using System.Net;
using System.Text.Json.Nodes;

namespace Quorvin.LocalServer;

public sealed class ServerTests : ServerFixture
{
    const string FirstStage = "/orivelle_stairs/game_stages/1001101101";

    /// <summary>
    /// Only what has been written to the folder survives this. Visitors from before were made with
    /// the address of the former host, so the tests log in anew afterwards.
    /// </summary>
    void Restart()
    {
        host.Dispose();
        host = Start();
    }

    static JsonNode User(Visitor player) => player.Send("GET", "/user").Body["user"]!;

    /// Everything that the player can see.
    static string Look(Visitor player) => string.Concat(
        new[] { "/user", "/characters", "/character/materials", "/character_profiles", "/items", "/order", "/policy_notes", "/mypage", "/tutorial",
            "/orivelle_stairs/chapters/1001101", "/orivelle_stairs/series/page/1?denominator=1" }
            .Select(path => player.Send("GET", path).Text));

    [Fact]
    public void A_match_is_paid_and_settled_once()
    {
        using var player = Enter();
        Assert.Equal(60, (int)User(player)["act"]!);
        // The version marks a request. Sent again with the same one, it gets the first answer once
        // more, and the match is paid only once: 60 less 6 is 54.
        string start = player.Send("POST", $"{FirstStage}/playball", version: "7").Text;
        Assert.Equal(start, player.Send("POST", $"{FirstStage}/playball", version: "7").Text);
        Assert.Equal(54, (int)User(player)["act"]!);

        var result = new { playerScore = 99, rivalScore = 0, seed = "1", logicVersion = "" }; // the server plays the match itself
        string lastVersion = "8";
        var end = player.Send("POST", "/match/gameset", result, version: lastVersion);
        // The server's own match may be lost, so up to eight more are played until one is won.
        // Each gets a version of its own, 90 to 97, because a used one would only bring back the
        // earlier answer.
        for (int tries = 0; !(bool)end.Body["result"]!["isClearWinCondition"]! && tries < 8; tries++)
        {
            player.Send("POST", $"{FirstStage}/playball");
            end = player.Send("POST", "/match/gameset", result, version: lastVersion = $"9{tries}");
        }
        Assert.True((bool)end.Body["result"]!["isClearWinCondition"]!);
        Restart();
        using var again = LogIn(player.Identifier);
        // The answer to the last version has been stored too, so it is the same after a restart,
        // and the gems in it aren't added again.
        Assert.Equal(end.Text, again.Send("POST", "/match/gameset", result, version: lastVersion).Text);
        Assert.Equal((int)end.Body["user"]!["freeStar"]!, (int)User(again)["freeStar"]!);
        // Without that version it is a new request, and there is no match left to settle.
        Assert.Equal(Reason.NoPendingMatch, again.Send("POST", "/match/gameset", result).Code);
        var stages = again.Send("GET", "/orivelle_stairs/chapters/1001101").Body["stages"]!.AsArray();
        Assert.Equal(["1001101101", "1001101102", "1001101201"], stages.Where(stage => (int)stage!["state"]! == 0).Select(stage => $"{stage!["stageId"]}"));
    }

    [Fact]
    public void Those_who_played_grow_although_they_left_the_team()
    {
        using var player = Enter();
        var order = player.Send("GET", "/order").Body["order"]!;
        // Places with id 0 are empty, so the last one that is filled is taken.
        var leaving = order["characters"]!.AsArray().Last(place => (ulong)place!["id"]! != 0)!;
        var id = (ulong)leaving["id"]!;
        int Experience() => (int)player.Send("GET", "/characters").Body["characters"]!.AsArray().First(card => (ulong)card!["id"]! == id)!["exp"]!;
        int before = Experience();
        player.Send("POST", $"{FirstStage}/playball");
        // She leaves after the match has begun and before it is settled, so the experience must go
        // to those who started.
        leaving["id"] = 0;
        // A JSON node can have only one parent, and this one still belongs to the answer. Hence
        // the copy.
        Assert.Equal(Reason.None, player.Send("PATCH", "/order", new JsonObject { ["order"] = order.DeepClone() }).Code);
        player.Send("POST", "/match/gameset", new { });
        Assert.True(Experience() > before);
    }

    [Fact]
    public void What_trust_and_friendship_have_taught_is_played_with()
    {
        string identifier;
        using (var founder = Enter())
        {
            founder.Send("GET", "/order");
            identifier = founder.Identifier;
        }
        // The records can only be changed while no server has the file open.
        host.Dispose();
        // The captain's profile. The third step of one ladder is for the girls she leads, and that of the other for herself.
        SchoolFile.Change(folder, "profiles",
            """{"characterProfiles":[{"characterProfileId":1,"characterProfileSkillCategories":[{"trustNodeSkillCategoryId":21,"point":3},{"trustNodeSkillCategoryId":1,"point":3}]}]}""");
        // Her own circle of friends, one that isn't selected, and one of girls who aren't here.
        SchoolFile.Change(folder, "achievements",
            """{"buddyAchievements":[{"buddyAchievementId":12,"rank":2,"isActive":true},{"buddyAchievementId":6,"rank":1},{"buddyAchievementId":1,"rank":1,"isActive":true}]}""");
        host = Start();
        using var player = LogIn(identifier);
        var start = player.Send("POST", $"{FirstStage}/playball").Body;
        // The answer names the teams by who bats first, so the player's side has to be picked with
        // batFirst.
        var side = start[(bool)start["batFirst"]! ? "batFirstTeam" : "fieldFirstTeam"]!;
        int[] skills = [.. side["skills"]!.AsArray().Select(id => (int)id!)];
        Assert.Equal([50013], side["order"]!["captainSkills"]!.AsArray().Select(id => (int)id!));
        // Besides the ids from 60000 to 69999, only the captain's skill for her team and one skill
        // of a circle may appear. The circle that isn't selected and the one whose girls are
        // absent add nothing.
        Assert.Equal([50013, 70122], skills.Where(id => id is < 60000 or >= 70000));
        // An id without an entry in skillEffects would be a skill that the game can't look up.
        Assert.All(skills, id => Assert.NotNull(start["skillEffects"]![$"{id}"]));
        var captain = side["order"]!["characters"]!.AsArray().Single(member => (ulong)member!["id"]! == (ulong)side["order"]!["captainId"]!)!;
        // The step for herself is found on the captain's own card and not among the skills of the
        // team.
        Assert.Contains(51013, captain["skills"]!.AsArray().Select(skill => (int)skill!["skillId"]!));
    }

    /// The home screen only opens if its requests succeed, and the steps only if all of them do.
    [Fact]
    public void Title_home_and_stair_get_all_they_ask_for()
    {
        using var player = Enter();
        // The list is cut at commas and line ends, and each piece at its space into method and
        // path.
        foreach (var request in """
            GET /constants, GET /data_hidings, GET /title, GET /zell/links/1
            GET /user, GET /user/client_preferences, GET /mypage, GET /mypage_banners, PATCH /login_bonuses, POST /apologies, GET /broadcasts
            GET /characters, GET /character/materials, GET /character_profiles, GET /characters/warehouses/count, GET /order, GET /policy_notes, GET /items
            GET /friendships, GET /individual_sales, GET /mission_sheets/?category=1, GET /mission_sheets/best_team_grade_score, GET /buddies, GET /buddy_achievements
            GET /character/practice, GET /memorial_links, GET /memorial_photos, GET /quests, GET /quests/flag, GET /drills, POST /drills, GET /success/progress
            PUT /orivelle_stairs/chapters/check_and_migrate, GET /orivelle_stairs/series/page/1?denominator=1, GET /orivelle_stairs/series/event
            GET /orivelle_stairs/chapters/1001101, GET /orivelle_stairs/chapters/cache, GET /orivelle_stairs/unlock_conditions/1001102
            GET /orivelle_stairs/chapters/1001101/obtain_clear_star_cache, DELETE /orivelle_stairs/chapters/1001101/obtain_clear_star_cache
            GET /competitions, GET /rankings, GET /scarecrows, GET /collecting_mobilisations, GET /adventures
            """.Split([',', '\n'], StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            var answer = player.Send(request.Split(' ')[0], request.Split(' ')[1]);
            Assert.True(answer.Status is HttpStatusCode.OK or HttpStatusCode.NoContent, $"{request}: {answer.Status}");
            // Single also makes sure that the header isn't sent twice.
            Assert.Equal(host.Server.Content.Version, Assert.Single(answer.Headers.GetValues("X-AssetVersion")));
            // The date of the answer comes from the clock of the tests and not from that of the
            // machine.
            Assert.Equal(clock.GetUtcNow(), answer.Headers.Date);
        }
    }

    [Fact]
    public void Everything_is_there_after_a_restart()
    {
        using var player = Enter();
        player.Send("PATCH", "/user", new { user = new { userName = "Kon", schoolName = "Hill", schoolSuffix = 3 } });
        player.Send("PATCH", "/tutorial", new { progress = 120, character_id = 1250012 });
        player.Send("PATCH", "/policy_notes", new { policyNote = new { autoSteal = false } });
        player.Send("PATCH", "/orivelle_stairs/story_stages/1001101201");
        player.Send("POST", $"{FirstStage}/playball");
        player.Send("POST", "/match/gameset", new { playerScore = 9, rivalScore = 0 });
        // Looking can itself change something, as opening the home screen may send presents. The
        // first look gets that over with, and the second is the one to compare with.
        Look(player);
        string before = Look(player);
        Restart();
        using var again = LogIn(player.Identifier);
        Assert.Equal(before, Look(again));
    }

    [Fact]
    public void What_is_wrong_is_refused_and_changes_nothing()
    {
        using var player = Enter();
        var order = player.Send("GET", "/order").Body["order"]!;
        // Changes a copy, so each case differs from the valid line-up in just one respect and
        // doesn't touch the others.
        JsonNode With(Action<JsonNode> change)
        {
            var changed = order.DeepClone();
            change(changed);
            return new JsonObject { ["order"] = changed };
        }
        // As above, a first look takes away what looking itself brings about.
        Look(player);
        string before = Look(player);
        // A body given as a string is sent as it stands, which allows broken JSON. The rows run
        // one after the other on the same school, so a refused request that left a trace would
        // show in the last look.
        foreach (var (method, path, body, reason) in new (string, string, object?, Reason)[]
        {
            ("GET", "/nothing", null, Reason.NotPossible),
            ("PATCH", "/user", "{\"user\":", Reason.NotPossible),
            ("PATCH", "/user", "[]", Reason.NotPossible),
            ("PATCH", "/user", new { user = new { userName = "<b>" } }, Reason.BadWords),
            ("PATCH", "/user", new { user = new { userName = new string('a', 13) } }, Reason.BadWords),
            ("PATCH", "/user", new { user = new { userName = " " } }, Reason.BadWords),
            ("PATCH", "/user", new { user = new { schoolName = "a\nb" } }, Reason.BadWords),
            ("PATCH", "/user", new { user = 5 }, Reason.NotPossible),
            ("PUT", "/emblems/set", "{\"emblems\":[null]}", Reason.NotPossible),
            ("PUT", "/characters/1/levelup", "{\"stuffs\":[],\"materials\":[null]}", Reason.NotPossible),
            ("POST", "/assortment_orders/update_my_order", "{\"order\":[null]}", Reason.NotPossible),
            ("PATCH", "/success/orders", "{\"storyId\":1,\"order\":{\"characters\":[null]}}", Reason.NotPossible),
            ("POST", "/shop/birthday", new { birthday = -99999999999999 }, Reason.NotPossible),
            ("PATCH", "/user", new { user = new { userName = "Kon", schoolSuffix = -1 } }, Reason.NotPossible),
            ("PATCH", "/user", new { user = new { schoolSuffix = 99999999999 } }, Reason.NotPossible),
            ("PATCH", "/user", new { user = new { supportCharacterId = 999 } }, Reason.UnknownCard),
            ("PATCH", "/policy_notes", new { policyNote = new { staminaBorder = -5 } }, Reason.NotPossible),
            ("PATCH", "/order", With(team => team["characters"]![0]!["id"] = 999), Reason.BadLineUp),
            ("PATCH", "/order", With(team => team["characters"]![0]!["position"] = 1), Reason.BadLineUp),
            ("PATCH", "/order", With(team => (team["characters"]![0]!["position"], team["characters"]![8]!["position"]) = (1, 8)), Reason.CannotPlayThere),
            ("PATCH", "/order", With(team => team["characters"]![9]!["pitcherTurn"] = 2), Reason.CannotPlayThere),
            ("PATCH", "/order", With(team => team["characters"]![9]!["id"] = team["characters"]![0]!["id"]!.DeepClone()), Reason.TwiceInLineUp),
            ("PATCH", "/order", With(SendPitcherToCenter), Reason.CannotPlayThere),
            ("PATCH", "/order", With(team => team["characters"]![0] = null), Reason.BadLineUp),
            ("PATCH", "/order", With(team => team["characters"]![0]!["pitcherTurn"] = -1), Reason.BadLineUp),
            ("PATCH", "/order", With(team => team["characters"]!.AsArray().RemoveAt(0)), Reason.BadLineUp),
            ("PATCH", "/order", With(team => team["characters"]![12]!["battingOrder"] = 18), Reason.BadLineUp),
            ("PATCH", "/tutorial", new { progress = 5 }, Reason.NotPossible),
            ("PATCH", "/tutorial", new { progress = 120, character_id = 1010011 }, Reason.NotPossible),
            ("GET", "/orivelle_stairs/game_stages/-1", null, Reason.NotPossible),
            ("POST", "/orivelle_stairs/game_stages/1001101102/playball", null, Reason.StageClosed),
            ("POST", "/orivelle_stairs/game_stages/99999999999999999999/playball", null, Reason.NotPossible),
            ("POST", "/match/gameset", new { playerScore = 1, rivalScore = 0 }, Reason.NoPendingMatch),
        })
            Assert.Equal((HttpStatusCode.BadRequest, reason), player.Send(method, path, body) is var answer ? (answer.Status, answer.Code) : default);
        // The size alone leads to this refusal, with a status of its own and not the usual
        // BadRequest.
        Assert.Equal(HttpStatusCode.RequestEntityTooLarge, player.Send("PATCH", "/user", new string(' ', 5_000_000)).Status);
        Assert.Equal(before, Look(player));

        // She keeps her role, while the reliever starts.
        static void SendPitcherToCenter(JsonNode team)
        {
            // The reliever goes to the pitcher's position in the first place, the pitcher to
            // position 8, and the center fielder to the reliever's place. The line-up stays
            // complete and nobody appears twice, so only the positions can be the reason for the
            // refusal.
            var (center, pitcher, reliever) = (team["characters"]![0]!, team["characters"]![8]!, team["characters"]![11]!);
            (center["position"], pitcher["position"], reliever["pitcherTurn"]) = (1, 8, 0);
            (center["id"], reliever["id"]) = ((ulong)reliever["id"]!, (ulong)center["id"]!);
        }
    }

    [Fact]
    public void A_team_is_kept_as_it_is_and_its_captain_belongs_to_it()
    {
        string identifier;
        using (var founder = Enter())
        {
            var team = founder.Send("GET", "/order").Body["order"]!;
            Assert.Equal(5, (int)team["availableBench"]!);
            // The captain named here is the girl who is taken out in the next step, so the server
            // has to find another one.
            team["captainId"] = 15;
            team["characters"]!.AsArray().RemoveAt(14);     // she stays at home
            // The girl at position 1, the starting pitcher, is expected to take over as captain.
            var starter = team["characters"]!.AsArray().Single(place => (int)place!["position"]! == 1)!["id"];
            Assert.Equal((ulong)starter!, (ulong)founder.Send("PATCH", "/order", new JsonObject { ["order"] = team.DeepClone() }).Body["order"]!["captainId"]!);
            identifier = founder.Identifier;
        }
        host.Dispose();
        // An empty place in the middle, and a school with the rank at which the bench grows.
        SchoolFile.Change(folder, "order", """{"characters":[{"id":1,"battingOrder":1,"position":1,"pitcherTurn":7}],"captainId":1,"availableBench":5}""");
        SchoolFile.Change(folder, "user", """{"id":1,"fullName":"A","youthRank":10,"act":60}""");
        host = Start();
        using var player = LogIn(identifier);
        var stored = player.Send("GET", "/order").Body["order"]!;
        // The stored 5 is raised to 6 because of the rank; the client doesn't have to ask for it.
        Assert.Equal(6, (int)stored["availableBench"]!);
        // A line-up with gaps can be saved as it was received, but a match can't begin with it.
        Assert.Equal(Reason.None, player.Send("PATCH", "/order", new JsonObject { ["order"] = stored.DeepClone() }).Code);
        Assert.Equal(6, (int)player.Send("GET", "/order").Body["order"]!["availableBench"]!);
        Assert.Equal(Reason.BadLineUp, player.Send("POST", $"{FirstStage}/playball").Code);
    }

    [Fact]
    public void Only_the_right_signature_opens_a_school()
    {
        using var player = Enter();
        // Signed for GET /user. The rows below change the path, the method, the signature or the
        // token, or send no signature at all.
        string valid = player.Token.AuthorizationHeader(new($"{host.Address}/user"), "GET");
        foreach (var (path, method, authorization) in new[]
        {
            ("/order", "GET", valid), ("/user", "PATCH", valid), ("/user", "GET", valid.Replace("mac=\"", "mac=\"A")),
            ("/user", "GET", valid.Replace(player.Token.AccessToken, "x")),
            ("/user", "GET", ""), ("/user", "GET", player.Basic()),
        })
            Assert.Equal(HttpStatusCode.Unauthorized, player.Send(method, path, authorization: authorization).Status);
        // The same header still opens the request for which it was made, after all the refused
        // ones.
        Assert.Equal(HttpStatusCode.OK, player.Send("GET", "/user", authorization: valid).Status);
        Assert.Equal(Reason.UnknownAccount, player.Send("POST", "/auth/login", authorization: "Basic " + Convert.ToBase64String("10000001:wrong"u8)).Code);
        // Credentials that can't be decoded get the same answer as a wrong password, not an error
        // of another kind.
        Assert.Equal(Reason.UnknownAccount, player.Send("POST", "/auth/login", authorization: "Basic ???").Code);
    }

    [Theory]
    [InlineData("Origin", "http://127.0.0.1")]
    [InlineData("Host", "pages.example")]
    public void A_page_in_a_browser_gets_no_answer(string header, string value)
    {
        // A plain client without a proxy, so that the header under test reaches the server
        // directly.
        using var http = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        using var request = new HttpRequestMessage(HttpMethod.Get, $"{host.Address}/constants");
        request.Headers.Add(header, value);
        // The refusal holds even for constants, which need no login here.
        Assert.Equal(HttpStatusCode.Forbidden, http.Send(request).StatusCode);
    }

    [Fact]
    public void A_clock_that_is_set_right_costs_no_stamina_and_one_day_of_presents()
    {
        using var player = Enter();
        // This isn't a mere question: the request takes the stamp if there is one, so the number
        // and order of calls matter.
        bool Stamped() => player.Send("PATCH", "/login_bonuses").Body["normalLoginBonus"] != null;
        clock.Start += TimeSpan.FromDays(300);
        player.Login();
        Assert.True(Stamped());
        player.Send("POST", $"{FirstStage}/playball");
        clock.Start -= TimeSpan.FromDays(300);
        // 60 less the 6 of the match. The way back over 300 days neither takes nor gives any
        // stamina.
        Assert.Equal(54, (int)User(player)["act"]!);
        // The day on which the clock is set right brings no stamp, the one after it does.
        Assert.False(Stamped());
        clock.Start += TimeSpan.FromDays(1);
        Assert.True(Stamped());
    }

    /// The identifier gives access to the school. If the answer to a registration gets lost, nobody else may receive it.
    [Fact]
    public void Only_the_same_device_gets_its_registration_again()
    {
        using var player = new Visitor(host.Address);
        // The version stays the same and the first 32 characters are new each time, so only the
        // ending can tell one device from another.
        string Register(string device) => player.Send("POST", "/auth/registers", new { unique_id = $"{Guid.NewGuid():N}{device}" }, version: "1").Text;
        string first = Register("mine");
        Assert.Equal(first, Register("mine"));
        Assert.NotEqual(first, Register("other"));
        // Another registration in between doesn't push out the answer kept for the first device.
        Assert.Equal(first, Register("mine"));
        // An id that is too short can't stand for a device, so the same request twice makes two
        // different schools.
        Assert.NotEqual(player.Send("POST", "/auth/registers", new { unique_id = "short" }, version: "1").Text,
            player.Send("POST", "/auth/registers", new { unique_id = "short" }, version: "1").Text);
        // Latin1 gives each byte one character, so the binary file can be searched as text. The
        // identifier must not be found in it.
        Assert.DoesNotContain((string)JsonNode.Parse(first)!["identifier"]!,
            File.ReadAllText(Path.Combine(folder, GameServer.StateFileName), System.Text.Encoding.Latin1));
    }

    [Fact]
    public void A_damaged_state_file_is_left_alone()
    {
        string identifier;
        using (var player = Enter()) identifier = player.Identifier;
        host.Dispose();
        string file = Path.Combine(folder, GameServer.StateFileName);
        byte[] bytes = File.ReadAllBytes(file);
        // Starts in the middle, so the file must have at least 10000 bytes; with fewer, Fill would
        // throw.
        Array.Fill<byte>(bytes, 7, bytes.Length / 2, 5000);      // more than a page
        File.WriteAllBytes(file, bytes);

        host = Start();
        using var again = new Visitor(host.Address) { Identifier = identifier };
        // The server runs in spite of the damage and explains itself with a maintenance message
        // that names the file.
        var answer = again.Send("POST", "/auth/login", authorization: again.Basic());
        Assert.Equal(HttpStatusCode.ServiceUnavailable, answer.Status);
        Assert.Contains(file, (string)answer.Body["maintenance"]!["message"]!);
        // Stopped first, so that anything written while closing would show in the comparison too.
        host.Dispose();
        Assert.Equal(bytes, File.ReadAllBytes(file));
    }

    [Fact]
    public void An_emptied_state_file_is_damaged_and_without_it_a_new_game_begins()
    {
        host.Dispose();
        string file = Path.Combine(folder, GameServer.StateFileName);
        File.WriteAllBytes(file, []);
        host = Start();
        // An existing file without content counts as damaged and isn't taken for a new game. Its
        // length afterwards shows that nothing was written to it.
        AssertClosed(host, notices => notices.saveDamaged);
        host.Dispose();
        Assert.Equal(0, new FileInfo(file).Length);

        File.Delete(file);
        // This belongs to the deleted file and mustn't get into the new game. It is moved aside
        // with its content, as the last line shows.
        File.WriteAllText(file + "-wal", "of the earlier file");
        host = Start();
        using var player = Enter();
        Assert.Equal("of the earlier file", File.ReadAllText(file + "-wal.old"));
    }

    [Fact]
    public void A_second_game_cannot_open_the_same_file()
    {
        using var first = Enter();
        // Works on the same folder while the first server is running. The second starts but stays
        // closed, and the first goes on undisturbed.
        using var second = Start();
        AssertClosed(second, notices => notices.saveInUse);
        Assert.Equal(HttpStatusCode.OK, first.Send("GET", "/user").Status);
    }

    [Fact]
    public void Whoever_starts_again_at_once_does_not_hear_of_the_game_that_has_just_died()
    {
        host.Dispose();
        // Stands for the dying game, which still holds the lock. Open needs the lock file to be
        // there after the host has stopped.
        var held = new FileStream(Path.Combine(folder, GameServer.StateFileName + ".lock"), FileMode.Open, FileAccess.Write, FileShare.None);
        // Lets go after 300 milliseconds. Start has to wait at least that long to come up without
        // a fault.
        using var end = new Timer(_ => held.Dispose(), null, 300, Timeout.Infinite);
        using var second = Start();
        Assert.Equal("", second.Server.Fault);
    }

    [Theory]
    [InlineData(".lock")]
    [InlineData("")]        // a file that couldn't be opened isn't used the next time
    public void A_folder_that_takes_no_files_is_told(string ending)
    {
        host.Dispose();
        string file = Path.Combine(folder, GameServer.StateFileName + ending);
        File.Delete(file);
        // A folder with the name of the file makes opening it fail, whatever rights the user of
        // the tests has.
        Directory.CreateDirectory(file);
        host = Start();
        AssertClosed(host, notices => notices.saveUnwritable);
    }

    /// <summary>
    /// Asks without having entered, because a closed server must answer with its message before any
    /// login. The expected text is the notice from the server's own content with the path of the
    /// state file put in.
    /// </summary>
    void AssertClosed(WebHost server, Func<ServerMessages, string> notice)
    {
        using var player = new Visitor(server.Address);
        var answer = player.Send("GET", "/title");
        Assert.Equal(HttpStatusCode.ServiceUnavailable, answer.Status);
        string file = Path.Combine(folder, GameServer.StateFileName);
        Assert.Equal(string.Format(notice(server.Server.Content.Record<ServerMessages>()), file), (string)answer.Body["maintenance"]!["message"]!);
    }

    /// <summary>
    /// The first value, None, means success and needs no text. A new Reason without an entry among
    /// the errors makes this fail.
    /// </summary>
    [Fact]
    public void Every_refusal_has_a_text() =>
        Assert.All(Enum.GetValues<Reason>().Skip(1), reason => Assert.Contains(host.Server.Content.Constants.errors, error => error.errorCode == (int)reason));
}
