/*
 * Checks what ApiTask makes of an answer: its error, its model, the clock and the asset version.
 * Each test installs a FakeServer whose function supplies the answers, and Sent runs a small
 * Rename task in the host's world until it is done. Clock, tokens and asset version are static, so
 * they outlast the task that set them.
 */
namespace Quorvin.Network;

public class ApiTaskTests
{
    readonly TestHost host = new();

    sealed class Rename(ApiTask.RequestMethod method = ApiTask.RequestMethod.Patch) : ApiTask<Named>(method, "/names/1?all=1")
    {
        /// <summary>
        /// Tells three outcomes apart: null if UpdateModel never ran, "nothing" if it ran without
        /// an answer, otherwise the name.
        /// </summary>
        public string? Kept;
        protected override void PrepareRequest() => AddRequestBody("name", "Aoi");
        protected override void UpdateModel() => Kept = Answer?.name ?? "nothing";
    }

    sealed class Named { public string name = ""; }

    /// <summary>
    /// Returns the task itself, so a call can be wrapped in another to send the same task twice.
    /// </summary>
    T Sent<T>(T task) where T : ApiTask
    {
        var run = host.World.Sequences.Run(task.StartTask());
        host.Until(() => run.Done, 1000);
        return task;
    }

    [Theory]
    [InlineData(200, ApiTask.ErrorType.None, "Aoi")]
    [InlineData(204, ApiTask.ErrorType.None, "nothing")]
    [InlineData(400, ApiTask.ErrorType.ClientError, null)]
    [InlineData(401, ApiTask.ErrorType.LoginError, null)]
    [InlineData(403, ApiTask.ErrorType.AccessForbidden, null)]
    [InlineData(406, ApiTask.ErrorType.NeedVersionUp, null)]
    [InlineData(500, ApiTask.ErrorType.ServerError, null)]
    [InlineData(502, ApiTask.ErrorType.NetworkError, null)]
    [InlineData(503, ApiTask.ErrorType.Maintenance, null)]
    [InlineData(504, ApiTask.ErrorType.TimeOut, null)]
    public void The_status_tells_how_it_went(int status, ApiTask.ErrorType error, string? kept)
    {
        // The unknown field "new" must not disturb the reading. Status 204 gets the same text but
        // has to end without an answer.
        _ = new FakeServer(_ => FakeServer.Json("""{"name":"Aoi","new":1}""", status));
        var task = Sent(new Rename());
        Assert.Equal((error, error == ApiTask.ErrorType.None, kept), (task.Error, task.Success, task.Kept));
    }

    [Fact]
    public void A_request_is_signed_as_what_it_means_and_keeps_its_version()
    {
        var server = new FakeServer(_ => FakeServer.Json("{}", 502));
        (OAuth2MacToken.Instance.AccessToken, OAuth2MacToken.Instance.TokenSecret) = ("me", "secret");
        // Requests 0 and 1 come from one task sent twice, request 2 from a new task.
        var task = Sent(Sent(new Rename()));
        var other = Sent(new Rename(ApiTask.RequestMethod.Get));

        var (first, again, read) = (server.Requests[0], server.Requests[1], server.Requests[2]);
        // Even a read goes out as POST; the method that is meant travels separately.
        Assert.Equal(("POST", "PATCH", """{"name":"Aoi"}"""), (first.Sent, first.Method, first.Body));
        Assert.Equal(("POST", "GET"), (read.Sent, read.Method));
        // A repeat keeps its version, so it can be told from a new request.
        Assert.Equal(first.Headers["X-RequestVersion"], again.Headers["X-RequestVersion"]);
        Assert.NotEqual(first.Headers["X-RequestVersion"], read.Headers["X-RequestVersion"]);

        Assert.True(first.IsSignedBy("me", "secret") && read.IsSignedBy("me", "secret"));
    }

    [Fact]
    public void Only_a_success_moves_the_clock_and_names_the_assets()
    {
        int status = 500;
        // The function reads the variable at each request, so changing status later changes the
        // next answer.
        _ = new FakeServer(_ =>
        {
            var answer = FakeServer.Json("{}", status);
            answer.Headers.Add("X-AssetVersion", "2");
            answer.Headers.Add("Retry-After", "120");
            return answer;
        });
        var task = Sent(new Rename());
        // A failure still passes on the waiting time, but leaves the asset version unset although
        // the header was there.
        Assert.Equal((120, null), (task.RetryInterval, GameDefine.ReservedNextAssetBundleVersion));

        status = 204;
        Sent(task);
        Assert.Equal("2", GameDefine.ReservedNextAssetBundleVersion);
        Assert.Equal(FakeServer.Date.ToUnixTimeSeconds(), TimeManager.ClientTimeStamp);
    }

    [Fact]
    public void An_answer_for_a_forgotten_player_is_dropped()
    {
        _ = new FakeServer(_ =>
        {
            // The player is cleared after the request has left and before its answer is read.
            Manager.Player.Clear();
            return FakeServer.Json("""{"name":"Aoi"}""");
        });
        var task = Sent(new Rename());
        Assert.Equal((false, true, null), (task.Success, task.Outdated, task.Kept));
    }

    [Fact]
    public void A_server_that_never_answers_is_given_up()
    {
        // With no patience the world does not wait for the answer in real time, so the timeout is
        // reached in game time.
        host.World.Patience = TimeSpan.Zero;
        _ = new FakeServer(_ => null);
        Assert.Equal(ApiTask.ErrorType.TimeOut, Sent(new Rename()).Error);
    }
}
