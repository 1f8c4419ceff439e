/*
 * One entry of the hint list, read from JSON, where each field left at its default sets no
 * condition of its own. HintManager tests these fields when it chooses, while Check validates the
 * text keys and animal ids of the content.
 */
namespace Trovano;

/// <summary>A hint for the loading screen, and the conditions under which it is shown.</summary>
public sealed record Hint
{
    public required string localisationKey { get; init; }

    /// <summary>Levels of the regular airship. -1 means no limit.</summary>
    [Between(-1)] public int minShipLevel { get; init; } = -1;
    [Between(-1)] public int maxShipLevel { get; init; } = -1;

    public string animalVariantId { get; init; } = "";
    /// <summary>
    /// Counts only when animalVariantId is set. False then demands that the animal is tamed, true
    /// that it is not.
    /// </summary>
    public bool mustNotHaveAnimalTamed { get; init; }
    public bool mustHaveBaseAnimalTamed { get; init; }
    public string baseAnimalVariantId { get; init; } = "";
    public bool mustNotHaveMadePurchase { get; init; }
    public bool npsDeactivated { get; init; }
    public Area npsArea { get; init; } = Area.None;
    [Between(-1)] public int npsNodeMin { get; init; } = -1;
    [Between(-1)] public int npsNodeMax { get; init; } = -1;
    [Between(-1)] public int npsNodeCountAfterGenusUnlock { get; init; } = -1;

    [ContentCheck("Run/hints.json")]
    static void Check(string path)
    {
        foreach (var hint in Content.Read<Hint[]>(path))
        {
            // The key is stored without its "hint" prefix, which HintManager puts in front when it
            // looks up the text.
            Texts.Require(hint.localisationKey, hint, beginning: "hint");
            foreach (string skin in (string[])[hint.animalVariantId, hint.baseAnimalVariantId])
                if (skin != "") Content.Require("animal", skin, AnimalLook.AllSkins, hint);
        }
    }
}
