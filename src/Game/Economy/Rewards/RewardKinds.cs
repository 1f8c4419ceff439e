/*
 * Describes kinds of rewards as rows of data and small functions: the words that recognise an id,
 * the picture, the name, the test for ownership, and the calls that give and show the reward.
 * Control comes in through two lookups: Named leads from an id to a type, and Of from a type to
 * its row, whose functions the caller then runs. The functions keep no state here but pass the
 * work on to the managers. RewardManager is tied to the table in both directions: its picture code
 * asks the rows for a path or a folder, and several rows call its Find and OnStage.
 */
using static Trovano.RewardManager;

namespace Trovano;

/// <summary>All kinds of rewards, one in each row. The first row whose words fit an id counts: everything with "coin" in it is coins.</summary>
static class RewardKinds
{
    /// <summary>
    /// Named tries the rows from top to bottom, so a narrower word must stand above a wider one:
    /// "boostticket" also starts with "boost", and would become a Boost if that row came first.
    /// Words in Has may stand anywhere in the id, those in Begins only at its start. A row sets Add
    /// for an amount that is counted, or Own together with IsOwned for a thing that is had once,
    /// but not both. Keep calls to managers inside the lambdas: whatever stands outside runs only
    /// once, while this class is initialised, and its result stays.
    /// </summary>
    public static readonly RewardKind[] All =
    [
        new(RewardType.Coin)
        {
            // One word covers the whole list, because "rewardcoin", "few_coins" and
            // "mountain_coins" all contain it. The icon depends on the id: if Find has a picture
            // for it in the Sale folder, that path is taken, otherwise the path of the common
            // coin.
            Has = ["coin"], Goods = static () => ["coin", "rewardcoin", "few_coins", "pile_coins", "mountain_coins"],
            Icon = static id => Rewards.Find("Ostrix/Textures/Sale/" + id) is null ? Icons + "Shop/coin" : "Ostrix/Textures/Sale/" + id,
            Add = static (_, count, source) => EarnCoins(count, source), Show = static reward => Rewards.OnStage([reward]),
        },
        new(RewardType.Energy)
        {
            Has = ["energy"], Goods = static () => ["energy", "rewardenergy"], Icon = EnergyIcon,
            Add = static (_, count, _) => EnergyManager.Instance.EarnEnergy(count, false),
        },
        new(RewardType.Badge)
        {
            Has = ["badge"], Icon = static _ => Icons + "Shop/icon_badge", Add = static (_, count, source) => BadgeManager.Instance.EarnBadge(count, source),
            // A player who does not know badges or decorations yet is led there first.
            Priority = static () => BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.IsTutorialComplete ? 90 : 10,
            Open = static reward => BadgeManager.Instance.ShowRewardUI(reward.RewardCount, showGuide: true),
        },
        new(RewardType.Diamond)
        {
            Has = ["diamond"], Icon = static _ => Icons + "Shop/icon_diamond",
            Add = static (_, count, _) => EvolutionManager.Instance.Diamond += count, Show = static reward => Rewards.OnStage([reward]),
        },
        new(RewardType.Animal)
        {
            Begins = ["animal", RewardInfo.RANDOM_ANIMAL, RewardInfo.RANDOM_EPIC_ANIMAL], IsLendable = true,
            Goods = static () => [RewardInfo.RANDOM_ANIMAL, RewardInfo.RANDOM_EPIC_ANIMAL, .. Animals, .. Animals.Select(static animal => "animal_" + animal)],
            Icon = AnimalIcon, IconSize = 1, Pictures = "Animal", Name = static reward => AnimalName(reward.GoodsId),
            Own = static reward =>
            {
                // GoodsId names a single animal by now, because Owe and Pay put a reward through
                // Draw before it is granted. The two random ids matter only to the questions asked
                // earlier, such as IsOwned, which is true for them when their list has run empty.
                ZooManager.Instance.AddAnimalByAnimalId(reward.GoodsId);
                // Must come after the animal is added, so that it works on a zoo that already has
                // the new animal in it.
                EconomyManager.Instance.EnsurePurchaseAbilityUnlockConsistency();
            },
            IsOwned = static reward => reward.GoodsId switch
            {
                RewardInfo.RANDOM_ANIMAL => ZooManager.Instance.GetRandomList().Count == 0,
                RewardInfo.RANDOM_EPIC_ANIMAL => ZooManager.Instance.GetEpicRandomList().Count == 0,
                _ => ZooManager.Instance.HasAnimalById(reward.GoodsId),
            },
            Priority = static () => 60, IsMetInTheZoo = true,
            Show = Meet,
        },
        new(RewardType.BabyAnimal)
        {
            Begins = ["baby_"], Goods = static () => AnimalLook.AllSkins.Select(static animal => "baby_" + animal),
            Icon = AnimalIcon, Name = static reward => Texts.Format("breedingBabyTitle", AnimalName(reward.GoodsId)),
            Own = static reward => reward.BringBaby(), IsOwned = static reward => reward.HasBaby,
            IsMetInTheZoo = true, Show = Meet,
        },
        new(RewardType.Hat)
        {
            Begins = ["hat", RewardInfo.RANDOM_HAT], IsLendable = true,
            Goods = static () =>
            [
                RewardInfo.RANDOM_HAT,
                .. HatEntry.ReadAll().Select(static hat => hat.Name.StartsWith("hat_", StringComparison.Ordinal) ? hat.Name : "hat_" + hat.Name)
            ],
            Icon = static id => $"{Icons}Hat/{id}", IconSize = 1, Pictures = "Hat",
            Name = static reward => Texts.Get("Hat/" + reward.GoodsId), Own = static reward => HatManager.Instance.UnlockSpecificHat(reward.hatIndex),
            IsOwned = static reward => reward.GoodsId == RewardInfo.RANDOM_HAT
                ? !HatManager.Instance.HasRandomHat() : HatManager.Instance.hatsUnlocked.ElementAtOrDefault(reward.hatIndex) is { Value: true },
            Priority = static () => 40, Show = static reward => HatManager.Instance.ShowWon([reward.hatIndex]),
        },
        new(RewardType.Decoration)
        {
            Has = ["decoration"], Goods = static () => ConfigTable.Ids(DecorationConstants.Table),
            Icon = static id => DecorationPicture(id) is { } picture ? $"{Icons}Decoration/{picture}" : null, IconSize = 1,
            Pictures = "Decoration",
            Name = static reward => reward.NameOfDecoration(own: false), Own = static reward => reward.PutUp(),
            IsOwned = static reward => DecorationManager.Instance.IsDecorationUnlock(reward.GoodsId),
            Priority = static () => DecorationManager.Instance.isNeedGuide ? 80 : 50, IsMetInTheZoo = true,
            Show = static reward => reward.Won is { } decoration
                ? Called(done => DecorationManager.Instance.UpdateAndSelectDecoration(decoration, done)) : null,
        },
        new(RewardType.UnlockArea)
        {
            Begins = ["area", RewardInfo.RANDOM_SPACE_AREA], IsLendable = true,
            Goods = static () => [RewardInfo.RANDOM_SPACE_AREA, .. Worlds, .. Worlds.Select(static world => "area_" + world)],
            Icon = static id => "UI/Shop/map_" + id, IconSize = 1,
            Name = static reward => reward.RewardArea is { } area ? ZooAirshipUpgradeManager.Instance.GetAreaDesc(area) : Texts.Get("Map"),
            Own = static reward => { if (reward.RewardArea is { } area) UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(area); },
            IsOwned = static reward => reward.GoodsId == RewardInfo.RANDOM_SPACE_AREA
                ? ZooAirshipUpgradeManager.Instance.GetLockedArea(ZooAirshipType.SPACE).Count == 0
                : reward.RewardArea is { } area && WorldManager.Instance.IsOwned(area),
            Priority = static () => 70, IsMetInTheZoo = true,
            Show = static reward => reward.RewardArea is { } area ? Called(done => UnlockAreaManager.Instance.TransitioToMap(area, done)) : null,
        },
        new(RewardType.UnlockPoint)
        {
            Begins = ["unlock_point"], Has = ["unlockpoint"], Icon = static _ => Icons + "Shop/zoo_airship_icon", IconSize = 0.8f,
            Name = static reward => Texts.Format("Offer_Stops_Text", reward.RewardCount),
            Add = static (_, count, _) => UnlockAreaManager.Instance.AddUnlockPoint(count),
            IsTaken = static reward => !reward.IsMaxLevel(), MinutesEach = 15,
            Priority = static () => 30, IsMetInTheZoo = true, Open = static _ => UnlockAreaManager.Instance.OpenMapUI(),
        },
        new(RewardType.Relive)
        {
            Begins = ["relive"], Sprite = static _ => "heart", Add = static (_, count, _) => AdToIAP_Revive.Instance.ReviveResidualCount.Value += count,
        },
        new(RewardType.LuckyTicket)
        {
            Begins = ["lucky_ticket"], Icon = static _ => "Ostrix/Textures/MediumEvents/LuckyDrawTiccketDesc", IconSize = 1,
            Add = static (_, count, _) => LuckyDrawManager.Instance.AddDrawTicketNumber(count),
        },
        new(RewardType.SpeicalPresent)
        {
            Begins = [RewardInfoUtils.REWARD_TYPE_SPECIAL_TOKEN_PREFIX], Has = ["battlepass_token"],
            Sprite = static reward => reward.Festival()?.tokensCollectedIcon,
            IconSize = 0.7f, Add = static (reward, count, _) => reward.Festival()?.EarnTokens(count),
            IsTaken = static reward => reward.Festival() is not null, MinutesEach = 1 / 20f,
            Open = static reward => reward.Festival()?.ShowMenuUI("", 0),
        },
        new(RewardType.BossPresent)
        {
            Begins = ["boss_token"], Icon = static _ => Icons + "Shop/boss_present_icon",
            Add = static (_, count, _) => SpecialBossManager.Instance.AddPresent(count, true),
            Priority = static () => 20, Open = static _ => SpecialBossManager.Instance.OpenExchangeUI(),
        },
        new(RewardType.VipExp)
        {
            Begins = ["vip_exp"], Add = static (_, count, _) => VipManager.Instance.vipUserData.AddVipExp(count),
            Open = static _ => VipManager.Instance.vipUIMgr.ShowMainUI(),
        },
        new(RewardType.TryPoint) { Begins = ["trypoint"], Name = static _ => "" },
        new(RewardType.Puzzle)
        {
            Begins = ["puzzle"], Goods = static () => Animals.Select(static animal => "puzzle_" + animal),
            Icon = static _ => Icons + "Other/puzzle", IconSize = 0.7f,
            Name = static reward => $"{Texts.Format("puzzle_pieces", AnimalName(AnimalInPieces(reward)), reward.RewardCount)}x{reward.RewardCount}",
            Add = static (reward, count, _) => Puzzles?.AddPuzzle(AnimalInPieces(reward), count),
            // Pieces that are won elsewhere are worth as much as those that the festival pays.
            IsTaken = static reward => Puzzles?.HasPictureOf(AnimalInPieces(reward)) == true, MinutesEach = 1 / 20f,
            Open = static _ => Puzzles?.ShowMenuUI("", 0),
        },
        new(RewardType.PvpAvatar)
        {
            Begins = ["avatar"], Icon = static id => $"{Icons}PVP/{id}", IconSize = 0.5f, Pictures = "PVP", Name = static _ => "",
            Own = static reward => PVPManager.Instance.data.ActiveAvatar(reward.GoodsId),
            IsOwned = static reward => PVPManager.Instance.data.IsAvatarOwned(reward.GoodsId),
            Show = static reward => Rewards.OnStage([reward]),
        },
        new(RewardType.PvpTicket)
        {
            Begins = ["pvp_ticket"], Goods = static () => ["pvp_ticket", "pvp_ticket_day"], IconSize = 0.7f,
            Icon = static id => "UI/Shop/pvp_ticket" + (IsForDays(id) ? "D" : id.Contains("x5", StringComparison.Ordinal) ? "5" : "1"),
            Name = static reward => Texts.Format(IsForDays(reward.GoodsId) ? "PvPPurchaseUnlimited" : "PvPPurchaseCount", reward.RewardCount),
            Add = static (reward, count, _) =>
            {
                // The same test chooses the name and the picture, so what the player reads agrees
                // with what he gets. "pvp_ticket_day" with a count of 3 calls
                // ActiveUnlimitTime(3), while "pvp_ticket" with 3 calls UpdatePlayTime(3, true).
                // An "x5" in the id changes only the picture: it does not multiply the count.
                if (IsForDays(reward.GoodsId)) PVPManager.Instance.data.ActiveUnlimitTime(count);
                else PVPManager.Instance.data.UpdatePlayTime(count, true);
            },
            Show = static reward => Rewards.OnStage([reward]),
        },
        new(RewardType.Code)
        {
            Begins = ["code"], Goods = static () => ["code_pimbo"],
            Icon = static id => id.Contains("pimbo", StringComparison.Ordinal) ? Icons + "Other/pimbo" : null,
            Name = static reward => reward.GoodsId.Contains("pimbo", StringComparison.Ordinal) ? Texts.Get("pimbo2209Reward") : "",
        },
        new(RewardType.Buff)
        {
            Begins = ["buff_"], Goods = static () => BuffConfig.All.Select(static buff => $"buff_{buff.type}".ToLowerInvariant()),
            Sprite = static reward => BuffManager.Instance.GetBuffConfig(reward.GoodsId)?.icon, IconSize = 0.8f,
            Name = static reward => $"{BuffManager.Instance.GetBuffDesc(reward.GoodsId)} ({OstrixGameUtils.GetDHM(reward.RewardCount, 1)})",
            // The mission mule is lent to nobody who has her.
            IsOwned = static reward => BuffManager.Instance.GetBuffConfig(reward.GoodsId)?.type == BuffType.MissionMule
                && EconomyManager.Instance.IsUnlockEpicAnimalById(EconomyManager.MissionMule),
            Add = static (reward, count, _) => BuffManager.Instance.AddBuff(reward.GoodsId, count), Show = static reward => Rewards.OnStage([reward]),
        },
        new(RewardType.BoostTicket)
        {
            Begins = ["boostticket"], Icon = static _ => "Ostrix/Textures/UpgradeIcon/ticketValueMultiplier",
            Add = static (_, count, _) => BoostedRunManager.Instance.EarnTickets(count),
        },
        new(RewardType.Boost)
        {
            Begins = ["boost"], Icon = static _ => "UI/Wheel/start", Name = static reward => Texts.Format("boostsOfEach", reward.RewardCount),
            Add = static (_, count, _) => BoostEventManager.Instance.AddBuffCountByBoostPackage(count),
        },
        new(RewardType.Chessboard) { Icon = static id => "Ostrix/Textures/ChessboardMission/" + id, Name = static _ => "" },
    ];

    /// <summary>
    /// Stands in for a type that has no row, so that callers of Of can read Pictures or Sprite
    /// without a null check. Its Type stays None, even if another type was asked for, and its name
    /// is empty.
    /// </summary>
    static readonly RewardKind unknown = new(RewardType.None) { Name = static _ => "" };

    /// <summary>
    /// A property and not a field, so that Instance is read at each use. A field would be filled
    /// when this class is initialised and would hold on to that one object.
    /// </summary>
    static RewardManager Rewards => RewardManager.Instance;
    /// <summary>
    /// Null unless the festival that is on now is a puzzle. The Puzzle row relies on this: without
    /// such a festival its Add and Open do nothing, and IsTaken is false, because null == true is
    /// false.
    /// </summary>
    static SpecialEventPuzzle? Puzzles => SpecialEventManager.Instance.Festival as SpecialEventPuzzle;

    /// <summary>
    /// Never returns null. No type has two rows, so the order of the table does not matter here,
    /// unlike in Named.
    /// </summary>
    public static RewardKind Of(RewardType type) => Array.Find(All, kind => kind.Type == type) ?? unknown;

    /// <summary>Finds the kind of an id, which must be in lower case.</summary>
    public static RewardType? Named(string id) => Array.Find(All, kind =>
        kind.Begins.Any(word => id.StartsWith(word, StringComparison.Ordinal)) || kind.Has.Any(word => id.Contains(word, StringComparison.Ordinal)))?.Type;

    /// <summary>
    /// Put together anew at each use, first all skins and then the named ones. Concat does not
    /// remove duplicates, so a name in both lists comes twice.
    /// </summary>
    static IEnumerable<string> Animals => AnimalLook.AllSkins.Concat(NamedSkins.All);
    /// <summary>
    /// Depends on the numeric order of Area: only values above Tutorial count as worlds, so a new
    /// area with a lower value would be missing from the goods. The names are put in lower case
    /// because ids are compared with case.
    /// </summary>
    static IEnumerable<string> Worlds =>
        Enum.GetValues<Area>().Where(static area => area > Area.Tutorial).Select(static area => area.ToString().ToLowerInvariant());

    /// <summary>
    /// "fox" is looked up as "Animal/foxName". No prefix is taken off here, so the caller must pass
    /// the bare id. An empty id gives an empty name instead of a search for the key "Animal/Name".
    /// </summary>
    static string AnimalName(string id) => id == "" ? "" : Texts.Get($"Animal/{id}Name");
    /// <summary>
    /// "puzzle_fox" becomes "fox", and an id without the prefix stays as it is. The name, the
    /// payment and the test for the picture all go through here, so they mean the same animal.
    /// </summary>
    static string AnimalInPieces(RewardInfo pieces) => pieces.GoodsId.Replace("puzzle_", "");
    /// <summary>
    /// Shared by animals and babies. AnimalPicture reads the level of a pet at each call, so the
    /// path changes when the pet rises, for example from "dog_lvl1" to "dog_lvl2"; do not keep the
    /// result.
    /// </summary>
    static string AnimalIcon(string id) => $"{Icons}Animal/{AnimalPicture(id)}";
    /// <summary>
    /// The word may stand anywhere in the id but must be in lower case: "pvp_ticket_day" fits,
    /// "pvp_ticket_x5" does not.
    /// </summary>
    internal static bool IsForDays(string ticket) => ticket.Contains("day", StringComparison.Ordinal);

    /// <summary>
    /// Shows an animal or a baby by its id. PresentAll pays before it shows, so the animal has been
    /// given by the time the player is led to it.
    /// </summary>
    static Steps Meet(RewardInfo animal) => ZooAirshipManager.Instance.ShowAnimal(animal.GoodsId, hideUI: true);

    /// <summary>
    /// Only the three packs have pictures of their own: "pile_energys" gets icon_energy2. Other
    /// ids, such as "energy" and "rewardenergy", end at the lightning bolt, so the result is never
    /// null.
    /// </summary>
    static string EnergyIcon(string id) => id switch
    {
        _ when id.Contains("mountain_energys", StringComparison.Ordinal) => "UI/Shop/icon_energy3",
        _ when id.Contains("pile_energys", StringComparison.Ordinal) => "UI/Shop/icon_energy2",
        _ when id.Contains("few_energys", StringComparison.Ordinal) => "UI/Shop/icon_energy1",
        _ => Icons + "Shop/lightningBolt",
    };

    /// <summary>
    /// Pays for the Coin row. The source goes into the booking of the money and also decides
    /// whether the gain is reported.
    /// </summary>
    static void EarnCoins(int count, string source)
    {
        // Zero or a negative count changes nothing and is not reported, so this can never take
        // coins away.
        if (count <= 0) return;
        // Comes before the report: if the payment throws, no gain is reported that the player did
        // not get.
        EconomyManager.Instance.EarnMoney(count, source, "OfferPacksReward");
        // Exchanged coins are paid but left out of this report: 500 coins from an exchange only
        // raise the money, while 500 from any other source are reported as well.
        if (source != RewardInfo.EXCHANGE) Report.Basic(ThinkingDataBaseEventsConstants.PK_BUY_COIN, count);
    }
}
