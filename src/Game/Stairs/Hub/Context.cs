using Quorvin.Model.OrivelleStairs;
using static Quorvin.Scene.OrivelleStairTopScene;

namespace Quorvin.Scene.Stair;

/// What the views of the steps share during a visit.
public sealed class Context(OrivelleStairTopScene ownerScene, Argument argument)
{
    /// What outlasts a visit, as long as the same player is there.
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

    /// Not 0 while somebody has chosen them.
    public uint currentSelectedChapter, currentSelectedStage;
    public ChapterDetail? currentChapterDetail;

    /// The list to which the map of stages belongs: chapters or festivals.
    public RootViewMode rootViewMode;
    public EventTabMode eventTabMode;

    public readonly bool fromMatchResult = argument.FromMatchResult, fromSceneUtility = argument.FromSceneUtility;

    public readonly bool isWayToLeague = argument.leagueArgument != null;

    /// The player has come through a list, not from a match.
    public bool fromChapterSelected;

    /// The next way back fetches everything anew.
    public bool forceSceneChange;

    /// Chapters whose maps have to be built again, although they are shown already.
    public readonly HashSet<uint> forceRefreshChapters = [];

    static Last Now => Remembered.Value.player == Player.Generation ? Remembered.Value : Remembered.Value = new();

    /// A link has led straight to the stages of a chapter, and a match there changes nothing about that.
    public static bool passedLists { get => Now.passedLists; set => Now.passedLists = value; }

    /// The games whose notes on the opponent aren't new any more, though nobody has begun them.
    public static HashSet<uint> readReports => Now.readReports;

    public static uint lastSelectedStageBeforeMatch { get => Now.stage; set => Now.stage = value; }
    public static uint lastSelectedChapterBeforeMatch { get => Now.chapter; set => Now.chapter = value; }
    public static RootViewMode lastSelectedRootViewMode { get => Now.view; set => Now.view = value; }
    public static EventTabMode lastSelectedEventTabMode { get => Now.tab; set => Now.tab = value; }
}
