/*
 * Holds one place in the line-up together with the values of the card in it. It is built from the
 * stored team, from the data of a match confirmation, or from the scripts' character plus the
 * earlier `Member`, which supplies the level and awakening count. Each way copies the place and
 * card values first and then lets `ReadMaster` look up the master data, voice lines and trust.
 */
using LuaCharacter = Quorvin.Match.NeoLogic.LuaData.Character;

namespace Quorvin.Match.Data;

/// A team member's place in the line-up of a match.
public sealed class Member
{
    // The numbers of the voice lines shown when she bats or pitches.
    const int CutinVoiceBattingCueId = 19, CutinVoicePitchingCueId = 20;

    public ulong id;
    /// <summary>
    /// Places on the bench start at `Position.FirstBenchOrder`.
    /// </summary>
    public int battingOrder;
    public int condition;
    public int awakedCount;
    public int level;
    public Position.Index position;
    /// <summary>
    /// Above 0 it is a pitcher's role, which `PlayerBase.Place` turns into a position while she is
    /// on the bench.
    /// </summary>
    public int pitcherTurn;
    public int characterId;
    public string? voiceBattingSerif;
    public string? voicePitchingSerif;
    public Model.Master.Character? character;
    public int trustRank;
    public int trustLevel;
    /// <summary>
    /// A `Member` built from another takes over that one's two history objects, so results added
    /// through either show up in both.
    /// </summary>
    public readonly BattingHistory battingHistory = new();
    public readonly PitchingHistory pitchingHistory = new();

    /// Her first position in the match, even if she came from the bench.
    public Position.Index? firstPlace;

    public Member() { }

    public Member(TeamCharacter chara)
    {
        (id, battingOrder, position, pitcherTurn) = (chara.id, chara.battingOrder, chara.Position, chara.pitcherTurn);
        // Without a card only the place is filled in; `character` stays null and the trust 0.
        if (chara.Character is not { } card) return;
        (condition, awakedCount, characterId, level, PlayerCharacter) = (card.condition, card.awakedCount, card.characterId, card.level, card);
        ReadMaster();
    }

    public Member(MatchConfirmationUser.MatchTeamCharacter chara)
    {
        (id, battingOrder, position, pitcherTurn) = (chara.id, chara.battingOrder, (Position.Index)chara.position, chara.pitcherTurn);
        (characterId, level, condition, awakedCount, PlayerCharacter) = (chara.characterId, chara.level, chara.condition, chara.awakedCount, chara.Character);
        ReadMaster();
    }

    /// Her place as it is stored in the team.
    public TeamCharacter InTeam() => new() { id = id, battingOrder = battingOrder, position = (int)position, pitcherTurn = pitcherTurn };

    /// The same place in the current state of the match.
    public Member(LuaCharacter luaTable, Member origin)
    {
        (id, battingOrder, position, pitcherTurn) = (luaTable.id, luaTable.battingOrder, (Position.Index)luaTable.position, luaTable.PitcherTurn);
        (characterId, condition, awakedCount, level) = (luaTable.characterId, luaTable.condition.value, origin.awakedCount, origin.level);
        if (origin.PlayerCharacter is { } shown) PlayerCharacter = new CharacterMatchDump(luaTable, shown);
        (battingHistory, pitchingHistory) = (origin.battingHistory, origin.pitchingHistory);
        ReadMaster();
    }

    /// <summary>
    /// `PlayerBase.OrderMember` replaces this during the match. `ReadMaster` doesn't run again
    /// then, so the values it read stay as they were.
    /// </summary>
    public ICharacter? PlayerCharacter { get; set; }

    /// <summary>
    /// Needs `PlayerCharacter` and `characterId`, so constructors call it last.
    /// </summary>
    void ReadMaster()
    {
        character = PlayerCharacter?.OwnCard() ?? Manager.Master.Character.Get(characterId);
        if (character == null) return;
        var lines = Manager.Master.CharacterSerifInVoice;
        (voiceBattingSerif, voicePitchingSerif) = (lines.LineOf(character, CutinVoiceBattingCueId), lines.LineOf(character, CutinVoicePitchingCueId));
        // Trust belongs to the profile, so cards with the same profile share it.
        if (Player.CharacterProfiles.GetByProfileId(character.characterProfileId) is { } profile)
            (trustRank, trustLevel) = (profile.trustRank, profile.trustLevel);
    }
}
