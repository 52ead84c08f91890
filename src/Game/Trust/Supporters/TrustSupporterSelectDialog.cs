using Quorvin.Model;
using Quorvin.Scene.Order;
using R3;
using static Quorvin.Dialog.CharacterTrustDetail.SupportSelectInformation;
using TrustNode = Quorvin.Model.Master.TrustNode;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Who supports a girl at one place of her board.
public sealed class TrustSupporterSelectDialog : DialogBase<TrustSupporterSelectDialog, TrustNode, SupportSelectInformation>
{
    const string IncludeOtherSupportKey = "TrustSupporterIncludeOtherSupportKey", ConditionPassedKey = "TrustSupporterConditionPassedKey";

    [Layout] readonly ScrollListPool gridView = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, captainSkillPoint = null!, personalSkillPoint = null!;
    [Layout] readonly Text requireCharacterText = null!, requireEvaluationText = null!, skillPointText = null!;
    [Layout] readonly RankMark requireEvaluationRank = null!;
    [Layout] readonly Toggle supportToggle = null!, conditionToggle = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;
    [Layout] readonly int cardsInRow = 7;

    TrustNode trustNode = null!;
    ulong supporterId;
    List<SupporterCandidate> all = [];
    List<SupporterCandidate?> listed = [];      // nobody stands for taking the supporter away
    SupporterCandidate? selected;

    public override void Load()
    {
        submitButton.OnOneClick(Submit);
        closeButton.OnOneClick(OnBackEvent);
        supportToggle.IsOn = Preferences.GetInt(IncludeOtherSupportKey) > 0;
        conditionToggle.IsOn = Preferences.GetInt(ConditionPassedKey) > 0;
        Own(supportToggle.Changes.Merge(conditionToggle.Changes).Subscribe(_ =>
        {
            Preferences.SetInt(IncludeOtherSupportKey, supportToggle.IsOn ? 1 : 0);
            Preferences.SetInt(ConditionPassedKey, conditionToggle.IsOn ? 1 : 0);
            Preferences.Save();
            SetCharacters();
        }));
        gridView.OnShow += ShowRow;
    }

    protected override void OnBackEvent() => Close(new(ResultType.Nothing));

    public override void Show(TrustNode node)
    {
        trustNode = node;
        supporterId = Player.CharacterProfiles.GetTrustNode(node)?.userCharacterId ?? 0;
        submitButton.Object.InChildren<Text>()!.Value = Localize.I.Get(supporterId == 0 ? "TrustSkillSupportSubmitText" : "TrustSkillSupportSwapText");
        all = SupporterCandidate.For(node);
        SetConditions();
        Select(null);
        SetCharacters();
    }

    void SetConditions()
    {
        var required = Master.CharacterProfile.Get(trustNode.requireCharacterProfileId);
        requireCharacterText.Object.Active = required != null;
        requireCharacterText.Value = Localize.I.Format("TrustNodeRequireCharacterName", required?.FullName);
        requireEvaluationText.Value = Localize.I.Format("TrustNodeRequireEvaluationFormat", trustNode.requireCharacterEvaluation);
        requireEvaluationRank.Rank = $"{EvaluationRankCalculator.ToEvaluationRank(trustNode.requireCharacterEvaluation)}";
        bool leads = trustNode.SkillNodeType == Model.Master.SkillNodeType.CaptainSkill;
        (captainSkillPoint.Active, personalSkillPoint.Active) = (leads, !leads);
        skillPointText.Value = Localize.I.Format("TrustSkillPoint", trustNode.point);
    }

    void SetCharacters()
    {
        listed = [.. all.Where(candidate => (supportToggle.IsOn || !candidate.IsTrustNodeTarget) && (!conditionToggle.IsOn || Passes(candidate)))];
        if (!listed.Contains(selected)) Select(null);       // nobody is asked unseen
        if (supporterId != 0) listed.Insert(0, null);
        noCharacterObject.Active = listed.Count == 0;
        gridView.SetItemCount((listed.Count + cardsInRow - 1) / cardsInRow);
    }

    bool Passes(SupporterCandidate candidate) => trustNode.IsValid(candidate.Character.CharacterProfileId, candidate.Evaluation);

    void ShowRow(int row, SceneObject shown)
    {
        foreach (var (k, item) in shown.AllInChildren<TrustSupporterItem>(inactive: true).Index())
        {
            int place = row * cardsInRow + k;
            item.Object.Active = place < listed.Count;
            if (!item.Object.Active) continue;
            item.OnSelect = Select;
            item.OnRemove = AskToRemove;
            item.Show(listed[place], supporterId);
            item.Selected = selected != null && item.Candidate == selected;
        }
    }

    void Select(SupporterCandidate? candidate)
    {
        selected = candidate;
        foreach (var item in gridView.Object.AllInChildren<TrustSupporterItem>(inactive: true)) item.Selected = candidate != null && item.Candidate == candidate;
        submitButton.Interactable = candidate != null && Passes(candidate);
    }

    void Submit()
    {
        if (supporterId != 0) Close(new(ResultType.Swapped, selected!.Character));
        else OkCancelDialog.OpenAsObservable(new()
        {
            title = Localize.I.Get("TrustSkillPointAcquisitionDialogTitle"),
            description = Localize.I.Get("TrustSkillPointAcquisitionDialogBody"),
            okButton = OkCancelDialog.ButtonParameter.Submit(),
        }).Where(sure => sure).Subscribe(_ => Close(new(ResultType.Attached, selected!.Character)));
    }

    void AskToRemove() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TrustSkillSupportRemoveOkDialogTitle"),
        description = Localize.I.Get("TrustSkillSupportRemoveOkDialogBody"),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("TrustSkillDistributeTransfer")),
    }).Where(sure => sure).Subscribe(_ => Close(new(ResultType.Detached)));
}
