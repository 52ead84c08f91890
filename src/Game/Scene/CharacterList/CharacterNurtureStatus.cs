/*
 * Fills a panel with a member's name, level, positions and values, or with placeholders when
 * nobody is chosen. OnCreated begins with the empty state through Init; SetCharacterinfo then puts
 * a character in its place. Pitchers and fielders share the same four lines under different
 * captions. The page button flips between these values and the growth page.
 */
using Quorvin.Characters;
using Quorvin.Model;

namespace Quorvin.Scene;

/// How far a member has come.
public sealed class CharacterNurtureStatus : Component
{
    const int SlowestBall = 100, WorthOfSpeed = 200;    // km/h; what each one more counts beside the other values
    const string Nothing = "ー";

    [Layout] readonly Portrait portrait = null!;
    [Layout] readonly Text nameText = null!, levelText = null!, excessesText = null!, handsText = null!, evaluationText = null!;
    [Layout] readonly SceneObject someone = null!, nobody = null!, valuesPage = null!, positions = null!, position = null!;
    [Layout] readonly Button pageButton = null!;
    [Layout] readonly NurtureGrowthPage growthPage = null!;
    [Layout] readonly StatusLine first = null!, second = null!, third = null!, fourth = null!;

    protected override void OnCreated()
    {
        pageButton.OnClick(() => ShowPage(growth: !growthPage.Object.Active));
        Init();
    }

    /// <summary>
    /// Sets both in one step, so that exactly one of the two pages is active.
    /// </summary>
    void ShowPage(bool growth) => (growthPage.Object.Active, valuesPage.Active) = (growth, !growth);

    /// Nobody is chosen.
    public void Init()
    {
        ShowPage(growth: false);
        ShowSomeone(false);
        Get<MemberCard>()!.Rarity = RarityEnum.N;
        nameText.Value = levelText.Value = evaluationText.Value = Nothing;
        handsText.Value = "";
        positions.DestroyChildren();
        first.ShowNothing("Meet");
        second.ShowNothing("Power");
        third.ShowNothing("Agility");
        fourth.ShowNothing("Defence");
    }

    void ShowSomeone(bool there)
    {
        someone.Active = portrait.Object.Active = there;
        nobody.Active = !there;
    }

    /// <summary>
    /// Doesn't call ShowPage, so a change of character by itself doesn't send the player back to
    /// the values.
    /// </summary>
    public void SetCharacterinfo(Character character)
    {
        ShowSomeone(true);
        // Without a master row the card gets -1 as its position.
        var card = Get<MemberCard>()!;
        (card.Rarity, card.Position) = (character.Rarity, (Position.Index)(character.CharacterMaster?.thumbnailPrimaryPosition ?? -1));
        portrait.Person = PersonIds.Of(character.CharacterProfileId);
        (nameText.Value, levelText.Value) = (character.ProfileMaster?.FullName ?? "", $"{character.Level}");
        excessesText.Value = Localize.I.Format("ExcessesCountFormat", character.Excesses.Count());
        evaluationText.Value = $"{character.Evaluation.EvaluationScore:N0}";
        if (character.CharacterMaster is { } master) handsText.Value = Localize.I.Format("MemberHands", Hand(master.throwingHand), Hand(master.battingHand));
        ShowPositions(character);
        ShowValues(character);
        growthPage.Show(character);
    }

    /// <summary>
    /// The number of the side is part of the key: 1 looks up MemberHand1.
    /// </summary>
    static string Hand(int side) => Localize.I.Get($"MemberHand{side}");

    void ShowPositions(Character character)
    {
        // The marks of the former character are copies under this object; they must go first, or
        // the new ones would be added to them.
        positions.DestroyChildren();
        foreach (var place in PositionsOf(character))
            position.Copy(positions).Get<PositionMark>()!.Position = place;
    }

    /// <summary>
    /// A pitcher gets those of the three pitching jobs for which his suitability is above 0, in
    /// this order. Otherwise the fielder status decides, and without one there are no marks.
    /// </summary>
    static IEnumerable<Position.Index> PositionsOf(Character character) => character.PitcherStatus is { } pitcher && character.IsPitcher()
        ? new[] { Position.Index.Starting, Position.Index.Receiver, Position.Index.Closer }.Where(job => pitcher.suitability.GetSuitabilityByPositionIndex(job) > 0)
        : character.FielderStatus?.suitability.PositionWithSuitability() ?? [];

    void ShowValues(Character character)
    {
        if (character.IsPitcher() && character.PitcherStatus is { } pitcher)
        {
            // The text keeps the km/h, while letter and bar use the common scale: 140 km/h counts
            // (140 - 100) * 200 = 8000, which is just enough for an S.
            first.Show("BallSpeed", $"{pitcher.ballSpeed}", (pitcher.ballSpeed - SlowestBall) * WorthOfSpeed);
            second.Show("Accuracy", pitcher.accuracy);
            third.Show("Stamina", pitcher.stamina);
        }
        else if (character.FielderStatus is { } fielder)
        {
            first.Show("Meet", fielder.meet);
            second.Show("Power", fielder.power);
            third.Show("Agility", fielder.agility);
        }
        // Pitchers too take their defence from the fielder status; without one the line shows 0.
        fourth.Show("Defence", character.FielderStatus?.defence ?? 0);
    }
}
