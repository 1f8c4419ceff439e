namespace Trovano;

public sealed partial class AnimalCaptureController
{
    public NameGenerator nameGen { get; } = new();

    /// <summary>"m" or "f", or the letter with which the key of a stored name begins.</summary>
    public string genderString = "f";

    /// <summary>
    /// Shows the animal's name. All animals of one variant share it. Returns the key of a new name, or an empty text if the variant had one
    /// already.
    /// </summary>
    string Name(AnimalVariantMetaBase variant)
    {
        var zoo = ZooManager.Instance;
        if (zoo.HasAnimalName(variant.id))
        {
            genderString = zoo.GetAnimalGenderString(variant.id);
            ShowName(zoo.GetAnimalName(variant.id));
            return "";
        }
        genderString = World.Dice.Range(0, 2) == 1 ? "m" : "f";
        string key = ZooManager.Instance.NewNameKey(genderString);
        ShowName(nameGen.GetLocalName(key));
        zoo.AddNameToDatabase(variant.id, key);
        return key;
    }

    public void RenameButton()
    {
        Report.Event(SocialAnalyticConstants.RENAME_BUTTON_CLICK);
        string key = ZooManager.Instance.NewNameKey(genderString);
        ShowName(nameGen.GetLocalName(key));
        if (PrizeOf(Player.Instance.steed?.animalVariantMeta) is { } variant) ZooManager.Instance.RenameAnimal(variant, key);
    }

    /// <summary>Takes over a name that the player has typed. An empty line leaves the old one.</summary>
    public void Rename(string name)
    {
        if (PrizeOf(Player.Instance.steed?.animalVariantMeta) is not { } variant) return;
        string before = ZooManager.Instance.GetAnimalName(variant.id), own = TabooManager.Instance.Replace(name.Trim()) ?? "";
        // A name that he left as it was stays a key, so that it is still translated.
        if (own.Length > 0 && own != before)
        {
            AudioGlobal.UIScribble();
            ZooManager.Instance.RenameAnimal(variant, genderString + own);
        }
        ShowName(own.Length > 0 ? own : before);
    }

    void ShowName(string name)
    {
        foreach (var label in polaroidName)
        {
            label.Live?.Value = name;
            label.Live?.Get<TextField>()?.SetSilently(name);
        }
    }

    public void SetAnimalRarityText(AnimalVariantRarity rarity, Text? text)
    {
        if (text.Live is not { } label) return;
        var (term, colour) = rarity switch
        {
            AnimalVariantRarity.COMMON => ("RarityCommon", "rarityCommon"),
            AnimalVariantRarity.UNCOMMON => ("RarityUncommon", "rarityUncommon"),
            AnimalVariantRarity.RARE => ("RarityRare", "rarityRare"),
            AnimalVariantRarity.MYTHIC => ("RarityMythic", "rarityEpic"),
            AnimalVariantRarity.LEGENDARY => ("RarityLegendary", "rarityLegendary"),
            AnimalVariantRarity.SPECIAL => ("RaritySpecial", "raritySpecial"),
            AnimalVariantRarity.EPIC => ("RarityEpic", "rarityEpic"),
            _ => ("", "red"),
        };
        label.Value = term == "" ? "UH OH" : Texts.Find(term) ?? term;
        label.Colour = ColorPalette.Instance.GetColor(colour);
    }
}
