/*
 * Shows the benefits and the letter's cost for the girl given to Reload, which also keeps her id
 * so that Submit can open the confirmation dialog for her; only an answer of true reaches
 * OnInducted.
 */
using R3;

namespace Quorvin.Scene;

/// The letter that recommends her: the benefits, and the missing conditions.
public sealed class HallOfFameRecommendationLetter : Component
{
    [Layout] readonly HallOfFameResultParameter change = null!;
    [Layout] readonly MaterialRequirementListItem materialRequirement = null!;
    [Layout] readonly Button submitButton = null!;
    [Layout] readonly SceneObject conditionText = null!;

    ulong girlId;

    public Action? OnInducted { get; set; }

    protected override void OnCreated() => submitButton.OnOneClick(Submit);

    public void Reload(Character girl)
    {
        girlId = girl.id;
        change.Set(girl);
        var letter = HallOfFameHelper.Letter;
        materialRequirement.SetMaterialRequirement(letter);
        // Both must hold: a ready girl with 2 of 3 required letters gets the condition text
        // instead of the button.
        submitButton.Object.Active = girl.IsReadyForHallOfFame && letter.CurrentQuantity >= letter.RequiredQuantity;
        conditionText.Active = !submitButton.Object.Active;
    }

    void Submit() => Own(HallOfFameConfirmDialog.OpenAsObservable(new(girlId)).Where(inducted => inducted).Subscribe(_ => OnInducted?.Invoke()));
}
