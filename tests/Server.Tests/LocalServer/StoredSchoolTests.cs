/*
 * Starts the server on a temporary folder and checks how it treats the stored school after a kill,
 * a swapped backup, damage, a removal or a look by another program. Found creates a school and
 * closes the server; the test then changes the file from outside, and Return opens it again under
 * the same identifier. Start runs the server inside the test, where it can be closed properly,
 * while ServerProcess runs it as a process whose end leaves changes in the journal beside the
 * file.
 */
using System.Diagnostics;
using System.Net;
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.LocalServer;

/// What can happen to the file with the schools while the game isn't using it.
public sealed class StoredSchoolTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("quorvin-stored").FullName;
    readonly TestHost game = new();
    /// <summary>
    /// Start overwrites this, so a test closes one host before it starts the next. Dispose may then
    /// close the last one a second time.
    /// </summary>
    WebHost? host;

    public void Dispose()
    {
        host?.Dispose();
        Directory.Delete(folder, true);
    }

    WebHost Start(string from) => host = WebHost.Start(new(from) { Clock = game.World.Clock, Random = new(1) });

    /// Creates a school and closes the game.
    string Found()
    {
        using var player = new Visitor(Start(folder).Address).Enter();
        // With the server closed the file alone is complete, so callers can copy or edit it.
        host!.Dispose();
        return player.Identifier;
    }

    Visitor Return(string identifier, string? from = null)
    {
        var player = new Visitor(Start(from ?? folder).Address) { Identifier = identifier };
        player.Login();
        return player;
    }

    [Fact]
    public void A_copy_of_the_file_alone_holds_the_school_after_a_kill()
    {
        string identifier;
        using (var server = new ServerProcess(folder))
        using (var player = new Visitor(server.Address).Enter())
        {
            identifier = player.Identifier;
            player.Send("PATCH", "/user", new { user = new { userName = "Kon" } });
        }
        // The copy lacks the journal, where the new name still is. Starting and ending the server
        // once more brings it into the file.
        Assert.NotEqual("Kon", NameInCopy());
        new ServerProcess(folder).Dispose();
        Assert.Equal("Kon", NameInCopy());

        string? NameInCopy()
        {
            // The copy is opened in a folder of its own, so that looking at it leaves the original
            // and its journal alone.
            string copy = Directory.CreateTempSubdirectory("quorvin-copy").FullName;
            File.Copy(Path.Combine(folder, GameServer.StateFileName), Path.Combine(copy, GameServer.StateFileName));
            using var player = Return(identifier, copy);
            string? name = (string?)player.Send("GET", "/user").Body["user"]!["fullName"];
            host!.Dispose();
            Directory.Delete(copy, true);
            return name;
        }
    }

    [Fact]
    public void While_another_program_reads_the_file_the_game_says_so_soon_and_then_goes_on()
    {
        using var game = TestGame.New();
        game.Server.Dispose();
        using (var viewer = SchoolFile.Open(DataFolder.Of("server")))
        {
            using (var look = viewer.CreateCommand())
            {
                // Opening a database may not touch the file yet, but a query does. The connection
                // then stays open to the end of the outer block, longer than this command.
                look.CommandText = "SELECT count(*) FROM doc";
                look.ExecuteScalar();
            }
            var watch = Stopwatch.StartNew();
            game.Restart();
            Assert.InRange(watch.Elapsed.TotalSeconds, 0, 25);      // It takes one second, or several on a busy machine. The database itself would wait for 30.
            game.Until(() => game.Shows<MaintenanceScene>());
            Assert.Equal(string.Format(game.Server.Server.Content.Record<ServerMessages>().saveHeld, DataFolder.Of("server/school.db")),
                MaintenanceContents.Message);

            // The screen doesn't change meanwhile, and there is a text to read.
            var screen = SceneManager.I.CurrentScene;
            game.Host.Seconds(25);
            Assert.Same(screen, SceneManager.I.CurrentScene);
            game.Tap("informationButton");
            game.Until(() => game.Shows<AnnouncementScene>() && game.Host.World.Scenes.Find<AnnouncementListContent>() != null);
            game.Host.Seconds(20);
            game.Tap("backButton");
            game.Until(() => game.Shows<MaintenanceScene>());
        }
        // The viewer is closed now, and the game has to go on by itself without a restart.
        game.Host.Seconds(10);
        game.Until(() => game.Shows<TitleScene>());
        game.Send(new ConstantsTask());
    }

    /// The message asks the player to remove the journal, but few players would do that.
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void A_backup_is_not_mixed_with_the_journal_of_a_later_game(int matches)
    {
        string identifier = Found(), file = Path.Combine(folder, GameServer.StateFileName), journal = file + "-wal";
        byte[] backup = File.ReadAllBytes(file);
        // Two runs leave their changes in the journal, and the matches make it longer.
        for (int game = 0; game < 2; game++)
        {
            using var server = new ServerProcess(folder);
            using var player = new Visitor(server.Address) { Identifier = identifier };
            player.Login();
            player.Send("PATCH", "/user", new { user = new { userName = $"Kon {game}" } });
            for (int match = 0; match < matches; match++)
            {
                player.Send("POST", "/orivelle_stairs/game_stages/1001101101/playball");
                player.Send("POST", "/match/gameset", new { playerScore = 2, rivalScore = 1 });
            }
        }
        // The older file now lies beside a newer journal, which must not be played into it.
        File.WriteAllBytes(file, backup);
        byte[] later = File.ReadAllBytes(journal);
        Start(folder);
        Assert.Equal("", host!.Server.Fault);
        host.Dispose();
        // Nobody has logged in since the start, so the file must equal the backup byte for byte,
        // and the journal is kept whole under a new name.
        Assert.Equal(backup, File.ReadAllBytes(file));
        Assert.Equal(later, File.ReadAllBytes(journal + ".old"));
    }

    [Fact]
    public void A_damaged_record_closes_the_school_until_a_backup_lies_there()
    {
        string identifier = Found(), file = Path.Combine(folder, GameServer.StateFileName);
        byte[] backup = File.ReadAllBytes(file);
        SchoolFile.Write(folder, "items", "{\"items\":");
        using var player = Return(identifier);
        // The second try shows that the first hasn't replaced the damaged record with an empty
        // one.
        for (int tries = 0; tries < 2; tries++) Assert.Equal(HttpStatusCode.ServiceUnavailable, player.Send("GET", "/items").Status);
        // The server keeps running and must notice the new file by itself.
        File.WriteAllBytes(file, backup);
        Assert.Equal(HttpStatusCode.OK, player.Send("GET", "/items").Status);
    }

    [Fact]
    public void After_the_file_was_deleted_nobody_plays_on_in_vain()
    {
        using var player = new Visitor(Start(folder).Address).Enter();
        string file = Path.Combine(folder, GameServer.StateFileName), elsewhere = file + ".moved";
        File.Move(file, elsewhere);
        // The change is refused instead of being accepted with no file to keep it. Once the file
        // is back, the same server takes it.
        Assert.Equal(HttpStatusCode.ServiceUnavailable, player.Send("PATCH", "/user", new { user = new { userName = "Kon" } }).Status);
        File.Move(elsewhere, file);
        Assert.Equal(HttpStatusCode.OK, player.Send("PATCH", "/user", new { user = new { userName = "Kon" } }).Status);
    }

    /// They may come from a newer version.
    [Fact]
    public void Unknown_members_and_names_stay_as_they_are()
    {
        string identifier = Found();
        SchoolFile.Write(folder, "items",
            """{"items":[{"itemId":1,"itemType":"Comet","amount":3,"tail":{"long":[true]}},{"itemId":1,"itemType":"Moon","amount":4}],"sky":"wide"}""");
        using (var player = Return(identifier))
        {
            Assert.Contains("\"itemType\":\"Comet\"", player.Send("GET", "/items").Text);
            host!.Dispose();
        }
        // The added expireAt shows that the server has rewritten the document, and yet tail, sky
        // and the unknown types are kept.
        Assert.Equal(
            """{"items":[{"itemId":1,"itemType":"Comet","amount":3,"expireAt":0,"tail":{"long":[true]}},{"itemId":1,"itemType":"Moon","amount":4,"expireAt":0}],"sky":"wide"}""", SchoolFile.Read(folder, "items"));
    }

    /// <summary>
    /// The four texts are cut off, of a wrong type, null and empty.
    /// </summary>
    [Theory]
    [InlineData("{\"id\":\"3\",\"characterId\":10")]
    [InlineData("{\"id\":\"3\",\"skills\":5}")]
    [InlineData("null")]
    [InlineData("")]
    public void One_damaged_card_costs_only_that_card(string damaged)
    {
        string identifier = Found();
        SchoolFile.Write(folder, "card/0000000003", damaged);
        using var log = new LogLines();
        using (var player = Return(identifier))
        {
            var cards = player.Send("GET", "/characters").Body["characters"]!.AsArray();
            Assert.Equal([1, 2, 4], cards.Take(3).Select(card => int.Parse($"{card!["id"]}")));
            Assert.Contains(log.Lines, line => line.Contains("card/0000000003"));
            Assert.Equal(Reason.BadLineUp, player.Send("POST", "/orivelle_stairs/game_stages/1001101101/playball").Code);      // she was in the line-up
            host!.Dispose();
        }
        // The damaged text stays in the file as it was, though the card is left out of the list.
        Assert.Equal(damaged, SchoolFile.Read(folder, "card/0000000003"));
    }
}
