using Quorvin.Characters;
using Quorvin.Match;
using Quorvin.Match.Game.Ui;
using Quorvin.Tutorial;

namespace Quorvin.Scene;

/// One team before a match: its starters, its strength and its mood.
public sealed class MatchConfirmationTeam : Component
{
    [Layout] readonly Text schoolName = null!;
    [Layout] readonly MatchConfirmationMember[] memberObject = [];
    [Layout] readonly TeamEvaluation teamEvaluation = null!;
    [Layout] readonly Text? formText;
    [Layout] readonly Image? crest;

    /// Replaces the crest until the opponent is known.
    [Layout] readonly SceneObject? unknown;

    /// The girl who is shown for the team.
    [Layout] readonly LiveFigure? star;
    [Layout] readonly CaptainTab? captain;

    [Layout] readonly MatchConfirmationTeam? rival;
    [Layout] readonly bool isOwn;

    /// Null until the opponent is known.
    public MatchConfirmationUser? Team { get; private set; }

    MatchConfirmationUser.MatchTeamCharacter? Captain =>
        Team?.characters.Find(member => member.id == Team.captainId && member.position != (int)Position.Index.Bench);

    /// The girl whose first start was announced on the home screen.
    MatchConfirmationUser.MatchTeamCharacter? Newcomer => isOwn && Debutante.Now is { } girl ? Team?.characters.Find(member => member.id == girl.id) : null;

    MatchConfirmationUser.MatchTeamCharacter? Star =>
        Newcomer ?? Captain ?? Team?.characters.Where(member => member.position != (int)Position.Index.Bench)
            .MaxBy(member => (member.Character?.Rarity, member.Character?.Condition));

    /// 0 until the strength of the team is known.
    public int Mood { get; private set; }

    /// The player's partner, or else a card of the same girl. The same girl may also play for the other side.
    public MatchConfirmationUser.MatchTeamCharacter? FavoriteIconTargetCharacter => Player.Mypage.Data?.mypage is not { } home || Team == null || !isOwn ? null
        : Team.characters.Find(member => member.Character?.IsTrustCharacter() == true)
            ?? Team.characters.Find(member => member.Character?.CharacterProfileId == home.playerTrustedCharacterProfileId);

    /// <param name="bonuses">By member id, only for ranking matches.</param>
    /// <param name="mode">The kind of match, for a team whose first starts are marked.</param>
    public void InitMember(MatchConfirmationUser team, Dictionary<ulong, int>? bonuses = null, MatchMode? mode = null)
    {
        Team = team;
        schoolName.Value = team.SchoolNameCompletion();
        var uniform = isOwn ? null : team.characters.Find(member => member.Character != null)?.Character!.Uniform;
        crest?.Picture = Crests.Of(team.schoolName, uniform);
        if (!isOwn) RivalColor.Worn = uniform;
        crest?.Object.Parent!.Active = true;
        unknown?.Active = false;
        teamEvaluation.SetImage(team.teamGradeScore);
        formText?.Object.Active = team.form != 0;
        formText?.Value = Localize.I.Format("MatchConfirmationForm", team.form);
        SetMood(team.teamGradeScore, null);
        ShowStar();
        rival?.ShowStar();
        var favorite = FromSecondDay.HasCome ? FavoriteIconTargetCharacter : null;
        var firstNine = isOwn ? FirstNine.Now : null;
        for (int i = 0; i < memberObject.Length; i++)
        {
            var member = team.characters.Find(member => member.battingOrder == i + 1);
            if (member == null) memberObject[i].SetBattingOrder(i + 1);
            else memberObject[i].Init(member, bonuses?.GetValueOrDefault(member.id) ?? 0);
            memberObject[i].SetFavoriteIcon(member != null && member == favorite);
            memberObject[i].SetDebut(member != null && (firstNine == null ? mode != null && Feats.IsFirstMatchOf(member.id, mode)
                : !firstNine.Contains(Master.Character.Get(member.characterId)?.characterProfileId ?? 0)));
        }
    }

    /// <param name="converted">The ids of members whose skills are replaced in this match.</param>
    public void MarkSkillConversions(ICollection<ulong> converted)
    {
        for (int i = 0; i < memberObject.Length; i++)
            memberObject[i].SetSkillConversion(Team?.characters.Exists(member => member.battingOrder == i + 1 && converted.Contains(member.id)) == true);
    }

    /// <param name="factor">Changes the mood for this match, in per mille.</param>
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

    /// For an unknown opponent.
    public void SetMask()
    {
        Team = null;
        RivalColor.Worn = null;
        star?.Object.Active = false;
        captain?.Show(null);
        crest?.Object.Parent!.Active = false;
        unknown?.Active = true;
        schoolName.Value = Localize.I.Get("RankingMatchSchoolNameUnknown");
        for (int i = 0; i < memberObject.Length; i++) memberObject[i].SetBattingOrder(i + 1);
        SetUnIdentified();
    }

    /// For a known team of unknown strength.
    public void SetUnIdentified()
    {
        Mood = 0;
        teamEvaluation.SetUnIdentified();
    }
}
