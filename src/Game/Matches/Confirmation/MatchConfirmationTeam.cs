using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// One side before a match: its starters, its strength and the mood with which it begins.
public sealed class MatchConfirmationTeam : Component
{
    [Layout] readonly Text schoolName = null!;
    [Layout] readonly MatchConfirmationMember[] memberObject = [];
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly Text? formText;
    [Layout] readonly Image? crest;

    /// Stands in the place of the crest as long as nobody knows who comes.
    [Layout] readonly SceneObject? unknown;

    /// Who stands for them.
    [Layout] readonly LiveFigure? star;
    [Layout] readonly CaptainTab? captain;

    [Layout] readonly MatchConfirmationTeam? rival;
    [Layout] readonly bool isOwn;

    /// None as long as nobody knows who comes.
    public MatchConfirmationUser? Team { get; private set; }

    MatchConfirmationUser.MatchTeamCharacter? Captain =>
        Team?.characters.Find(member => member.id == Team.captainId && member.position != (int)Position.Index.Bench);

    /// Home has announced her first start.
    MatchConfirmationUser.MatchTeamCharacter? Newcomer => isOwn && Debutante.Now is { } girl ? Team?.characters.Find(member => member.id == girl.id) : null;

    MatchConfirmationUser.MatchTeamCharacter? Star =>
        Newcomer ?? Captain ?? Team?.characters.Where(member => member.position != (int)Position.Index.Bench)
            .MaxBy(member => (member.Character?.Rarity, member.Character?.Condition));

    /// 0 as long as nobody knows how strong they are.
    public int Mood { get; private set; }

    /// The player's partner, or else a card of the same girl. Her like may play on the other side, too.
    public MatchConfirmationUser.MatchTeamCharacter? FavoriteIconTargetCharacter => Player.Mypage.Data?.mypage is not { } home || Team == null || !isOwn ? null
        : Team.characters.Find(member => member.Character?.IsTrustCharacter() == true)
            ?? Team.characters.Find(member => member.Character?.CharacterProfileId == home.playerTrustedCharacterProfileId);

    /// <param name="bonuses">By the ids of the members, in ranking matches only.</param>
    public void InitMember(MatchConfirmationUser team, Dictionary<ulong, int>? bonuses = null)
    {
        Team = team;
        schoolName.Value = team.SchoolNameCompletion();
        var uniform = isOwn ? null : team.characters.Find(member => member.Character != null)?.Character!.Uniform;
        crest?.Picture = Crests.Of(team.schoolName, uniform);
        if (!isOwn) RivalColour.Worn = uniform;
        crest?.Object.Parent!.Active = true;
        unknown?.Active = false;
        teamEvaluation.SetImage(team.teamGradeScore);
        formText?.Object.Active = team.form != 0;
        formText?.Value = Localize.I.Format("MatchConfirmationForm", team.form);
        SetMood(team.teamGradeScore, null);
        ShowStar();
        rival?.ShowStar();
        var favourite = FromSecondDay.HasCome ? FavoriteIconTargetCharacter : null;
        var firstNine = isOwn && Player.Mypage.IsNewcomer ? TutorialDedicatedData.Get<PlayerTeam>(TutorialDedicatedData.Type.PlayerOrderA)?.order : null;
        for (int i = 0; i < memberObject.Length; i++)
        {
            var member = team.characters.Find(member => member.battingOrder == i + 1);
            if (member == null) memberObject[i].SetBattingOrder(i + 1);
            else memberObject[i].Init(member, bonuses?.GetValueOrDefault(member.id) ?? 0);
            memberObject[i].SetFavoriteIcon(member != null && member == favourite);
            memberObject[i].SetDebut(member != null
                && firstNine?.Characters.Exists(cell => cell.Character?.CharacterProfileId
                    == Master.Character.Get(member.characterId)?.characterProfileId) == false);
        }
    }

    /// <param name="converted">The ids of those whose skills turn into others for this match.</param>
    public void MarkSkillConversions(ICollection<ulong> converted)
    {
        for (int i = 0; i < memberObject.Length; i++)
            memberObject[i].SetSkillConversion(Team?.characters.Exists(member => member.battingOrder == i + 1 && converted.Contains(member.id)) == true);
    }

    /// <param name="factor">What changes the mood for this match, per mille.</param>
    public void SetMood(int teamGradeScore, int? factor) =>
        Mood = Momentum.AtStart(teamGradeScore) * (factor ?? 1000) / 1000;

    void ShowStar()
    {
        var chosen = Star;
        captain?.Show(chosen?.Character);
        if (star == null || chosen?.Character is not { } girl) return;
        star.Shot = Bearing.Of(star.Shot, girl, rival?.Star?.Character, isOwn, ready: false);
        star.Averted = Bearing.LooksAway(star.Shot);
    }

    /// Nobody knows yet who comes.
    public void SetMask()
    {
        Team = null;
        RivalColour.Worn = null;
        star?.Object.Active = false;
        captain?.Show(null);
        crest?.Object.Parent!.Active = false;
        unknown?.Active = true;
        schoolName.Value = Localize.I.Get("RankingMatchSchoolNameUnknown");
        for (int i = 0; i < memberObject.Length; i++) memberObject[i].SetBattingOrder(i + 1);
        SetUnIdentified();
    }

    /// The team is known, its strength isn't.
    public void SetUnIdentified()
    {
        Mood = 0;
        teamEvaluation.SetUnIdentified();
    }
}
