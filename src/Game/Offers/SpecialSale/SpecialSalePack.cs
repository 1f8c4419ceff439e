namespace Trovano;

/// <summary>All openings of the sale with the pauses between them, and the one that is active now.</summary>
public sealed class SpecialSalePack
{
    readonly List<SpecialSaleData> _infos;
    readonly List<SpecialSalePackData> _salePackDatas = [];

    public SpecialSalePackData? activePackData { get; private set; }
    internal IReadOnlyList<SpecialSalePackData> Windows => _salePackDatas;

    /// <summary>If the sale is closed when the game starts, it has no openings until the next start.</summary>
    public SpecialSalePack(OnlineSpecialSaleData sale, bool isOn)
    {
        _infos = SpecialSaleData.LoadConfig();
        if (!isOn) return;
        var sent = sale.saleItemDatas.OrderBy(static window => window.localStartTime).ToList();
        foreach (var (i, window) in sent.Index())
        {
            _salePackDatas.Add(new(window.localStartTime, window.localEndTime, [.. window.purchaseIds.Select(GetSaleDataById).OfType<SpecialSaleData>()]));
            if (i + 1 < sent.Count) _salePackDatas.Add(new(window.localEndTime, sent[i + 1].localStartTime, []));
        }
        RefreshPackData();
    }

    /// <summary>False during the last opening, even if the player has already bought everything in it.</summary>
    internal bool OpensAgain => activePackData is not null && activePackData != _salePackDatas[^1];

    /// <summary>When the next opening or pause begins.</summary>
    internal long ChangesAfter(long time) =>
        _salePackDatas.SelectMany(static window => (long[])[window.StartTime, window.EndTime]).Where(at => at > time).DefaultIfEmpty(long.MaxValue).Min();

    /// <summary>Null if this product makes no sense for the player now.</summary>
    public SpecialSaleData? GetSaleDataById(string id) => FindPaid(id) is { } pack && pack.IsActive() ? pack : null;

    /// <summary>Finds a product that was paid for, also if it is not offered now.</summary>
    public SpecialSaleData? FindPaid(string id) => _infos.Find(pack => pack.purchaseId == id);

    /// <summary>If the player has nothing left to buy, this chooses the pause before the next opening that has something for him.</summary>
    public void RefreshPackData()
    {
        long now = EventTimer.Instance.GetCurrTimeLocal();
        int place = _salePackDatas.FindIndex(window => window.IsTimeActive(now));
        activePackData = place < 0 ? null : _salePackDatas[place];
        if (place < 0 || place == _salePackDatas.Count - 1 || activePackData!.IsActive()) return;
        int next = _salePackDatas.FindIndex(place + 1, static window => !window.IsWaitPackData() && window.IsActive());
        activePackData = next < 0 ? null : _salePackDatas[next - 1];
    }
}
