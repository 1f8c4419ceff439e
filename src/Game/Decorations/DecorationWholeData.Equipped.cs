namespace Trovano;

// Which decorations are put up now.
public sealed partial class DecorationWholeData
{
    CloudString? currentEquipedDecoration;
    readonly Dictionary<GenusName, CloudString> currentEquipedEnclosureDecoration = [];

    public void InitDefault()
    {
        if (area != Area.None) InitEnclosureDefaultGamedata();
        else currentEquipedDecoration = Open("");
    }

    void InitEnclosureDefaultGamedata()
    {
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.area == area) currentEquipedEnclosureDecoration[species.genusName] = Open(species.genusName.Name);
    }

    /// <summary>The saved id of the current decoration. The first versions saved it under another key, from which it is moved.</summary>
    CloudString Open(string genus)
    {
        string byDefault = GetDefaultId(), oldKey = $"{id}currentEquipedDecoration{genus}";
        var equipped = new CloudString($"{id}_currentEquipedDecoration{(genus == "" ? "" : "_" + genus)}", byDefault, PersistenceType.Latest);
        if ((equipped.Value == "" || equipped.Value == byDefault) && DataManager.HasKey(oldKey))
        {
            var old = new CloudString(oldKey, PersistenceType.Latest);
            if (old.Value != "") equipped.Value = old.Value;
            old.Reset();
        }
        if (equipped.Value == "") equipped.Value = byDefault;
        return equipped;
    }

    public string GetCurrentEquipedDecorationId() => currentEquipedDecoration?.Value ?? "";
    public void SetCurrentEquipedDecorationId(string id) => currentEquipedDecoration?.Value = id;

    public string GetCurrentEnclosureEquipedDecorationId(GenusName genus) => currentEquipedEnclosureDecoration.GetValueOrDefault(genus)?.Value ?? "";
    public void SetCurrentEnclosureEquipedDecorationId(GenusName genus, string id) => currentEquipedEnclosureDecoration.GetValueOrDefault(genus)?.Value = id;

    /// <summary>The decoration that the player is only trying on, on the ship or on a species' pens. It is not saved.</summary>
    public (DecorationData Decoration, GenusName Genus)? Tried;

    /// <summary>The decoration at this place of the ship.</summary>
    public DecorationData? GetCurrentEquipedDecoration() => Tried?.Decoration ?? Equipped(GetCurrentEquipedDecorationId());

    /// <summary>The decoration of a species' pens; null for a species from another world.</summary>
    public DecorationData? GetCurrentEquipedDecoration(GenusName genus) =>
        Tried is { } tried && tried.Genus == genus ? tried.Decoration : Equipped(GetCurrentEnclosureEquipedDecorationId(genus));

    DecorationData? Equipped(string id) => decorationDatas.Find(d => d.config.decorationConfigId == id);

    public string GetCurrentEquipedDecorationFencePath(GenusName genus) => GetCurrentEquipedDecoration(genus)?.GetFence() ?? "";
    public string GetCurrentEquipedDecorationGroundPath(GenusName genus) => GetCurrentEquipedDecoration(genus)?.GetGround() ?? "";
    public bool IsCurrentEquipedDefaultEnclosureDefault(GenusName genus) => GetCurrentEquipedDecoration(genus) is not { } up || up.IsDefault();

    public void ClearAllDecoration()
    {
        foreach (var decoration in decorationDatas) decoration.SetIsUnlock(decoration.IsDefault());
        currentEquipedDecoration?.Reset();
        foreach (var equipped in currentEquipedEnclosureDecoration.Values) equipped.Reset();
    }
}
