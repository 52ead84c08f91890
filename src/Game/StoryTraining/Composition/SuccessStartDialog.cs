/*
 * Shows the team, the helper, the learnable skills and the ticket costs of a story, and answers
 * whether to start it and how. Load wires the buttons and the skip toggles; Show stores the story
 * first, as the ticket price and the skills depend on it, and then fills the rest. The helper and
 * the tickets are watched, so ShowHelper and ShowTickets draw them again when they change under
 * the open dialog. The start button answers without SkipInfo, and only a run chosen in
 * SuccessLogLoadDialog adds one.
 */
using System.Numerics;
using Quorvin.Characters;
using Quorvin.Success;
using Quorvin.Success.Data;
using R3;

namespace Quorvin.Dialog;

/// Before a training story: who trains with whom, what they can learn, and what it costs. Who knows the story chooses what she wants to see of it,
/// or has an earlier run again.
public sealed class SuccessStartDialog : DialogBase<SuccessStartDialog, SuccessStartDialog.Argument, SuccessStartDialog.SuccessStartInfo>
{
    /// <param name="Helper">Whoever comes along now. The player may choose somebody else while the dialog is open.</param>
    /// <param name="ChooseHelper">None when a visitor comes along.</param>
    public sealed record Argument(UserSuccessStory Story, List<Model.Character> Nine, int TeamPower, Func<Supporter?> Helper, Action? ChooseHelper);

    /// <summary>
    /// GoStart is false only when the player goes back; SkipInfo is null for a start that doesn't
    /// repeat a log.
    /// </summary>
    public sealed record SuccessStartInfo(bool GoStart, SuccessSkipInfo? SkipInfo = null);

    /// <summary>
    /// DailyTicketUseCount holds just the free tickets; the rest of the price is left for owned
    /// ones.
    /// </summary>
    public sealed record SuccessSkipInfo(int LogNumber, int DailyTicketUseCount);

    [Layout] readonly Toggle eventSkipButton = null!, animationSkipButton = null!, masterModeButton = null!;
    [Layout] readonly Text dailyTicketCount = null!, itemTicketCount = null!, teamPower = null!, helperName = null!, gainsText = null!, storyTitle = null!,
        storySummary = null!;
    [Layout] readonly RankMark teamRank = null!;
    [Layout] readonly StoryPoster poster = null!;
    [Layout] readonly FaceRow nine = null!;
    [Layout] readonly Portrait helperFace = null!;
    [Layout] readonly PlanningCardTile[] helperCards = [];
    [Layout] readonly SkillTitle[] skills = [];
    [Layout] readonly SceneObject masterMode = null!, helper = null!, noHelper = null!, skip = null!, summary = null!, settings = null!;
    [Layout] readonly Button helperButton = null!, changeHelperButton = null!, purchaseTicketButton = null!, logButton = null!, startButton = null!, closeButton = null!;

    UserSuccessStory story = new();

    static int Owned => Player.Item.Data?.GetItemAmount(ItemType.SkipTicket, Model.Master.ItemSkipTicket.Usual) ?? 0;
    static int Free => Player.SuccessStory.SkipFreeTicketAmount;
    /// <summary>
    /// The array is indexed by the numeric value of the difficulty, so its order must match that
    /// enum.
    /// </summary>
    int Needed => SharedConstants.I.success.skip.requireTicketNums[(int)story.StoryDifficulty];

    public override void Load()
    {
        closeButton.OnOneClick(OnBackEvent);
        startButton.OnOneClick(() => Close(new(true)));
        purchaseTicketButton.OnOneClick(() => DialogUtil.ShowPurchaseStarDialogAsObservable(new($"Item::{ItemType.SkipTicket}"), null, null));
        logButton.OnOneClick(() => SuccessLogLoadDialog.Ask(story, number =>
        {
            // Free tickets go first: with 2 free and 3 needed this passes 2, and with 5 free it
            // passes 3.
            if (number is { } chosen) Close(new(true, new(chosen, Math.Min(Free, Needed))));
        }));
        Bind(eventSkipButton, StorySession.EventSkipSetting, StorySession.EventSkip);
        Bind(animationSkipButton, StorySession.AnimationSkipSetting, StorySession.AnimationSkip);
    }

    protected override void OnBackEvent() => Close(new(false));

    void Bind(Toggle toggle, string setting, bool on)
    {
        // Set before subscribing, so that showing the stored value doesn't write it back.
        toggle.IsOn = on;
        Own(toggle.Changes.Subscribe(chosen => Preferences.SetFlag(setting, chosen)));
    }

    public override void Show(Argument argument)
    {
        story = argument.Story;
        nine.Show(argument.Nine);
        teamRank.Rank = $"{TeamEvaluation.ConvertPointToTeamEvaluateEnum(argument.TeamPower)}";
        teamPower.Value = $"{argument.TeamPower:N0}";
        foreach (var button in (Button[])[helperButton, changeHelperButton]) button.OnOneClick(argument.ChooseHelper);
        changeHelperButton.Object.Active = argument.ChooseHelper != null;
        Watch(argument.Helper, ShowHelper);
        DataHidingManager.CheckUpdateModel(() => ShowSkills(argument.Nine));
        (storyTitle.Value, storySummary.Value) = (story.title, story.summary);
        poster.Show(story);
        settings.Active = !story.FirstPlay;
        // The dialog shrinks by the height of the settings that are hidden for a first play.
        if (story.FirstPlay) Rect.Size -= new Vector2(0, settings.Rect.Height);
        // Where it isn't allowed, the setting for other stories stays.
        masterMode.Active = story.CanStartWithMasterMode;
        if (masterMode.Active) Bind(masterModeButton, StorySession.MasterModeSetting, StorySession.MasterModePref);
        skip.Active = story.logs.Count > 0;
        summary.Active = !skip.Active;
        startButton.Object.InChildren<Text>()!.Value = Localize.I.Format("StoryTrainingBeginFor", story.requireAct);
        // The pair compares by value, so a change in either count is seen.
        Watch(() => (Free, Owned), _ => ShowTickets());
    }

    void ShowHelper(Supporter? chosen)
    {
        (helper.Active, noHelper.Active) = (chosen != null, chosen == null);
        if (chosen?.supportCharacter is not { } girl) return;
        helperFace.Shot = new(PersonIds.Of(girl.CharacterProfileId)) { Crop = "card", Outfit = "match" };
        helperName.Value = girl.ProfileMaster?.FullName ?? "";
        // The deck card comes first and may be null, which hides the first tile and keeps the shop
        // cards in their places.
        SuccessPlanningCard?[] brought = [girl.GetSuccessDeckCard(), .. girl.GetSuccessShopCards()];
        foreach (var (i, tile) in helperCards.Index())
        {
            tile.Object.Active = brought.ElementAtOrDefault(i) != null;
            if (brought.ElementAtOrDefault(i) is { } card) tile.Show(card);
        }
    }

    // Of those that somebody can learn, what this story is played for, and the rarest.
    void ShowSkills(List<Model.Character> girls)
    {
        var aims = Master.SuccessPointExchange.GetByStoryId(story.storyId).Where(row => row.recommended).Select(row => row.skillId).ToHashSet();
        // Several girls may learn the same skill, so it is counted once. With 3 titles and 5
        // skills, 1 of them an aim, the aim comes first and the 2 rarest others follow.
        var learnable = girls.SelectMany(girl => girl.GetLearnableSkills(story.storyId)).DistinctBy(skill => skill.id)
            .OrderByDescending(skill => aims.Contains(skill.id)).ThenByDescending(skill => skill.rarity).Take(skills.Length).ToList();
        gainsText.Value = Localize.I.Get(learnable.Count > 0 ? "StoryTrainingGainsWords" : "StoryTrainingNobodyLearns");
        foreach (var (i, title) in skills.Index())
        {
            title.Object.Active = i < learnable.Count;
            if (i < learnable.Count) title.SetSkill(learnable[i]);
        }
    }

    /// <summary>
    /// With 3 needed, 2 free and 5 owned, free is 2 and the owned tickets go from 5 to 5 - 3 + 2 =
    /// 4. With 3 or more free, only the text for free tickets tells of spending. With 1 free and 1
    /// owned, tooFew keeps both texts to plain counts and gives the log button a reason to stay
    /// shut.
    /// </summary>
    void ShowTickets()
    {
        int free = Math.Min(Free, Needed);
        bool tooFew = Free + Owned < Needed;
        dailyTicketCount.Value = free == Needed ? Localize.I.Format("StoryTrainingFreeTicketsSpent", Free, Needed)
            : Localize.I.Format("StoryTrainingFreeTickets", Free, Player.SuccessStory.SkipFreeTicketDailyMax);
        itemTicketCount.Value = tooFew || free == Needed ? Localize.I.Format("StoryTrainingTickets", Owned)
            : Localize.I.Format("StoryTrainingTicketsSpent", Owned, Owned - Needed + free);
        logButton.OpenUnless(tooFew ? "StoryTrainingTicketsShort" : null, Needed);
    }
}
