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

    internal IEnumerable<int> Deck => NumberList.Read(deck);
    internal IEnumerable<int> Shop => NumberList.Read(shop);
    internal IEnumerable<int> LandmarkCards => NumberList.Read(landmarkCards);

    public IEnumerable<int> AllCards => [.. Deck, .. Shop, .. LandmarkCards];
}
