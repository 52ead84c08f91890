using System.Runtime.CompilerServices;
using Quorvin.Model;

namespace Quorvin.Endpoints;

/// Every request of the game: its content, and the changes if the server agrees. The school is a new one, as created by the
/// server.
public partial class EndpointTests
{
    static readonly Dictionary<string, Row> Rows = Named(
        [.. CardRows, .. AccountRows, .. TransferRows, .. ClubRows, .. StairRows, .. TrainingRows, .. EventRows, .. CompetitionRows, .. AdventureRows]);

    TestHost host = null!;

    sealed record Row(string Request, string Body, string Answer, Func<ApiTask> Task, Func<ApiTask, bool> Changed, string Expected, Action? Given);

    /// <param name="answer">Empty if the server only agrees.</param>
    /// <param name="given">The school's data before the request.</param>
    static Row Wish<T>(string request, Func<T> task, string body = "", string answer = "", Func<T, bool>? then = null, Action? given = null,
        [CallerArgumentExpression(nameof(then))] string expected = "") where T : ApiTask =>
        new(request, body, answer, task, done => then == null || then((T)done), expected, given);

    public static TheoryData<string> Names => [.. Rows.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void Of(string name)
    {
        var row = Rows[name];
        Open();
        (OAuth2MacToken.Instance.AccessToken, OAuth2MacToken.Instance.TokenSecret) = ("me", "secret");
        var server = new FakeServer(_ => row.Answer == "" ? FakeServer.Json("", 204) : FakeServer.Json(row.Answer));
        row.Given?.Invoke();
        var task = row.Task();
        Assert.True(task.Available, "There is nothing to ask for");
        Send(task);

        var sent = Assert.Single(server.Requests);
        Assert.Equal(row.Request, $"{sent.Method} {sent.Path}");
        Assert.Equal(row.Body, sent.Body);
        Assert.Equal(task.RequireAuth, sent.IsSignedBy("me", "secret"));
        Assert.True(task.Success);
        Assert.True(row.Changed(task), $"Not so: {row.Expected}");
    }

    void Open()
    {
        host = School.Open();
        ApplicationBootProcess.InitDeviceInfo();
    }

    void Send(ApiTask task)
    {
        var run = host.World.Sequences.Run(task.StartTask());
        host.Until(() => run.Done);
    }

    // If a request has several rows, they are numbered.
    static Dictionary<string, Row> Named(Row[] rows) => rows.GroupBy(row => row.Task.Method.ReturnType.Name)
        .SelectMany(same => same.Select((row, i) => (Name: i == 0 ? same.Key : $"{same.Key} {i + 1}", Row: row)))
        .ToDictionary(named => named.Name, named => named.Row);
}
