/*
 * Draws one entry in a choice of supporters: a card with its evaluation and affinity, or just the
 * remove button when the candidate is null. Show stores the candidate, and later clicks read it
 * and report through OnSelect or OnRemove, which the owner sets.
 */
using Quorvin.Model;
using Quorvin.Scene.Order;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// A card that could support, or the way to take the present supporter away.
public sealed class TrustSupporterItem : Component
{
    [Layout] readonly CharacterListItem card = null!;
    [Layout] readonly Button removeButton = null!;
    [Layout] readonly Text evaluationText = null!, maskText = null!, nameText = null!;
    [Layout] readonly RankMark evaluationRank = null!;
    [Layout] readonly SuitabilityMark affinity = null!;
    [Layout] readonly SceneObject thumbnailMask = null!, supporterIcon = null!;

    public Action<SupporterCandidate>? OnSelect { get; set; }
    public Action? OnRemove { get; set; }

    public SupporterCandidate? Candidate { get; private set; }
    public bool Selected { set => card.IsSelected = value; }

    protected override void OnCreated()
    {
        card.GetButton().OnOneClick(() =>
        {
            // The same two flags switch on the mask in Show, so a masked card takes no click.
            // Change both places together.
            if (Candidate is { IsSameSupporterExist: false, IsTrustNodeTarget: false } free) OnSelect?.Invoke(free);
        });
        removeButton.OnOneClick(() => OnRemove?.Invoke());
    }

    /// <param name="supporterId">Who stands here now.</param>
    public void Show(SupporterCandidate? candidate, ulong supporterId)
    {
        // Stored before the early return, so that an item that turns into the remove entry does
        // not keep its former candidate.
        Candidate = candidate;
        (card.Object.Active, removeButton.Object.Active) = (candidate != null, candidate == null);
        if (candidate == null) return;
        card.SetCharacter(candidate.Character, skinOn: true);
        // A card found in the warehouses opens its details in the mode for them.
        card.DetailDisplayMode = Player.Warehouses.GetCharacterById(candidate.Character.id) != null ? CharacterDetailDialog.DisplayMode.WareHouses : CharacterDetailDialog.DisplayMode.Normal;
        nameText.Value = candidate.Character.ProfileMaster?.CardName ?? "";
        (evaluationText.Value, evaluationRank.Rank) = ($"{candidate.Evaluation}", $"{EvaluationRankCalculator.ToEvaluationRank(candidate.Evaluation)}");
        affinity.Suitability = (PositionSuitabilityEnum)candidate.Compatibility;
        // The present supporter gets the icon and no reason text, even if her card is masked.
        bool here = candidate.Character.id == supporterId;
        supporterIcon.Active = here;
        thumbnailMask.Active = candidate.IsTrustNodeTarget || candidate.IsSameSupporterExist;
        // Supporting a node is tested first, so a candidate with both flags gets that reason.
        maskText.Value = here ? "" : Localize.I.Get(candidate.IsTrustNodeTarget ? "TrustSupporterMaskReasonSetInSupporter" : "TrustSupporterMaskReasonSameCharacter");
    }
}
