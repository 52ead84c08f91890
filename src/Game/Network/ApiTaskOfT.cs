namespace Quorvin.Network;

/// A call whose answer contains a record.
public abstract class ApiTask<T>(ApiTask.RequestMethod method, string path) : ApiTask(method, path) where T : class
{
    /// The record from the server. Null before the answer, after an answer without content, and when it could not be read.
    public T? Answer => (T?)Record;

    protected override bool Parse()
    {
        try { Record = GameJson.Read<T>(ResponseText); }
        catch (Exception e) { Log.Error($"{this} got an answer that is no {typeof(T).Name}: {e.Message}"); }
        return Record != null;
    }
}
