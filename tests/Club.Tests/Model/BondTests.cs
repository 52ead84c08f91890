/*
 * Checks what a MemorialLink adds to a card's status, skills and evaluation, along with
 * neighbouring rules for trust, photos, pairs and drills. Tests that need a bond call Bound, which
 * opens the school, owns two cards, stores the bond in Player.MemorialLink and returns the same
 * instances, so later changes to them are seen by the game code. The other tests open the school
 * themselves before they touch Player or Manager.Master. Results are read back from the cards, the
 * bond or a shown UI object after a change is made directly or through the Set and Update methods
 * of the Player stores.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

public class BondTests
{
    /// <summary>
    /// Assigned by Bound or by a test that opens the school itself. Tests that discard the result
    /// of School.Open leave it null, so only code that runs after an assignment may use it for
    /// showing and tapping UI.
    /// </summary>
    TestHost host = null!;

    /// Creates a bond of this kind between two of the player's cards.
    (Character Card, Character Partner, MemorialLink Bond) Bound(int kind, int level = 5)
    {
        // The school has to be open first, because the owned cards and the slot lookup below
        // depend on the tables and Player data.
        host = School.Open();
        var (card, partner) = (School.Own(1030012, 10), School.Own(1010023, 60));
        // The slot is picked by link type alone, going from the slot row to its MemorialLink row.
        // First throws when the table has no slot of that kind, so a missing kind fails here and
        // not in a later assertion.
        var slot = Manager.Master.CharacterMemorialLink.ObjectList.First(slot =>
            Manager.Master.MemorialLink.Get(slot.memorialLinkId)!.LinkType == (Master.MemorialLink.Type)kind);
        var bond = new MemorialLink { id = 1, userCharacterId = card.id, characterMemorialLinkId = slot.id, level = level, LinkUserCharacterId = partner.id };
        Player.MemorialLink.Set(new() { memorialLinks = [bond] });
        // Runs after Set, when the bond is held by the player and the partner can be found through
        // LinkUserCharacterId. Tests therefore start with an up-to-date
        // levelAffectedLinkCharaExcessCount.
        bond.CheckExcessAndRefreshLevel();
        return (card, partner, bond);
    }

    /// <summary>
    /// Ten limit breaks raise the effective level by one, even above 5: level 5 counts as 6 and its
    /// share grows from 0.026 to 0.03, while level 1 counts as 2 with 0.014. Without limit breaks
    /// level 5 stays 5.
    /// </summary>
    [Theory]
    [InlineData(5, 0, 5, 0.026f)]
    [InlineData(5, 10, 6, 0.03f)]
    [InlineData(1, 10, 2, 0.014f)]
    public void A_perfect_partner_counts_for_one_level_more(int level, int limitBreaks, int effective, float share)
    {
        var (card, partner, bond) = Bound((int)Master.MemorialLink.Type.Status, level);
        // The limit breaks are split evenly over two abilities, so limitBreaks has to be even. 10
        // becomes 5 and 5; an odd number would lose one in the integer division.
        partner.excesses = new() { meet = limitBreaks / 2, power = limitBreaks / 2 };
        partner.awakedCount = 0;
        // Bound has already counted the partner's earlier limit breaks, so the bond has to count
        // again before its effective level is read and before the card's status is rebuilt from
        // it.
        bond.CheckExcessAndRefreshLevel();
        Assert.Equal(effective, bond.levelAffectedLinkCharaExcessCount);
        card.RefreshStatus();
        // The gift is isolated by subtracting the agility of a card newly created from the same
        // table row at the same level, which has no bond. What remains must equal the partner's
        // LinkFielderStatus agility times the share, rounded down.
        int given = card.FielderStatus!.agility - Manager.Master.Character.Get(card.characterId)!.CreateCharacter(card.level).FielderStatus!.agility;
        Assert.Equal((int)MathF.Floor(partner.LinkFielderStatus!.agility * share), given);
    }

    /// <summary>
    /// Measures the same card as a supporter with the bond and again after the bonds are emptied.
    /// Equal evaluations show that SupporterPool leaves out what a bond gives.
    /// </summary>
    [Fact]
    public void What_bonds_give_counts_for_no_supporter()
    {
        var (card, _, _) = Bound((int)Master.MemorialLink.Type.Status);
        var place = Manager.Master.TrustNode.GetByCharacterProfileId(1)[0];
        // A new pool is built on each call, so the second reading can't reuse candidates that were
        // evaluated while the bond existed.
        int Strength() => new SupporterPool().For(place).Find(candidate => candidate.Character == card)!.Evaluation;
        card.RefreshStatus();
        int bound = Strength();
        Player.MemorialLink.Set(new() { memorialLinks = [] });
        // The status is rebuilt after the bonds are gone, as it was before the first reading, so
        // both measurements start from a current status.
        card.RefreshStatus();
        Assert.Equal(Strength(), bound);
    }

    /// The red mark on a free place mustn't promise a card that the server refuses.
    [Fact]
    public void A_second_card_of_a_supporter_fits_nowhere()
    {
        host = School.Open();
        // Other owned cards could fit the free place and hide the rule, so only the two copies of
        // one card remain.
        Player.Character.Characters.Clear();
        var (supporter, _) = (School.Own(1030012, 60), School.Own(1030012, 60));
        var places = Manager.Master.TrustNode.GetByCharacterProfileId(1);
        var (taken, free) = (new PlayerCharacterTrustNode { trustNodeId = places[1].id, isOpen = true, userCharacterId = supporter.id },
            new PlayerCharacterTrustNode { trustNodeId = places[0].id, isOpen = true });
        Player.CharacterProfiles.Set(new() { characterProfiles = [new() { characterProfileId = 1, trustRank = 2, trustLevel = 2,
            trustNodes = [free, taken] }] });
        // The second copy isn't placed anywhere, yet it doesn't count as a target while its twin
        // holds the other place. Once that place is emptied below, the same free place has a
        // target again.
        Assert.False(free.ExistTargetCharacter());
        taken.userCharacterId = 0;
        Assert.True(free.ExistTargetCharacter());
    }

    /// <summary>
    /// Replaces the partner through Player.Character.Update and calls no refresh afterwards. The
    /// update itself has to reach the bond and then the status of the card at its other end.
    /// </summary>
    [Fact]
    public void Who_has_something_from_a_girl_changes_with_her()
    {
        var (card, partner, bond) = Bound((int)Master.MemorialLink.Type.Status);
        int before = card.FielderStatus!.agility;
        // The change is made on a copy, so the held partner stays as she was until the update. The
        // copy gets the partner's id because the update has to address her and not add another
        // card.
        var raised = partner.DeepCopy();
        (raised.id, raised.excesses) = (partner.id, new() { meet = 5, power = 5 });
        Player.Character.Update([raised]);
        // 5 + 5 limit breaks make ten, so the level 5 bond counts as 6.
        Assert.Equal(6, bond.levelAffectedLinkCharaExcessCount);
        Assert.True(card.FielderStatus!.agility > before);
    }

    /// <summary>
    /// Follows the skills a card gets through a bond: from a partner, after the partner is removed,
    /// and from a photo.
    /// </summary>
    [Fact]
    public void Skills_that_the_partner_forgets_are_given_back()
    {
        var (card, partner, bond) = Bound((int)Master.MemorialLink.Type.Skill);
        // value1 is a skill that the partner has, value2 one that she lacks. Both are listed until
        // Refresh compares them with her skills, which leaves only the first.
        int known = partner.InbornSkills[0].skillId;
        (bond.value1, bond.value2) = (known, 10011);
        Assert.Equal([known, 10011], card.SkillsByLink.Select(skill => skill.skillId));
        bond.Refresh();
        Assert.Equal([known], card.SkillsByLink.Select(skill => skill.skillId));
        // No Refresh follows here: without a partner the skill list has to be empty at once,
        // although value1 still holds a skill id.
        bond.LinkUserCharacterId = 0;
        Assert.Empty(card.SkillsByLink);

        var photo = new MemorialPhoto { id = 9, skillId = 81011, characterProfileId = 2 };
        Player.MemorialPhoto.Set(new() { memorialPhotos = [photo] });
        // This bond points to a photo instead of a partner. Its value2 equals the photo's skillId,
        // so the skill is kept, and the photo now reports that it is in use.
        Player.MemorialLink.Update(new() { id = 2, userCharacterId = card.id, userMemorialPhotoId = 9, level = 1, value2 = 81011 });
        Assert.Equal([81011], card.SkillsByLink.Select(skill => skill.skillId));
        Assert.True(photo.IsInLink);
    }

    /// <summary>
    /// Compares the raw evaluation score with and without one linked skill. The difference must be
    /// exactly the gradePoint of that skill.
    /// </summary>
    [Fact]
    public void A_girl_is_worth_less_without_the_skills_that_her_partner_has_taken_back()
    {
        var (card, partner, bond) = Bound((int)Master.MemorialLink.Type.Skill);
        bond.value1 = partner.InbornSkills[0].skillId;
        // Writing value1 directly doesn't go through the player's store, so the score is
        // recalculated by hand before it is noted.
        card.Evaluation.ReCalculate();
        int before = card.Evaluation.EvaluationScoreRaw;
        // The new bond equals the old one except that it carries no skill values. ReCalculate
        // isn't called again, so Set itself has to bring the evaluation up to date.
        Player.MemorialLink.Set(new() { memorialLinks = [new() { id = 1, userCharacterId = card.id, characterMemorialLinkId = bond.characterMemorialLinkId,
            level = 5, LinkUserCharacterId = partner.id }] });
        Assert.Equal(before - partner.InbornSkills[0].SkillMaster!.gradePoint, card.Evaluation.EvaluationScoreRaw);
    }

    [Fact]
    public void A_tap_on_a_bond_tells_what_it_gives()
    {
        var (_, partner, bond) = Bound((int)Master.MemorialLink.Type.Skill);
        bond.value1 = partner.InbornSkills[0].skillId;
        var place = host.Show("""<Object use="UI/MemorialLinkThumbnail" />""").Get<CharacterDetailMemorialLinkThumbnail>()!;
        // A place that only waits for a bond shows the name of the girl it is meant for, and a tap
        // on it opens no dialog.
        place.SetWaiting(bond.CharacterMemorialLink!, locked: true);
        Assert.Equal(Manager.Master.CharacterProfile.Get(bond.CharacterProfileId)!.CardName, place.Object.Find("memberName")!.Get<Text>()!.Value);
        host.Tap("selfButton");
        Assert.Null(DialogManager.FrontDialog);
        place.SetLinking(bond);
        host.Tap("selfButton");
        // A second passes after the tap so that the dialog can appear before its list is searched;
        // the same wait after closing lets it go away.
        host.Seconds(1);
        Assert.Equal(partner.InbornSkills[0].SkillMaster!.title,
            host.World.Scenes.Find<SkillListDialogListItem>()!.Object.Find("plate")!.Get<SkillTitle>()!.Skill!.title);
        host.Tap("closeButton");
        host.Seconds(1);
        Assert.Null(DialogManager.FrontDialog);
    }

    [Fact]
    public void A_photo_kept_is_shown_with_whom_it_shows()
    {
        // The bond made by Bound isn't shown itself. Only its slot is used further down, to switch
        // the place from a photo back to a waiting girl.
        var (card, _, member) = Bound((int)Master.MemorialLink.Type.Skill);
        Player.MemorialPhoto.Set(new() { memorialPhotos = [new() { id = 9, skillId = 81011, characterProfileId = 2 }] });
        var bond = new MemorialLink { id = 2, userCharacterId = card.id, userMemorialPhotoId = 9, level = 1 };
        var place = host.Show("""<Object use="UI/MemorialLinkThumbnail" />""").Get<CharacterDetailMemorialLinkThumbnail>()!;
        // With a photo, the photo frame and its picture are active and the skill frame is not.
        // SetWaiting must reverse all three, since the same object is used again.
        place.SetLinking(bond);
        Assert.Equal((true, true, false), (Shown("photoFrame"), Shown("framePhoto"), Shown("frameSkill")));
        host.Tap("selfButton");
        host.Seconds(1);
        Assert.Equal(Manager.Master.CharacterProfile.Get(2)!.FullName,
            host.World.Scenes.Find<Scene.MemorialLinkDetailDialog>()!.Object.Find("nameText")!.Get<Text>()!.Value);
        place.SetWaiting(member.CharacterMemorialLink!, locked: true);
        Assert.Equal((false, false, true), (Shown("photoFrame"), Shown("framePhoto"), Shown("frameSkill")));

        bool Shown(string name) => place.Object.Find(name)!.Active;
    }

    /// <summary>
    /// An update with a known id changes the bond instance already held: the variable from Bound
    /// shows the new level afterwards.
    /// </summary>
    [Fact]
    public void A_bond_from_the_server_replaces_the_one_held()
    {
        var (card, _, bond) = Bound((int)Master.MemorialLink.Type.Status);
        var (status, updated) = (card.FielderStatus!.agility, Player.MemorialLink.Updated);
        // The bond is written to JSON and read back as fields, the form in which Update takes it.
        // No partner is set in it, so the held bond loses its partner and the card's agility
        // falls. Updated rises by exactly one.
        Player.MemorialLink.Update(GameJson.ReadFields<MemorialLink>(
            GameJson.Write(new MemorialLink { id = 1, userCharacterId = card.id, characterMemorialLinkId = bond.characterMemorialLinkId, level = 2 })));
        Assert.Equal((2, 0UL, updated + 1), (bond.level, bond.LinkUserCharacterId, Player.MemorialLink.Updated));
        Assert.True(card.FielderStatus!.agility < status);
    }

    [Fact]
    public void Photos_from_the_server()
    {
        School.Open();
        Player.MemorialPhoto.Set(
            new() { memorialPhotos = [new() { id = 3, amount = 5 }, new() { id = 7, amount = 1 }, new() { id = 8, amount = 1, NewFlag = true }] });
        // Compared with the held amounts, photo 7 goes from 1 to 0, photo 3 from 5 to 6, photo 8
        // stays at 1 and photo 1 is new with 2.
        List<MemorialPhoto> answer = [new() { id = 7, amount = 0 }, new() { id = 3, amount = 6 }, new() { id = 8, amount = 1 }, new() { id = 1, amount = 2 }];
        // Differences keep the order of the answer and leave out unchanged photos. They must be
        // taken before Update, which overwrites the amounts they are compared with.
        Assert.Equal([(7, -1), (3, 1), (1, 2)], Player.MemorialPhoto.GetPhotosWithDiffAmount(answer).Select(photo => ((int)photo.id, photo.amount)));
        Player.MemorialPhoto.Update(answer);
        // After the update the photos are sorted by id and the one with amount 0 is gone. Photos
        // that grew or were added are marked new, while the unchanged photo 8 loses its mark.
        Assert.Equal([(1, true), (3, true), (8, false)], Player.MemorialPhoto.MemorialPhotos!.Select(photo => ((int)photo.id, photo.NewFlag)));
    }

    /// <summary>
    /// The girl stands at rank 2, level 5. Exactly that condition is met, level 6 is not, and rank
    /// 3 is refused even with level 0, so a sufficient level can't make up for a missing rank.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(2, 4, true)]
    [InlineData(2, 5, true)]
    [InlineData(2, 6, false)]
    [InlineData(3, 0, false)]
    public void Trust_opens_skills(int rank, int level, bool open)
    {
        School.Open();
        var girl = Player.CharacterProfiles.GetByProfileId(1)!;
        (girl.trustRank, girl.trustLevel) = (2, 5);
        Assert.Equal(open, new CharacterSkillCondition { trustRank = rank, trustLevel = level }.CheckTrust(School.Own(1010011)));
    }

    [Fact]
    public void More_trust_reaches_all_cards_of_the_girl()
    {
        School.Open();
        var card = School.Own(1010011, 10);
        // The status object is kept from before the update. It has to change in place, so that
        // whoever already holds it sees the new value.
        var shown = card.FielderStatus!;
        int before = shown.meet;
        Player.CharacterProfiles.UpdateCharacterProfile(new() { characterProfileId = 1, trustRank = 4, trustLevel = 5 });
        Assert.True(shown.meet > before);
        // The updated profile is expected at the end of the list, so code must not rely on the
        // earlier positions of profiles.
        Assert.Equal(1, Player.CharacterProfiles.Profiles[^1].characterProfileId);
    }

    [Fact]
    public void Pairs_and_their_voices_in_either_order()
    {
        School.Open();
        Player.Buddies.Set(new() { buddies = [new() { primaryProfileId = 3, secondaryProfileId = 7, level = 2 }] });
        Assert.Same(Player.Buddies.GetByProfileId(3, 7), Player.Buddies.GetByProfileId(7, 3));
        // An unknown pair yields an object with level 0 and not null, so callers can read the
        // level without a check.
        Assert.Equal(0, Player.Buddies.GetByProfileId(7, 8).level);
        var voice = new BuddyCheerVoice { primaryProfileId = 3, secondaryProfileId = 7, atBat = true, primaryCallVoiceId = "three",
            secondaryCallVoiceId = "seven" };
        // The voice is stored as 3 and 7 but asked for as 7 and 3, so the result has the two
        // voices swapped to match the question. A request with the other atBat value finds
        // nothing.
        Assert.Equal("seven", voice.GetBuddy(7, 3, true)!.primaryCallVoiceId);
        Assert.Null(voice.GetBuddy(7, 3, false));
    }

    [Fact]
    public void The_clock_of_a_drill()
    {
        School.Open();
        // Own durations make the limits easy to follow: a drill ends after 3600 seconds and its
        // additional time after 3600 + 7200 = 10800.
        SharedConstants.I = new() { drill = { period = { drill = 3600, additional = 7200 }, jointDrillSlotNumsByFieldLevel = [1, 2, 4] } };
        var drill = new Drill();
        Assert.False(drill.Started);
        (bool, bool, double, double) After(int seconds)
        {
            // Time is simulated by moving the start into the past, so the clock itself stays
            // untouched.
            drill.startedAt = TimeManager.ClientTimeStamp - seconds;
            return (drill.Finished, drill.Completed, drill.RemainTime.TotalSeconds, drill.RemainCompleteTime.TotalSeconds);
        }
        // At exactly 3600 seconds nothing remains, yet the drill isn't finished; that takes one
        // second more, when 7199 of the additional seconds are left.
        Assert.Equal((false, false, 0, 7200), After(3600));
        Assert.Equal((true, false, 0, 7199), After(3601));
        Assert.Equal((true, true, 0, 0), After(10801));
        // The slot count is looked up by field level, and a level beyond the list gets its last
        // entry: level 9 gives 4.
        Assert.Equal((1, 4), (new DrillField { level = 1 }.JointDrillSlotNum(), new DrillField { level = 9 }.JointDrillSlotNum()));
    }

    /// Spare cards of the same girls wait beside them.
    [Fact]
    public void The_card_that_plays_practices_or_else_the_best_one()
    {
        School.Open();
        const int girl = 1150011, other = 1180012;
        var (playing, stronger) = (School.Own(girl, 5), School.Own(girl, 20));
        var (spare, best) = (School.Own(other), School.Own(other, 20));
        // The weaker copy is put on the bench of the line-up. She must be preferred to her
        // stronger twin for that reason, while the other girl, of whom no copy is placed here, is
        // represented by her level 20 card.
        Player.Team.Data!.order!.Characters.Find(cell => cell.IsBenchMember)!.id = playing.id;
        var members = new DrillField { level = 1, drill = new() { drillId = 1 } }.RecommendCharacters([stronger, playing, spare, best], null);
        Assert.Equal([playing.id, best.id], members.Select(member => member.id).Order());
    }

    [Fact]
    public void A_pair_that_still_has_a_story_before_it_practices()
    {
        School.Open();
        using var rows =
            School.With(Manager.Master.BuddyLevelEpisode, new BuddyLevelEpisode { id = 1, primaryProfileId = 20, secondaryProfileId = 30, level = 1 });
        // The table holds a single story, for 20 and 30. A list with both yields that pair; the
        // others fall back to another pair. The ids come back in ascending order, and one girl
        // alone gives an empty list.
        Assert.Equal([10, 30], DrillField.RecommendPairDrillProfileIds([30, 10]));
        Assert.Equal([20, 30], DrillField.RecommendPairDrillProfileIds([10, 30, 40, 20]));
        Assert.Equal([40, 50], DrillField.RecommendPairDrillProfileIds([10, 20, 50, 40]));
        Assert.Empty(DrillField.RecommendPairDrillProfileIds([10]));
    }

    [Fact]
    public void Two_girls_are_seen_practicing_also_without_a_pair()
    {
        School.Open();
        // Three cards take part, but only two are to be displayed.
        var drill = new Drill { startedAt = TimeManager.ClientTimeStamp, userCharacterIds = [3, 4, 5] };
        Assert.Equal(2, drill.GetDisplayCharacter(reset: true).Count);
    }
}
