/*
 * Shows one opponent as a button and reports a click through OnSelected. Init fills it from a
 * match, or from null for the unknown opponent. The owner sets IsSelected on all buttons, since a
 * button doesn't know about the others.
 */
using Quorvin.Match;

namespace Quorvin.Scene;

/// A school to play against, with its captain. One of them is unknown except for its strength.
public sealed class RankingMatchOpponentButton : Component
{
    [Layout] readonly Text schoolFullName = null!, opponentBonus = null!;
    [Layout] readonly TeamEvaluation evaluation = null!;
    [Layout] readonly Image characterRawImage = null!;
    [Layout] readonly SceneObject opponentBonusObject = null!, frameImage = null!, unknownMark = null!;

    public Action? OnSelected { get; set; }

    public bool IsSelected { set => frameImage.Active = value; }

    protected override void OnCreated() => Get<Button>().OnOneClick(() => OnSelected?.Invoke());

    /// <param name="bonus">In tenths of a percent. Hidden when it is 0.</param>
    public void Init(RankingMatch? match, int bonus)
    {
        opponentBonusObject.Active = bonus > 0;
        opponentBonus.Value = Localize.I.Format("RankingOpponentBonus", MatchCommon.GetPercentString(bonus));
        unknownMark.Active = match == null;
        // Init takes the frame away, so the owner has to select again after filling the buttons.
        IsSelected = false;
        if (match == null)
        {
            schoolFullName.Value = Localize.I.Get("RankingMatchSchoolNameUnknown");
            evaluation.SetUnIdentified();
            // An unknown opponent has no captain or grade, so the rest, which reads the match, is
            // skipped.
            return;
        }
        schoolFullName.Value = PlayerExtension.SchoolNameWith(match.schoolName, match.schoolSuffix);
        // A match without an order is shown with a grade score of 0.
        evaluation.SetImage(match.order?.teamGradeScore ?? 0);
        if (Master.Character.Get(match.captainMasterId) is not { } captain) return;
        characterRawImage.Picture = captain.GetCharacterListLargeSprite(match.order?.GetCaptain()?.uniform);
    }
}
