/*
 * Checks over HTTP how schools are registered, moved to another device, deleted and given
 * presents. Each Visitor plays one device with its own identifier and session, while all of them
 * talk to the one host of the fixture. Mails which the server sends are gathered in a list, from
 * which the tests take the codes they have to send back. Time passes only where a test moves the
 * clock, and a restart of the host shows what was really stored.
 */
using System.Net;

namespace Quorvin.LocalServer;

public sealed class AccountTests : ServerFixture
{
    readonly List<Mail> mails = [];

    /// <summary>
    /// The code of the latest mail, so it has to be read before another one is sent. It throws
    /// while there is no mail yet.
    /// </summary>
    string Code => mails[^1].Code;
    /// <summary>
    /// Differs from the real code in either case: 000000 gives 000001, and whatever else gives
    /// 000000.
    /// </summary>
    string WrongCode => Code == "000000" ? "000001" : "000000";

    /// <summary>
    /// Listens to each host that is started, because a test may dispose the host and call this
    /// again. The list itself outlives the restart, so earlier codes stay readable.
    /// </summary>
    private protected override WebHost Start()
    {
        var started = base.Start();
        started.Server.Mailed += mails.Add;
        return started;
    }

    static Reason Post(Visitor player, string path, object body) => player.Send("POST", path, body).Code;

    /// <summary>
    /// An address only counts once the mailed code is confirmed; the second request therefore needs
    /// the mail that the first one caused.
    /// </summary>
    void Register(Visitor player, string email, string password)
    {
        Assert.Equal(Reason.None, Post(player, "/auth/email_tokens", new { email, password, password_confirmation = password }));
        Assert.Equal(Reason.None, Post(player, "/auth/email_tokens/confirm", new { token = Code }));
    }

    /// <summary>
    /// On success the answer carries a new identifier. The asking visitor doesn't take it on by
    /// itself; someone has to log in with it to complete the move.
    /// </summary>
    static Visitor.Answer TakeOver(Visitor player, string email, string password) =>
        player.Send("POST", "/auth/transfers/email", new { email, password, device = new { unique_id = "x", platform = "Linux" } });

    [Fact]
    public void A_school_moves_and_the_old_device_stays_out_only_after_the_first_login()
    {
        using var old = Enter();
        old.Send("PATCH", "/user", new { user = new { userName = "Kon" } });
        Register(old, "kon@hill.jp", "pass1");
        old.Send("PUT", "/transfers", new { preference = "settings" });
        Assert.True((bool)old.Send("GET", "/transfers").Body["transfer"]!["available"]!);

        using var other = Enter();
        // The address is found although its capitals differ from the registered ones.
        Assert.Equal("Kon",
            (string?)other.Send("POST", "/user/pretransfer/validate", new { email = "KON@hill.jp", password = "pass1" }).Body["user"]!["fullName"]);
        foreach (var (email, password) in new[] { ("kon@hill.jp", "pass2"), ("hill.jp", "pass1"), ("other@hill.jp", "pass1") })
            Assert.Equal(email == "hill.jp" ? Reason.BadAddress : Reason.WrongPassword, TakeOver(other, email, password).Code);
        // Taking over twice gives two identifiers, and the second makes the first worthless. This
        // is the case of a device that asks again because it missed the answer.
        string lost = (string)TakeOver(other, "kon@hill.jp", "pass1").Body["identifier"]!,
            kept = (string)TakeOver(other, "kon@hill.jp", "pass1").Body["identifier"]!;

        // The old device can still log in here, as nobody has used the new identifier. The login
        // on the next line is what shuts it out.
        old.Login();
        using var arrived = LogIn(kept);
        Assert.Equal("settings", (string?)arrived.Send("GET", "/transfers/action").Body["transfer"]!["preference"]);
        Assert.Equal(HttpStatusCode.Unauthorized, old.Send("GET", "/user").Status);
        foreach (string identifier in new[] { old.Identifier, lost })
        {
            using var late = new Visitor(host.Address) { Identifier = identifier };
            Assert.Equal(Reason.UnknownAccount, late.Send("POST", "/auth/login", authorization: late.Basic()).Code);
        }
        // The device that asked for the move keeps the session of its own school.
        Assert.Equal(HttpStatusCode.OK, other.Send("GET", "/user").Status);
    }

    /// The game may crash before it has stored the answer.
    [Fact]
    public void Who_registers_again_before_entering_gets_the_same_school()
    {
        using var player = new Visitor(host.Address);
        // The random part in front is new on each call and 32 characters long, while the end stays
        // the same. So the server has to recognise the device by what follows those 32 characters.
        string School(string device)
        {
            player.Identifier = (string)player.Send("POST", "/auth/registers", new { unique_id = $"{Guid.NewGuid():N}{device}" }).Body["identifier"]!;
            return Id(player);
        }
        string first = School("mine");
        Assert.NotEqual(first, School("other"));
        Assert.Equal(first, School("mine"));
        // The first login ends the repetition: from here on the same device gets another school.
        player.Login();
        Assert.NotEqual(first, School("mine"));
    }

    [Fact]
    public void Mailed_codes_end_with_time_and_wrong_tries()
    {
        using var player = Enter();
        Register(player, "a@b.jp", "first");
        // Confirming once more with the same code does no harm, so a repeated request still
        // succeeds.
        Assert.Equal(Reason.None, Post(player, "/auth/email_tokens/confirm", new { token = Code }));

        Assert.Equal(Reason.None, Post(player, "/auth/email_tokens", new { email = "c@d.jp", password = "second", password_confirmation = "second" }));
        // Five wrong tries use the code up, which is why even the right one is refused on the next
        // line.
        for (int i = 0; i < 5; i++) Assert.Equal(Reason.WrongCode, Post(player, "/auth/email_tokens/confirm", new { token = WrongCode }));
        Assert.Equal(Reason.WrongCode, Post(player, "/auth/email_tokens/confirm", new { token = Code }));

        Assert.Equal(Reason.None, Post(player, "/auth/removal_token_issuance", new { email = "a@b.jp" }));
        // Thirty minutes are enough to end the code. The school isn't removed, and the steps below
        // go on with its address.
        clock.Start += TimeSpan.FromMinutes(30);
        Assert.Equal(Reason.WrongCode, player.Send("DELETE", "/auth/removes", new { auth_token = Code }).Code);

        // One wrong try leaves this code valid, but a successful one spends it: the password
        // becomes "third", and the attempt to make it "fourth" fails.
        Assert.Equal(Reason.None, Post(player, "/auth/reissue_tokens", new { user_id = 0, email = "a@b.jp" }));
        Assert.Equal(Reason.WrongCode,
            Post(player, "/auth/reissue_tokens/reissue", new { token = WrongCode, password = "third", password_confirmation = "third" }));
        Assert.Equal(Reason.None, Post(player, "/auth/reissue_tokens/reissue", new { token = Code, password = "third", password_confirmation = "third" }));
        Assert.Equal(Reason.WrongCode,
            Post(player, "/auth/reissue_tokens/reissue", new { token = Code, password = "fourth", password_confirmation = "fourth" }));
        Assert.Equal((Reason.WrongPassword, Reason.None), (TakeOver(player, "a@b.jp", "first").Code, TakeOver(player, "a@b.jp", "third").Code));

        // Sending the same version as another player doesn't replace the password.
        Reason Ask(string password) => player.Send("POST", "/user/pretransfer/validate", new { email = "a@b.jp", password }, version: "7").Code;
        Assert.Equal((Reason.None, Reason.WrongPassword), (Ask("third"), Ask("wrong")));

        using var other = Enter();
        // The address already belongs to the first player, and other capitals don't make it a new
        // one.
        Assert.Equal(Reason.BadAddress, Post(other, "/auth/email_tokens", new { email = "A@b.jp", password = "mine", password_confirmation = "mine" }));
        Assert.Equal(Reason.BadInput, Post(other, "/auth/email_tokens", new { email = "e@f.jp", password = "abc", password_confirmation = "abc" }));
    }

    [Fact]
    public void A_deleted_school_is_gone_for_good()
    {
        using var player = Enter();
        using var other = Enter();
        Register(player, "a@b.jp", "first");
        player.Send("PATCH", "/user", new { user = new { userName = "Xylo" } });
        Post(player, "/auth/removal_token_issuance", new { email = "a@b.jp" });
        // Both requests carry the same version and code, and the second gets the same answer
        // although the school is already gone.
        foreach (string version in new[] { "7", "7" })      // the answer may get lost
            Assert.Equal(HttpStatusCode.NoContent, player.Send("DELETE", "/auth/removes", new { auth_token = Code }, version).Status);

        // The pattern matches whatever comes, so it only names the answer; status and code are
        // thus read from a single request.
        Assert.Equal((HttpStatusCode.Unauthorized, Reason.DeletedAccount),
            player.Send("GET", "/user") is var refused ? (refused.Status, refused.Code) : default);
        // The new host knows only what was stored, so the refusals below show that the deletion
        // outlives a restart.
        host.Dispose();
        host = Start();
        using var again = new Visitor(host.Address) { Identifier = player.Identifier };
        Assert.Equal((HttpStatusCode.Unauthorized, Reason.DeletedAccount),
            again.Send("POST", "/auth/login", authorization: again.Basic()) is var late ? (late.Status, late.Code) : default);
        Assert.Equal(Reason.WrongPassword, TakeOver(again, "a@b.jp", "first").Code);
        using var untouched = LogIn(other.Identifier);
        Assert.Equal(HttpStatusCode.OK, untouched.Send("GET", "/user").Status);
        using var next = Enter();
        // Three different numbers mean that the new school didn't inherit the number of the
        // deleted one.
        Assert.Equal(3, new[] { player, other, next }.Select(visitor => visitor.Basic().Length > 0 ? Id(visitor) : "").Distinct().Count());
        host.Dispose();
        // The host is stopped first, so that the file is complete. Latin1 turns each byte into one
        // character, which lets the name be searched for even between binary data.
        Assert.DoesNotContain("Xylo", File.ReadAllText(Path.Combine(folder, GameServer.StateFileName), System.Text.Encoding.Latin1));
        host = Start();
    }

    [Fact]
    public void A_number_and_a_password_open_a_school_elsewhere()
    {
        using var player = Enter();
        // Each request makes a new password and ends the one before it; the older one is kept to
        // show that it is refused.
        string older = (string)player.Send("POST", "/zell/links_neo").Body["password"]!,
            password = (string)player.Send("POST", "/zell/links_neo").Body["password"]!;
        Assert.True(password.IsPassword(8, 8));
        int id = int.Parse(Id(player));
        using var other = Enter();
        object Link(string word, int from) => new { password = word, user_id = from, device = new { platform = "Linux" } };
        Assert.Equal(id, (int)other.Send("POST", "/zell/prelinks", new { user_id = id, password }).Body["user"]!["id"]!);
        Assert.Equal(Reason.WrongLink, Post(other, "/zell/prelinks", new { user_id = id, password = older }));
        Assert.Equal(Reason.UnknownSchool, other.Send("GET", "/zell/prelinks/5").Code);
        // Number 5 has no school. Looking it up says so, but trying to link to it only answers
        // that the link is wrong.
        Assert.Equal(Reason.WrongLink, other.Send("PUT", "/zell/links/5", Link(password, 1)).Code);
        Assert.Equal(Reason.OwnSchool, player.Send("PUT", $"/zell/links/{id}", Link(password, id)).Code);
        Assert.Equal(id, (int)other.Send("PUT", $"/zell/links/{id}", Link(password, int.Parse(Id(other)))).Body["userId"]!);
        // After a day the password has ended, and the answer says so instead of calling it wrong.
        clock.Start += TimeSpan.FromDays(1);
        Assert.Equal(Reason.EndedLink, other.Send("PUT", $"/zell/links/{id}", Link(password, 1)).Code);
    }

    [Fact]
    public void A_code_brings_its_presents_once()
    {
        using var player = Enter();
        int before = Gems();
        // Moves the start of this code a minute ahead of the clock, so that it is refused as too
        // early below.
        host.Server.Content.Table<Serial>().First(serial => serial.code == "SECONDISTHEKITTY").from = clock.GetUtcNow().ToUnixTimeSeconds() + 60;
        // Small letters work as well, and they spend the same code: its spelling in capitals
        // counts as used right after.
        Assert.Equal(60, (int)player.Send("PATCH", "/serials", new { code = "nagigaoka4oclock" }).Body["rewards"]![0]!["quantity"]!);
        foreach (var (code, reason) in new[] { ("NAGIGAOKA4OCLOCK", Reason.UsedSerial), ("NAGIGAOKA5OCLOCK", Reason.UnknownSerial),
            ("NAGIGAOKA", Reason.IncompleteSerial),
            ("SECONDISTHEKITTY", Reason.EarlySerial) })
            Assert.Equal(reason, player.Send("PATCH", "/serials", new { code }).Code);
        // Only the one accepted code has paid, 60 in all; the four refused ones added nothing.
        Assert.Equal(before + 60, Gems());
        // The clock only goes forward, up to the start of a code that lies ahead. Each code gets a
        // new player, as it is spent for each school by itself: the one used above works again
        // here.
        foreach (var serial in host.Server.Content.Table<Serial>())
        {
            clock.Start += TimeSpan.FromSeconds(Math.Max(0, serial.from - clock.GetUtcNow().ToUnixTimeSeconds()));
            using var other = Enter();
            Assert.Equal(HttpStatusCode.OK, other.Send("PATCH", "/serials", new { serial.code }).Status);
        }

        int Gems() => (int)player.Send("GET", "/user").Body["user"]!["freeStar"]!;
    }

    /// <summary>
    /// The identifier is Base64 of a text divided by colons, and its second part is the number of
    /// the school.
    /// </summary>
    static string Id(Visitor player) => System.Text.Encoding.UTF8.GetString(Convert.FromBase64String(player.Identifier)).Split(':')[1];
}
