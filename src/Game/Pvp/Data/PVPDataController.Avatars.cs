namespace Trovano;

// The pictures of players and the emblems of clans.
public sealed partial class PVPDataController
{
    const string ClanIcons = "Ostrix/Textures/Icons/ClanIcon/", NoEmblem = "clanavatar0000";

    readonly CloudString avatarOwned = new("PVPDataController_avatarOwned", PersistenceType.Latest);

    public List<PVPAvatarData> avatarList { get; } = PVPAvatarData.ReadAll();

    /// <summary>
    /// Each picture is also saved by itself. Of the list only the copy that was saved last survives, and two devices
    /// may have bought different pictures.
    /// </summary>
    const string Each = "PVPDataController_avatarOwned_";

    static CloudBool Kept(string key) => new(key, false, PersistenceType.Highest);

    IEnumerable<string> Bought =>
        Listed(avatarOwned.Value).Union(DataManager.KeysOf(Each).Where(static key => Kept(key).Value).Select(static key => key[Each.Length..]));

    public bool IsAvatarExist(string avatarId) => avatarList.Exists(avatar => avatar.id == avatarId);
    public bool IsAvatarOwned(string goodsId) =>
        goodsId != "" && (Listed(avatarOwned.Value).Contains(goodsId) || DataManager.HasKey(Each + goodsId) && Kept(Each + goodsId).Value);

    /// <summary>False if the player owned it before.</summary>
    public bool ActiveAvatar(string goodsId)
    {
        if (goodsId == "" || IsAvatarOwned(goodsId)) return false;
        avatarOwned.Value = string.Join(',', Bought.Append(goodsId));
        Kept(Each + goodsId).Value = true;
        Cloud.Provider.Storage.Save();
        return true;
    }

    void ForgetAvatars()
    {
        avatarOwned.Value = "";
        foreach (string key in DataManager.KeysOf(Each)) Kept(key).Reset();
    }

    public List<string> GetFreeAvatarList() => [.. avatarList.Where(static avatar => avatar.IsFree).Select(static avatar => avatar.id)];
    public List<string> GetOwnedAvatarList() => [.. GetFreeAvatarList().Union(Bought)];

    public string RandomAvatar() => GetFreeAvatarList() is { Count: > 0 } free ? World.Dice.Pick(free) : "";

    /// <summary>If the clan has no emblem, this is null or an empty shield.</summary>
    public Sprite? GetClanAvatar(string avatarId, bool nullable) =>
        (avatarId.StartsWith("clanavatar", StringComparison.Ordinal) ? Resources.Load<Sprite>(ClanIcons + avatarId) : null)
        ?? (nullable ? null : Resources.Load<Sprite>(ClanIcons + NoEmblem));
}
