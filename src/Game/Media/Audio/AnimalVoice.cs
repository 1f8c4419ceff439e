using System.Collections.Frozen;

namespace Trovano;

/// <summary>"BarkLion 1.25 2": which call an animal has, how high, and how high as a baby.</summary>
public sealed record AnimalVoice(string Voice, float Pitch, float BabyPitch)
{
    const float UsualBaby = 1.5f;

    /// <summary>A skin that does not sound like its species.</summary>
    sealed record OfSkin(GenusName Genus, string Variant, string Voice, [Between(0.25, 4)] float Pitch, [Between(0.25, 4)] float BabyPitch);

    static readonly FrozenDictionary<(GenusName, string), AnimalVoice> ofSkins = Content.Table<OfSkin>("Sound/Voices")
        .ToFrozenDictionary(static skin => (skin.Genus, skin.Variant), static skin => new AnimalVoice(skin.Voice, skin.Pitch, skin.BabyPitch));

    static readonly AnimalVoice silent = new("BarkEmpty", 1, 1);

    public static AnimalVoice Of(GenusName genus, string animalID) => OwnOf(genus, animalID) ?? SpeciesFiles.Of(genus)?.Voice ?? silent;

    public static AnimalVoice? OwnOf(GenusName genus, string animalID) => ofSkins.GetValueOrDefault((genus, animalID));

    public static AnimalVoice Parse(string text)
    {
        var row = new Row(text, "BarkLion 1.25 2");
        var voice = new AnimalVoice(row.Word(), row.Number(1), row.Number(UsualBaby));
        row.End();
        return voice;
    }

    internal void Check() => RequireSound(Voice, this);

    [ContentCheck("Sound/Voices.csv")]
    static void Check(string path)
    {
        foreach (var skin in Content.Table<OfSkin>(path)) RequireSound(skin.Voice, skin);
    }

    static void RequireSound(string voice, object record)
    {
        if (!Sounds.Has(voice)) throw Content.Unknown("sound", voice, Sounds.Names, record);
    }
}
