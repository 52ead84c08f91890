using Microsoft.Data.Sqlite;
using Quorvin.Match;
using Quorvin.Storage;
using Quorvin.SuccessCardGame;

namespace Quorvin.LocalServer;

/// The game server for the players on this machine. It stores their schools and applies the rules.
/// <see cref="WebHost"/> connects the game to it.
public sealed partial class GameServer : IDisposable
{
    readonly Lock gate = new();
    readonly Routes routes;

    public GameServer(ServerOptions options)
    {
        (Clock, Random) = (options.Clock, options.Random);
        Content = options.Content ?? new(options.Assets ?? FindAssets(), options.Language);
        Umpire = new(Content.MatchScript);
        Dealer = new(Content.TrainingScript);
        Tokens = new(Clock);
        stateFile = Path.Combine(options.DataFolder, StateFileName);
        Open(TimeSpan.FromSeconds(2));
        Feature[] features = [.. typeof(Feature).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Feature)))
            .Select(type => (Feature)Activator.CreateInstance(type)!)];
        routes = new(features.SelectMany(feature => feature.Endpoints));
        Settlers = features.SelectMany(feature => feature.Settlers).ToDictionary();
    }

    public GameContent Content { get; }

    /// Replays every match before it is settled. Handles one request at a time.
    internal MatchReplay Umpire { get; }

    /// Replays the runs of the story training.
    internal CardGameReplay Dealer { get; }

    internal CompetitionTables Competitions { get; } = new();
    internal TimeProvider Clock { get; }
    internal Random Random { get; }
    internal Tokens Tokens { get; }

    internal IReadOnlyDictionary<MatchCommon.MatchType, SettleMatch> Settlers { get; }

    /// Raised when a letter was sent, on a thread of the server.
    public event Action<Mail>? Mailed;

    public void Dispose()
    {
        lock (gate) state?.Dispose();
    }

    internal Reply Answer(Request request)
    {
        if (request.Body == null) return Refused(request, new(Reason.NotPossible, 413), "the body is too long");
        bool isClosed = Fault != "" && !IsOpenAgain();
        var arguments = new List<string>();
        var endpoint = routes.Find(request.Method, request.Path, arguments);
        if (isClosed && endpoint is not { IsAlwaysOpen: true }) return Closed();
        if (endpoint == null)
        {
            Log.Error($"[Server] there is no endpoint {request.Method} {request.Path}");
            return Reply.Of(new Refusal(Reason.NotPossible));
        }
        var token = endpoint.IsOpen ? null : Tokens.Check(request.Authorization, request.Method, request.Target, request.Host);
        if (token == null && !endpoint.IsOpen) return Refused(request, new(Reason.None, 401), "no valid login");
        lock (gate)
            try
            {
                using var rules = Content.Rules.Consult();
                if (isClosed) return Reply.Of(endpoint.Answer(new(this, request, null, arguments)));        // the news stays available
                if (state == null) return Closed();     // it may have closed in the meantime
                var call = new Call(this, request, token == null ? null : State.Of(token.Account), arguments);
                return request.Method == "GET" ? Look(endpoint, call) : Act(endpoint, call, request);
            }
            catch (Refusal refusal)
            {
                state?.Revert();
                return Refused(request, refusal, $"{refusal.Reason}");
            }
            catch (Exception e) when (StateFault.IsDamage(e))
            {
                Close(e);
                return Closed();
            }
            // Only this request fails: the disk may have room again at the next try.
            catch (SqliteException e) when (StateFault.IsUnwritable(e))
            {
                state?.Revert();
                return Closed(Explain(e));
            }
            catch (Exception e)
            {
                state?.Revert();
                Log.Error($"[Server] {request.Method} {request.Path}: {e}");
                return new(500, []);
            }
    }

    // Requests that only read data may still clear the marks of new things.
    Reply Look(Endpoint endpoint, Call call)
    {
        var reply = AnswerAnew(endpoint, call);
        try { State.Keep(0, "", null); }
        catch (SqliteException e) when (StateFault.IsUnwritable(e)) { State.Revert(); }
        return reply;
    }

    // A repeated request, whose answer was lost, gets the same answer and changes nothing.
    Reply Act(Endpoint endpoint, Call call, Request request)
    {
        long account = call.Owner?.Account ?? 0;
        string name = $"{request.Method} {request.Target} {request.Version}", key = endpoint.Key?.Invoke(call) ?? "";
        // Without a login, only the key identifies the sender.
        bool keeps = endpoint.IsKept && request.Version != "" && (call.Owner != null || key != "");
        if (keeps)
            foreach (var stored in State.FindAnswers(account, name))
                if ((stored.Sealed ? Seal.Open(stored.Body, key) : stored.Body) is { } body) return new(stored.Status, body);

        var reply = AnswerAnew(endpoint, call);
        State.Keep(account, name, !keeps ? null : key == "" ? new(reply.Status, reply.Body, false) : new(reply.Status, Seal.Close(reply.Body, key), true));
        foreach (var mail in call.Mails) Mailed?.Invoke(mail);
        return reply;
    }

    // A login may be valid longer than its school exists.
    static Reply AnswerAnew(Endpoint endpoint, Call call) =>
        call.Owner is { Deleted: true } ? throw new Refusal(Reason.DeletedAccount, 401) : Reply.Of(endpoint.Answer(call));

    static Reply Refused(Request request, Refusal refusal, string why)
    {
        Log.Warning($"[Server] {request.Method} {request.Path} refused: {why}");
        return Reply.Of(refusal);
    }

    // Beside the program in a release, otherwise in the build's output.
    public static string FindAssets()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
            if (File.Exists(Path.Combine(at.FullName, "assets", "ledger"))) return Path.Combine(at.FullName, "assets");
        throw new DirectoryNotFoundException("The content is not packed: build the project 'Pack'");
    }
}
