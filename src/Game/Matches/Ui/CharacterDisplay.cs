namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Model;
using Skill = Quorvin.Match.Data.Skill;

/// The card of one side's batter or pitcher, or of the player whom the user has picked from its line-up.
public class CharacterDisplay : Component
{
    public enum RealTimeDisplayMode { Status, Record, SkillEffect }

    const int IndicatorsSideBySide = 10, IndicatorGap = 5, MarksWithWords = 4, WordsEnd = 152;
    const float MiddleOfCard = -31;

    [Layout] readonly ViewMode viewMode;
    [Layout] readonly SceneObject battingOrderPlate = null!;
    [Layout] readonly Text battingOrder = null!, fullName = null!, marksText = null!;
    [Layout] readonly CharacterListItem characterListItem = null!;
    [Layout] readonly PositionMark positionIcon = null!;
    [Layout] readonly SceneObject nameLine = null!;
    [Layout] readonly SceneObject skillIndicatorOrigin = null!, skillIndicatorRoot = null!, statusBase = null!;
    [Layout] readonly StatusRealTimeDisplay statusDisplay = null!;
    [Layout] readonly RecordRoot record = null!;
    [Layout] readonly SkillEffectRealTimeDisplay skillEffectDisplay = null!;
    [Layout] readonly Button switchViewButton = null!;
    [Layout] readonly ToggleButton skillInfoButton = null!;
    [Layout] readonly SkillDetailView skillDetailView = null!;
    [Layout] readonly SceneObject? skillProbabilityDecreasedLabel;
    [Layout] readonly CharacterChange? characterChange;

    readonly List<SkillIndicator> skillIndicators = [];

    /// The batter for whom the card was turned. It turns back for the next one.
    ulong turnedFor;

    /// Pictures by card. Kept here, because pictures that aren't shown for a while are released elsewhere.
    readonly Dictionary<int, Picture> faces = [];

    public ViewMode DisplayViewMode => viewMode;

    [Layout] public RealTimeDisplayMode CurrentDisplayMode { get; private set; }

    /// Batters and pitchers come from the current at-bat.
    public PlayerBase CharacterModel => Picked ?? (Bats ? Context.AtBat.Batter : Context.AtBat.Pitcher);

    PlayerBase? Picked => OrderListDisplay.SelectedCharacter(viewMode);
    bool Bats => Context.AtBat.IsPlayerTurn == (viewMode == ViewMode.Player);

    protected override void OnCreated()
    {
        skillInfoButton.Set(closed =>
        {
            if (closed) skillDetailView.Close();
            else skillDetailView.ShowAll(CharacterModel);
        });
        Watch(() => skillDetailView.Object.Active, open => skillInfoButton.SetState(!open));
        switchViewButton.OnOneClick(SwitchRealTimeDisplay);
    }

    /// Draws the pictures ahead, so that no batter has to wait for hers.
    public void Prepare()
    {
        foreach (var member in (viewMode == ViewMode.Player ? Context.GameData!.playerTeam : Context.GameData!.rivalTeam).members)
            DrawFace(member.PlayerCharacter);
        Reload();
    }

    /// Draws the next player's picture again, because it may have been released, or the size of the window may have changed.
    protected void Prepare(ICharacter? next)
    {
        DrawFace(next);
        ShowFace(CharacterModel.PlayerCharacter);
    }

    void DrawFace(ICharacter? girl)
    {
        ShowFace(girl);
        HeadStart.DrawPictures(characterListItem.Object);
    }

    public void Reload()
    {
        var model = CharacterModel;
        characterChange?.StopUnlessFor(model.memberId);
        if (turnedFor != Context.AtBat.Batter.memberId) CurrentDisplayMode = RealTimeDisplayMode.Status;
        bool isNameEnough = Sequence.MatchTutorial.IsOpening;
        statusBase.Rect.Scale = isNameEnough ? Vector2.Zero : Vector2.One;
        nameLine.Rect.Position = new(0, isNameEnough ? MiddleOfCard : 0);
        battingOrder.Value = Picked != null ? "" : model.Role;
        battingOrderPlate.Active = battingOrder.Value != "";
        fullName.Value = model.PlayerCharacter?.ProfileMaster?.FullName ?? "";
        ShowFace(model.PlayerCharacter);
        positionIcon.Position = model.PlaceNow;
        if (skillDetailView.Object.Active) skillDetailView.ShowAll(model);
        ShowView(model);
    }

    void ShowFace(ICharacter? girl)
    {
        characterListItem.SetCharacter(girl, skinOn: true);
        if (girl == null || characterListItem.Object.InChildren<CharacterThumbnailBasis>()?.GetCharacterImage() is not { Picture: { } face } image) return;
        if (!faces.TryAdd(girl.SkinCharacterId, face)) image.Picture = faces[girl.SkinCharacterId];
    }

    void SwitchRealTimeDisplay()
    {
        if (Sequence.MatchTutorial.IsOpening) return;       // her name can use all the room
        turnedFor = Context.AtBat.Batter.memberId;
        // The effects of skills are only shown in later matches.
        CurrentDisplayMode = CurrentDisplayMode
            == (Sequence.Sequence.IsTutorial ? RealTimeDisplayMode.Record : RealTimeDisplayMode.SkillEffect) ? RealTimeDisplayMode.Status
            : CurrentDisplayMode + 1;
        ShowView(CharacterModel);
    }

    // The other views are only filled when they are shown.
    void ShowView(PlayerBase model)
    {
        statusBase.Active = CurrentDisplayMode == RealTimeDisplayMode.Status;
        record.Object.Active = CurrentDisplayMode == RealTimeDisplayMode.Record;
        skillEffectDisplay.Object.Active = CurrentDisplayMode == RealTimeDisplayMode.SkillEffect;
        switch (CurrentDisplayMode)
        {
            case RealTimeDisplayMode.Status:
                statusDisplay.ShowStatus(model);
                SetSkill(model);
                break;
            case RealTimeDisplayMode.Record when model.OrderMember is { } member:
                record.Set(model.IsPitcher ? RecordRoot.Type.BattingAndPitching : RecordRoot.Type.Batting, member);
                break;
            case RealTimeDisplayMode.SkillEffect: skillEffectDisplay.ShowSkillEffect(model); break;
        }
    }

    // Only shows active skills. The first match has no text for them.
    void SetSkill(PlayerBase model)
    {
        Skill[] skills = Sequence.Sequence.IsTutorial ? [] : [.. model.CurrentTriggeredSkills.Where(skill => !skill.inActive)
            .OrderBy(skill => skill.isInborn).ThenByDescending(skill => skill.SkillMaster?.gradePoint)];
        while (skillIndicators.Count < skills.Length) skillIndicators.Add(skillIndicatorOrigin.Copy<SkillIndicator>(skillIndicatorRoot));
        for (int i = 0; i < skillIndicators.Count; i++)
        {
            skillIndicators[i].Object.Active = i < skills.Length;
            if (i >= skills.Length) continue;
            var rect = skillIndicators[i].Rect;
            rect.Position = rect.Position with { X = GetIndicatorPosition(i, skills.Length, rect.Width) };
            skillIndicators[i].SetSkill(skills[i].SkillMaster);
        }
        // The text is beside the icons that it explains, if there is room.
        marksText.Object.Active = skills.Length is > 0 and <= MarksWithWords;
        float begin = GetIndicatorPosition(skills.Length, skills.Length, skillIndicatorOrigin.Rect.Width);
        marksText.Rect.Position = marksText.Rect.Position with { X = begin };
        marksText.Rect.Width = WordsEnd - begin;        // up to the icon for turning the card
        marksText.Value = skills.Length > 0 && skills.All(skill => skill.SkillMaster?.isWorry == true) ? RankReason.OfWorries(model)
            : Localize.I.Get("MatchBenchAtWork");
        skillProbabilityDecreasedLabel?.Active =
            model.LuaModel?.activeSkills.Exists(skill => skill.probabilityDecreasedList.Values.Any(value => value > 0)) == true;
    }

    /// If there are more than ten, they move closer together.
    public static float GetIndicatorPosition(int i, int count, float width) =>
        i * (width + Math.Min((width + IndicatorGap) * IndicatorsSideBySide / count - width, IndicatorGap));

    /// Closes the details when the player presses something else.
    protected override void OnFrame()
    {
        if (World.Pointer.Down && World.Pointer.Over?.InParents<CharacterDisplay>() != this) skillDetailView.Close();
    }

    /// The details can be opened while the match is stopped, unless the tutorial guides the player.
    public void ShowAttachment()
    {
        if (!Sequence.Sequence.IsTutorial) skillInfoButton.Object.Active = true;
    }

    public void HideAttachment()
    {
        skillDetailView.Close();
        skillInfoButton.Object.Active = false;
    }

    public bool TellsOfChange => characterChange is { Object.Active: true };

    public void StartChangeAnimation(CharacterChange.Argument argument) => characterChange?.StartChangeAnimation(argument);

    protected void StopChangeAnimation() => characterChange?.StopAnimation();
}
