/*
 * Shows one place for a supporter and carries out what the player decides for it. Init stores the
 * node that the other methods rely on, so it has to come first; Refresh then derives the state,
 * the balloon and the supporter's rating from the player's data. A tap leads from Open through the
 * selection dialog to Change, which sends the request for a new or swapped girl or starts
 * DetachSequence.
 */
using Quorvin.Dialog.CharacterTrustDetail;
using Quorvin.Model.Master;
using Quorvin.Scene.Order;
using R3;

namespace Quorvin.Scene.CharacterTrustDetail.TrustPanelSection;

/// A place for a supporter, who brings points for skills.
public sealed class SkillPanel : Panel
{
    [Layout] readonly Image characterThumbnail = null!;
    [Layout] readonly Text evaluationText = null!, point = null!;
    [Layout] readonly RankMark evaluationRank = null!;
    [Layout] readonly SceneObject captain = null!, personal = null!;

    public TrustNode Node { get; private set; } = null!;

    /// There is a suitable girl for it.
    public bool IsWaiting => balloon.Active;

    public void Init(TrustNode node)
    {
        Node = node;
        bool leads = node.SkillNodeType == SkillNodeType.CaptainSkill;
        (captain.Active, personal.Active) = (leads, !leads);
        point.Value = $"+{node.point}";
    }

    public void Refresh(PlayerCharacterTrustNode? node)
    {
        // A filled place is active whether or not it is marked open; a missing node counts as
        // closed.
        PanelState = node is { IsActive: true } ? PanelState.Active : node is { isOpen: true } ? PanelState.Inactive : PanelState.Disable;
        ClosedBecause = PanelState == PanelState.Disable ? "TrustPanelClosed" : null;
        // Only a node that is open can make the state inactive, so it is not null here.
        balloon.Active = PanelState == PanelState.Inactive && node!.ExistTargetCharacter();
        if (node?.TargetCharacter is not { SkinCharacter: { } look } supporter) return;
        characterThumbnail.Picture = look.GetCharacterListSquareSprite();
        int evaluation = Master.TrustNodeCharacterCompatibility.Get(Node.characterProfileId, supporter.WithoutBonds()).Value;
        (evaluationText.Value, evaluationRank.Rank) = ($"{evaluation:N0}", $"{EvaluationRankCalculator.ToEvaluationRank(evaluation)}");
    }

    /// Girls in the reserve can be supporters, too.
    public override void Open()
    {
        // The dialog waits for the reserve to load, because it offers those girls too; if the
        // request fails, no dialog opens here.
        var warehouses = new WarehousesTask();
        NetworkManager.I.Connect(new(warehouses)
        {
            EnableLoadingScreen = warehouses.Available, OnSuccess = () => TrustSupporterSelectDialog.OpenAsObservable(Node).Subscribe(Change),
        });
    }

    void Change(SupportSelectInformation choice)
    {
        // A new supporter brings points to distribute. After a swap a note is enough, because the
        // points belong to the place and not to the girl. Other results change nothing.
        switch (choice.Result)
        {
            case SupportSelectInformation.ResultType.Attached: TrustNodeAttachTask.RequestAttach(Node.id, choice.AttachCharacter,
                () => CharacterTrustPanelView.OpenTrustSkillDistributeDialog(Node.characterProfileId, Node.SkillNodeType)); break;
            case SupportSelectInformation.ResultType.Swapped: TrustNodeAttachTask.RequestAttach(Node.id, choice.AttachCharacter,
                () => Tell("TrustSkillSupportSwapDialogBody")); break;
            case SupportSelectInformation.ResultType.Detached: DetachSequence(); break;
        }
    }

    // Without her there are fewer points, so the player has to choose the skills again.
    void DetachSequence()
    {
        var (profile, type) = (Player.CharacterProfiles.GetOrCreateByProfileId(Node.characterProfileId), Node.SkillNodeType);
        // With 5 points in all and 2 from this place, 3 are left. If 4 are used, the player has to
        // choose again, and cancelling keeps the supporter; if 3 or fewer are used, the present
        // choice is sent along unchanged. With 0 left, no skills are sent.
        int left = profile.GetTotalSkillPoint(type) - Node.point;
        if (left == 0) Detach([], () => Tell("TrustSkillSupportRemoveCompleteDialogWithAutoResetBody"));
        else if (left < profile.GetUsedSkillPoint(type))
            TrustSkillDistributeDialog.OpenAsObservable(new(profile, type, left)).Where(answer => answer.UpdatedSkillList != null)
                .Subscribe(answer => Detach(answer.CategoryIds, TellRemoved));
        else Detach(profile.GetTrustNodeCharacterSkillCategories(type)
            .SelectMany(category => Enumerable.Repeat(category.trustNodeSkillCategoryId, category.point)), TellRemoved);
    }

    /// <summary>
    /// For an unchanged choice, the ids repeat once for each point: category 7 with 2 points is
    /// sent as 7, 7.
    /// </summary>
    void Detach(IEnumerable<int> skillCategoryIds, Action then) => TrustNodeDetachTask.RequestDetach(Node.id, skillCategoryIds, Node.skillCategoryType, then);

    void TellRemoved() => Tell("TrustSkillSupportRemoveCompleteDialogBody");

    void Tell(string words) => PassingNote.Show(Localize.I.Format(words, Node.SkillNodeType.ToSkillCategoryLocalize()));
}
