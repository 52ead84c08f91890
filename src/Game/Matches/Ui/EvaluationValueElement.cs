/*
 * Fills one row with a header and a value turned into text, and remembers whose row it is so that
 * a tap can open her details.
 */
using System.Globalization;

namespace Quorvin.Dialog;

/// One line of what an evaluation is made of.
public sealed class EvaluationValueElement : Component
{
    [Layout] readonly Text headerText = null!, valueText = null!;
    [Layout] readonly Button? button;

    /// There is somebody behind the value.
    [Layout] readonly Text? detailText;

    ICharacter? targetCharacter;

    protected override void OnCreated() => button.OnOneClick(() =>
    {
        // Read at the time of the tap, so a row that was set again opens the newest character, and
        // one without a character does nothing.
        if (targetCharacter != null) CharacterDetailDialog.Open(new(targetCharacter));
    });

    public void Set(string header, int value, ICharacter? character) => Set(header, value.ToString(CultureInfo.InvariantCulture), character);
    /// <summary>
    /// Three decimals and a point in any language: 0.25 becomes 0.250.
    /// </summary>
    public void Set(string header, float value, ICharacter? character) => Set(header, value.ToString("F3", CultureInfo.InvariantCulture), character);

    void Set(string header, string value, ICharacter? character)
    {
        (headerText.Value, valueText.Value, targetCharacter) = (header, value, character);
        detailText?.Object.Active = character != null;
    }
}
