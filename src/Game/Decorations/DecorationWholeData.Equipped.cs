namespace Trovano;

// What is up now.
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

    /// <summary>Saves of the first days have another key, whose value moves to this one.</summary>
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

    /// <summary>Stands there while the player chooses, on the ship or on a species; nothing of it is saved.</summary>
    public (DecorationData Decoration, GenusName Genus)? Tried;

    /// <summary>That of the ship.</summary>
    public DecorationData? GetCurrentEquipedDecoration() => Tried?.Decoration ?? Equipped(GetCurrentEquipedDecorationId());

    /// <summary>That of a pen; none for a species of another world.</summary>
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
