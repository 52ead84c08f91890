using System.Text;
using Quorvin.Match;

namespace Quorvin.LocalServer;

// Creates schools: those of players, and temporary ones for trials.
public sealed partial class GameServer
{
    // Lower ids are used by the schools in the content.
    const long FirstAccount = 10_000_000;

    /// The first answer of each kind takes some milliseconds longer. It is requested in advance
    /// for a temporary school, so that the player doesn't have to wait.
    public void WarmUp() => new Thread(AskEverything) { IsBackground = true, Priority = ThreadPriority.BelowNormal }.Start();

    void AskEverything()
    {
        try
        {
            using var rules = Content.Rules.Consult();
            var founded = Rehearse(finished: true).Save;
            var school = new Save(0, new(founded.Documents.Changes.ToArray()!));
            foreach (var endpoint in routes.Plain("GET"))
                try
                {
                    var answer = endpoint.Answer(new(this, new("GET", endpoint.Path, "", "", "", []), school, []));
                    Reply.Of(answer);
                    // The match scripts are compiled on first use, and the game uses the same ones.
                    if (answer is MatchStart start) new MatchReplay(Content.MatchScript).Play(GameJson.Write(start));
                }
                catch (Refusal) { }     // some endpoints need more data
        }
        catch (Exception e) { Log.Error($"[Server] {e}"); }
    }

    /// A request for a new temporary school.
    internal Call Rehearse(bool finished = false)
    {
        var save = new Save(0, new([]));
        Begin(save, finished);
        return new(this, new("", "", "", "", "", []), save, []);
    }

    /// Creates a school that has finished the tutorial, for trials and tests. Returns the identifier for the login.
    public string FoundReadySchool()
    {
        lock (gate)
        {
            string identifier = AddSchool(finished: true);
            State.Keep(0, "", null);
            return identifier;
        }
    }

    /// Creates a school and returns the identifier for the login.
    internal string AddSchool(string platform = "", string founder = "", bool finished = false)
    {
        using var rules = Content.Rules.Consult();
        long id = State.Ids.Append(FirstAccount).Max() + 1;
        string secret = Accounts.NewSecret();
        var save = State.Of(id);
        (save.Login.secretHash, save.Login.platform, save.Login.founder) = (Accounts.Hash(secret), platform, founder);
        Begin(save, finished);
        return Accounts.Identifier(id, secret);
    }

    void Begin(Save save, bool finished)
    {
        long now = Clock.GetUtcNow().ToUnixTimeSeconds();
        save.Begin(GameJson.Read<NewPlayer>(Encoding.UTF8.GetString(Content.Raw("newplayer")))!, finished, now);
        Stairs.Open(Content, save, now);
    }
}
