using Quorvin.Match;

namespace Quorvin.Dialog;

public sealed partial class PracticeMatchConfigDialog
{
    /// What the player has chosen. A rematch begins with it.
    public sealed class Argument
    {
        public Friendship Friend { get; init; } = new();
        public Weathers Weather { get; init; }
        public BatFirst BatFirst { get; init; }
        public CalledGame CalledGame { get; init; }
        public bool TeamSkillAvailability { get; init; }

        // The class of a tournament whose tags were chosen; 0 for none.
        public int TagCompetitionId { get; init; }
        public int TagClassId { get; init; }
        public List<int> TagIdList { get; init; } = [];

        public PracticeTagInformation? TagInformation =>
            Master.Competition.Get(TagCompetitionId) is { } competition && Master.CompetitionClass.Get(TagClassId) is { } row
                ? Master.CompetitionChallengeTagSet.GetPracticeTagInformation(competition, row) : null;

        /// Drawn anew each time when it is left to chance.
        public bool SelectedBatFirst => BatFirst == BatFirst.BatFirst || BatFirst == BatFirst.Random && World.Current.Random.Next(2) == 0;

        public int SelectedCalledInning => CalledGame switch
        {
            CalledGame.FiveInning => MatchCommon.CalledStartInning,
            CalledGame.SevenInning => 7,
            CalledGame.NoCalled => MatchCommon.InningMax,
            _ => throw new ArgumentOutOfRangeException(nameof(CalledGame), "There is no such rule to end a match early"),
        };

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
