/*
 * Lets the player attach, swap or remove the supporter of one node. Show loads the candidates, and
 * SetCharacters filters them by the two toggles and gives them to the grid. The grid calls back:
 * SetCharacterInfo prepares a cell, and the init callback selects the proposed card. Select keeps
 * characterOnSelect, the frame, the pair and the submit button in step. Because proposed remembers
 * the last tap, a choice can survive a change of the toggles.
 */
using Quorvin.Characters;
using Quorvin.Scene.Order;
using R3;
using static Quorvin.Dialog.CharacterTrustDetail.SupportSelectInformation;
using TrustNode = Quorvin.Model.Master.TrustNode;

namespace Quorvin.Dialog.CharacterTrustDetail;

/// Chooses the supporter for a place on a girl's board. A suitable girl is preselected.
public sealed class TrustSupporterSelectDialog : DialogBase<TrustSupporterSelectDialog, TrustNode, SupportSelectInformation>
{
    const string IncludeOtherSupportKey = "TrustSupporterIncludeOtherSupportKey", ConditionPassedKey = "TrustSupporterConditionPassedKey";

    [Layout] readonly GridViewControllerForCharaListSquareFull gridViewController = null!;
    [Layout] readonly SceneObject noCharacterObject = null!, captainSkillPoint = null!, personalSkillPoint = null!;
    [Layout] readonly Portrait girl = null!, supporter = null!;
    [Layout] readonly Text pairText = null!, bringsText = null!, worthText = null!, requireCharacterText = null!,
        requireEvaluationText = null!, skillPointText = null!;
    [Layout] readonly RankMark requireEvaluationRank = null!;
    [Layout] readonly Toggle supportToggle = null!, conditionToggle = null!;
    [Layout] readonly Button submitButton = null!, closeButton = null!;

    TrustNode trustNode = null!;
    /// <summary>
    /// In both, 0 means nobody. supporterId is who holds the place now; proposed is the card to
    /// select after the grid is filled, first the pool's suggestion and then the player's last tap.
    /// </summary>
    ulong supporterId, proposed;
    /// <summary>
    /// The candidates before the toggles filter them, one card per characterId. DistinctBy keeps
    /// the first card of a girl, so Show sorts the present supporter to the front before it, and
    /// the proposed card to the front after it. The sorts are stable, so the others keep the order
    /// of the pool.
    /// </summary>
    List<SupporterCandidate> allCharacters = [];
    /// <summary>
    /// Kept so that its frame can be switched off at the next selection, and read by Submit.
    /// </summary>
    CharacterListElement? characterOnSelect;

    public override void Load()
    {
        submitButton.OnOneClick(Submit);
        closeButton.OnOneClick(OnBackEvent);
        supportToggle.IsOn = Preferences.GetInt(IncludeOtherSupportKey) > 0;
        // Without a saved value this toggle starts on, because the default is 1.
        conditionToggle.IsOn = Preferences.GetInt(ConditionPassedKey, 1) > 0;
        // Either toggle saves both settings and filters allCharacters again, without a new search
        // in the pool.
        Own(supportToggle.Changes.Merge(conditionToggle.Changes).Subscribe(_ =>
        {
            Preferences.SetInt(IncludeOtherSupportKey, supportToggle.IsOn ? 1 : 0);
            Preferences.SetInt(ConditionPassedKey, conditionToggle.IsOn ? 1 : 0);
            Preferences.Save();
            SetCharacters();
        }));
        gridViewController.SetCharacterInfo = SetCharacterInfo;
        // The element can be looked up only once the grid has its cards. Select also accepts null,
        // and then closes submit.
        gridViewController.OnInitActionJustAfterCharaSet = () => Select(gridViewController.FindCharacterListStatus(proposed));
        gridViewController.OnNodeButtonClicked = cell =>
        {
            // The entry for removing has no Chara, and a masked cell has HasMaskType set, so
            // neither can be selected.
            if (cell.CharacterListStatus is not { Chara: { } card, HasMaskType: false } free) return;
            proposed = card.id;
            Select(free);
        };
    }

    protected override void OnBackEvent() => Close(new(ResultType.Nothing));

    public override void Show(TrustNode node)
    {
        trustNode = node;
        supporterId = Player.CharacterProfiles.GetTrustNode(node)?.userCharacterId ?? 0;
        submitButton.Object.InChildren<Text>()!.Value = Localize.I.Get(supporterId == 0 ? "TrustSkillSupportSubmitText" : "TrustSkillSupportSwapText");
        var pool = new SupporterPool(forPlayer: true);
        var candidates = pool.For(node);
        // The current supporter stays until the player chooses another one.
        proposed = supporterId != 0 ? 0 : pool.Propose(candidates, node)?.id ?? 0;
        // A second card of the same girl would have no additional effect.
        allCharacters = [.. candidates.OrderByDescending(candidate => candidate.Character.id == supporterId)
            .DistinctBy(candidate => candidate.Character.characterId)
            .OrderByDescending(candidate => candidate.Character.id == proposed)];
        SetConditions();
        // Comes last, because SetCharacters and the grid callbacks read trustNode, supporterId,
        // proposed and allCharacters.
        SetCharacters();
    }

    void SetConditions()
    {
        // Null when no particular girl is found for the requirement; the text is hidden then.
        var required = Master.CharacterProfile.Get(trustNode.requireCharacterProfileId);
        requireCharacterText.Object.Active = required != null;
        requireCharacterText.Value = Localize.I.Format("TrustNodeRequireCharacterName", required?.FullName);
        requireEvaluationText.Value = Localize.I.Format("TrustNodeRequireEvaluationFormat", trustNode.requireCharacterEvaluation);
        requireEvaluationRank.Rank = $"{EvaluationRankCalculator.ToEvaluationRank(trustNode.requireCharacterEvaluation)}";
        bool leads = trustNode.SkillNodeType == Model.Master.SkillNodeType.CaptainSkill;
        (captainSkillPoint.Active, personalSkillPoint.Active) = (leads, !leads);
        skillPointText.Value = Localize.I.Format("TrustSkillPoint", trustNode.point);
        bringsText.Value = Localize.I.Format("TrustSupporterBrings", trustNode.point);
    }

    /// <summary>
    /// With supportToggle off, cards that already support a node drop out; with conditionToggle on,
    /// those that fail Passes do. A card that does both is listed only with the first on and the
    /// second off.
    /// </summary>
    void SetCharacters()
    {
        List<Character?> listed =
        [
            .. allCharacters.Where(candidate => (supportToggle.IsOn || !candidate.IsTrustNodeTarget) && (!conditionToggle.IsOn || candidate.Passes(trustNode)))
                .Select(candidate => candidate.Character),
        ];
        // Null stands for removing the supporter.
        if (supporterId != 0) listed.Insert(0, null);
        // Counted after the null entry is added, so the notice appears only when there is neither
        // a card to choose nor a supporter to remove.
        noCharacterObject.Active = listed.Count == 0;
        gridViewController.Refresh();
        gridViewController.ScrollToCharacterId = proposed;
        gridViewController.SetCharacterList(listed);
        gridViewController.SetInitNodes(CharacterListItemRectangular.AttentionParameterMode.SceneEvaluationScoreAndRank);
    }

    /// <summary>
    /// The card must come from allCharacters, as the ones given to the grid do. The result is not
    /// checked for null.
    /// </summary>
    SupporterCandidate CandidateOf(Character card) => allCharacters.Find(candidate => candidate.Character == card)!;

    void SetCharacterInfo(CharacterListItemSquareFull cell)
    {
        // Set before the early return below, because the entry without a card also needs it.
        cell.SetActionOrderBenchSetOffButton(AskToRemove);
        // Without a model the left side is null, which does not equal 0, so an empty cell is not
        // marked even when there is no supporter.
        bool here = cell.Model?.Id == supporterId;
        cell.SetActiveSelectIcon(here);
        if (cell.CharacterListStatus is not { Chara: { } card } element) return;
        var candidate = CandidateOf(card);
        cell.DetailDisplayMode = Player.Warehouses.GetCharacterById(card.id) != null ? CharacterDetailDialog.DisplayMode.WareHouses
            : CharacterDetailDialog.DisplayMode.Normal;
        cell.SetSceneEvaluationScoreAndRank(candidate.Evaluation);
        cell.SetTrustAffinity((PositionSuitabilityEnum)candidate.Compatibility);
        // The click handler reads this flag, so it blocks the tap as well as showing the mask.
        element.HasMaskType = !candidate.IsFree;
        cell.SetActiveStamenMask(element.HasMaskType);
        cell.SetMaskReasonText(here ? ""
            : Localize.I.Get(candidate.IsTrustNodeTarget ? "TrustSupporterMaskReasonSetInSupporter" : "TrustSupporterMaskReasonSameCharacter"));
    }

    void Select(CharacterListElement? element)
    {
        // The old frame goes off before the new one goes on, so selecting the same element again
        // leaves it framed.
        characterOnSelect?.IsFrameTarget = false;
        element?.IsFrameTarget = true;
        characterOnSelect = element;
        gridViewController.ClearAllTargetObject();
        // Without a selection the pair shows the present supporter, or nobody when the place is
        // free.
        ShowPair(element?.Chara ?? allCharacters.Find(candidate => candidate.Character.id == supporterId)?.Character);
        // With conditionToggle off, a card that fails the conditions can be selected and compared,
        // but submit stays closed with the reason.
        submitButton.OpenUnless(element?.Chara is not { } card ? "NobodyChosenYet" : CandidateOf(card).Passes(trustNode) ? null
            : "CannotChooseInsufficientAbility");
    }

    void ShowPair(Character? card)
    {
        string? she = Master.CharacterProfile.Get(trustNode.characterProfileId)?.CardName;
        girl.Person = PersonIds.Of(trustNode.characterProfileId);
        supporter.Person = card == null ? "" : PersonIds.Of(card.CharacterProfileId);
        pairText.Value = card == null ? Localize.I.Format("TrustSupporterWho", she)
            : Localize.I.Format("TrustSupporterPair", card.ProfileMaster?.CardName, she);
        // Worth shows her score without bonds, the compatibility factor as a rounded percentage
        // and the resulting evaluation. A factor of 0.85 appears as 85.
        worthText.Value = card == null ? "" : Worth(CandidateOf(card));
    }

    /// Explains why she brings fewer points here than elsewhere.
    static string Worth(SupporterCandidate candidate) => Localize.I.Format("TrustSupporterWorth",
        new SceneEvaluationRankCalculator(candidate.Character.WithoutBonds()).EvaluationScore,
        MathF.Round(100 * SharedConstants.I.trustNode.characterCompatibility.Convert(candidate.Compatibility)), candidate.Evaluation);

    /// <summary>
    /// Submit is open only while a card is selected, which is why characterOnSelect is not checked
    /// here. A place that was taken makes it a swap.
    /// </summary>
    void Submit() => Close(new(supporterId != 0 ? ResultType.Swapped : ResultType.Attached, characterOnSelect!.Chara));

    /// <summary>
    /// Closes this dialog only after a yes. Otherwise it stays open with its selection.
    /// </summary>
    void AskToRemove() => OkCancelDialog.OpenAsObservable(new()
    {
        title = Localize.I.Get("TrustSkillSupportRemoveOkDialogTitle"),
        description = Localize.I.Get("TrustSkillSupportRemoveOkDialogBody"),
        okButton = OkCancelDialog.ButtonParameter.Submit(Localize.I.Get("TrustSkillDistributeTransfer")),
    }).Where(sure => sure).Subscribe(_ => Close(new(ResultType.Detached)));
}
