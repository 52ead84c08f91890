/*
 * Shows situation cards in a test host and checks where the picture lies, what is seen after a
 * change of card, and when the living figure replaces the still picture. The constructor starts an
 * empty scene, whose layout has to be in the memory content by then. The tests with a view build
 * it from a layout string through host.Show, hand it a card with SetCardData, and then read
 * pixels, scales or active flags. The arithmetic of SituationCardLayoutParam is tested without any
 * view.
 */
using System.Numerics;
using Quorvin.Model;
using SkiaSharp;

namespace Quorvin.Card;

public sealed class SituationCardTests : IDisposable
{
    const int Rarest = 1010024, Plain = 1020011, Other = 1030011;

    /// <summary>
    /// Field initialisers run from top to bottom before the constructor's body, so the layout of
    /// the scene exists when the world starts it.
    /// </summary>
    readonly MemoryContent content = new() { ["layouts/Scene/Still.xml"] = "<Screen />" };
    readonly TestHost host = School.Open();

    public SituationCardTests() => host.World.Start("Still");

    public void Dispose() => content.Dispose();

    /// <summary>
    /// The whole picture of 1000 by 500 is visible, and the girl takes the part from 400 to 600,
    /// with her middle at 500.
    /// </summary>
    static readonly SituationCardLayoutParam Layout =
        new() { ImageSize = new(1000, 500), VisibleRect = new(0, 0, 1000, 500), ContentsRect = new(400, 0, 200, 500) };

    // The size of the view, the safe area, and the resulting x, y, width and height.
    [Theory]
    [InlineData("0 100", "0 0 0 100", 1, false, "0 0 0 100")]
    [InlineData("500 250", "0 0 500 250", 1, false, "-125 -62.5 750 375")]      // between the scales of width and height
    [InlineData("1000 500", "0 0 200 500", 1, false, "0 0 1000 500")]
    [InlineData("100 500", "0 0 100 500", 9, false, "-450 0 1000 500")]
    [InlineData("400 400", "0 0 400 400", 1, true, "-300 -50 1000 500")]
    public void A_picture_covers_its_view_with_the_girl_in_the_safe_area(string view, string safe, float most, bool expansion, string expected)
    {
        float[] size = Numbers(view), free = Numbers(safe), rect = Numbers(expected);
        // In the fourth row the height asks for scale 1, so the picture is 1000 wide. Her middle
        // at 500 goes to the middle of the safe area at 50, which makes x -450. In the third row
        // the same step would give 100 - 500 = -400 and leave the right of the view bare, so x
        // stays 0.
        var actual = Layout.CalcRect(new(0, 0, size[0], size[1]), new(free[0], free[1], free[2], free[3]), most, expansion);
        Assert.Equal(new Vector4(rect[0], rect[1], rect[2], rect[3]), actual);
    }

    static float[] Numbers(string text) => Array.ConvertAll(text.Split(' '), float.Parse);

    /// <summary>
    /// An image width of 0 must not end in a division by zero: the result is finite, without width
    /// but with the full height.
    /// </summary>
    [Fact]
    public void A_picture_without_size_has_no_coordinates() =>
        Assert.Equal(new(0, 0, 0, 1), new SituationCardLayoutParam { ImageSize = new(0, 720) }.CalcUV(false));

    [Fact]
    public void Only_the_newest_card_is_seen()
    {
        var card = host.Show("""<NormalSituationCard size="640x360" viewType="Detail"><SituationImage name="situationImage" /></NormalSituationCard>""")
            .Get<NormalSituationCard>()!;
        // Steps once so that the new card gets drawn, then returns a copy of the pixels, which
        // stays valid after picture and bitmap are disposed.
        byte[] Seen(int id)
        {
            card.SetCardData(new NormalCardParam(Master.Character.Get(id)!));
            host.Step();
            using var picture = host.Picture();
            using var bitmap = SKBitmap.FromImage(picture);
            return bitmap.Bytes;
        }
        byte[] first = Seen(Plain);
        Assert.NotEqual(first, Seen(Other));
        // Equal bytes on the way back show that nothing of the card in between is left in the
        // view.
        Assert.Equal(first, Seen(Plain));
        Assert.NotEqual(first, Seen(2000101));      // material for one girl, without any trace of her picture
        Assert.Equal(first, Seen(Plain));
    }

    [Theory]
    [InlineData("Mypage", 403)]
    [InlineData("Detail", 640)]
    public void A_living_girl_stands_where_her_view_has_room(string view, float middle)
    {
        var root = host.Show(
            $"""<URNormalSituationCard viewType="{view}"><URSituationCardImage name="urGraphic" use="CardLayout/Living" /></URNormalSituationCard>""");
        var card = root.Get<URNormalSituationCard>()!;
        // The second card follows without a step between them, so the place measured below is that
        // of a view which has already changed its card.
        foreach (int id in new[] { Rarest, Other }) card.SetCardData(new NormalCardParam(Master.Character.Get(id)!));
        var girl = root.Find("graphic")!.Rect;
        // ToScreen takes a point relative to the pivot, so the middle is half minus the pivot,
        // times the size: zero for a pivot in the middle, half the size for one at the corner.
        Assert.Equal(middle, girl.ToScreen((new Vector2(0.5f) - girl.Pivot) * girl.Size).X);
    }

    [Fact]
    public void A_view_may_want_a_picture_in_its_own_size_larger()
    {
        // The only entry is for Mypage, and the cards below name no view type. The expected 1.5
        // thus also relies on such a card using the Mypage entry.
        content["layouts/CardLayout/Card.xml"] = """
            <Object component="SituationImageLayout ExpansionLayout">
              <expansion><SituationCardLayoutParamExpansion viewType="Mypage" useOverrideScale="true" overrideScale="1.5" /></expansion>
            </Object>
            """;
        string Card(bool expands) => $"""
            <URNormalSituationCard enableExpansionScale="{(expands ? "true" : "false")}">
              <Object name="normalCardObject"><SituationImage name="situationImage" /></Object>
              <Object name="animationCardObject"><URSituationCardImage name="urGraphic"><LiveFigure name="graphic" /></URSituationCardImage></Object>
            </URNormalSituationCard>
            """;
        Assert.Equal((1, 1.5f), (ScaleOf(Card(false)), ScaleOf(Card(true))));

        float ScaleOf(string layout)
        {
            var card = host.Show(layout).Get<URNormalSituationCard>()!;
            card.SetCardData(new NormalCardParam(Master.Character.Get(Plain)!));
            // The layout sets the flag on the card alone; it has to arrive at the image as well.
            Assert.Equal(card.EnableExpansionScale, card.SituationImage!.EnableExpansionScale);
            return card.Object.Find("normalCardObject")!.Rect.Scale.X;
        }
    }

    [Fact]
    public void Only_the_rarest_live()
    {
        var root = host.Show("""
            <URNormalSituationCard size="640x360" viewType="Detail" isURAnimation="true">
              <Object name="normalCardObject"><SituationImage name="situationImage" /></Object>
              <Object name="animationCardObject"><URSituationCardImage name="urGraphic"><LiveFigure name="graphic" /></URSituationCardImage></Object>
            </URNormalSituationCard>
            """);
        var card = root.Get<URNormalSituationCard>()!;
        // Tells whether the living part is shown, after making sure that exactly one of the two
        // parts is active.
        bool Lives(int id)
        {
            card.SetCardData(new NormalCardParam(Master.Character.Get(id)!));
            Assert.NotEqual(root.Find("normalCardObject")!.Active, root.Find("animationCardObject")!.Active);
            return root.Find("animationCardObject")!.Active;
        }
        Assert.False(Lives(Plain));
        Assert.True(Lives(Rarest));
        card.IsURAnimation = false;
        // Neither SetCardData nor a step comes before this check, so the property has to switch
        // the parts by itself.
        Assert.False(root.Find("animationCardObject")!.Active);
    }
}
