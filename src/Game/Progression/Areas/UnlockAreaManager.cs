namespace Trovano;

/// <summary>Worlds that can be bought or tried before the airship reaches them.</summary>
public sealed class UnlockAreaManager : Singleton<UnlockAreaManager>
{
    public Area lastUnlockArea => Area.None;

    public bool HasUnlockPoint() => false;
    public bool IsPurchasedUnlockArea(Area area) => false;
    public bool IsPurchasedAnyArea() => false;
    public bool IsTringAnyArea() => Array.Exists([Area.jurassic, Area.olympus, Area.insect, Area.greatwall], static area => TryManager.Instance.IsRewardTarget(area.ToString()));
    public void RefreshUnlockPoint(object? payload, GameObject holder, GameObject upgradeButton, bool isMaxLevel) { }
    public void AddUnlockPoint(int count) { }
    public void UseUnlockPointNum() { }
    public void OpenMapUI() { }
    public void PurchaseSuccessUnlockArea(Area area) { }

    /// <summary>The giving of rewards waits for the end of the move.</summary>
    public void TransitioToMap(Area area, Action? onAniEnd) => onAniEnd?.Invoke();
}
