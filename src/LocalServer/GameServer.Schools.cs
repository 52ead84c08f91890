using System.Text;
using Quorvin.Match;

namespace Quorvin.LocalServer;

// New schools: those of players, and those of trials that nobody keeps.
public sealed partial class GameServer
{
    // Lower ids belong to the schools of the content.
    const long FirstAccount = 10_000_000;

    /// The first answer of each kind takes some milliseconds longer. Asked beforehand for a school that isn't there, nobody
    /// waits for it.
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
                    // The scripts are translated when they run for the first time, and the game runs the same.
                    if (answer is MatchStart start) new MatchReplay(Content.MatchScript).Play(GameJson.Write(start));
                }
                catch (Refusal) { }     // some want to know more
        }
        catch (Exception e) { Log.Error($"[Server] {e}"); }
    }

    /// A request of a new school that nobody keeps.
    internal Call Rehearse(bool finished = false)
    {
        var save = new Save(0, new([]));
        Begin(save, finished);
        return new(this, new("", "", "", "", "", []), save, []);
    }

    /// A school whose tutorial is over, for trials and tests. Returns the identifier that opens it.
    public string FoundReadySchool()
    {
        lock (gate)
        {
            string identifier = AddSchool(finished: true);
            State.Keep(0, "", null);
            return identifier;
        }
    }

    /// Founds a school and returns the identifier that opens it.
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
