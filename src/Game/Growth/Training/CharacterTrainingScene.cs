/*
 * Runs the screen on which one girl is raised, as a state machine with one view mode for each tab.
 * SceneStart copies the argument into a Context that the modes share, creates the modes, binds the
 * tabs and enters InitViewMode, which loads data and then opens the first tab. From then on, a tab
 * click changes the mode, and each mode shows its view and answers the back button. After a change
 * to the girl, the modes call UpdateCharacter before the methods that redraw the picture and the
 * tabs, because those read the record in the context.
 */
using Quorvin.Scene.CharacterList;
using Quorvin.Scene.CharacterTraining;
using R3;

namespace Quorvin.Scene;

/// Raises one girl: by training, awakening, talents, lessons, and finally the hall of fame.
[TipsTag("character")]
[SceneManifest("CharacterTraining", LoadingScreenType = LoadingScreen.ScreenType.Transparent)]
public sealed partial class CharacterTrainingScene : SceneBase<CharacterTrainingScene, CharacterTrainingScene.Argument>
{
    /// <summary>
    /// The scene also writes to it: the tab clicked last and a pending awakening are kept here for
    /// the next start with the same argument.
    /// </summary>
    public sealed class Argument
    {
        public ulong targetCharacterId;
        /// <summary>
        /// Null means that the player has not chosen any materials yet, so some may be proposed. An
        /// empty list counts as a choice.
        /// </summary>
        public List<ulong>? stuffCharacterIds;
        public List<CharacterMaterial> selectedMaterials = [];
        public AwakeningMaterialSelectModeFooter.Selected materials = new();

        /// The first tab. Null opens one where the player can do something for her.
        public string? firstViewModeName;

        /// The player has confirmed the awakening, and only the girl's place in the line-up was in the way.
        public bool awakens;
    }

    /// <summary>
    /// The values are cast to positions in the tab bar, so their order has to match its buttons.
    /// </summary>
    public enum ViewModeTab { Levelup, Awakening, Skill, SkillAcquisition, HallOfFame }

    readonly Context context = new();
    Argument? argument;
    StateMachine<BaseViewMode, Context>? stateMachine;
    /// <summary>
    /// False until ChangeViewModeTab is first called. Tab clicks before that are ignored.
    /// </summary>
    bool opened;

    [Layout] readonly GrowthPanel targetCharacterInformation = null!;
    [Layout] readonly Button characterButton = null!;
    [Layout] readonly CommonHeader commonHeader = null!;
    [Layout] readonly TabController viewmodeTabController = null!;
    [Layout] readonly Text hallOfFameTabText = null!;
    [Layout] readonly LevelupSetupView levelupView = null!;
    [Layout] readonly AwakeningView awakeningView = null!;
    [Layout] readonly SkillView skillView = null!;
    [Layout] readonly SkillAcquisitionView skillAcquisitionView = null!;
    [Layout] readonly HallOfFameView hallOfFameView = null!;
    [Layout] readonly StrongerLineUpTag strongerLineUp = null!;

    /// <summary>
    /// Null while another scene is the current one.
    /// </summary>
    public static CharacterTrainingScene? CurrentInstance => SceneManager.I.CurrentScene as CharacterTrainingScene;

    public static void ChangeScene(ulong targetId, string? view = null) =>
        RequestBeforeChangeScene(() => ChangeScene(new Argument { targetCharacterId = targetId, firstViewModeName = view }));

    /// <summary>
    /// For a return with chosen materials. The list of girls isn't null, so nothing is proposed
    /// over the selection.
    /// </summary>
    public static void ChangeScene(ulong targetId, List<ulong> stuffCharacterIds, List<CharacterMaterial> selected) =>
        RequestBeforeChangeScene(() => ChangeScene(new Argument
        {
            targetCharacterId = targetId, stuffCharacterIds = stuffCharacterIds, selectedMaterials = selected, firstViewModeName = ViewModeName.Levelup,
        }));

    /// The label for buttons that lead here. When nothing is possible at once, it names her next goal.
    public static string NameFor(ICharacter? girl) => girl switch
    {
        Character { NextStep: GrowthStep.Awakening } => Localize.I.Get("AwakeningStart"),
        Character { Goal: not null, NextStep: GrowthStep.None } => Localize.I.Get("GoalAwakening"),
        Character grown when HasOnlyLessons(grown) => Localize.I.Get("TrainingTabLessons"),
        _ => Localize.I.Get("MemberTrain"),
    };

    /// Lessons help little, but they are all that is left for her.
    static bool HasOnlyLessons(Character girl) => girl is { NextStep: GrowthStep.None, NextLesson: not null } && girl.IsMaxLevel();

    /// <summary>
    /// Loads the lessons first if their task is available. Then onComplete runs only on success, so
    /// without an answer the scene doesn't change.
    /// </summary>
    public static void RequestBeforeChangeScene(Action onComplete)
    {
        var task = new CharacterSkillAcquisitionListTask();
        if (task.Available) NetworkManager.I.Connect(new(task) { OnSuccess = onComplete });
        else onComplete();
    }

    // The tabs of the materials select their first one when they become visible.
    protected override void OnCreated() => context.levelupSelectTabMode = LevelupSetupView.SelectTab;

    protected override void SceneStart(Argument? argument)
    {
        this.argument = argument;
        // The girl may be gone by now, for example when the player returns to an old argument. The
        // state machine then stays null.
        if (argument == null || Player.Character.GetCharacterById(argument.targetCharacterId) is not { } character)
        {
            CharacterListScene.ChangeScene(CharacterListViewMode.Default, 0, SceneOption.None);
            return;
        }
        // The modes read the context as soon as they are entered, so it is filled before the first
        // transition.
        Fill(argument, character);
        var levelup = new LevelupViewMode();
        Own(levelup.OnCloseResultDialog.Subscribe(girl =>
        {
            // Reaching a new level can make her able to awaken. The tab has to be there before the
            // guide leads the player to it.
            UpdateTabs();
            ShowURAwakeningTutorial(girl);
        }));
        stateMachine = new(new()
        {
            [ViewModeName.Init] = new InitViewMode(),
            [ViewModeName.Levelup] = levelup,
            [ViewModeName.Awakening] = new AwakeningViewMode(),
            [ViewModeName.Skill] = new SkillViewMode(),
            [ViewModeName.SkillAcquisition] = new SkillAcquisitionViewMode(),
            [ViewModeName.HallOfFame] = new HallOfFameViewMode(),
        }, context);
        Bind();
        // Comes after Bind, because InitViewMode opens a tab, and the tab's action must exist by
        // then.
        stateMachine.Transit(ViewModeName.Init);
        MarketingService.TrackEvent(MarketingDefine.TrackEvent.TransToCharacterTraining);
    }

    /// <summary>
    /// Copies the argument into the context and decides on the first tab.
    /// </summary>
    void Fill(Argument argument, Character character)
    {
        context.trainingScene = this;
        context.targetPlayerCharacterId = argument.targetCharacterId;
        context.selectedCharacter = character;
        context.awakeningMaterials = argument.materials;
        // A UR girl has no awakenings left.
        if (character.Rarity > RarityEnum.SSR && argument.firstViewModeName == ViewModeName.Awakening) argument.firstViewModeName = null;
        // A named tab wins, then the explanation of new tabs, then her next step. The order of the
        // cases matters: a girl with no step but a goal gets the awakening tab, even if lessons
        // are also left. Without a goal, at the highest level and with a lesson left, she gets the
        // lessons.
        context.firstViewModeName = argument.firstViewModeName ?? (HasToExplain(character) ? ViewModeName.Levelup : character.NextStep switch
        {
            GrowthStep.Awakening => ViewModeName.Awakening,
            GrowthStep.Talent or GrowthStep.Worry => ViewModeName.Skill,
            GrowthStep.Lesson => ViewModeName.SkillAcquisition,
            GrowthStep.None when character.Goal != null => ViewModeName.Awakening,
            _ when HasOnlyLessons(character) => ViewModeName.SkillAcquisition,
            _ => ViewModeName.Levelup,
        });
        (context.awakens, argument.awakens) = (argument.awakens, false);
        // LevelupViewMode turns this off after its first proposal.
        context.proposes = argument.stuffCharacterIds == null;
        context.levelupSetupView = levelupView;
        context.awakeningView = awakeningView;
        context.skillView = skillView;
        context.skillAcquisitionView = skillAcquisitionView;
        context.hallOfFameView = hallOfFameView;
        context.commonTargetCharacterInformation = targetCharacterInformation.Object;
        // Removes girls who have left the school or were locked in the meantime.
        context.stuffCharacterIds = [.. Player.Character.Characters
            .Where(card => argument.stuffCharacterIds?.Contains(card.id) == true && PlayerClubLife.I.HoldOn(card) == Hold.None).Select(card => card.id)];
        // Rarest first, then by element. This is a new list, so clearing it after a level-up
        // leaves the argument's list as it is.
        context.selectedMaterials = [.. argument.selectedMaterials.OrderByDescending(stack => stack.Rarity).ThenBy(stack => stack.CharacterMaster?.element)];
    }

    /// <summary>
    /// Needs the filled context and connects the controls to it.
    /// </summary>
    void Bind()
    {
        UpdateCharacterImage();
        characterButton.OnLongPress(ShowCharacterDetailDialog);
        // The header's button and the back key take the same way, so the current mode can refuse
        // both while an animation plays.
        commonHeader.CommonBackButton.OverrideBackButtonEvent = SceneBackKeyDelegate;
        SetTab(ViewModeTab.Levelup, ViewModeName.Levelup);
        SetTab(ViewModeTab.Awakening, ViewModeName.Awakening);
        SetTab(ViewModeTab.Skill, ViewModeName.Skill);
        SetTab(ViewModeTab.SkillAcquisition, ViewModeName.SkillAcquisition);
        SetTab(ViewModeTab.HallOfFame, ViewModeName.HallOfFame);
        UpdateTabs();
        // The team gets stronger only if she plays.
        Watch(() => (Girl: Player.Character.GetCharacterById(context.targetPlayerCharacterId), Player.Team.Data?.order?.Characters), now =>
        {
            // She can be missing after she has left the player's collection.
            if (now.Girl != null) Run(strongerLineUp.CompareWith(now.Girl));
        });
    }

    // The tab bar selects its first tab automatically, before the data is loaded.
    void SetTab(ViewModeTab tab, string viewMode) => viewmodeTabController.SetTabClickAction((int)tab, () =>
    {
        if (!opened) return;
        argument!.firstViewModeName = viewMode;     // after collecting what is missing, the player returns to this tab
        ChangeViewMode(viewMode);
    });

    public void ChangeViewMode(string viewModeName)
    {
        // Asking for the current mode does nothing, so its OnEnter isn't run twice.
        if (stateMachine!.CurrentStateName != viewModeName) stateMachine.Transit(viewModeName);
    }

    public void ChangeViewModeTab(ViewModeTab tab)
    {
        // Set before SetTab, whose click action would otherwise return without changing the mode.
        opened = true;
        viewmodeTabController.SetTab((int)tab);
    }

    /// Another girl has to replace her in the line-up first.
    public void AwakenOnReturn() => argument?.awakens = true;

    /// Another girl has replaced her.
    public void Awaken() => awakeningView.Resume();

    /// <summary>
    /// Answers from the server create new records, so the old one has to be replaced after each
    /// change. If she is gone, the last record stays, and selectedCharacter is never null here.
    /// </summary>
    public void UpdateCharacter()
    {
        if (Player.Character.GetCharacterById(context.targetPlayerCharacterId) is { } character) context.selectedCharacter = character;
    }

    public void UpdateCharacterImage() => targetCharacterInformation.Show(context.selectedCharacter);

    /// Called after changes that don't affect her picture.
    public void UpdateCharacterContext()
    {
        UpdateCharacter();
        UpdateCharacterImage();
        UpdateHallOfFameTabText();
    }

    /// <summary>
    /// Has to be called again when her rarity or her ability to awaken changes.
    /// </summary>
    public void UpdateTabs()
    {
        bool isUR = context.selectedCharacter.Rarity > RarityEnum.SSR;
        // On the first day, the tab appears when she can awaken.
        bool canAwaken = FromSecondDay.HasCome || context.firstViewModeName == ViewModeName.Awakening || context.selectedCharacter.IsAbleToAwake();
        // Above SSR, the hall of fame takes the place of awakening. An SR girl who can't awaken on
        // the first day gets three tabs: level, talents and lessons.
        viewmodeTabController.SetTabActive(
        [
            (int)ViewModeTab.Levelup,
            .. isUR ? [(int)ViewModeTab.HallOfFame] : canAwaken ? [(int)ViewModeTab.Awakening] : Array.Empty<int>(),
            (int)ViewModeTab.Skill,
            (int)ViewModeTab.SkillAcquisition,
        ]);
        UpdateHallOfFameTabText();
    }

    /// <summary>
    /// Does nothing up to SSR, where this tab isn't shown.
    /// </summary>
    public void UpdateHallOfFameTabText()
    {
        if (context.selectedCharacter.Rarity > RarityEnum.SSR)
            hallOfFameTabText.Value = context.selectedCharacter.isHallOfFame ? Localize.I.Get("HallOfFameTabAfter") : Localize.I.Get("HallOfFameTabBefore");
    }

    public void ShowCharacterDetailDialog()
    {
        AudioManager.I.PlaySe(Sound.Press);
        // Remembered before the dialog opens, because her outfit can change there. The picture is
        // loaded again only if it did.
        int skin = context.selectedCharacter.skinCharacterId;
        Own(CharacterDetailDialog.OpenAsObservable(new(context.selectedCharacter) { MemorialLinkAvailable = true }).Subscribe(_ =>
        {
            if (context.selectedCharacter.skinCharacterId != skin) UpdateCharacterImage();
        }));
    }

    /// <summary>
    /// Without a state machine, when SceneStart has gone to the list, this does nothing.
    /// </summary>
    public override void SceneBackKeyDelegate() => stateMachine?.CurrentState?.OnClickBackButton();

    protected override void OnFrame() => stateMachine?.Update();

    public override void Unmask()
    {
        base.Unmask();
        // The level view is reloaded only while visible, as LevelupViewMode hands it its data on
        // entering.
        if (levelupView.Object.ActiveInTree) levelupView.Reload();
        awakeningView.ReloadView();
        skillView.ReloadView();
        skillAcquisitionView.ReloadView();
        hallOfFameView.ReloadView();
    }
}
