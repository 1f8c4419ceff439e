namespace Trovano;

// The faces of players and the emblems of clans.
public sealed partial class PVPDataController
{
    const string ClanIcons = "Ostrix/Textures/Icons/ClanIcon/", NoEmblem = "clanavatar0000";

    readonly CloudString avatarOwned = new("PVPDataController_avatarOwned", PersistenceType.Latest);

    public List<PVPAvatarData> avatarList { get; } = PVPAvatarData.ReadAll();

    /// <summary>Each by itself as well: of the list the copy wins that was saved last, and two devices may have bought two.</summary>
    static CloudBool Owned(string avatarId) => new("PVPDataController_avatarOwned_" + avatarId, false, PersistenceType.Highest);

    IEnumerable<string> Bought => avatarOwned.Value.Split(',', StringSplitOptions.RemoveEmptyEntries)
        .Union(DataManager.KeysOf(Owned("").Key).Select(static key => key[Owned("").Key.Length..]).Where(static id => id != "" && Owned(id).Value));

    public bool IsAvatarExist(string avatarId) => avatarList.Exists(avatar => avatar.id == avatarId);
    public bool IsAvatarOwned(string goodsId) => goodsId != "" && Bought.Contains(goodsId);

    /// <summary>False if it was there before.</summary>
    public bool ActiveAvatar(string goodsId)
    {
        if (goodsId == "" || IsAvatarOwned(goodsId)) return false;
        avatarOwned.Value = string.Join(',', Bought.Append(goodsId));
        Owned(goodsId).Value = true;
        Cloud.Provider.Storage.Save();
        return true;
    }

    public List<string> GetFreeAvatarList() => [.. avatarList.Where(static avatar => avatar.IsFree).Select(static avatar => avatar.id)];
    public List<string> GetOwnedAvatarList() => [.. GetFreeAvatarList().Union(Bought)];

    public string RandomAvatar() => GetFreeAvatarList() is { Count: > 0 } free ? World.Dice.Pick(free) : "";

    /// <summary>Of a clan without a picture: none, or an empty shield.</summary>
    public Sprite? GetClanAvatar(string avatarId, bool nullable) =>
        (avatarId.StartsWith("clanavatar", StringComparison.Ordinal) ? Resources.Load<Sprite>(ClanIcons + avatarId) : null)
        ?? (nullable ? null : Resources.Load<Sprite>(ClanIcons + NoEmblem));
}
