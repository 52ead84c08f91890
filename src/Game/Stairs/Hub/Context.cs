using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// The data that the views of the steps share during a visit.
public sealed class Context(OrivelleStairTopScene ownerScene, Argument argument)
{
    /// The part that is kept between visits, as long as the player is the same.
    sealed class Last
    {
        public readonly int player = Player.Generation;
        public uint stage, chapter;
        public RootViewMode view;
        public EventTabMode tab;
        public bool passedLists;
        public readonly HashSet<uint> readReports = [];
    }

    static readonly PerWorld<Last> Remembered = new(() => new());

    public readonly OrivelleStairTopScene ownerScene = ownerScene;
    public readonly ApiCache apiCache = argument.apiCache!;

    /// Not 0 while a chapter is selected.
    public uint currentSelectedChapter, currentSelectedStage;
    public ChapterDetail? currentChapterDetail;

    /// The list that the map of stages belongs to: chapters or festivals.
    public RootViewMode rootViewMode;
    public EventTabMode eventTabMode;

    public readonly bool fromMatchResult = argument.FromMatchResult, fromSceneUtility = argument.FromSceneUtility;

    public readonly bool isWayToLeague = argument.leagueArgument != null;

    /// The player has come from a list, not from a match.
    public bool fromChapterSelected;

    /// The next way back loads all data again.
    public bool forceSceneChange;

    /// Chapters whose maps have to be built again, even if they are already shown.
    public readonly HashSet<uint> forceRefreshChapters = [];

    static Last Now => Remembered.Value.player == Player.Generation ? Remembered.Value : Remembered.Value = new();

    /// A link has opened the stages of a chapter directly. This stays true after a match there.
    public static bool passedLists { get => Now.passedLists; set => Now.passedLists = value; }

    /// Games whose notes the player has read without starting the match. The notes no longer count as new.
    public static HashSet<uint> readReports => Now.readReports;

    public static uint lastSelectedStageBeforeMatch { get => Now.stage; set => Now.stage = value; }
    public static uint lastSelectedChapterBeforeMatch { get => Now.chapter; set => Now.chapter = value; }
    public static RootViewMode lastSelectedRootViewMode { get => Now.view; set => Now.view = value; }
    public static EventTabMode lastSelectedEventTabMode { get => Now.tab; set => Now.tab = value; }
}
