/*
 * Shows a month with label and picture or, for null, only a bridge that continues the month of the
 * previous section.
 */
namespace Quorvin.SuccessCardGame.UI;

/// A month in the schedule.
public sealed class SuccessCardMonthDisplayItem : Component
{
    [Layout] readonly Text monthText = null!;
    [Layout] readonly Image picture = null!;
    [Layout] readonly Shape stripe = null!, bridge = null!;

    public void Init(int? month, bool odd)
    {
        // The color is set before the check for null, because a bridge needs it as well.
        stripe.Fill = bridge.Fill = Theme.Color(odd ? "accent.100" : "sky.100");
        bridge.Object.Active = month == null;
        monthText.Object.Active = picture.Object.Active = month != null;
        if (month is not { } number) return;
        monthText.Value = SuccessMonthText.Short(number);
        picture.Picture = Picture.Find($"ui/training/months/{number}");
    }
}
