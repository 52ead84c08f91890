using System.Numerics;
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Map;

/// A square of a map, or a story on the chart of all routes.
public sealed class Square : Component
{
    const string Folder = "ui/journey/";
    const float JumpHeight = 24, JumpTime = 0.3f, PulseTime = 2;

    /// The panel of the journey lies below the lowest row, so signs in that row hang higher.
    const int LowestRow = 1;
    const float SignHigher = 34;

    static readonly string[] Pictures = ["start", "scout", "reward", "reward-opened", "match", "event", "unknown", "ending", "next", "blank"];

    [Layout] readonly Button button = null!;
    [Layout] readonly Image image = null!;
    [Layout] readonly SceneObject nextMark = null!;
    [Layout] readonly Rect sign = null!;
    [Layout] readonly Text kind = null!;
    [Layout] readonly Hint words = null!;

    Tween? pulse;
    float signPlace;

    public PlayerAdventureSquare? PlayerAdventureSquare { get; private set; }
    public AdventureChartNode? AdventureChartNode { get; private set; }
    public Action? ButtonAction { get; set; }

    /// Whether the square is still jumping.
    public bool Loading { get; private set; }

    public int Id => AdventureChartNode?.id ?? PlayerAdventureSquare?.Id ?? 0;
    public int Column => AdventureChartNode?.line ?? PlayerAdventureSquare?.MasterSquare?.turn ?? 0;
    public int Row => AdventureChartNode?.orderInLine ?? PlayerAdventureSquare?.MasterSquare?.orderNumber ?? 0;

    /// Only the squares that come next can be chosen.
    public bool Interactable { set => button.Interactable = value; }

    protected override void OnCreated()
    {
        signPlace = sign.Position.Y;
        button.OnOneClick(() => ButtonAction?.Invoke());
    }

    public void Init(PlayerAdventureSquare? square, AdventureChartNode? node)
    {
        (PlayerAdventureSquare, AdventureChartNode, ButtonAction, Loading) = (square, node, null, false);
        PunchScale(false);
        sign.Position = sign.Position with { Y = signPlace + (Row == LowestRow ? SignHigher : 0) };
        words.Words = WordsAbout(square);
    }

    // The destinations of the last squares are hidden, so their names only tell the roads apart.
    static string NameOf(PlayerAdventureSquare square) => square.Category switch
    {
        AdventureSquareCategory.Reward => NameOfReward(square),
        AdventureSquareCategory.Clear => Localize.I.Get($"JourneyExit{square.Id}"),
        _ => Localize.I.Get($"SquareType{square.Category}"),
    };

    /// The kind of a square is shown before the player chooses it.
    static string WordsAbout(PlayerAdventureSquare? square) => square?.Category switch
    {
        AdventureSquareCategory.Reward => Localize.I.Format("SquareWordsReward", NameOfReward(square)),
        AdventureSquareCategory.Match => square.MatchDescription,
        AdventureSquareCategory.Event or AdventureSquareCategory.Scout or AdventureSquareCategory.Clear =>
            Localize.I.Get($"SquareWords{square.Category}"),
        _ => "",
    };

    static string NameOfReward(PlayerAdventureSquare square) =>
        square.Rewards is [{ } reward, ..] ? GiftItem.GetGiftName(reward.resourceType, reward.resourceId) : Localize.I.Get("SquareTypeReward");

    public void ChangeSprite(SquareSpriteType type) => image.Picture = Picture.Find(Folder + Pictures[(int)type]);

    /// Shows a junction on the chart of all routes.
    public void ChangeRouteSprite(int nextRoute) => image.Picture = Picture.Find($"{Folder}page-{nextRoute + 1}");

    /// Squares that can be chosen next pulse and show what is on them.
    public void PunchScale(bool start)
    {
        pulse?.Kill();
        (pulse, Rect.Scale, nextMark.Active, sign.Object.Active) = (null, Vector2.One, start, start);
        if (PlayerAdventureSquare is { } square) kind.Value = NameOf(square);
        if (start) pulse = Rect.PunchScale(new(0.2f), PulseTime, 0).Loop(-1);
    }

    public void Jump()
    {
        Loading = true;
        Rect.JumpTo(Rect.Position, JumpHeight, 1, JumpTime).Then(() => Loading = false);
    }
}
