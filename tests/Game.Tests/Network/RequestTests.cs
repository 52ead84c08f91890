/*
 * Checks what a failed, refused, lost or slow request does to the screen, the dialogs and the
 * player's data. A test sets the answer of the fake server, hands a list of Wish tasks to
 * NetworkManager and lets the game's time run until a dialog, a callback or a scene appears.
 * Answer presses the dialog's button, Seen tells which callbacks ran, Screen names the scene. Many
 * tests end with AssertFree, because a failure must not leave the screen blocked.
 */
using Quorvin.Model;
using Quorvin.Scene;

namespace Quorvin.Network;

/// What the player sees when a request fails.
public sealed class RequestTests : IDisposable
{
    /// <summary>
    /// The message is empty, so the text shown has to come from the constants set in the
    /// constructor: code 999 gives "No".
    /// </summary>
    const string Refusal = """{"error":{"code":999,"message":""}}""";

    readonly ScreenGame game = new();
    readonly FakeServer server = new();
    readonly List<string> seen = [];

    /// <summary>
    /// The token never expires here; otherwise a login would come first and the counted requests
    /// would not be right. The game starts in the field, so that a return to the title can be told
    /// from staying.
    /// </summary>
    public RequestTests()
    {
        SharedConstants.I = new() { errors = [new() { errorCode = 999, errorMessage = "No" }] };
        OAuth2MacToken.Instance.ExpireAt = long.MaxValue;
        game.Go(() => FieldScene.ChangeScene("f"));
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Parse accepts any content, so success depends on the status and the connection alone. With
    /// retry false the task must not be repeated.
    /// </summary>
    class Wish(string path = "/wish", bool retry = true) : ApiTask(Post, path)
    {
        protected override bool RetryEnabledDefault => retry;
        protected override bool Parse() => true;
    }

    /// <summary>
    /// OnError is left unset, which leaves failures to the general handling; a test that wants its
    /// own sets it before connecting.
    /// </summary>
    TaskListInfo List(params ApiTask[] tasks) => new(tasks)
    {
        OnSuccess = () => seen.Add("success"),
        OnCanceled = () => seen.Add("cancel"),
    };

    string Seen => string.Join(' ', seen);
    string Screen => SceneManager.I.CurrentScene!.GetType().Name;
    /// <summary>
    /// Null also if another kind of dialog is in front, such as the WebPageDialog.
    /// </summary>
    static OkCancelDialog? Dialog => DialogManager.FrontDialog as OkCancelDialog;

    /// <summary>
    /// Presses a button of the dialog and returns the dialog's text. The text is read before the
    /// tap, since the dialog is gone afterwards.
    /// </summary>
    string Answer(string button)
    {
        game.Host.Until(() => Dialog != null);
        game.Host.Seconds(0.6f);
        string text = Dialog!.Object.Find("descriptionText")!.Get<Text>()!.Value;
        game.Host.Tap(button);
        game.Host.Until(() => Dialog == null);
        return text;
    }

    /// <summary>
    /// The list has two requests, and the count of 1 shows that "/never" isn't sent after the first
    /// has failed. The player's data is set beforehand so that forgetting it can be seen: 401, 400
    /// and 404 drop it, 403 and 500 keep it.
    /// </summary>
    [Theory]
    [InlineData(401, "", "TitleScene", true)]
    [InlineData(401, Refusal, "TitleScene", true)]
    [InlineData(403, Refusal, "TitleScene", false)]
    [InlineData(400, Refusal, "TitleScene", true)]
    [InlineData(500, "", "TitleScene", false)]
    [InlineData(404, "<html>", "TitleScene", true)]
    public void One_failure_is_one_message_and_then_the_title(int status, string body, string screen, bool forgotten)
    {
        server.Answer = _ => FakeServer.Json(body, status);
        Player.User.Set(new());
        NetworkManager.I.Connect(List(new Wish(), new Wish("/never")));
        Assert.NotEqual("", Answer("okButton"));
        game.Settle();
        Assert.Equal((screen, forgotten, 1), (Screen, Player.User.Data == null, server.Requests.Count));
        AssertFree();
    }

    /// <summary>
    /// The time comes from the Retry-After header and the message from the body. Only the days of
    /// the end time are compared, not the seconds.
    /// </summary>
    [Fact]
    public void A_closed_server_leads_to_the_maintenance_screen_without_a_dialog()
    {
        server.Answer = _ =>
        {
            var answer = FakeServer.Json("""{"maintenance":{"message":"Back at noon"}}""", 503);
            answer.Headers.Add("Retry-After", "60");
            return answer;
        };
        NetworkManager.I.Connect(List(new Wish()));
        game.Host.Until(() => Screen == "MaintenanceScene");
        game.Settle();
        Assert.Equal(("Back at noon", TimeManager.Now.AddSeconds(60).Date), (MaintenanceContents.Message, MaintenanceContents.EndTime.Date));
        AssertFree();
    }

    /// <summary>
    /// A request is already counted when Answer runs, so attempts 1 to 4 are cut and the fifth gets
    /// "{}". The game makes four attempts by itself and then asks: OK sends the fifth and succeeds,
    /// cancel leaves it at four and leads to the title.
    /// </summary>
    [Theory]
    [InlineData("okButton", "success", 5, "FieldScene")]
    [InlineData("cancelButton", "cancel", 4, "TitleScene")]
    public void A_lost_connection_is_tried_again_as_the_same_wish(string button, string end, int sent, string screen)
    {
        server.Answer = _ => server.Requests.Count < 5 ? throw new HttpRequestException("cut") : FakeServer.Json("{}");
        NetworkManager.I.Connect(List(new Wish()));
        game.Host.Seconds(4);
        Assert.Equal(4, server.Requests.Count);
        Answer(button);
        game.Host.Until(() => Seen != "");
        game.Settle();
        Assert.Equal((end, sent, screen), (Seen, server.Requests.Count, Screen));
        // All attempts carry the same X-RequestVersion, which marks them as one wish.
        Assert.Single(server.Requests.Select(request => request.Headers["X-RequestVersion"]).Distinct());
        AssertFree();
    }

    /// <summary>
    /// Without retry, one cut connection leads straight to the dialog and the title, with a single
    /// request sent.
    /// </summary>
    [Fact]
    public void What_must_not_be_sent_twice_is_not()
    {
        server.Answer = _ => throw new HttpRequestException("cut");
        NetworkManager.I.Connect(List(new Wish(retry: false)));
        Answer("okButton");
        game.Settle();
        Assert.Equal(("TitleScene", 1), (Screen, server.Requests.Count));
    }

    /// <summary>
    /// Code 999 is among the reasons the feature names, so its callback runs once the dialog is
    /// answered and the scene stays.
    /// </summary>
    [Fact]
    public void A_refusal_that_the_feature_knows_keeps_the_player_where_he_is()
    {
        server.Answer = _ => FakeServer.Json(Refusal, 400);
        var list = List(new Wish());
        list.OnError = error => NetworkManager.ShowApiErrorDialog(error, [(Reason)999], () => seen.Add($"{error.Code}"));
        NetworkManager.I.Connect(list);
        Assert.Equal("No", Answer("okButton"));
        Assert.Equal(("999", "FieldScene"), (Seen, Screen));
        AssertFree();
    }

    /// <summary>
    /// Status 406 brings two dialogs in turn: a message, then a web page. The title follows after
    /// the page is closed.
    /// </summary>
    [Fact]
    public void A_newer_version_is_told_of_without_leaving_the_game()
    {
        server.Answer = _ => FakeServer.Json("", 406);
        NetworkManager.I.Connect(List(new Wish()));
        Answer("okButton");
        game.Settle();
        Assert.IsType<WebPageDialog>(DialogManager.FrontDialog);
        game.Host.Seconds(0.6f);
        game.Host.Tap("closeButton");
        game.Settle();
        Assert.Equal("TitleScene", Screen);
    }

    /// <summary>
    /// An expiry of 0 forces a login. The first two requests, login and constants, go out without
    /// the new token; "/a" and "/b" must both have it. These two run in parallel, hence the lock,
    /// and their order isn't checked.
    /// </summary>
    [Fact]
    public void Login_and_constants_come_before_what_needs_them()
    {
        OAuth2MacToken.Instance.ExpireAt = 0;
        var holdsToken = new List<bool>();
        server.Answer = request =>
        {
            lock (holdsToken) holdsToken.Add(request.Headers.TryGetValue("Authorization", out string? value) && value.Contains("fresh"));
            return FakeServer.Json(request.Path == "/auth/login" ? """{"accessToken":"fresh","secret":"s","expiresIn":60}""" : "{}");
        };
        game.Go(() => TitleScene.ChangeScene());
        NetworkManager.I.ConnectParallel(List(new Wish("/a"), new Wish("/b")));
        game.Host.Until(() => Seen != "");
        Assert.Equal(["/auth/login", "/constants"], server.Paths.Take(2));
        Assert.Equal([false, false, true, true], holdsToken);
    }

    /// <summary>
    /// Four attempts are made here too, but the failure ends in the log instead of a dialog or
    /// another scene.
    /// </summary>
    [Fact]
    public void A_request_in_the_background_fails_without_a_sign()
    {
        server.Answer = _ => FakeServer.Json("", 503);
        using var log = new LogLines();
        NetworkManager.I.ConnectBackGround(List(new Wish()));
        game.Host.Seconds(5);
        Assert.Equal((4, "FieldScene"), (server.Requests.Count, Screen));
        Assert.Contains(log.Lines, line => line.StartsWith("A request in the background failed"));
        AssertFree();
    }

    /// <summary>
    /// The second list succeeds while the first still waits, so ApiRunning must not be reset by
    /// whichever list ends first.
    /// </summary>
    [Fact]
    public void The_player_waits_until_the_last_of_several_answers()
    {
        game.Host.World.Patience = TimeSpan.FromSeconds(0.2);       // the slow request is never answered
        server.Answer = request => request.Path == "/slow" ? null : FakeServer.Json("{}");
        NetworkManager.I.Connect(List(new Wish("/slow")));
        NetworkManager.I.Connect(List(new Wish()));
        game.Host.Until(() => Seen != "");
        Assert.True(NetworkManager.I.ApiRunning);
    }

    /// <summary>
    /// The exception comes out of the host's step as an AggregateException. The game must be able
    /// to run on after it and take away the loading screen.
    /// </summary>
    [Fact]
    public void A_fault_in_the_game_releases_the_screen()
    {
        var list = List(new Wish());
        list.OnSuccess = () => throw new InvalidOperationException("fault");
        NetworkManager.I.Connect(list);
        Assert.Throws<AggregateException>(() => game.Host.Seconds(1));
        game.Host.Seconds(1);
        AssertFree();
    }

    void AssertFree()
    {
        Assert.Null(Dialog);
        Assert.False(NetworkManager.I.ApiRunning);
        Assert.True(ModalScreenManager.I.GetLoadingHandler().Hidden);
    }
}
