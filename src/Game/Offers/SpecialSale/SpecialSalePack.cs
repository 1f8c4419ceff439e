namespace Trovano;

/// <summary>All openings of the sale, with the waits between them, and the one that holds now.</summary>
public sealed class SpecialSalePack
{
    readonly List<SpecialSaleData> _infos;
    readonly List<SpecialSalePackData> _salePackDatas = [];

    public SpecialSalePackData? activePackData { get; private set; }
    internal IReadOnlyList<SpecialSalePackData> Windows => _salePackDatas;

    /// <summary>Without a record that is on there are no openings, for as long as this game runs.</summary>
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

    /// <summary>When the next opening or wait begins.</summary>
    internal long ChangesAfter(long time) => _salePackDatas.SelectMany(static window => (long[])[window.StartTime, window.EndTime]).Where(at => at > time).DefaultIfEmpty(long.MaxValue).Min();

    /// <summary>None if it makes no sense for this player now.</summary>
    public SpecialSaleData? GetSaleDataById(string id) => FindPaid(id) is { } pack && pack.IsActive() ? pack : null;

    /// <summary>Whatever holds now: it was paid for.</summary>
    public SpecialSaleData? FindPaid(string id) => _infos.Find(pack => pack.purchaseId == id);

    /// <summary>While nothing is left to sell, it is the wait for the next opening that has something.</summary>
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
