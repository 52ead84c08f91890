using System.Numerics;
using Quorvin.Model.Master;

namespace Quorvin.Scene.OrivelleAdventure.Map;

/// A square of a map, or a story on the map of all that was walked.
public sealed class Square : Component
{
    const string Folder = "ui/journey/";
    const float JumpHeight = 24, JumpTime = 0.3f, PulseTime = 2;

    /// Below the squares of the lowest row lies the panel of the journey, so their signs hang so much higher.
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

    /// It is still jumping.
    public bool Loading { get; private set; }

    public int Id => AdventureChartNode?.id ?? PlayerAdventureSquare?.Id ?? 0;
    public int Column => AdventureChartNode?.line ?? PlayerAdventureSquare?.MasterSquare?.turn ?? 0;
    public int Row => AdventureChartNode?.orderInLine ?? PlayerAdventureSquare?.MasterSquare?.orderNumber ?? 0;

    /// Only the player can go there next.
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

    // Where the last squares lead is a secret, so they tell the ways apart.
    static string NameOf(PlayerAdventureSquare square) => square.Category switch
    {
        AdventureSquareCategory.Reward => NameOfReward(square),
        AdventureSquareCategory.Clear => Localize.I.Get($"JourneyExit{square.Id}"),
        _ => Localize.I.Get($"SquareType{square.Category}"),
    };

    /// What a road leads to is known before it is chosen.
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

    /// A junction on the map of all that was walked.
    public void ChangeRouteSprite(int nextRoute) => image.Picture = Picture.Find($"{Folder}page-{nextRoute + 1}");

    /// The pulse of a square that can be the next one. It says what waits there.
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
