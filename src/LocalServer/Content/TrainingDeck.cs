using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The cards that a training story brings itself. Its id is the story's.
[ServerTable("server/training-decks.csv")]
public sealed class TrainingDeck : MasterRecord
{
    public string deck = "";
    public string shop = "";
    public string landmarkCards = ""; // what its landmarks bring along
    public bool stacked; // it is dealt as it is listed, and everybody comes in the listed order
    public string pool = ""; // dramas that may come up on a day without one of its own

    internal IEnumerable<int> Deck => NumberList.Read(deck);
    internal IEnumerable<int> Shop => NumberList.Read(shop);
    internal IEnumerable<int> LandmarkCards => NumberList.Read(landmarkCards);
    internal IEnumerable<int> Pool => NumberList.Read(pool);

    public IEnumerable<int> AllCards => [.. Deck, .. Shop, .. LandmarkCards];
}
