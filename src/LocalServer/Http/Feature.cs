using Quorvin.Match;

namespace Quorvin.LocalServer;

/// The endpoints of one feature. The server finds all derived classes automatically. A path may end
/// with a query that shows its parameters; <see cref="Call.Query"/> reads them.
public abstract class Feature
{
    internal List<Endpoint> Endpoints { get; } = [];
    internal Dictionary<MatchCommon.MatchType, SettleMatch> Settlers { get; } = [];

    protected Endpoint Get(string path, Func<Call, object?> answer) => Add("GET", path, answer);
    protected Endpoint Post(string path, Func<Call, object?> answer) => Add("POST", path, answer);
    protected Endpoint Put(string path, Func<Call, object?> answer) => Add("PUT", path, answer);
    protected Endpoint Patch(string path, Func<Call, object?> answer) => Add("PATCH", path, answer);
    protected Endpoint Delete(string path, Func<Call, object?> answer) => Add("DELETE", path, answer);

    protected Endpoint Post(string path, Action<Call> act) => Add("POST", path, Silent(act));
    protected Endpoint Put(string path, Action<Call> act) => Add("PUT", path, Silent(act));
    protected Endpoint Patch(string path, Action<Call> act) => Add("PATCH", path, Silent(act));
    protected Endpoint Delete(string path, Action<Call> act) => Add("DELETE", path, Silent(act));

    /// Defines the rewards for the matches of a mode. <see cref="Settlement"/> handles those that all modes share.
    protected void Settles(MatchCommon.MatchType type, SettleMatch settle) => Settlers.Add(type, settle);

    static Func<Call, object?> Silent(Action<Call> act) => call =>
    {
        act(call);
        return null;
    };

    Endpoint Add(string method, string path, Func<Call, object?> answer)
    {
        var endpoint = new Endpoint(method, path.Split('?')[0], answer);
        Endpoints.Add(endpoint);
        return endpoint;
    }
}
