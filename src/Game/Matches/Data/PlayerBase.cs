using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match.Data;

/// A player in the match: either the live object of the scripts, or a copy from a recorded at-bat.
public class PlayerBase
{
    public readonly ulong memberId;
    public readonly int characterId;
    public bool opponent;

    readonly List<Skill> skills = []; // only set for a copy

    public PlayerBase(LuaCharacter luaModel, bool isOpponent) =>
        (LuaModel, memberId, characterId, opponent) = (luaModel, luaModel.id, luaModel.characterId, isOpponent);

    public PlayerBase(PlayerBase origin)
    {
        (memberId, characterId, opponent, skills) = (origin.memberId, origin.characterId, origin.opponent, [.. origin.CurrentTriggeredSkills]);
        if (origin.LuaModel == null) return;
        foreach (var skill in skills)
            if (skill is { inActive: false, SkillMaster.SpecificSkill: true }) skill.isForField = IsForField(origin.LuaModel, skill.id);
    }

    public LuaCharacter? LuaModel { get; }

    public virtual bool IsPitcher => false;

    public virtual bool EnablePitcherMastery => (Position == Model.Position.Index.Bench || Model.Position.IsPositionRelatePitcher(Position))
        && PlayerCharacter?.CharacterPitcherMastery is { } mastery && IsInEffect(mastery.skillId);

    /// Her place in the line-up, which uses this object from now on.
    public Member? OrderMember
    {
        get
        {
            var member = FindMember();
            if (member != null) member.PlayerCharacter = PlayerCharacter;
            return member;
        }
    }

    public ICharacter? PlayerCharacter => field ??= FindMember()?.PlayerCharacter is not { } shown ? null
        : LuaModel == null ? shown : new CharacterMatchDump(LuaModel, shown);

    public string LastName => PlayerCharacter?.ProfileMaster?.lastName ?? "";

    public Position.Index Position => LuaModel != null ? (Position.Index)LuaModel.position : OrderMember?.position ?? Model.Position.Index.None;

    /// Her current position. A pinch hitter has none in the field yet.
    public Position.Index PlaceNow =>
        Context.LogicCore.Simulator!.OffenceTeam().order.position.pinchHitter?.id == memberId ? Model.Position.Index.PinchHitter : Position;

    /// Her role in the at-bat.
    public string Role => IsPitcher ? Localize.I.Get("MatchPanelPitcher")
        : Localize.I.Format(PlaceNow == Model.Position.Index.PinchHitter ? "MatchPanelPinchHitter" : "MatchPanelBatter", LuaModel!.battingOrder);

    /// Her position. For a player on the bench, a pitcher's role in the line-up or her best position.
    public Position.Index Place => Position == Model.Position.Index.Bench && (LuaModel?.PitcherTurn ?? OrderMember?.pitcherTurn) is > 0 and { } turn
        ? Model.Position.GetIndexByPitcherTurn((Model.Position.PitcherTurn)turn) : BestPlace;

    /// Her position. For a player on the bench, her best position as on her card.
    public Position.Index BestPlace => Position == Model.Position.Index.Bench && PlayerCharacter?.CharacterMaster is { } card
        ? (Position.Index)card.thumbnailPrimaryPosition : Position;

    /// Of the players on the bench, only the first few lend their skills.
    public bool ActiveForSkill => LuaModel != null
        && (LuaModel.battingOrder < Model.Position.FirstBenchOrder + LogicCore.PlayerActiveBenchCount(!opponent) || LuaModel.permanentActive);

    /// All her skills, each marked as active or inactive at this moment.
    public List<Skill> CurrentTriggeredSkills => ActiveForSkill || LuaModel == null ? SkillsInPlay : new SkillList(this, LuaModel, []).Skills;

    /// The same, but a player on the bench is treated as if she had already come in.
    public List<Skill> SkillsInPlay => LuaModel == null ? skills
        : new SkillList(this, LuaModel, [.. LuaModel.triggeredSkill, .. LuaModel.passiveSkills.Select(skill => skill.id)]).Skills;

    protected bool IsInEffect(int skillId) => LuaModel != null && IsInEffect(LuaModel, skillId);

    protected static bool IsInEffect(LuaCharacter character, int skillId) =>
        character.passiveSkills.Exists(skill => skill.id == skillId) || character.triggeredSkill.Contains(skillId);

    static bool IsForField(LuaCharacter character, int skillId) =>
        character.GetAllAffectedSkillInformations().Find(effect => effect.skill.id == skillId)?.skill is { } skill
        && skill.HasAttribute("Defence") && !Array.Exists(["Meet", "Power", "Agility"], skill.HasAttribute);

    Member? FindMember()
    {
        var game = Context.GameData!;
        var team = opponent ? game.rivalTeam : game.playerTeam;
        var member = team.adventureOrder && !opponent ? team.GetMemberByCharacterId(characterId) : team.GetMember(memberId);
        if (member == null) game.ReportMissingMember(memberId, opponent);
        return member;
    }
}
