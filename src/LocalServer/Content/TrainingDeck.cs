using Quorvin.Model.Master;

namespace Quorvin.LocalServer;

/// The cards that a training story adds. The id is that of the story.
[ServerTable("server/training-decks.csv")]
public sealed class TrainingDeck : MasterRecord
{
    public string deck = "";
    public string shop = "";
    public string landmarkCards = ""; // the cards of its landmarks
    public bool stacked; // cards and partners come in the listed order
    public string pool = ""; // random dramas for days without a fixed one

    internal IEnumerable<int> Deck => NumberList.Read(deck);
    internal IEnumerable<int> Shop => NumberList.Read(shop);
    internal IEnumerable<int> LandmarkCards => NumberList.Read(landmarkCards);
    internal IEnumerable<int> Pool => NumberList.Read(pool);

    public IEnumerable<int> AllCards => [.. Deck, .. Shop, .. LandmarkCards];
}
