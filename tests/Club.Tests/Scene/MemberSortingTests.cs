/*
 * Tests how cards are sorted and filtered and how the settings for this are stored, without
 * entering a scene. The constructor gives the player five known cards, and Names turns a result
 * back into their letters, so an expected order is a short string. Conditions holds the keys, the
 * direction and the filters; its constructor loads what was saved for its type, and changes stay
 * in memory until SavePrefs.
 */
using Quorvin.Dialog.CharacterSort;
using Quorvin.Model;
using Quorvin.Scene.CharacterList;

namespace Quorvin.Scene;

/// Five cards: a and e are the same pitcher, b is a shortstop, c is a catcher who can still awaken, and d plays second base.
public class MemberSortingTests
{
    readonly Dictionary<char, Character> cards;

    public MemberSortingTests()
    {
        School.Open();
        // Takes away whatever School.Open put there, so that the five cards below are the whole
        // list. Their order here matters: NewArrival sorts by it.
        Player.Character.Characters.Clear();
        cards = new()
        {
            ['a'] = School.Own(1010011, 10),
            ['b'] = School.Own(1020011, 20),
            ['c'] = School.Own(1030023, 5),
            ['d'] = School.Own(1040010, 30),
            ['e'] = School.Own(1010011, 10),
        };
    }

    /// <summary>
    /// Keeps the order of the list it is given; a card that isn't one of the five makes First
    /// throw.
    /// </summary>
    string Names(IEnumerable<Character> list) => string.Concat(list.Select(card => cards.First(pair => pair.Value == card).Key));

    static Conditions New() => new(Conditions.ConditionType.MYPAGE);

    /// <summary>
    /// Each row gives the key, the descending and the ascending order, and where needed a place to
    /// fill. For Level the values are d 30, b 20, a and e 10, c 5: descending dbaec, ascending
    /// caebd. The tied a and e don't turn round with the direction, and where a key settles
    /// nothing, as with the unknown 99, both orders are aebcd.
    /// </summary>
    [Theory]
    [InlineData(SortItem.SortItemNone, "aebcd", "aebcd")]
    [InlineData((SortItem)99, "aebcd", "aebcd")]
    [InlineData(SortItem.CurrentRarity, "caebd", "daebc")]
    [InlineData(SortItem.Level, "dbaec", "caebd")]
    [InlineData(SortItem.NewArrival, "edcba", "abcde")]
    [InlineData(SortItem.Profile, "dcbae", "aebcd")]
    [InlineData(SortItem.PrimaryPosition, "bdcae", "aecdb")]
    [InlineData(SortItem.DefenceSuitability, "aebcd", "aebcd")]
    [InlineData(SortItem.DefenceSuitability, "caebd", "aebdc", Position.Index.Catcher)]
    [InlineData(SortItem.EvaluationScore, "cbaed", "daebc")]
    [InlineData(SortItem.EvaluationScore, "dbcae", "aecbd", Position.Index.Second)]
    [InlineData(SortItem.BallSpeed, "aebcd", "bcdae")]
    public void Cards_stand_by_the_chosen_key_and_then_in_the_order_of_the_girls(SortItem item, string descending, string ascending,
        Position.Index target = Position.Index.None)
    {
        // With no first key the tested one decides alone from second place. New conditions are
        // descending, so the first check needs no setting.
        var condition = New();
        (condition.SortPriority1, condition.SortPriority2) = (SortItem.SortItemNone, item);
        Assert.Equal(descending, Names(CharacterListSorter.Sort(Player.Character.Characters, condition, target)));
        condition.Desc = false;
        Assert.Equal(ascending, Names(CharacterListSorter.Sort(Player.Character.Characters, condition, target)));
    }

    [Fact]
    public void Only_cards_with_all_their_values_switched_on_are_shown()
    {
        string Shown(Action<Conditions> change)
        {
            var condition = New();
            change(condition);
            CharacterListFilter.Filter(Player.Character.Characters, condition, out var shown);
            return Names(shown);
        }
        cards['b'].condition = 9;       // an unknown value
        Assert.Equal("abcde", Shown(_ => { }));
        Assert.Equal("abcde", Shown(condition => condition.ElementDict[-1] = false));
        // The unknown 9 on b is treated like 1, so b goes when 1 is switched off.
        Assert.Equal("acde", Shown(condition => condition.ConditionDict[1] = false));
        Assert.Equal("cd", Shown(condition => condition.CurrentRarityDict[(int)RarityEnum.R] = false));
        Assert.Equal("abde", Shown(condition => condition.OriginalRarityDict[(int)RarityEnum.UR] = false));
        Assert.Equal(RarityEnum.UR, CharacterListFilter.OriginalRarity(Master.Character.Get(1010021)!.CreateCharacter(1)));      // still an R
        Assert.Equal("bd", Shown(condition =>
        {
            Conditions.SetAll(condition.PositionGroupDict, false);
            condition.PositionGroupDict[(int)Position.Group.Infielder] = true;
        }));
    }

    [Fact]
    public void The_status_filter_also_knows_who_could_get_there()
    {
        (string Now, string Later) Find(params CharacterStatusFilterCondition[] wanted)
        {
            var condition = New();
            condition.CharacterStatusConditions.AddRange(wanted);
            CharacterListFilter.FilterByStatus(Player.Character.Characters, condition, out var fulfilling, out var insufficient, Position.Index.None);
            return (Names(fulfilling), Names(insufficient));
        }
        var types = SharedConstants.I.statusType;
        // The highest contact value that one of the five has now at her most suitable position.
        // Asking for just that value lets one card pass, and others go to the second list because
        // they could still reach it; a million is out of reach, so both lists stay empty.
        int best = cards.Values.Max(card => (int)card.FetchStatusByType(types.meet, card.GetMaximumSuitabilityPosition()));
        var contact = new CharacterStatusFilterCondition { ConditionType = FilterConditionType.Status, ConditionSubId = types.meet, ConditionValue = best };
        var (now, later) = Find(contact);
        Assert.Single(now);
        Assert.NotEmpty(later);
        Assert.DoesNotContain(now, later);
        Assert.Equal(("", ""),
            Find(new CharacterStatusFilterCondition { ConditionType = FilterConditionType.Status, ConditionSubId = types.meet, ConditionValue = 1_000_000 }));

        var lefty = new CharacterStatusFilterCondition { ConditionType = FilterConditionType.AttributeType,
            ConditionSubId = SharedConstants.I.attributeType.battingHand, ConditionValue = 1 };
        Assert.Equal(("d", ""), Find(lefty));
        Assert.Equal(("abcde", ""), Find());
    }

    [Fact]
    public void Conditions_outlast_the_program_and_damaged_ones_are_forgotten()
    {
        var condition = New();
        Assert.Equal((SortItem.CurrentRarity, SortItem.SortItemNone, true, 0, true),
            (condition.SortPriority1, condition.SortPriority2, condition.Desc, condition.FilterCount, condition.IsPositionGroupFilterSelectedAll()));
        condition.ElementDict[2] = condition.Desc = false;
        condition.SortPriority1 = SortItem.Meet;
        condition.CharacterStatusConditions.Add(new() { ConditionType = FilterConditionType.HasSkill, ConditionValue = 10131 });
        condition.SavePrefs();

        // A new host on the same data folder stands for a restart, so the next conditions must
        // come from what was saved.
        _ = new TestHost(dataFolder: DataFolder.Root);
        condition = New();
        Assert.Equal((SortItem.Meet, false, 2), (condition.SortPriority1, condition.Desc, condition.FilterCount));
        Assert.Equal((false, 10131), (condition.ElementDict[2], condition.CharacterStatusConditions.Single().ConditionValue));

        // Broken JSON, the wrong shape, and well-formed entries with an unknown type or sub id:
        // each must load as no conditions rather than throw.
        foreach (var text in (string[])["{", "[]", """{"conditions":[{"ConditionType":77},{"ConditionType":1,"ConditionSubId":99}]}"""])
        {
            Preferences.SetString("MYPAGE_CHARACTER_STATUS_FILTER_JSON", text);
            Assert.Empty(New().CharacterStatusConditions);
        }
        Preferences.SetInt("MYPAGE_SORT_PRIORITY1", 99);
        Assert.Equal(SortItem.CurrentRarity, New().SortPriority1);
        condition.SavePrefs();
        // Reset puts back the key and the filters in memory but leaves the direction; what was
        // saved stays Meet until SavePrefs is called.
        condition.Reset();
        Assert.Equal((SortItem.CurrentRarity, false, 0), (condition.SortPriority1, condition.Desc, condition.FilterCount));
        Assert.Equal(SortItem.Meet, New().SortPriority1);
    }

    [Fact]
    public void Materials_are_chosen_from_the_other_end()
    {
        static bool[] Directions() => [New().Desc, new Conditions(Conditions.ConditionType.MYPAGE, forMaterials: true).Desc];
        Assert.Equal([true, false], Directions());
        new Conditions(Conditions.ConditionType.MYPAGE, forMaterials: true) { Desc = true }.SavePrefs();
        // Both are saved under the same type with opposite directions; if they shared one entry,
        // the second save would overwrite the first.
        new Conditions(Conditions.ConditionType.MYPAGE) { Desc = false }.SavePrefs();
        Assert.Equal([false, true], Directions());
    }

    [Fact]
    public void A_line_up_for_a_ranking_is_sorted_by_itself()
    {
        var plain = new Conditions(Conditions.ConditionType.NEWORDER) { SortPriority1 = SortItem.Power };
        plain.SavePrefs();
        // With a ranking id the saved Power isn't taken over, and the ranking bonus becomes the
        // second key. Saving Lucky for it in turn leaves the plain line-up alone.
        var ranking = new Conditions(Conditions.ConditionType.NEWORDER, rankingId: 3);
        Assert.Equal((SortItem.CurrentRarity, SortItem.RankingCharacterBonus), (ranking.SortPriority1, ranking.SortPriority2));
        ranking.SortPriority1 = SortItem.Lucky;
        ranking.SavePrefs();
        Assert.Equal(SortItem.Power, new Conditions(Conditions.ConditionType.NEWORDER).SortPriority1);
    }
}
