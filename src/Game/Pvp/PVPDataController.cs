/*
 * Answers with constants and stores nothing: the guide counts as complete, no picture exists or is
 * owned, and both time updates leave everything as it is.
 */
namespace Trovano;

public sealed class PVPDataController
{
    /// <summary>True while there are no races, since popups wait for it.</summary>
    public bool IsTutorialComplete => true;

    public bool AutoInGame => false;
    public int playerNameMaxSize => 16;
    public string StartingAnimal => "";

    public bool IsAvatarExist(string avatarId) => false;
    /// <summary>
    /// Null even if nullable is false, so the result has to be checked.
    /// </summary>
    public Sprite? GetClanAvatar(string avatarId, bool nullable) => null;
    public bool IsAvatarOwned(string goodsId) => false;
    public bool ActiveAvatar(string goodsId) => false;
    public void ActiveUnlimitTime(int days) { }
    public void UpdatePlayTime(int delta, bool save) { }
}
