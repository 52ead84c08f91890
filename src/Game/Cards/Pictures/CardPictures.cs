using Quorvin.Characters;

namespace Quorvin.Card;

/// Hands out the pictures of the cards. Each is there at once and fills itself; those asked for lately are kept.
public static class CardPictures
{
    const int MostKept = 400;
    const long MostPixels = 48 << 20;       // bytes; a wide one takes 4 MB

    static readonly RecentlyUsed<(int Card, CardPart Part, CardView View, Uniform? Uniform), Picture> pictures =
        new(MostKept, picture => picture.Bytes, MostPixels);

    /// <param name="uniform">In which a rival plays.</param>
    public static Picture Of(Model.Master.Character card, CardPart part = CardPart.Whole, CardView view = CardView.Card, Uniform? uniform = null) =>
        pictures.Get((card.id, part, view, uniform), _ =>
        {
            var look = part switch
            {
                CardPart.Shadow => CardLook.InShadow(card, Theme.Colour("ink.navyDeep")),
                CardPart.Dawn => CardLook.InShadow(card, Theme.Colour("ink.navyDeep/25")),
                _ => CardLook.Of(card, uniform),
            };
            var seen = CardPainter.Seen(view, look.Moment);
            return new Picture($"card {card.id}", new(seen.Width, seen.Height),
                (width, height) => CardPainter.Draw(look, part, seen, width, height), late: true);
        });
}
