/*
 * Holds the conditions chosen for a practice match and turns them into the values that the match
 * request takes. PracticeMatchConfigDialog builds it from its controls, and DoMatch reads the
 * Selected properties. The choices themselves stay as enums and IDs, so a rematch that was left to
 * chance is drawn anew.
 */
using Quorvin.Match;

namespace Quorvin.Dialog;

public sealed partial class PracticeMatchConfigDialog
{
    /// The player's choices. A rematch starts with the same ones.
    public sealed class Argument
    {
        public Friendship Friend { get; init; } = new();
        public Weathers Weather { get; init; }
        public BatFirst BatFirst { get; init; }
        public CalledGame CalledGame { get; init; }
        public bool TeamSkillAvailability { get; init; }

        // The tournament and class from which the tags come; 0 for none.
        public int TagCompetitionId { get; init; }
        public int TagClassId { get; init; }
        public List<int> TagIdList { get; init; } = [];

        /// <summary>
        /// Looks the rows up again on each read. Null as soon as either ID has no row, so a class
        /// without its tournament counts as no choice.
        /// </summary>
        public PracticeTagInformation? TagInformation =>
            Master.Competition.Get(TagCompetitionId) is { } competition && Master.CompetitionClass.Get(TagClassId) is { } row
                ? Master.CompetitionChallengeTagSet.GetPracticeTagInformation(competition, row) : null;

        /// Drawn again on each call if it is left to chance.
        public bool SelectedBatFirst => BatFirst == BatFirst.BatFirst || BatFirst == BatFirst.Random && World.Current.Random.Next(2) == 0;

        /// <summary>
        /// SevenInning gives 7, while NoCalled gives the last inning, so that the rule can't
        /// shorten the match. A new CalledGame value needs a case here, or DoMatch throws.
        /// </summary>
        public int SelectedCalledInning => CalledGame switch
        {
            CalledGame.FiveInning => MatchCommon.CalledStartInning,
            CalledGame.SevenInning => 7,
            CalledGame.NoCalled => MatchCommon.InningMax,
            _ => throw new ArgumentOutOfRangeException(nameof(CalledGame), "There is no such rule to end a match early"),
        };

        /// <summary>
        /// The enum is the index of a toggle, so it has to be translated into the weather number
        /// from the shared constants before it is sent.
        /// </summary>
        public int SelectedWeather => Weather switch
        {
            Weathers.Sunny => SharedConstants.I.match.weathers.sunny,
            Weathers.Rainy => SharedConstants.I.match.weathers.rainy,
            Weathers.Stormy => SharedConstants.I.match.weathers.stormy,
            Weathers.SlightlyCloudy => SharedConstants.I.match.weathers.slightlyCloudy,
            _ => throw new ArgumentOutOfRangeException(nameof(Weather), "There is no such weather"),
        };
    }
}
