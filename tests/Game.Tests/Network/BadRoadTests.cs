/*
 * Replaces the game's HTTP client by one that runs through Road, which passes a request on, spoils
 * its answer or answers by itself. A test queues its troubles first and then acts as the player;
 * each request takes the oldest trouble, so their order is the order of the requests. Results are
 * read from the dialogs, from the callbacks noted in "seen", and from the stamina the server
 * reports: 60 untouched, 54 after one paid match.
 */
using System.Net;
using System.Text;
using Quorvin.Scene;

namespace Quorvin.Network;

/// The real game and its real server with a bad connection between them. A match costs six stamina: the player must never pay
/// twice for it, nor lose anything.
public sealed class BadRoadTests : GameFixture
{
    readonly Road road = new();
    readonly List<string> seen = [];

    /// <summary>
    /// The base constructor has already run, so whatever it sent did not pass through this road.
    /// </summary>
    public BadRoadTests() => WebRequestHelper.Client = new(road);

    /// Passes on requests, some of them with errors.
    sealed class Road() : DelegatingHandler(new SocketsHttpHandler { UseProxy = false })
    {
        // A trouble receives a function that sends the real request, and may call it or leave it
        // out.
        public Queue<Func<Func<Task<HttpResponseMessage>>, Task<HttpResponseMessage>>> Trouble { get; } = [];

        /// Requests to this path fail.
        public (string Path, int Status) Broken { get; set; }

        // Answers without calling the server, which therefore cannot have charged anything.
        public void Answers(int status, string body) => Trouble.Enqueue(_ =>
            Task.FromResult(new HttpResponseMessage((HttpStatusCode)status) { Content = new StringContent(body, Encoding.UTF8, "application/json") }));

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end)
        {
            // Unset, the path is null and matches no request. Otherwise each request to it queues
            // a failure, which it takes itself if nothing else is waiting.
            if (request.RequestUri!.AbsolutePath == Broken.Path) Answers(Broken.Status, "");
            Func<Func<Task<HttpResponseMessage>>, Task<HttpResponseMessage>>? trouble;
            // An empty queue leaves the trouble null, and the request passes unharmed.
            lock (Trouble) Trouble.TryDequeue(out trouble);
            return trouble == null ? base.SendAsync(request, end) : trouble(() => base.SendAsync(request, end));
        }
    }

    /// <summary>
    /// Status and headers arrive, but reading the body fails.
    /// </summary>
    sealed class CutStream : MemoryStream
    {
        public override ValueTask<int> ReadAsync(Memory<byte> buffer, CancellationToken end = default) => throw new IOException("cut");
    }

    sealed class ShiftedClock(TimeProvider real, TimeSpan by) : TimeProvider
    {
        public override DateTimeOffset GetUtcNow() => real.GetUtcNow() + by;
    }

    /// <summary>
    /// Each callback leaves a word, so a callback that came twice would show as two entries.
    /// </summary>
    void Play() => NetworkManager.I.Connect(new(new StairPlayballTask(1001101101, 1001101))
    {
        OnSuccess = () => seen.Add("played"),
        OnCanceled = () => seen.Add("cancelled"),
        OnError = error =>
        {
            seen.Add("refused");
            NetworkManager.ShowApiErrorDialog(error);
        },
    });

    /// <summary>
    /// Sends a request of its own, so a trouble still in the queue would strike here.
    /// </summary>
    int Stamina()
    {
        game.Send(new UserTask());
        return Player.User.Data!.user!.act;
    }

    void AssertFree()
    {
        // Gives closing dialogs and the loading cover time to go before they are looked for.
        game.Step(60);
        Assert.Null(DialogManager.FrontDialog);
        Assert.False(NetworkManager.I.ApiRunning);
        Assert.True(ModalScreenManager.I.GetLoadingHandler().Hidden);
    }

    [Theory]
    [InlineData(401)]
    [InlineData(403)]
    [InlineData(409)]
    [InlineData(500)]
    public void A_refusal_leads_to_the_title_and_costs_nothing(int status)
    {
        road.Answers(status, "");
        Play();
        game.Until(() => DialogManager.FrontDialog is OkCancelDialog);
        // The dialog needs some frames to open before its button is tapped.
        game.Step(40);
        game.Tap("okButton");
        game.Until(() => game.Shows<TitleScene>());
        AssertFree();
        Assert.Equal(60, Stamina());
    }

    [Theory]
    [InlineData("ranking")]
    [InlineData("scouting")]
    public void Whoever_has_read_of_a_failure_hears_no_other_reason_for_it(string wanted)
    {
        road.Answers(500, "");
        if (wanted == "ranking") RankingBoardScene.ChangeScene(1);
        else ScoutPickupDialog.Open(new Model.Gacha { id = 1 });
        game.Until(() => DialogManager.FrontDialog is OkCancelDialog);
        game.Step(40);
        var told = DialogManager.FrontDialog;
        game.Tap("okButton");
        game.Until(() =>
        {
            // On the way to the title only the dialog already read may still be in front; a second
            // one, even with the same text, is another object and fails.
            if (DialogManager.FrontDialog is { } dialog) Assert.Same(told, dialog);
            return game.Shows<TitleScene>();
        });
    }

    [Theory]
    [InlineData("/mypage", 401)]
    [InlineData("/order", 401)]
    [InlineData("/order", 500)]
    public void A_failure_on_the_way_home_is_told_once(string path, int status)
    {
        road.Broken = (path, status);
        MyPageScene.ChangeScene();
        HashSet<DialogBase> told = [];
        game.Until(() =>
        {
            // Add is true only for a dialog not met before, so each is answered once and the set
            // counts them.
            if (DialogManager.FrontDialog is { } dialog && told.Add(dialog))
            {
                game.Step(40);
                game.Tap("okButton");
            }
            return game.Shows<TitleScene>();
        });
        AssertFree();
        Assert.Single(told);
    }

    [Theory]
    [InlineData(502)]
    [InlineData(504)]
    public void A_busy_server_is_asked_again(int status)
    {
        // Three failures are overcome without the player's help; the fourth request reaches the
        // server and is the only one to cost six.
        for (int i = 0; i < 3; i++) road.Answers(status, "<html>");
        Play();
        game.Until(() => seen.Count > 0);
        Assert.Equal(["played"], seen);
        AssertFree();
        Assert.Equal(54, Stamina());
    }

    [Fact]
    public void An_answer_that_was_cut_is_fetched_again_and_paid_once()
    {
        // One failure more than the busy server gives, so the player is asked. Each of these
        // requests does reach the server, which must still charge only once.
        for (int i = 0; i < 4; i++)
            road.Trouble.Enqueue(async pass =>
            {
                var answer = await pass();
                answer.Content = new StreamContent(new CutStream());
                return answer;
            });
        Play();
        game.Until(() => DialogManager.FrontDialog is OkCancelDialog);
        game.Step(40);
        game.Tap("okButton");
        game.Until(() => seen.Count > 0);
        Assert.Equal(["played"], seen);
        AssertFree();
        Assert.Equal(54, Stamina());
    }

    [Fact]
    public void A_late_answer_counts_once()
    {
        using var acted = new ManualResetEventSlim();
        // The server does its work, but the answer is replaced by a task that nobody completes.
        road.Trouble.Enqueue(async pass =>
        {
            await pass();
            acted.Set();
            return await new TaskCompletionSource<HttpResponseMessage>().Task;
        });
        // The order matters: without patience the frames run on while the answer is missing,
        // acted.Wait makes sure that the server has already charged, and only then does the time
        // limit pass. Patience is restored so that the repeated request can be answered.
        game.Host.World.Patience = TimeSpan.Zero;
        Play();
        game.Step();
        acted.Wait();
        game.Host.Seconds(ApiTask.TimeoutSecondDefault);
        game.Host.World.Patience = TimeSpan.FromSeconds(10);
        game.Until(() => seen.Count > 0);
        Assert.Equal(["played"], seen);
        Assert.Equal(54, Stamina());
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1,")]
    [InlineData("<html>")]
    [InlineData("""{"user":7}""")]
    public void An_answer_that_makes_no_sense_changes_nothing(string body)
    {
        road.Answers(200, body);
        // The senseless body meets the request sent by Stamina itself, so the 60 cannot come from
        // it.
        Assert.Equal(60, Stamina());
        Assert.True(game.Shows<MyPageScene>());
        AssertFree();
    }

    [Fact]
    public void A_clock_that_is_set_by_a_day_is_right_after_the_next_answer()
    {
        foreach (int days in (int[])[1, -1])
        {
            // The second turn moves the clock from a day ahead to a day behind, two days at once.
            TimeManager.Clock = new ShiftedClock(game.Host.World.Clock, TimeSpan.FromDays(days));
            Assert.Equal(60, Stamina());
            // Compared with the unshifted clock, within two seconds, since time passes between the
            // answer and this line.
            Assert.Equal(game.Host.World.Clock.GetUtcNow().ToUnixTimeSeconds(), TimeManager.ClientTimeStamp, 2d);
            AssertFree();
        }
    }
}
