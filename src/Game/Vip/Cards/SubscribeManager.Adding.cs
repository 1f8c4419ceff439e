namespace Trovano;

// What the running memberships add up to. Other features ask for it here.
public sealed partial class SubscribeManager
{
    /// <summary>
    /// True if a running membership adds something of this type. This does not ask whether memberships are still sold, because what was paid for
    /// stays valid.
    /// </summary>
    public bool IsSupportAddValueByType(SubscribePlusType type)
    {
        // A plain loop, because the zoo's buttons call this in every frame and it must not allocate memory.
        foreach (var card in _curentActiveList)
            if (card.Get(type) is not null) return true;
        return false;
    }

    public bool IsSubscribeAddType(SubscribePlusType type, SubscribeAddType addType)
    {
        if (_curentActiveList.Count == 0 || !subscribeFunctionSwitch.IsSupportSubscribe()) return false;
        foreach (var card in _curentActiveList)
            if (card.Get(type) is { } plus && plus.AddType == addType) return true;
        return false;
    }

    /// <summary>
    /// What all running memberships add to this type: a percentage or a number, and 0 if there is nothing. If one of them replaces the value it alone
    /// counts; otherwise they are added up.
    /// </summary>
    public int GetSubscribeAddValueByType(SubscribePlusType type)
    {
        if (_curentActiveList.Count == 0 || !subscribeFunctionSwitch.IsSupportSubscribe()) return 0;
        int sum = 0;
        foreach (var card in _curentActiveList)
        {
            if (card.Get(type) is not { } plus) continue;
            if (plus.AddType == SubscribeAddType.Replace) return plus.Value;
            sum += plus.Value;
        }
        return sum;
    }
}
