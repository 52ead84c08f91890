/*
 * Plugs journey matches into the general match flow. It registers itself at startup, takes the
 * player's team from AdventureManager, and restores an interrupted match after reloading the
 * journey. At the end Take keeps the outcome on the result and GoOn hands it to AdventureManager
 * before the map opens, so Take has to run first.
 */
using Quorvin.Match;
using Quorvin.Model.Master;
using Quorvin.Scene.MatchConfirmation;

namespace Quorvin.Adventure;

/// A match on a journey, played by the companions. Its rewards stay on the journey.
public sealed class AdventureMode() : MatchMode(MatchCommon.MatchType.Adventure)
{
    [StartUp(StartUp.BeforeFirstScene)]
    static void Enter() => MatchModes.Add(new AdventureMode());

    public override bool IsForClub => false;

    public override Model.Team PlayersTeam => AdventureManager.I.MakeTeam();

    public override bool HasStored(MatchRestoreInformation stored) => stored.AdventureInfo != null;

    /// <summary>
    /// When any link of the chain is null, the assignment is skipped without an error.
    /// </summary>
    public override void CallOpponent(MatchRestoreInformation stored, string schoolName) =>
        stored.AdventureInfo?.AdventureMatch?.MatchDetail?.schoolName = schoolName;

    /// The player returns to the map after the match.
    public override void Resume(MatchRestoreInformation stored)
    {
        // Needs both a stored match with an order and a journey still held; otherwise the restore
        // is given up.
        if (stored.AdventureInfo?.AdventureMatch is not { MatchDetail.order: not null } match || Player.Adventure.Current is not { } held)
        {
            MatchRestoreManager.GiveUp("the journey is over");
            return;
        }
        match.RestoreGame = true;
        var detail = new AdventureDetailTask(held.adventureId);
        NetworkManager.I.Connect(new(detail)
        {
            OnSuccess = () =>
            {
                // The detail goes in before the scene changes, since PlayersTeam and SkillsOf read
                // from AdventureManager.
                AdventureManager.I.SetAdventureDetail(detail.ResponseData!);
                OrivelleAdventureMatchConfirmationScene.ChangeScene(match);
            },
        });
    }

    /// A tool used on the square may lend a skill to all companions.
    public override IEnumerable<int> SkillsOf(ICharacter member, bool isRival)
    {
        if (isRival) return [];
        // Without a current square the id is 0. Only a MatchAddSkill effect yields a skill, whose
        // id is value1; otherwise the result is empty.
        var tool = Manager.Master.ItemAdventureSupport.Get(AdventureManager.I.CurrentAdventureSquare?.UsedItemAdventureSupportId ?? 0);
        return tool?.Effect is { Type: AdventureSupportEffect.EffectType.MatchAddSkill } effect ? [effect.value1] : [];
    }

    public override void Take(MatchGameSetContent answer, MatchResultScene.Argument result) =>
        result.AdventureMatchParam = new() { isClearWinCondition = result.IsVictoryPerMatch, resource = answer.AdventureResult?.resource };

    public override void Record(MatchResultScene.Argument result) { }

    /// The map continues with the result of the match.
    public override void GoOn(MatchResultScene.Argument result)
    {
        if (result.RestoreGame)
        {
            base.GoOn(result);
            return;
        }
        // The map scene takes no argument here, so the result travels through AdventureManager.
        AdventureManager.I.MatchResultInfo = new(result.IsDefeat, result.AdventureMatchParam.resource);
        OrivelleAdventureMapScene.ChangeScene();
    }
}
