/*
 * Shows one partner in one of three looks, each a combination of size, colour and expression. Init
 * fades her in and starts the default look; after that the owner switches between default, focus
 * and shadow, which all go through Look.
 */
using Quorvin.Characters;
using SkiaSharp;

namespace Quorvin.SuccessCardGame.UI;

/// A partner on the training ground. She is happy when she gains from a selected card.
public sealed class SuccessCardPartnerStandingImageController : Component
{
    const float LookTime = 0.3f, ArriveTime = 0.5f, Usual = 0.93f, InFront = 1, Behind = 0.86f;

    static readonly SKColor Shade = SKColor.Parse("#AEB5C8");

    [Layout] readonly LiveFigure figure = null!;
    [Layout] readonly Group group = null!;

    /// <summary>
    /// Set by Init. The owner compares its id with the current partners to decide who stays.
    /// </summary>
    public ISpecialPractice DisplayModel { get; private set; } = null!;

    public void Init(ISpecialPractice partner)
    {
        DisplayModel = partner;
        figure.Person = PersonIds.Of(partner.Model.characterProfileId);
        // She starts small, so that SetDefault below makes her grow from 0.86 to 0.93 while she
        // fades in.
        figure.Rect.Scale = new(Behind);
        group.Alpha = 0;
        group.FadeTo(1, ArriveTime);
        SetDefault();
    }

    public void SetDefault() => Look(Usual, SKColors.White, "normal");

    public void SetFocus()
    {
        Look(InFront, SKColors.White, "laugh");
        // Puts her in front of the other partners, whose figures share the same parent.
        Object.SiblingIndex = int.MaxValue;
    }

    public void SetShadow() => Look(Behind, Shade, "normal");

    void Look(float scale, SKColor color, string expression)
    {
        // Stops a change that is still running; otherwise the old and new targets would compete
        // for size and colour.
        figure.Object.KillTweens();
        figure.Rect.ScaleTo(scale, LookTime);
        // Compares the colour reached so far, so a figure stopped halfway to the shade is still
        // brought back to white.
        if (figure.Color != color) figure.ColorTo(color, LookTime);
        figure.Expression = expression;
    }
}
