using Quorvin.Characters;

namespace Quorvin.Card;

/// Provides the pictures of the cards. Each is returned at once and filled in later; recently used ones are kept.
public static class CardPictures
{
    const int MostKept = 400;
    const long MostPixels = 48 << 20;       // bytes; a wide picture takes 4 MB

    static readonly RecentlyUsed<(int Card, CardPart Part, CardView View, Uniform? Uniform), Picture> Pictures =
        new(MostKept, picture => picture.Bytes, MostPixels);

    /// <param name="uniform">The uniform of a rival's school.</param>
    public static Picture Of(Model.Master.Character card, CardPart part = CardPart.Whole, CardView view = CardView.Card, Uniform? uniform = null) =>
        Pictures.Get((card.id, part, view, uniform), _ =>
        {
            var look = part switch
            {
                CardPart.Shadow => CardLook.InShadow(card, Theme.Color("ink.navyDeep")),
                CardPart.Dawn => CardLook.InShadow(card, Theme.Color("ink.navyDeep/25")),
                _ => CardLook.Of(card, uniform),
            };
            var seen = CardPainter.Seen(view, look.Moment);
            return new Picture($"card {card.id}", new(seen.Width, seen.Height),
                (width, height) => CardPainter.Draw(look, part, seen, width, height), late: true);
        });
}
