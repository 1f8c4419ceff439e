namespace Trovano;

// What the running subscriptions are worth to everybody who asks.
public sealed partial class SubscribeManager
{
    /// <summary>Asked without the publisher: what was once given stays, also when nothing is sold any more.</summary>
    public bool IsSupportAddValueByType(SubscribePlusType type)
    {
        // Apart from those who ask, the zoo's buttons in every frame: no memory is taken.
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

    /// <summary>A percentage or a count; 0 changes nothing. The first that replaces the others decides alone, the rest add up.</summary>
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
