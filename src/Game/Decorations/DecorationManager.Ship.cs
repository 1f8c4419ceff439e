namespace Trovano;

// The decorations of the regular airship, and the places on it that can be touched.
public sealed partial class DecorationManager
{
    /// <summary>The places of the decorations that are put up now.</summary>
    public readonly List<DecorationSelect> decorationSelects = [];

    readonly List<GameObject> pieces = [];

    public List<DecorationSelect> GetAllDecorationSelect() => InScene(static spot => spot.decorationSelectType != DecorationSelectType.noSelect);
    public List<DecorationSelect> GetNoCirculationDecorationSelect() => InScene(static spot => spot.IsCanCirculation());

    /// <summary>
    /// The place that the player touches to change a decoration. If he touches something that moves about on a decoration, this gives the place of
    /// that decoration.
    /// </summary>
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

    /// <summary>Forgets the decorations when the player leaves the ship, because the whole ship would stay in memory with them.</summary>
    public void LeaveTheShip()
    {
        decorationSelects.Clear();
        pieces.Clear();
    }

    /// <summary>Puts up all decorations again. Only the regular airship has places for them; for others this is null.</summary>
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
