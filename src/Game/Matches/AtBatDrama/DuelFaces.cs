using Quorvin.Characters;
using Quorvin.Model.Enum;

namespace Quorvin.Match.AtBatDrama;

/// The facial expressions of one temper in a duel.
/// <param name="Troubled">Before the pitch, when things go badly for her. Uneasy, Even and Sure are the better moods.</param>
/// <param name="Cornered">One more strike, or one more ball, and she has lost.</param>
/// <param name="Effort">While she swings or throws.</param>
/// <param name="Sorry">She has lost.</param>
public sealed record DuelFaces(string Troubled, string Uneasy, string Even, string Sure, string Cornered, string Effort, string Sorry)
{
    /// A laugh with open eyes, which stay on the opponent.
    const string Bright = "bright";

    const string Determined = "serious";

    static readonly Dictionary<Element, DuelFaces> All = new()
    {
        [Element.Flower] = new("tense", "serious", Bright, "grin", "grit", "shout", "wail"),
        [Element.Butterfly] = new("sad", "tense", "normal", Bright, "grit", "shout", "sad"),
        [Element.Wind] = new("grit", "serious", "grin", Bright, "grit", "shout", "grit"),
        [Element.Moon] = new("tense", "serious", "normal", "grin", "grit", "serious", "sad"),
    };

    public static DuelFaces Of(ICharacter girl) => All.GetValueOrDefault(girl.SkinCharacter!.Element, All[Element.Moon]);

    /// <param name="ease">Below 0 she has reason to worry, above 0 to be confident.</param>
    /// <param name="speaks">She calls something out, so she mustn't look afraid.</param>
    public string Waiting(int ease, bool speaks = false) =>
        ease > 0 ? Sure : ease == 0 ? Even : speaks ? Determined : ease == -1 ? Uneasy : Troubled;

    public static Shot Show(Shot shot, string face) =>
        face == Bright ? shot with { Expression = "laugh", Eyes = "normal" } : shot with { Expression = face, Eyes = null };
}
