namespace Quorvin.LocalServer;

/// The letters that come with presents. Each has a sender, who explains the present.
public sealed class Letters
{
    public int waitDays;
    public int kept; // the number of letters kept in the history
    public int photosAfter; // the chapter after which the girls send photos
    public List<Letter> letters = [];

    public Letter Of(string name) => letters.Find(letter => letter.name == name) ?? throw new InvalidOperationException($"There is no letter '{name}'");

    public sealed class Letter
    {
        public string name = "";
        public string text = ""; // {0} is a girl, {1} a number
        public List<MatchReward> presents = [];

        /// The letter arrives when the school reaches this rank. It introduces the feature that these missions are about.
        public int youthRank;
        public MissionType about;
        public bool untried; // only if the school hasn't used that feature yet
    }
}
