/*
 * Measures the sending of orders through the game's own request code, and the reading of a large
 * JSON answer. Open gives the shared client a handler that answers from memory, so no network is
 * involved. Send starts the requests as sequences of the world and steps it until all are done.
 */
using System.Net;
using BenchmarkDotNet.Attributes;
using Quorvin;
using Quorvin.Engine;
using Quorvin.Manager;
using Quorvin.Model;
using Quorvin.Network;

/// Goals: 0.1 ms for a signed request without the time on the network, and no dropped frame with 30 requests at once.
[MemoryDiagnoser]
public class RequestBenchmarks
{
    readonly TeamCharacter[] team = [.. Enumerable.Range(1, 14).Select(i => new TeamCharacter { id = (ulong)i, battingOrder = i })];
    World world = null!;
    string cards = "";

    /// <summary>
    /// Returns a finished task with the same small order whatever was asked. Each request gets a
    /// new response, since the content belongs to its response.
    /// </summary>
    sealed class AtOnce : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken end) =>
            Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK) { Content =
                new StringContent("""{"order":{"characters":[{"id":1,"battingOrder":1}],"captainId":1}}""") });
    }

    [GlobalSetup]
    public void Open()
    {
        world = new TestHost().World;
        Log.Write = (_, _) => { };
        ApplicationBootProcess.InitDeviceInfo();
        (OAuth2MacToken.Instance.AccessToken, OAuth2MacToken.Instance.TokenSecret) = ("me", "secret");
        // Has to happen before the first request, or that would go to the real network.
        WebRequestHelper.Client = new(new AtOnce());
        // The text is written here once, so the benchmark measures reading alone.
        cards = GameJson.Write(new PlayerCharacter { characters =
            [.. Master.Character.ObjectList.Where(row => !row.IsMaterial()).Take(500).Select(row => row.CreateCharacter(10))] });
    }

    [Benchmark]
    public void Request() => Send(1);

    [Benchmark]
    public void ThirtyRequestsAtOnce() => Send(30);

    /// <summary>
    /// The frames follow each other without a pause, so 1/60 is game time and not waiting time.
    /// </summary>
    void Send(int count)
    {
        // ToList starts each request once, before the first step, so they all run side by side.
        var runs = Enumerable.Range(0, count).Select(_ => world.Sequences.Run(new OrderSaveTask(team, 1).StartTask())).ToList();
        while (!runs.TrueForAll(run => run.Done)) world.Step(1 / 60f);
    }

    /// Everything runs on the frame's thread.
    [Benchmark]
    public object? ReadFiveHundredCards() => GameJson.Read<PlayerCharacter>(cards);
}
