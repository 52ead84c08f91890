/*
 * Checks how an owned card gets its status, experience, skills, awakenings and ideal form, and
 * which cards count as spare. Every test opens the school first and then owns or creates cards by
 * their table ids. Cards are often changed by writing their fields directly; a test then calls the
 * method that rebuilds the derived value or reads one that must be computed afresh. Where real
 * rows would blur a rule, School.With puts a few own rows in place of a table for the length of
 * the test.
 */
using Quorvin.Model.Master;

namespace Quorvin.Model;

/// Cards of the real tables: Mahiro (profile 1) and others, by their ids.
public class CardTests
{
    /// <summary>
    /// Ids from the character table. The awakening tests rely on Beginner reaching MahiroUR in four
    /// steps, and the ideal card of MahiroR is MahiroSR.
    /// </summary>
    const int MahiroR = 1010011, MahiroSR = 1010012, MahiroUR = 1010024, Beginner = 1010020;

    [Fact]
    public void What_trust_and_a_bond_add_counts_until_it_changes()
    {
        School.Open();
        var card = School.Own(MahiroR, 10);
        int plain = card.FielderStatusWithoutTrust!.meet;
        var girl = Player.CharacterProfiles.GetByProfileId(1)!;
        (girl.trustRank, girl.trustLevel) = (3, 5);
        // Trust was written straight into the profile, so the card doesn't know of it until its
        // status is rebuilt.
        card.RefreshStatus();
        int trust = Manager.Master.TrustEffect.Get(1, 3, 5)!.meet;
        Assert.Equal((plain, plain + trust), (card.FielderStatusWithoutTrust!.meet, card.FielderStatus!.meet));

        // A card created from the table belongs to nobody and must not receive the player's trust
        // bonus, although it shows the same girl. Marking the owned card as NotOwnCharacter has
        // the same effect after a refresh.
        var visitor = Manager.Master.Character.Get(MahiroR)!.CreateCharacter(10);
        Assert.Equal(plain, visitor.FielderStatus!.meet);
        card.NotOwnCharacter = true;
        card.RefreshStatus();
        Assert.Equal(plain, card.FielderStatus.meet);
    }

    [Fact]
    public void Only_second_cards_that_nobody_needs_are_spare()
    {
        School.Open();
        const int lineUp = 1030011, reserve = 1600012, free = 1440012, trained = 1350012, common = 1580010, rare = 1580011;
        School.Own(lineUp);     // the catcher needs her for a limit break
        // Three copies of free, two of trained and one each of common and rare. A third trained
        // copy follows below.
        foreach (int card in new[] { free, trained, free, trained, free, common, rare }) School.Own(card);
        Player.Character.Characters.First(card => card.characterId == free).favorite = true;
        Player.Character.Characters.First(card => card.characterId == trained).exp = 10;
        School.Own(trained).exp = 10;
        // One free copy is a favorite, so two are spare. Two of the three trained copies have
        // experience, so one is spare. Of common and rare only the former is listed. The result is
        // sorted by id, hence the order here.
        Assert.Equal([trained, free, free, common], Spares(Player.Character.Characters));

        School.Own(reserve);
        // The list holds just one card that isn't owned, yet it is spare. SparesAmong therefore
        // compares with the cards the player owns and not only with the list it is given.
        Assert.Equal([reserve], Spares([Manager.Master.Character.CreateCharacterByCharacterId(reserve, 1)!]));

        static int[] Spares(List<Character> cards) => [.. Player.Character.SparesAmong(cards).Select(card => card.characterId).Order()];
    }

    /// <summary>
    /// Each card is the partner of the other, so computing one status through the bond could lead
    /// back to itself without end. Both statuses must still come out above zero.
    /// </summary>
    [Fact]
    public void Cards_bound_in_a_circle_still_have_a_status()
    {
        School.Open();
        var (a, b) = (School.Own(MahiroSR, 10), School.Own(1030012, 10));
        // One slot and one kind of link, both with id 1, replace the tables, so the bonds below
        // surely have the kind Suitability.
        using var slots = School.With(Manager.Master.CharacterMemorialLink, new CharacterMemorialLink { id = 1, memorialLinkId = 1 });
        using var kinds = School.With(Manager.Master.MemorialLink, new Master.MemorialLink { id = 1, type = "MemorialLink::Suitability" });
        Player.MemorialLink.Set(new() { memorialLinks = [Bond(a, b), Bond(b, a)] });
        Assert.True(a.FielderStatus!.meet > 0);
        Assert.True(b.FielderStatus!.meet > 0);

        static MemorialLink Bond(Character card, Character partner) =>
            new() { id = card.id, userCharacterId = card.id, characterMemorialLinkId = 1, level = 5, levelAffectedLinkCharaExcessCount = 6,
                LinkUserCharacterId = partner.id };
    }

    [Theory]
    [InlineData(1010021, true, false)]
    [InlineData(MahiroUR, true, true)]      // the highest rarity can do everything
    [InlineData(1030011, false, true)]
    public void Who_pitches_is_at_home_on_the_mound_alone(int card, bool pitches, bool fields)
    {
        School.Open();
        var girl = School.Own(card);
        Assert.Equal((pitches, fields), (girl.IsPitcher(), girl.IsFielder()));
    }

    [Fact]
    public void Experience_of_material_is_cut_after_each_step()
    {
        School.Open();
        var target = School.Own(MahiroR);
        // The rows differ from the target in chosen ways: 2 shares her element but not her
        // profile, 3 her profile but not her element, and 4 her profile and group. Her own id
        // needs a row too, because the real table is replaced while she is in use.
        using var rows = School.With(Manager.Master.Character,
            new() { id = MahiroR, groupId = 1, characterProfileId = 1, element = 2, rarity = 1, fielderStatusId = MahiroR },
            new() { id = 2, groupId = 2, characterProfileId = 2, element = 2, rarity = 1, baseCombineExp = 100 },
            new() { id = 3, groupId = 3, characterProfileId = 1, element = 1, rarity = 0, baseCombineExp = 101 },
            new() { id = 4, groupId = 1, characterProfileId = 1, element = 1, rarity = 0, baseCombineExp = 101 });
        Assert.Equal(150, CharacterLevelupExtensions.GetLevelupExp(new Character { characterId = 2, level = 1 }, target, null));
        // 150 * (1 + 39 / 120) = 198.75.
        Assert.Equal(198, CharacterLevelupExtensions.GetLevelupExp(new Character { characterId = 2, level = 40 }, target, null));
        Assert.Equal(151, CharacterLevelupExtensions.GetLevelupExp(new Character { characterId = 3, level = 1 }, target, null)); // 101 * 1.5
        // The product is exactly 303. Cutting 101 * 1.5 to 151 before doubling would give 302, so
        // the half must not be lost between these two factors.
        Assert.Equal(303, CharacterLevelupExtensions.GetLevelupExp(new Character { characterId = 4, level = 1 }, target, null)); // 101 * 1.5 * 2
        // Card 5 has no row and is worth nothing as material instead of causing an error.
        Assert.Equal(0, CharacterLevelupExtensions.GetLevelupExp(new Character { characterId = 5, level = 1 }, target, null));
    }

    [Fact]
    public void Experience_around_the_last_level()
    {
        School.Open();
        var card = School.Own(MahiroR);
        int last = card.GetTotalExpLevelAt(card.GetMaxLevel());
        // The card lacks 200 points to the end of her last level. Of 500 points 300 are therefore
        // spilled, and of 199 none.
        card.exp = last - 200;
        // Experience and level are separate fields, so the level is derived again after exp is
        // written directly.
        card.level = card.GetLevelFromTotalExp(card.exp);
        Assert.Equal((300, 0, 0), (card.GetSpilledExpFromAdditionalExp(500), card.GetSpilledExpFromAdditionalExp(199), card.GetNextLevelExp(500)));
        int weaker = card.FielderStatus!.meet;
        card.UpdateByAdditionalExperience(500);
        // The card now stands at level 40 with her experience capped, so another 500 points would
        // be spilled completely.
        Assert.Equal((40, 500), (card.level, card.GetSpilledExpFromAdditionalExp(500)));
        Assert.True(card.FielderStatus!.meet > weaker);
    }

    [Theory]
    [InlineData(MahiroR, false)] // not at her highest level
    [InlineData(MahiroR, true)]
    [InlineData(MahiroUR, false)]
    public void Awakening(int characterId, bool able)
    {
        School.Open();
        var card = School.Own(characterId);
        if (able || characterId == MahiroUR) card.level = card.GetMaxLevel();
        // Money and materials are plentiful, so only the level or the end of the awakening chain
        // can prevent the awakening. MahiroUR is refused at her highest level because nothing
        // follows her.
        Player.User.Data!.user!.clubBudget = 10_000_000;
        Player.Item.Set(new() { items =
            [.. Manager.Master.ItemAwakeningMaterial.ObjectList.Select(item =>
                new Item { ItemType = ItemType.AwakeningMaterial, ItemId = item.id, Amount = 99 })] });
        Assert.Equal(able, card.IsAbleToAwake());
        if (!able) return;
        Player.User.Data.user.clubBudget = 0;
        // With everything else unchanged, an empty budget alone is enough to refuse.
        Assert.False(card.IsAbleToAwake());
    }

    [Fact]
    public void The_chain_of_awakenings()
    {
        School.Open();
        var table = Manager.Master.Awakening;
        // Steps taken and steps left add up to four at both ends of the chain, and the last card
        // names herself as the upper limit.
        Assert.Equal((0, 4, MahiroUR),
            (table.GetCurrentAwakeningNum(Beginner), table.GetRemainingAwakeningNum(Beginner), table.GetUpperLimitAwakeningCharacterId(Beginner)));
        Assert.Equal((4, 0, MahiroUR),
            (table.GetCurrentAwakeningNum(MahiroUR), table.GetRemainingAwakeningNum(MahiroUR), table.GetUpperLimitAwakeningCharacterId(MahiroUR)));
    }

    [Fact]
    public void The_next_step_of_a_skill()
    {
        School.Open();
        var card = School.Own(MahiroR);
        card.skills = [new() { skillId = 10012, active = true }];
        bool Learnable(int skillId) => card.IsLearnableSkillInTermOfSkillTree(Manager.Master.Skill.Get(skillId)!, false);
        // The card knows 10012. The step below it is no longer learnable, the one above is. In a
        // line of which she knows nothing, only the first step is open: 10021 but not 10022.
        Assert.Equal((false, true), (Learnable(10011), Learnable(10013)));
        Assert.Equal((true, false), (Learnable(10021), Learnable(10022)));
        Assert.True(card.HasSkillInLink(10011)); // a higher level is enough
        Assert.False(card.HasSkillInLink(10013));
        // After the skills are replaced by none, the lookup must not answer from the earlier list.
        card.ReplaceSkills([]);
        Assert.False(card.HasSkillInLink(10012));
    }

    [Fact]
    public void Everything_of_a_card_without_a_row_is_neutral()
    {
        School.Open();
        // No table row has this characterId. Values that would come from the row must fall back to
        // N, 0, None, false or null, and copying the card or asking for her ideal form must still
        // return an object.
        var card = new Character { id = 5, characterId = 424242, level = 3 };
        Player.Character.Characters.Add(card);
        Assert.Equal((RarityEnum.N, RarityEnum.N, 0, 0), (card.Rarity, card.BaseRarity, card.CharacterProfileId, card.Evaluation.EvaluationScore));
        Assert.Null(card.FielderStatus);
        Assert.False(card.IsPitcher() || card.CanExcess(card) || card.IsAbleToAwake() || card.IsMaxPotential());
        Assert.Equal(0, card.FetchStatusByType(SharedConstants.I.statusType.meet, Position.Index.First));
        Assert.Equal(Position.Index.None, card.GetMaximumSuitabilityPosition());
        Assert.NotNull(card.DeepCopy().Potential);
        Assert.NotNull(card.GetIdealCharacter(new(), new(), false, Position.Index.First));
    }

    [Fact]
    public void The_ideal_card_breaks_limits_where_it_is_farthest_from_the_wish()
    {
        School.Open();
        var card = School.Own(MahiroR);
        // Without a wish the ideal card is the awakened one with no limit breaks.
        var modest = card.GetIdealCharacter(new(), new(), false, Position.Index.None);
        Assert.Equal((MahiroSR, 0), (modest.characterId, modest.Excesses.Count()));
        var hungry = card.GetIdealCharacter(new() { meet = 90000 }, new(), false, Position.Index.None);
        // A wish for meet alone leads to ten limit breaks, of which five go to meet and the other
        // five to the remaining abilities.
        Assert.Equal((5, 10), (hungry.Excesses.meet, hungry.Excesses.Count()));
        Assert.True(hungry.FielderStatus!.meet > modest.FielderStatus!.meet);
    }
}
