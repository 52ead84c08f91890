/*
 * Holds one Save for each account in use and passes its changes to the state file. A request gets
 * its saves from Of and changes their documents in memory; then Keep writes the changes, or Revert
 * drops them.
 */
namespace Quorvin.LocalServer;

/// All accounts. They stay in memory after the first access.
sealed class State(StateFile file) : IDisposable
{
    readonly Dictionary<long, Save> accounts = [];

    public IEnumerable<long> Ids => file.Accounts.Union(accounts.Keys);

    public Save Of(long account) =>
        accounts.TryGetValue(account, out var save) ? save : accounts[account] = new(account, new(file.Read(account).Select(FormerNotes.Renamed)));

    /// <summary>
    /// The ids are copied first, because Of adds to the dictionary that Ids is still enumerating.
    /// </summary>
    public IEnumerable<Save> All => Ids.ToArray().Select(Of);

    public List<StoredAnswer> FindAnswers(long account, string request) => file.FindAnswers(account, request);

    /// Saves the changes of a request together with its answer.
    public void Keep(long account, string request, StoredAnswer? answer)
    {
        // Looks at all loaded saves, since a request may change other schools than its own.
        var changes = accounts.Values.Select(save => (save, Changes: save.Documents.Changes.ToArray())).Where(change => change.Changes.Length > 0).ToArray();
        if (changes.Length > 0 || answer != null) file.Write(from change in changes from document in change.Changes
            select (change.save.Account, document.Name, document.Json), account, request, answer,
            forgets: accounts.TryGetValue(account, out var owner) && owner.Deleted);
        // Runs only after the write has succeeded. A save without changes finds the default tuple,
        // whose null becomes an empty list.
        foreach (var save in accounts.Values) save.Documents.Keep(changes.FirstOrDefault(change => change.save == save).Changes ?? []);
    }

    public void Revert()
    {
        foreach (var save in accounts.Values) save.Documents.Revert();
    }

    public void ForgetSealedAnswers(long account) => file.ForgetSealedAnswers(account);

    public void Abandon() => file.Abandon();

    public void Dispose() => file.Dispose();
}
