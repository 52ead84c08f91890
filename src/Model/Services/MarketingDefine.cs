/*
 * Collects constants only, in three groups: numeric ids, event names and profile keys. An event
 * name is meant for MarketingService.TrackEvent and a profile key for SetUserProfile, which write
 * the text unchanged. Nothing checks a name on the way, so a changed character silently produces a
 * different event or property.
 */
namespace Quorvin;

/// The names that the marketing service uses for events and properties.
public static class MarketingDefine
{
    /// Properties by which players are grouped.
    public static class Constant
    {
        /// <summary>
        /// Constants are copied into the calling code when it is compiled, so other assemblies that
        /// use them have to be rebuilt after a change.
        /// </summary>
        public const int
            StartDashGachaVariationId = 20,
            ItemEventChapterId = 2000050,
            MondayEventChapterId = 2000003,
            ExpEventChapterId = 2000001;
    }

    /// <summary>
    /// Names for things that happen, in contrast to UserProfile, whose keys each get a value.
    /// </summary>
    public static class TrackEvent
    {
        /// <summary>
        /// The separators aren't uniform: some names have an underscore before 【画面】 and others,
        /// such as TransToEventMatch, have none. Copy them exactly instead of building them from
        /// parts.
        /// </summary>
        public const string
            TransToHome = "ホーム_【画面】TOP",
            TransToMainMatch = "ホーム_【画面】試合",
            TransToShop = "ホーム_【画面】購買部",
            TransToCharacterMenu = "ホーム_【画面】チーム強化",
            TransToShopExchange = "購買部_【画面】アイテム交換",
            TransToCharacterTraining = "チーム強化_【画面】選手管理_選手育成",
            TransToParticipation = "ホーム_【画面】練習試合参加",
            TransToTownMap = "ホーム_【画面】街のマップ",
            TransToEventMatch = "試合【画面】イベント",
            TransToRankingMatch = "試合【画面】ランキング",
            TransToLeagueMatch = "試合【画面】リーグ",
            TransToPurchaseStar = "購買部_【画面】ミルベクスター購入",
            TransToOrderComposition = "チーム強化_【画面】オーダー編成",
            TransToCharacterList = "チーム強化_【画面】選手管理",
            TransToTacticsUnlock = "チーム強化_【画面】戦術開放",
            TransToCharacterTrust = "チーム強化_【画面】信頼度";

        /// <summary>
        /// ExecuteShopExchangeFormat is the exception here: it is a template, and {0} has to be
        /// filled with a category id before it is sent, so that id 3 ends in "カテゴリID:3". Some of
        /// the Play names begin with プレイヤー情報, like many profile keys, but they are still events.
        /// </summary>
        public const string
            PlayEventGameStage = "試合【タップ】イベント_試合開始",
            PlayFirstGameStage = "試合【タップ】メイン_Stage2_試合開始",
            PlayItemStage = "プレイヤー情報_アイテム獲得イベント挑戦",
            PlayMondayStage = "プレイヤー情報_月曜イベント挑戦",
            PlayExpStage = "プレイヤー情報_ベアマックス獲得イベント挑戦",
            PlayFirstStoryStage = "試合【タップ】メイン_第一話_再生する",
            PlayLeagueMatch = "試合【タップ】リーグ_試合開始",
            PlayRankingMatch = "試合【タップ】ランキング_試合開始",
            PlaySuccess = "オリヴァン_【タップ】オリヴァンへ_次へ_スタート",
            PlaySuccessHard = "プレイヤー情報_ハードオリヴァン挑戦",
            ExecuteGacha = "スカウト_【完了】ガチャを引く",
            ExecuteStartDashGacha = "スカウト_【完了】スタートダッシュスカウトガチャを引く",
            ExecuteOrderSave = "チーム強化_【完了】オーダー編成_編成完了",
            ExecuteCharacterLevelup = "チーム強化_【完了】選手管理_選手育成_強化",
            ExecuteCharacterAwake = "チーム強化_【完了】選手管理_選手育成_覚醒",
            ExecuteCharacterSkill = "チーム強化_【完了】選手管理_選手育成_開花",
            ExecuteCharacterSkillAcquisition = "チーム強化_【完了】選手管理_選手育成_スキル習得",
            ExecuteUnlockTactic = "チーム強化_【完了】戦術開放_開放する",
            ExecuteReceiveGift = "プレゼント_【完了】受け取り",
            ExecuteRareSkillBySuccess = "スキル_【完了】レアスキル獲得_オリヴァン",
            ExecuteRareSkillBySkillAcquisition = "スキル_【完了】レアスキル獲得_スキル習得",
            ExecuteRareSkillByPractice = "スキル_【完了】レアスキル獲得_練習参加",
            ExecutePracticeSend = "練習試合参加_【完了】練習参加させる_送り出す_ＯＫ",
            ExecuteTrustLevelup = "チーム強化_【完了】信頼度_レベルUP",
            ExecuteTrustRankup = "チーム強化_【完了】信頼度_ランクUP",
            ExecuteShopExchangeFormat = "購買部_【完了】アイテム交換_カテゴリID:{0}",
            PurchaseStar = "購買部_【完了】ミルベクスター購入_購入",
            PurchaseStartDashStar = "購買部_【完了】ミルベクスター購入_スタートダッシュパック";
    }

    /// <summary>
    /// Keys for SetUserProfile, written as "key = value". Numbers and dates go through its
    /// IFormattable overload, which formats them independently of the player's language.
    /// </summary>
    public static class UserProfile
    {
        public const string
            LoginDaysCount = "ログイン_総ログイン日数",
            MypageCharacter = "プレイヤー情報_お気に入り選手",
            StarCount = "プレイヤー情報_保有ミルベクスター数",
            FreeStarCount = "プレイヤー情報_保有無償ミルベクスター数",
            PocketMoney = "プレイヤー情報_保有おこづかい",
            PurchasedStarCount = "プレイヤー情報_保有有償ミルベクスター数",
            RegistrationDate = "初回_ゲームプレイ開始日",
            LatestPurchaseStarDate = "購買部_ミルベクスター購入_最終購入日",
            Platform = "OS",
            ControlGroup = "コントロールグループフラグ",
            SuccessPlayCount = "オリヴァン_実施回数",
            SuccessHardPlayCount = "プレイヤー情報_ハードオリヴァン挑戦回数",
            UnlockedTacticCount = "チーム強化_戦術開放数",
            YouthRank = "プレイヤー情報_青春ランク",
            TeamGradePoint = "プレイヤー情報_チーム評価",
            TutorialProgress = "プレイヤー情報_チュートリアル進行度";
    }
}
