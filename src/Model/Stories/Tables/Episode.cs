/*
 * Describes an episode from the master table: its texts, its script and its category, which is
 * parsed from a string.
 */
namespace Quorvin.Model.Master;

[MasterTable("episodes")]
public class Episode : MasterRecord
{
    public enum EpisodeCategoryEnum { Unknown, Tutorial, MainStory, EventStory, Card, Awake, SuccessStory, SuccessRandom, SpecialPractice, Trouble, Link }

    /// <summary>
    /// Shared by IntroductionOf and IsIntroduction, so that paths built by one are recognised by
    /// the other. Profile 7 gives "EpisodeScript/Introduce/i007-001".
    /// </summary>
    const string Introductions = "EpisodeScript/Introduce/";

    public string episodeCategory = "";
    public string title = "";
    public string description = "";
    public string scriptName = "";
    public string startLabel = "";

    /// <summary>
    /// TryParse also accepts numeric text, so "99" would pass as an undefined value without the
    /// IsDefined check.
    /// </summary>
    public EpisodeCategoryEnum Category => System.Enum.TryParse(episodeCategory, out EpisodeCategoryEnum known) && System.Enum.IsDefined(known) ? known
        : EpisodeCategoryEnum.Unknown;

    /// <param name="profileId">The girl.</param>
    public static string IntroductionOf(int profileId) => $"{Introductions}i{profileId:D3}-001";

    /// In this episode she answers two questions about herself. All others are stories.
    public bool IsIntroduction => scriptName.StartsWith(Introductions, StringComparison.Ordinal);
}
