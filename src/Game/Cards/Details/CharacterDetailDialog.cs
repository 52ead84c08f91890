using Quorvin.Card;
using Quorvin.Model;
using Quorvin.Scene;
using R3;

namespace Quorvin.Dialog;

/// Everything about one card, and what can be done with her. True when it closes.
public sealed class CharacterDetailDialog : DialogBase<CharacterDetailDialog, CharacterDetailDialog.Argument, bool>
{
    public enum DisplayMode { Normal, ShopCharacter, WareHouses }
    public enum TabMode { Status, Skill, Orivelle, MemorialLink }

    public sealed record Argument(ICharacter Character)
    {
        public TabMode StartTabMode { get; init; }
        public DisplayMode DisplayMode { get; init; }
        public bool UpdateCharacterAsset { get; init; }
        public bool TrainingAvailable { get; init; }
        public bool MemorialLinkAvailable { get; init; }
    }

    const float FadeTime = 0.2f;

    [Layout] readonly Image picture = null!;
    [Layout] readonly MemberCard card = null!;
    [Layout] readonly Text asKnownAsText = null!, nameText = null!, levelText = null!, descriptionText = null!;
    [Layout] readonly MemberValues values = null!;
    [Layout] readonly MemberProfile profile = null!;
    [Layout] readonly ScrollView skills = null!;
    [Layout] readonly SceneObject skillRow = null!, noSkills = null!;
    [Layout] readonly ToggleButton lockCharacterButton = null!;
    [Layout] readonly Button myPageFavoriteButton = null!, homeCharacterButton = null!, trainingButton = null!, learnableSkillsButton = null!, closeButton = null!;

    /// Her picture as large as the window.
    [Layout] readonly Group maximizedCanvasGroup = null!;
    [Layout] readonly BaseSituationCard maximizedSituationCard = null!;
    [Layout] readonly Button maximizeButton = null!, closeMaximizeButton = null!;

    ICharacter character = null!;
    DisplayMode mode;

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        maximizeButton.OnOneClick(() => ShowMaximizedCard(true));
        closeMaximizeButton.OnOneClick(() => ShowMaximizedCard(false));
        lockCharacterButton.Set(_ => SwitchLock());
        lockCharacterButton.ActionToggleDisabled = () => NeededFavourite.Explain(character);
        myPageFavoriteButton.OnOneClick(() => Changes(MyPageFavoriteSettingConfirmDialog.OpenAsObservable(new(character))));
        homeCharacterButton.OnOneClick(() => Changes(HomeCharacterSettingConfirmDialog.OpenAsObservable(character)));
        learnableSkillsButton.OnOneClick(() => LearnableSkillsDialog.Open(new(character, IsOwnCharacter: IsOwn, IsSampleAtStrongest: !IsOwn)));
        trainingButton.OnOneClick(() =>
        {
            Close(true);
            CharacterTrainingScene.ChangeScene(character.Id);
        });
    }

    protected override void OnBackEvent()
    {
        if (maximizedCanvasGroup.Object.Active) ShowMaximizedCard(false);
        else Close(true);
    }

    public override void Show(Argument argument)
    {
        (character, mode) = (argument.Character, argument.DisplayMode);
        trainingButton.Object.Active = argument.TrainingAvailable;
        maximizedCanvasGroup.Object.Active = false;
        ShowCard();
        values.Show(character);
        profile.Show(character);
        ShowSkills();
        ShowButtons();
    }

    void ShowCard()
    {
        var master = character.CharacterMaster!;
        bool material = master.IsMaterial();
        picture.Picture = (character.SkinCharacter ?? master).GetCharacterListLargeSprite();
        (card.Rarity, card.HallOfFame, card.Element, card.Breaks) = (character.Rarity, character.IsHallOfFame, master.Element, character.Excesses.Count());
        card.Position = (Position.Index)master.thumbnailPrimaryPosition;
        asKnownAsText.Value = master.asKnownAs;
        nameText.Value = material ? "" : character.ProfileMaster?.FullName ?? "";
        levelText.Value = $"{character.Level}";
        descriptionText.Value = character.ProfileMaster?.description ?? "";
    }

    void ShowMaximizedCard(bool show)
    {
        maximizedCanvasGroup.Object.CompleteTweens();
        if (show) maximizedSituationCard.SetCardData(new NormalCardParam(character.SkinCharacter ?? character.CharacterMaster!));
        maximizedCanvasGroup.Object.Active = true;
        maximizedCanvasGroup.Alpha = show ? 0 : 1;
        maximizedCanvasGroup.FadeTo(show ? 1 : 0, FadeTime).Then(() => maximizedCanvasGroup.Object.Active = show);
    }

    // The talents that she was born with come last.
    void ShowSkills()
    {
        var rows = skills.Content!.Object;
        rows.DestroyChildren();
        foreach (var skill in character.AvailableSkills.Concat(character.InbornSkills).Where(skill => skill.SkillMaster != null).DistinctBy(skill => skill.skillId))
            skillRow.Copy<SkillListDialogListItem>(rows).Set(skill);
        noSkills.Active = rows.Children.Count == 0;
        skills.NormalizedPosition = System.Numerics.Vector2.One;
    }

    bool IsOwn => mode != DisplayMode.ShopCharacter && character.Id != 0 && character.CharacterMaster?.IsMaterial() == false;

    void ShowButtons()
    {
        bool own = IsOwn;
        learnableSkillsButton.Object.Active = character.CharacterMaster?.IsMaterial() == false;
        maximizeButton.Object.Active = mode != DisplayMode.ShopCharacter;
        lockCharacterButton.Object.Active = own;
        lockCharacterButton.SetState(character.Favorite);
        lockCharacterButton.ToggleDisabled = character.Favorite && (character.IsMemorialLinked || character.InDrill);
        myPageFavoriteButton.Object.Active = homeCharacterButton.Object.Active =
            own && mode == DisplayMode.Normal && character.CharacterMaster!.canBeMypageCharacter;
        var home = Player.Mypage.Data?.mypage;
        myPageFavoriteButton.Interactable = home?.playerTrustedCharacterId != character.Id;
        homeCharacterButton.Interactable = home?.playerHomeCharacterId != character.Id;
    }

    void SwitchLock()
    {
        List<ulong> her = [character.Id];
        var task = character.Favorite ? new CharactersFavoriteTask([], her, mode == DisplayMode.WareHouses) : new CharactersFavoriteTask(her, [], mode == DisplayMode.WareHouses);
        NetworkManager.I.Connect(new TaskListInfo(task)
        {
            OnSuccess = Changed,
            OnError = error =>
            {
                ShowButtons();
                NetworkManager.ShowApiErrorDialog(error);
            },
        });
    }

    void Changes(Observable<bool> question) => question.Where(done => done).Subscribe(_ => Changed());

    // The list behind looks there for whom it has to show anew.
    void Changed()
    {
        ShowButtons();
        TempDataManager.CharacterDetailData.character = character;
    }
}
