namespace Trovano;

// The dress of the first airship, and the places on it that can be touched.
public sealed partial class DecorationManager
{
    /// <summary>Of the decorations that are up.</summary>
    public readonly List<DecorationSelect> decorationSelects = [];

    readonly List<GameObject> pieces = [];

    public List<DecorationSelect> GetAllDecorationSelect() => InScene(static spot => spot.decorationSelectType != DecorationSelectType.noSelect);
    public List<DecorationSelect> GetNoCirculationDecorationSelect() => InScene(static spot => spot.IsCanCirculation());

    /// <summary>Where one chooses what stands there. Whatever only walks about on a thing leads to that thing.</summary>
    public DecorationSelect? SpotOf(DecorationWholeData set, DecorationSelectType type)
    {
        var spots = GetAllDecorationSelect().FindAll(spot => spot.decorationWholeData == set);
        return spots.Find(spot => spot.decorationSelectType == type) ?? spots.FirstOrDefault();
    }

    static List<DecorationSelect> InScene(Func<DecorationSelect, bool> wanted)
    {
        var spots = new List<DecorationSelect>();
        Scene.GetAll(spots);
        spots.RemoveAll(spot => !wanted(spot));
        return spots;
    }

    /// <summary>The ship goes, and would stay in memory with its decorations.</summary>
    public void LeaveTheShip()
    {
        decorationSelects.Clear();
        pieces.Clear();
    }

    /// <summary>Puts up everything anew. Other ships have no places for it.</summary>
    public GameObject? UpdateCurrentEquipedDecorationShip()
    {
        if (ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>() is not { } ship) return null;
        foreach (var spot in decorationSelects) spot.Live?.Clear();
        foreach (var piece in pieces) piece.Live?.DestroyNow();
        decorationSelects.Clear();
        pieces.Clear();
        foreach (var set in decorationWholeDatas)
        {
            if (set.area != Area.None || (set.GetCurrentEquipedDecoration() ?? set.GetDefaultDecoration()) is not { } decoration) continue;
            if (Resources.Template(decoration.GetHomePath()) is not { } template) continue;
            var piece = template.Copy(parent: decoration.IsDecorationShipFront() ? ship.shipFrontGRPTrans : ship.shipBackGRPTrans);
            pieces.Add(piece);
            decorationSelects.AddRange(piece.All<DecorationSelect>());
        }
        return pieces.LastOrDefault();
    }
}
