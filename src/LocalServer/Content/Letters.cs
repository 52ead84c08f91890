namespace Quorvin.LocalServer;

/// What comes with presents. Somebody sends each of them, and says what to do with it.
public sealed class Letters
{
    public int waitDays;
    public int kept; // in the history
    public int photosAfter; // the chapter after which the girls send photos
    public List<Letter> letters = [];

    public Letter Of(string name) => letters.Find(letter => letter.name == name) ?? throw new InvalidOperationException($"There is no letter '{name}'");

    public sealed class Letter
    {
        public string name = "";
        public string text = ""; // {0} is a girl, {1} a number
        public List<MatchReward> presents = [];

        /// Comes as soon as the school has this rank. It tells of what these missions are about.
        public int youthRank;
        public MissionType about;
        public bool untried; // and only as long as the school hasn't done that
    }
}
