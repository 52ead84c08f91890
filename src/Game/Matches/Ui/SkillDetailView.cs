/*
 * Builds the list of a player's skills by copying template rows into groups for ordinary skills,
 * inborn talents and worries, with a further group for abilities and other influences. Show clears
 * the groups and refills them, then adds rows for team skills, willpower and condition. ShowAll
 * starts with Show and appends what belongs to the player's card. Both end with Fit, which sizes
 * the panel to its content.
 */
namespace Quorvin.Match.Game.Ui;

using System.Numerics;
using Quorvin.GUI;
using Quorvin.Match.Data;
using Quorvin.Match.Game.NeoUi;
using Quorvin.Model.Enum;

/// All skills of a player with their effects, the best first.
public sealed class SkillDetailView : Component, IFrontPanel
{
    const float Frame = 6;

    [Layout] readonly SceneObject skill = null!, skillRoot = null!, talentRoot = null!, talentBase = null!, worryRoot = null!,
        worryBase = null!, resting = null!, empty = null!;
    [Layout] readonly SceneObject ability = null!, abilities = null!;
    [Layout] readonly Rect content = null!;

    /// Longer lists can be scrolled.
    [Layout] readonly float highest;

    /// Includes skills that only she has.
    public void ShowAll(PlayerBase player)
    {
        // Has to come first, since it destroys the rows of the previous player and would take the
        // ones added below with them.
        Show(player);
        if (player.PlayerCharacter is not { } card) return;
        if (card.CharacterTacticArt is { } art) Add("MatchBenchTacticArt", art.TitleOn(card), art.description);
        if (card.CharacterTideBreak is { } tideBreak) Add("MatchBenchTideBreak", tideBreak.TitleOn(card), tideBreak.description);
        if (player.EnablePitcherMastery && card.CharacterPitcherMastery is { } mastery && Master.Skill.Get(mastery.skillId) is { } way)
            Add("MatchBenchMastery", way.title, way.description);
        // Show has already fitted the panel, but the rows added since make it taller.
        Fit();
    }

    void Add(string kind, string title, string description)
    {
        var row = ability.Copy(abilities);
        (row.Find<Text>("kind").Value, row.Find<Text>("title").Value) = (Localize.I.Get(kind), title);
        row.Find<Text>("description").Value = description;
        abilities.Active = true;
        // A player without skills may still have a row here, so the message for an empty list
        // goes. Show therefore sets that message before it adds any rows.
        empty.Active = false;
    }

    public void Show(PlayerBase player)
    {
        var allSkills = player.CurrentTriggeredSkills;
        Object.Active = true;
        skillRoot.DestroyChildren();
        talentRoot.DestroyChildren();
        worryRoot.DestroyChildren();
        abilities.DestroyChildren();
        abilities.Active = false;
        // The groups keep the sorted order, because copies are made one after another. A skill
        // without master data has no grade and sorts last. Being a worry is checked first, so an
        // inborn worry is listed with the worries.
        foreach (var shown in allSkills.OrderByDescending(shown => shown.SkillMaster?.gradePoint))
            skill.Copy<SkillDetailItem>(shown.SkillMaster?.isWorry == true ? worryRoot : shown.isInborn ? talentRoot : skillRoot).Show(shown);
        skillRoot.Active = skillRoot.Children.Count > 0;
        talentBase.Active = talentRoot.Children.Count > 0;
        worryBase.Active = worryRoot.Children.Count > 0;
        resting.Active = allSkills.Exists(shown => shown.inActive);
        empty.Active = allSkills.Count == 0;
        if (RankReason.RaisedByTeam(player) is not "" and var raised) Add("MatchBenchRankTeam", raised, "");
        if (RankReason.RaisedByWillpower(player) is not "" and var steady) Add("Willpower", steady, Localize.I.Get("WillpowerHint"));
        // Without a card the cast gives null, the pattern fails and no row is added.
        if ((Condition?)player.PlayerCharacter?.Condition is { } form && ConditionMark.Explain(form) is not "" and var effect)
            Add("Condition", Localize.I.Get($"Condition{form}"), effect);
        Get<ScrollView>()!.NormalizedPosition = Vector2.One;
        Fit();
    }

    void Fit()
    {
        // The height read next depends on the new rows, so the layout is rebuilt before it.
        World.Arranger.Rebuild(content.Object);
        // If highest is 400, content of 200 makes the panel 206 high, and content of 500 stops at
        // 400 and scrolls.
        Rect.Size = Rect.Size with { Y = Math.Min(content.Height + Frame, highest) };
    }

    public void Close() => Object.Active = false;
}
