namespace Quorvin.LocalServer;

/// The available scoutings, with their cards and probabilities.
public sealed class ScoutPlan
{
    /// Permanent scoutings.
    public List<Gacha> gachas = [];

    /// One of these starts every week, in turn.
    public List<Theme> themes = [];
    public List<GachaVariation> themeVariations = [];

    /// Keyed by the id of the variation.
    public Dictionary<int, Draw> draws = [];

    /// The probability of each rarity in percent.
    public Dictionary<string, Dictionary<string, float>> odds = [];

    /// The available cards by rarity.
    public Dictionary<string, int[]> cards = [];

    public string freeAgain = "";
    public string tieTitle = "";
    public string themeTieTitle = "";
    public uint mostTies;
    public uint tiesForAny;
    public uint tiesForThemed;
    public float themedShare; // percent for each girl of a theme

    public int announcementId;
    public int themeWeeks;
    public int exchangeDays; // after the end of a theme
    public int newcomerDays; // from the first visit

    /// The theme of a week. Weeks are numbered from the first one.
    public Theme ThemeOf(int week) => themes[week % themes.Count];

    public sealed class Theme
    {
        public int id;
        public string title = "";
        public string description = "";
        public string place = "";
        public int[] girls = [];

        public string Poster => $"scouting/{place}/{string.Join('-', girls)}";
    }

    public sealed class Draw
    {
        public string odds = "";
        public string? last; // the probabilities for the last girl of a draw
        public List<ScoutFreebie> freebies = [];
    }
}
