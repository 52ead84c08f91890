using System.Text.Json.Serialization;

namespace Quorvin.Scene;

public sealed partial class OrivelleStairTopScene
{
    public enum RootViewMode { Chapter, Stage, Limited, Ranking, League, Competition }

    public enum EventTabMode { All, Limited, Daily, Another }

    /// The part of the steps to open. A match keeps the argument in order to return there.
    public sealed class Argument
    {
        public RootViewMode rootViewMode;
        public StairArgument? stairArgument;
        public EventArgument? eventArgument;

        // These only select their views.
        public RankingArgument? rankingArgument;
        public LeagueArgument? leagueArgument;
        public CompetitionArgument? competitionArgument;

        /// Created for every visit. A saved match doesn't include it.
        [JsonIgnore] public ApiCache? apiCache;

        public uint? ChapterId => stairArgument?.chapterId ?? eventArgument?.chapterId;
        public uint? StageId => stairArgument?.stageId ?? eventArgument?.stageId;

        public bool FromMatchResult => stairArgument?.fromMatchResult ?? eventArgument?.fromMatchResult ?? false;

        /// The steps were opened by a link.
        public bool FromSceneUtility => stairArgument?.fromSceneUtility ?? eventArgument?.fromSceneUtility ?? false;
    }

    public sealed class StairArgument
    {
        public uint chapterId;
        public uint stageId;
        public bool fromMatchResult;
        public bool fromSceneUtility;
    }

    public sealed class EventArgument
    {
        public uint chapterId;
        public uint stageId;
        public EventTabMode eventTabMode;
        public bool fromMatchResult;
        public bool fromSceneUtility;
    }

    public sealed class RankingArgument;

    public sealed class LeagueArgument;

    public sealed class CompetitionArgument;
}
